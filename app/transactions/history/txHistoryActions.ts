/*
 * Loads single transactions in detail and carries what is new in them over to the list. A loader
 * wrapped by following is awaited, its answer is read back from the txHistory state, and the list
 * item in it goes to followTransaction. That one changes the list and dispatches loadAfter, but
 * only if the progress differs from what the list holds.
 */
import { loadAfter } from '../../core/store/loadAfter';
import { loaderByKey } from '../../core/store/rpcData';
import type { AppThunk } from '../../core/store/types';
import { formatJsonNumber } from '../../core/values/formatNumbers';
import { getTxKey, type TxListItem } from './list-item/txListItem';
import { loadExercise, loadSale } from './reloadOrders';
import { getBsot, getBsotElection, getOfferingReleaseRequest, getWithdrawal } from './txHistoryApi';
import { selectTxHistoryList, updateTxHistoryList } from './txHistoryListSlice';
import {
  RPC_TX_HISTORY_DETAIL_BSOT,
  RPC_TX_HISTORY_DETAIL_BSOT_ELECTION,
  RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  RPC_TX_HISTORY_DETAIL_WITHDRAWAL,
  type TxHistoryState,
} from './txHistorySlice';

/**
 * Puts what counts as progress into one comparable text. A missing statusComplete equals false,
 * and within the array JSON.stringify writes undefined as null, so an absent change request equals
 * one whose status is null.
 */
const progressOf = (item: TxListItem): string =>
  JSON.stringify([
    item.status,
    !!item.statusComplete,
    formatJsonNumber(item.pendingTxOrderFilledSoFar),
    item.orderChangeRequest?.status,
  ]);

/**
 * An order may have been filled since the history was loaded. Whoever reads so on its page is told
 * the same everywhere else, and finds the list that they came from where they left it.
 */
const followTransaction =
  (latest: TxListItem): AppThunk =>
  (dispatch, getState) => {
    const { currentIndex, allTransactions } = selectTxHistoryList(getState());
    // At 0 no page of the present round has been joined yet, and those to come bring the newer
    // state themselves.
    const isBeginningAgain = currentIndex === 0;
    // Cancelled and expired transactions are not searched, so news of them changes nothing here.
    const held = [...(allTransactions?.txs ?? []), ...(allTransactions?.elections ?? [])].find(
      item => getTxKey(item) === getTxKey(latest),
    );
    // Without the comparison, merely opening a page would set off loadAfter.
    if (held && !isBeginningAgain && progressOf(held) !== progressOf(latest)) {
      dispatch(updateTxHistoryList(latest));
      dispatch(loadAfter('FILLED_ORDER'));
    }
  };

/**
 * The cache has to be the field that the loader writes to. The types do not tie the two together:
 * with a wrong pair no payload would be found under the key, and the list would silently stay as
 * it was.
 */
const following =
  (
    load: typeof loadExercise,
    cache: Exclude<keyof TxHistoryState, 'txHistoryDetailOfferingReleaseRpcDatas'>,
  ) =>
  (key: string, isRefreshing?: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Awaited, because the answer is not returned but put into the store, where the next line
    // looks for it.
    await dispatch(load(key, isRefreshing));
    const latest = getState().txHistory[cache][key]?.payload?.listItem;
    if (latest) {
      dispatch(followTransaction(latest));
    }
  };

/**
 * reloadOrders dispatches loadExercise itself, so its reloads do not pass through
 * followTransaction.
 */
export const rpcTxHistoryDetailIsot = following(loadExercise, 'txHistoryDetailIsotRpcDatas');
export const rpcTxHistoryDetailBsot = following(
  loaderByKey(RPC_TX_HISTORY_DETAIL_BSOT, getBsot),
  'txHistoryDetailBsotRpcDatas',
);
export const rpcTxHistoryDetailBsotElection = following(
  loaderByKey(RPC_TX_HISTORY_DETAIL_BSOT_ELECTION, getBsotElection),
  'txHistoryDetailBsotElectionRpcDatas',
);
/**
 * Not wrapped: its cache is excluded from those that following accepts, so a release never changes
 * the list from here.
 */
export const rpcTxHistoryDetailOfferingRelease = loaderByKey(
  RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  getOfferingReleaseRequest,
);
export const rpcTxHistoryDetailWithdrawal = following(
  loaderByKey(RPC_TX_HISTORY_DETAIL_WITHDRAWAL, getWithdrawal),
  'txHistoryDetailWithdrawalRpcDatas',
);
export const rpcTxHistoryDetailWithdrawalRealtimeTransaction = following(
  loadSale,
  'txHistoryDetailWithdrawalRealtimeTransactionRpcDatas',
);
