import { useEffect, useEffectEvent } from 'react';
import { Alert } from 'react-native';

import { strings } from '../core/i18n/strings';
import { whenTransitionHasEnded } from '../core/navigation/transitioningFlag';

interface LoadOrAsk<Loaded> {
  /** Gives nothing after a failure. */
  readonly load: () => Promise<Loaded | undefined>;
  readonly onLoaded: (loaded: Loaded) => void;
  readonly onCancel: () => void;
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
  errorTitle = '',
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
    Alert.alert(errorTitle, errorMessage, [
      { text: strings.dashboard_error_try_again_button, onPress: () => void start(isOpen) },
      { text: strings.button_cancel, style: 'cancel', onPress: onCancel },
    ]);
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
