import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { log } from '../core/log';
import { pushScreen } from '../core/navigation/navigation';
import { SCREEN_DOCUMENT_LOADING } from '../core/navigation/routeNames';
import { useAppDispatch } from '../core/store/hooks';
import type { DocumentLoadingRoute } from './DocumentLoadingScreen';
import { openFile } from './openFile';
import { showDocument } from './showDocument';
import { tellDocumentFailed } from './tellDocumentFailed';

/** A document as an agreement or the terms of a plan name it. */
export interface LinkedDocument {
  /** "PDF", "HTML", "DOC", "DOCX", "XLS", "XLSX" or another. */
  readonly fileFormat: string;
  readonly fileName?: string;
  readonly link?: { readonly uri?: string };
}

interface Opening {
  readonly displayName: string;
  /** For a document without a name of its own. */
  readonly defaultFileName: string;
  /** Once the participant has closed it. */
  readonly onViewed?: () => void;
  /** Once they have been told that it cannot be had, or not be shown. */
  readonly onFailed?: () => void;
}

/**
 * Opens the documents that a screen lists: a PDF on a screen of its own, anything else in the phone's
 * viewer as soon as it is there. One opens at a time, and none over a screen that was opened since.
 */
export const useDocumentOpener = (
  loadingScreen: DocumentLoadingRoute = SCREEN_DOCUMENT_LOADING,
) => {
  const dispatch = useAppDispatch();
  const latest = useRef<symbol>(undefined);

  useFocusEffect(
    useCallback(
      () => () => {
        latest.current = undefined;
      },
      [],
    ),
  );

  const openInViewer = async (uri: string, fileName: string, opening: Opening) => {
    const { displayName, onViewed, onFailed } = opening;
    const own = Symbol(fileName);
    latest.current = own;
    const isAwaited = () => latest.current === own;
    try {
      const wasShown = await dispatch(
        showDocument({ link: uri, fileName, isAwaited }, ({ path }) => openFile(path, displayName)),
      );
      if (wasShown) {
        onViewed?.();
      } else if (wasShown === false) {
        onFailed?.();
      }
    } catch (failure) {
      log(`Error getting document at ${uri}`, failure);
      if (isAwaited()) {
        tellDocumentFailed(onFailed);
      }
    }
    if (isAwaited()) {
      latest.current = undefined;
    }
  };

  return {
    openDocument: ({ fileFormat, fileName, link }: LinkedDocument, opening: Opening): void => {
      if (latest.current) {
        return;
      }
      const uri = link?.uri;
      const name = fileName || opening.defaultFileName;
      if (!uri) {
        tellDocumentFailed(opening.onFailed);
      } else if (fileFormat === 'PDF') {
        pushScreen(loadingScreen, {
          uri,
          displayName: opening.displayName,
          fileName: name,
          markDocumentAsViewed: opening.onViewed,
          onFailed: opening.onFailed,
        });
      } else {
        void openInViewer(uri, name, opening);
      }
    },
    /** What is on its way is no longer wanted. */
    abandonDocument: (): void => {
      latest.current = undefined;
    },
  };
};
