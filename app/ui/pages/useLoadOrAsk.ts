import { useEffect, useEffectEvent } from 'react';

import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { askToTryAgain } from '../messages/askToTryAgain';

interface LoadOrAsk<Loaded> {
  /** Gives nothing after a failure. */
  readonly load: () => Promise<Loaded | undefined>;
  readonly onLoaded: (loaded: Loaded) => void;
  readonly onCancel: () => void;
  readonly cancelText?: string;
  readonly errorTitle?: string;
  readonly errorMessage: string;
}

/**
 * Loads what a screen is nothing without, as it opens; after a failure asks whether to try again. What
 * comes once the participant has left changes nothing.
 */
export const useLoadOrAsk = <Loaded>({
  load,
  onLoaded,
  onCancel,
  cancelText,
  errorTitle,
  errorMessage,
}: LoadOrAsk<Loaded>): void => {
  const start = async (isOpen: () => boolean) => {
    const loaded = await load();
    await whenTransitionHasEnded();
    if (!isOpen()) {
      return;
    }
    if (loaded !== undefined) {
      onLoaded(loaded);
      return;
    }
    askToTryAgain({
      title: errorTitle,
      message: errorMessage,
      onTryAgain: () => void start(isOpen),
      onCancel,
      cancelText,
    });
  };

  const begin = useEffectEvent(start);
  useEffect(() => {
    let isOpen = true;
    void begin(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, []);
};
