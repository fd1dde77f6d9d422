import { whenTransitionHasEnded } from '../core/navigation/transitioningFlag';
import { requireLaunchData } from '../core/session/launchSlice';
import type { AppThunk } from '../core/store/types';
import { fetchDocument, unlinkFile, type DownloadedFile } from './documentFiles';

interface Opening {
  readonly link: string;
  /** Unless the service names it. */
  readonly fileName?: string;
  readonly isAwaited: () => boolean;
}

/**
 * Downloads a document and has it shown, unless the participant no longer waits for it. Its file is
 * there for just as long as that takes. Each opening asks for itself: the same document, opened again,
 * is another one.
 */
export const showDocument =
  <Outcome>(
    { link, fileName, isAwaited }: Opening,
    show: (file: DownloadedFile) => Promise<Outcome>,
  ): AppThunk<Promise<Outcome | undefined>> =>
  async (_dispatch, getState) => {
    const file = await fetchDocument(requireLaunchData(getState()), link, fileName);
    try {
      // A screen on its way out is still there, and none opens from it.
      await whenTransitionHasEnded();
      return isAwaited() ? await show(file) : undefined;
    } finally {
      await unlinkFile(file.path);
    }
  };
