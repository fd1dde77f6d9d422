import { whenTransitionHasEnded } from '../core/navigation/transitioningFlag';
import { requireLaunchData } from '../core/session/launchSlice';
import { loadRequest } from '../core/store/loadRequest';
import type { AppThunk } from '../core/store/types';
import { fetchDocument, unlinkFile } from './documentFiles';
import { getDocumentsRequest } from './documentsApi';
import { getDocumentsReducer } from './documentsSlice';

export const getDocuments = (): AppThunk<Promise<unknown>> =>
  loadRequest(getDocumentsReducer, getDocumentsRequest);

/**
 * Gives the path of the file, or nothing when the participant no longer waits for it. Each opening asks
 * for itself: the same document, opened again, is another one.
 */
export const downloadDocument =
  (
    link: string,
    fileName: string,
    isAwaited: () => boolean,
  ): AppThunk<Promise<string | undefined>> =>
  async (_dispatch, getState) => {
    const { path } = await fetchDocument(requireLaunchData(getState()), link, fileName);
    // A screen on its way out is still there, and none opens from it.
    await whenTransitionHasEnded();
    if (isAwaited()) {
      return path;
    }
    await unlinkFile(path);
    return undefined;
  };
