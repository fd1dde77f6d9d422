import { StackActions, usePreventRemove } from '@react-navigation/native';

import { strings } from '../../core/i18n/strings';
import { isViewSeen } from '../../core/navigation/tapsAndDialogs';
import type { NavigationHandle } from '../../core/navigation/navigation';
import { Alert } from '../messages/Alert';

/**
 * Whether a transaction can be left: at once, after a question, or not now. "OUT" is at once too, with
 * the screens of it that lie beneath. A function is what the way back does instead.
 */
export type WayOut = 'OPEN' | 'OUT' | 'ASK' | 'CLOSED' | (() => void);

interface Question {
  readonly title: string;
  readonly message: string;
  readonly yes: string;
  /** Runs before the screen goes. */
  readonly onYes: () => void;
  readonly onAsk: () => void;
  readonly onNo: () => void;
}

/**
 * The one place that decides about leaving a transaction, whether by Cancel, by Android's back key or
 * by a swipe from the edge.
 */
export const useWayOut = (
  navigation: NavigationHandle,
  wayOut: WayOut,
  {
    title = strings.cancel_transaction_title,
    message = strings.cancel_transaction_message,
    yes = strings.boolean_yes,
    onYes,
    onAsk,
    onNo,
  }: Partial<Question> = {},
): void => {
  usePreventRemove(wayOut !== 'OPEN', ({ data: { action } }) => {
    const isWayBack = action.type === 'GO_BACK' || action.type === 'POP';
    const leave = () =>
      // The action remembers who has been asked already.
      navigation.dispatch(isWayBack ? { ...action, ...StackActions.popToTop() } : action);

    const isMeant = isViewSeen();
    if (wayOut === 'ASK') {
      if (!isMeant) {
        return;
      }
      const leaveForGood = () => {
        onYes?.();
        leave();
      };
      onAsk?.();
      Alert.alert(title, message, [
        { text: strings.boolean_no, style: 'cancel', onPress: onNo },
        { text: yes, style: 'destructive', onPress: leaveForGood },
      ]);
    } else if (typeof wayOut === 'function' && isWayBack) {
      if (isMeant) {
        wayOut();
      }
    } else if (wayOut !== 'CLOSED') {
      leave();
    }
  });
};
