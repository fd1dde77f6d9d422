import { StackActions, usePreventRemove } from '@react-navigation/native';
import { Alert } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { NavigationHandle } from '../../core/navigation/navigation';

/**
 * Whether a transaction can be left: at once, after a question, or not now. "OUT" is at once too, with
 * the screens of it that lie beneath. A function is what the way back does instead.
 */
export type WayOut = 'OPEN' | 'OUT' | 'ASK' | 'CLOSED' | (() => void);

/**
 * The one place that decides about leaving a transaction, whether by Cancel, by Android's back key or
 * by a swipe from the edge.
 */
export const useWayOut = (navigation: NavigationHandle, wayOut: WayOut): void => {
  usePreventRemove(wayOut !== 'OPEN', ({ data: { action } }) => {
    const isWayBack = action.type === 'GO_BACK' || action.type === 'POP';
    const leave = () =>
      // The action remembers who has been asked already.
      navigation.dispatch(isWayBack ? { ...action, ...StackActions.popToTop() } : action);

    if (wayOut === 'ASK') {
      Alert.alert(strings.cancel_transaction_title, strings.cancel_transaction_message, [
        { text: strings.boolean_no, style: 'cancel' },
        { text: strings.boolean_yes, style: 'destructive', onPress: leave },
      ]);
    } else if (typeof wayOut === 'function' && isWayBack) {
      wayOut();
    } else if (wayOut !== 'CLOSED') {
      leave();
    }
  });
};
