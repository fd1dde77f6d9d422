import { usePreventRemove } from '@react-navigation/native';
import { Alert } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { NavigationHandle } from '../../core/navigation/navigation';

/** Whether a screen can be left: at once, after a question, or not now. */
export type WayOut = 'OPEN' | 'ASK' | 'CLOSED';

/**
 * The one place that decides about leaving a transaction, whether by Cancel, by Android's back key or
 * by a swipe from the edge.
 */
export const useWayOut = (navigation: NavigationHandle, wayOut: WayOut): void => {
  usePreventRemove(wayOut !== 'OPEN', ({ data }) => {
    if (wayOut === 'ASK') {
      Alert.alert(strings.cancel_transaction_title, strings.cancel_transaction_message, [
        { text: strings.boolean_no, style: 'cancel' },
        {
          text: strings.boolean_yes,
          style: 'destructive',
          onPress: () => navigation.dispatch(data.action),
        },
      ]);
    }
  });
};
