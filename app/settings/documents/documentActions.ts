import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { log } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { requireLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';
import {
  fetchDocument,
  lastPartOf,
  readTextFile,
  renameFile,
  unlinkFile,
} from '../../documents/documentFiles';
import {
  documentFailed,
  documentLoaded,
  type DocumentFileInfo,
  resetDocumentState,
} from './documentSlice';

const MIME_TYPE_HTML = 'text/html';

const fileNameOf = (disposition = ''): string | undefined =>
  lastPartOf(/filename="(.*)"/.exec(disposition)?.[1] ?? '');

const load = async (
  launchData: OvPtpLaunchData,
  link: string,
  label: string,
): Promise<DocumentFileInfo> => {
  const { path, headers } = await fetchDocument(launchData, link);
  try {
    const mimeType = headers['content-type'] ?? headers['Content-Type'];
    if (!mimeType) {
      throw new Error('The service does not say what kind of document it is');
    }
    const fileName = fileNameOf(headers['content-disposition'] ?? headers['Content-Disposition']);
    const htmlContent = mimeType.startsWith(MIME_TYPE_HTML) ? await readTextFile(path) : undefined;
    return {
      url: link,
      path: fileName === undefined ? path : await renameFile(path, fileName),
      mimeType,
      displayName: label,
      htmlContent,
    };
  } catch (failure) {
    await unlinkFile(path);
    throw failure;
  }
};

/**
 * Loads a document for the screen that shows it, and gives it. What comes once the participant has
 * left that screen is deleted and changes nothing.
 */
export const getDocument =
  (
    link: string,
    label: string,
    isInView: () => boolean,
  ): AppThunk<Promise<DocumentFileInfo | undefined>> =>
  async (dispatch, getState) => {
    try {
      const document = await load(requireLaunchData(getState()), link, label);
      await whenTransitionHasEnded();
      if (isInView()) {
        dispatch(documentLoaded(document));
        return document;
      }
      await unlinkFile(document.path);
    } catch (failure) {
      log(`Error getting document at ${link}`, failure);
      if (isInView()) {
        dispatch(documentFailed());
      }
    }
    return undefined;
  };

/** The file goes with the screen that shows it. */
export const leaveDocument = (): AppThunk => (dispatch, getState) => {
  const { fileInfo } = getState().document;
  if (fileInfo) {
    void unlinkFile(fileInfo.path);
  }
  dispatch(resetDocumentState());
};
