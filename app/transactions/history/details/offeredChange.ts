/*
 * Decides which single action, if any, a pending transaction offers, from its API type and the
 * changes allowed.
 */
import { strings } from '../../../core/i18n/strings';
import {
  SCREEN_TX_ORDER_CANCEL,
  SCREEN_TX_ORDER_CHANGE,
} from '../../../core/navigation/routeNames';
import type { AppThunk } from '../../../core/store/types';
import { startTxWorkflow } from '../../framework/startTxWorkflow';
import type { TxListItem } from '../list-item/txListItem';

interface OfferedChange {
  readonly label: string;
  /**
   * Built here but not run: nothing starts until the thunk is dispatched.
   */
  readonly start: AppThunk;
}

/** What may be done to a pending transaction: to take it back as a whole, or to change its order. */
export const offeredChange = (txListItem: TxListItem): OfferedChange | undefined => {
  const { txApiType, changeTypesAllowed = [] } = txListItem;
  const [firstChange, ...otherChanges] = changeTypesAllowed;
  // A missing list and an empty one both offer nothing.
  if (!firstChange) {
    return undefined;
  }
  // An ISOT with CANCEL alone goes to the cancel screen. CHANGE_ORDER with CANCEL_ORDER, or CANCEL
  // beside another change, goes to the change screen.
  return txApiType === 'ISOT' && firstChange === 'CANCEL' && otherChanges.length === 0
    ? {
        label: strings.txChange_label_cancel,
        start: startTxWorkflow(SCREEN_TX_ORDER_CANCEL, strings.txChange_cancel_prompt_header, {
          txListItem,
        }),
      }
    : {
        label: strings.button_change,
        start: startTxWorkflow(SCREEN_TX_ORDER_CHANGE, strings.button_change, { txListItem }),
      };
};
