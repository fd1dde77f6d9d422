import { strings } from '../../../core/i18n/strings';
import { pushScreen } from '../../../core/navigation/navigation';
import {
  SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
  SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
  SCREEN_TX_ORDER_CANCEL,
  SCREEN_TX_ORDER_CHANGE,
} from '../../../core/navigation/routeNames';
import type { AppThunk } from '../../../core/store/types';
import { startTxWorkflow } from '../../framework/startTxWorkflow';
import type { TxListItem } from '../list-item/txListItem';

interface OfferedChange {
  readonly label: string;
  readonly start: AppThunk;
}

/** What may be done to a pending transaction: to take it back as a whole, or to change its order. */
export const offeredChange = (txListItem: TxListItem): OfferedChange | undefined => {
  const { txApiType, changeTypesAllowed = [] } = txListItem;
  const [firstChange, ...otherChanges] = changeTypesAllowed;
  if (!firstChange) {
    return undefined;
  }
  return txApiType === 'ISOT' && firstChange === 'CANCEL' && otherChanges.length === 0
    ? {
        label: strings.txChange_label_cancel,
        start: startTxWorkflow(SCREEN_TX_ORDER_CANCEL, strings.cancel_transaction_title, {
          txListItem,
        }),
      }
    : {
        label: strings.button_change,
        start: startTxWorkflow(SCREEN_TX_ORDER_CHANGE, strings.button_change, { txListItem }),
      };
};

/** Opens a transaction in detail, under a button for what may be done to it. */
export const openTransaction =
  (txListItem: TxListItem): AppThunk =>
  dispatch => {
    const { isotGroupPK, bsotPK, bsotElectionPK, spfWithdrawalPK, realtimeTransactionPK } =
      txListItem;
    const change = offeredChange(txListItem);
    const header = change && {
      rightButtonTitle: change.label,
      rightButtonFn: () => dispatch(change.start),
    };

    switch (txListItem.txApiType) {
      case 'BSOT_ELECTION':
        pushScreen(
          SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
          { bsotElectionPK, txListItem },
          undefined,
          header,
        );
        break;
      case 'ISOT':
      case 'BSOT':
        pushScreen(
          SCREEN_TX_HISTORY_DETAIL_SOT,
          { isotGroupPK, bsotPK, allowNavToStockCertificate: true, txListItem },
          undefined,
          header,
        );
        break;
      case 'WITHDRAWAL':
      case 'WITHDRAWAL_REALTIME_TRANSACTION':
        pushScreen(
          SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
          { spfWithdrawalPK, realtimeTransactionPK, txListItem },
          undefined,
          header,
        );
        break;
      case 'OFFERING_RELEASE':
        pushScreen(
          SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
          { bsotPK, txListItem },
          undefined,
          header,
        );
        break;
    }
  };
