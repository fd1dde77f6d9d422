/*
 * Fetches a document while a loading page is drawn, hands the file to a viewer and reports the
 * outcome to whoever opened it. The effect starts load, which dispatches showDocument; that
 * downloads, calls show, and deletes the file when show's promise ends. A flag that the effect's
 * cleanup lowers tells them whether the screen is still wanted.
 */
import { useEffect, useEffectEvent } from 'react';

import { isPlatformAndroid } from '../core/device/device';
import { log } from '../core/log';
import {
  getPassedNavigationProps,
  popScreen,
  replaceScreen,
  type ScreenProps,
} from '../core/navigation/navigation';
import {
  SCREEN_DISPLAY_PDF,
  type SCREEN_DOCUMENT_LOADING,
  type SCREEN_US423_DOCUMENT_LOADING,
} from '../core/navigation/routeNames';
import { useAppDispatch } from '../core/store/hooks';
import { OvSimpleLoadingScreen } from '../ui/pages/OvSimpleLoadingScreen';
import type { DownloadedFile } from './documentFiles';
import { openFile } from './openFile';
import { showDocument } from './showDocument';
import { tellDocumentFailed } from './tellDocumentFailed';

interface DocumentLoadingProps {
  /** Below the participant's part of the service. */
  readonly uri: string;
  readonly displayName: string;
  readonly fileName: string;
  /** Once the participant has closed the document. */
  readonly markDocumentAsViewed?: (() => void) | undefined;
  /** Once they have been told that it cannot be had, or not be shown. */
  readonly onFailed?: (() => void) | undefined;
}

declare module '../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_DOCUMENT_LOADING]: DocumentLoadingProps;
    [SCREEN_US423_DOCUMENT_LOADING]: DocumentLoadingProps;
  }
}

export type DocumentLoadingRoute =
  | typeof SCREEN_DOCUMENT_LOADING
  | typeof SCREEN_US423_DOCUMENT_LOADING;

/** Downloads a PDF and shows it. Whoever leaves in the meantime never sees it. */
export const DocumentLoadingScreen = ({ navigation, route }: ScreenProps<DocumentLoadingRoute>) => {
  const { uri, displayName, fileName, markDocumentAsViewed, onFailed } =
    getPassedNavigationProps(route);
  const dispatch = useAppDispatch();

  // On Android the promise ends only when the PDF screen calls onLeave. That keeps the file in
  // place while it is read, since showDocument deletes it right afterwards.
  const show = ({ path }: DownloadedFile): Promise<boolean> =>
    isPlatformAndroid()
      ? new Promise(onLeave =>
          replaceScreen(SCREEN_DISPLAY_PDF, { uri: path, title: displayName, onLeave }),
        )
      : openFile(path, displayName);

  // As an effect event it reads the current props without being a dependency, so new props do not
  // start a second download.
  const load = useEffectEvent(async (isInView: () => boolean) => {
    try {
      const opening = { link: uri, fileName, isAwaited: isInView };
      const wasShown = await dispatch(showDocument(opening, show));
      // Three outcomes: true was shown and closed, false could not be shown and the participant
      // was told, undefined was left before showing and calls neither callback.
      if (wasShown) {
        markDocumentAsViewed?.();
      } else if (wasShown === false) {
        onFailed?.();
      }
      if (isInView()) {
        popScreen(navigation);
      }
    } catch (failure) {
      log(`Error getting document at ${uri}`, failure);
      // After leaving, a failure is only logged: no alert, and no onFailed.
      if (isInView()) {
        tellDocumentFailed(() => {
          onFailed?.();
          popScreen(navigation);
        });
      }
    }
  });

  useEffect(() => {
    let isInView = true;
    void load(() => isInView);
    return () => {
      isInView = false;
    };
  }, []);

  return <OvSimpleLoadingScreen />;
};
