import { AppState, TurboModuleRegistry, type TurboModule } from 'react-native';

import { isPlatformAndroid } from '../device/device';

interface ViewerOptions {
  /** Stands over the document, on iOS. */
  readonly displayName?: string;
  /** Android: lets the participant choose among the apps for it, or find one in the store. */
  readonly showOpenWithDialog?: boolean;
  readonly showAppsSuggestions?: boolean;
}

interface FileViewer extends TurboModule {
  readonly open: (path: string, options: ViewerOptions) => Promise<void>;
  readonly onViewerDidDismiss: (listener: () => void) => { readonly remove: () => void };
}

/** Longer than Android takes to cover the app with what it has just reported as closed. */
const SETTLING_MS = 300;

/**
 * A viewer that Android opens in a task of its own is reported as closed at once: the app is paused,
 * told so, resumed, and paused again while the viewer comes into view.
 */
const whenBackInApp = (): Promise<void> =>
  new Promise(resolve => {
    let settling: ReturnType<typeof setTimeout>;
    const follow = (appState: string) => {
      clearTimeout(settling);
      if (appState === 'active') {
        settling = setTimeout(() => {
          subscription.remove();
          resolve();
        }, SETTLING_MS);
      }
    };
    const subscription = AppState.addEventListener('change', follow);
    follow(AppState.currentState);
  });

/**
 * Shows a file in the phone's own viewer, and ends when the participant has come back from it. We call the
 * module itself, since its package goes on listening for a file that could not be opened.
 */
export const viewFile = (path: string, options: ViewerOptions): Promise<void> =>
  new Promise((resolve, reject) => {
    const viewer = TurboModuleRegistry.getEnforcing<FileViewer>('FileViewerTurbo');
    const closing = viewer.onViewerDidDismiss(() => {
      closing.remove();
      resolve(isPlatformAndroid() ? whenBackInApp() : undefined);
    });
    viewer.open(path, options).catch((failure: unknown) => {
      closing.remove();
      reject(failure);
    });
  });
