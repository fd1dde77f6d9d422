import { TurboModuleRegistry, type TurboModule } from 'react-native';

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

/**
 * Shows a file in the phone's own viewer, and ends when the participant has closed it. We call the
 * module itself, since its package goes on listening for a file that could not be opened.
 */
export const viewFile = (path: string, options: ViewerOptions): Promise<void> =>
  new Promise((resolve, reject) => {
    const viewer = TurboModuleRegistry.getEnforcing<FileViewer>('FileViewerTurbo');
    const closing = viewer.onViewerDidDismiss(() => {
      closing.remove();
      resolve();
    });
    viewer.open(path, options).catch((failure: unknown) => {
      closing.remove();
      reject(failure);
    });
  });
