import { useEffect, useRef, useState } from 'react';

import { strings } from '../../core/i18n/strings';
import { viewHasChanged } from '../../core/navigation/tapsAndDialogs';
import { dismissModal, type NavigationHandle } from '../../core/navigation/navigation';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { isOutcomeUnknown } from '../../core/net/requests';
import { Alert } from '../messages/Alert';
import { useWayOut } from './useWayOut';

/** What a page does with an outcome; nothing when there is none. */
interface End {
  readonly tell?: () => void;
}

/** From the page that has sent it, the same would be sent again: once they have read this, they leave. */
export const tellOutcomeUnknown = (leave?: () => void): void =>
  Alert.alert('', strings.general_outcomeUnknown, [{ text: strings.button_ok, onPress: leave }]);

/**
 * Sends what a page asks for. Until the outcome is there nothing else is sent, and the door stays shut:
 * the way back, Cancel, and the modal around the page. What else could change it is locked by
 * `isSubmitting`. Where nobody knows the outcome, the whole form closes: what lies beneath it is loaded
 * afresh, and tells.
 */
export const useSubmission = (
  navigation: NavigationHandle,
  leaveInDoubt = () => dismissModal(navigation),
) => {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [end, setEnd] = useState<End>();
  // A second tap may come before the page is drawn anew.
  const isBusy = useRef(false);

  useWayOut(navigation, isSubmitting ? 'CLOSED' : 'OPEN');
  useEffect(
    () => navigation.setParams({ showCancelButton: !isSubmitting }),
    [navigation, isSubmitting],
  );
  // Here the door is open again: before, the outcome could lead nowhere.
  useEffect(() => {
    isBusy.current = false;
    end?.tell?.();
  }, [end]);

  const send = async <Outcome>(
    ask: () => Promise<Outcome>,
    onOutcome?: (outcome: Outcome) => void,
  ) => {
    // A page that the outcome has left behind takes taps until the next one covers it.
    if (isBusy.current || !navigation.isFocused()) {
      return;
    }
    isBusy.current = true;
    // The door shuts with the next drawing, and Cancel may be pressed before.
    viewHasChanged();
    setIsSubmitting(true);
    let tell;
    try {
      const outcome = await ask();
      await whenTransitionHasEnded();
      tell = () => onOutcome?.(outcome);
    } catch (failure) {
      if (!isOutcomeUnknown(failure)) {
        throw failure;
      }
      tell = () => tellOutcomeUnknown(leaveInDoubt);
    } finally {
      setIsSubmitting(false);
      setEnd({ tell });
    }
  };

  return {
    isSubmitting,
    /** Who is no longer signed in is told nothing. */
    submit: <Outcome>(ask: () => Promise<Outcome>, onOutcome?: (outcome: Outcome) => void): void =>
      void send(ask, onOutcome),
  };
};
