/*
 * Chooses the detail page by txApiType and pushes it with the keys to load it by, along with the
 * list item itself.
 */
import { pushScreen } from '../../../core/navigation/navigation';
import {
  SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
  SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
} from '../../../core/navigation/routeNames';
import type { TxListItem } from '../list-item/txListItem';

/** Opens a transaction in detail. */
export const openTransaction = (txListItem: TxListItem): void => {
  // An item carries the keys of its own kind, and the others are passed on as undefined.
  const { isotGroupPK, bsotPK, bsotElectionPK, spfWithdrawalPK, realtimeTransactionPK } =
    txListItem;

  // There is no default: a kind that is not listed opens nothing. TxHistoryRow does not make such
  // a row pressable in the first place.
  switch (txListItem.txApiType) {
    case 'BSOT_ELECTION':
      pushScreen(SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION, { bsotElectionPK, txListItem });
      break;
    // Both kinds share one page, which therefore gets both keys.
    case 'ISOT':
    case 'BSOT':
      pushScreen(SCREEN_TX_HISTORY_DETAIL_SOT, {
        isotGroupPK,
        bsotPK,
        allowNavToStockCertificate: true,
        txListItem,
      });
      break;
    case 'WITHDRAWAL':
    case 'WITHDRAWAL_REALTIME_TRANSACTION':
      pushScreen(SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL, {
        spfWithdrawalPK,
        realtimeTransactionPK,
        txListItem,
      });
      break;
    // A release is loaded by its bsotPK, the key that getOfferingReleaseRequest takes.
    case 'OFFERING_RELEASE':
      pushScreen(SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE, { bsotPK, txListItem });
      break;
  }
};
