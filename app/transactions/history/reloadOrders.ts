/*
 * Throws away the cached details of exercises and realtime sales and loads each again by its key.
 * The two loaders are shared with txHistoryActions, which wraps them for the pages.
 */
import { loaderByKey } from '../../core/store/rpcData';
import type { AppThunk } from '../../core/store/types';
import { getIsot, getWithdrawalRealtimeTransaction } from './txHistoryApi';
import {
  clearCachedIsot,
  clearCachedRealtimeTransaction,
  RPC_TX_HISTORY_DETAIL_ISOT,
  RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION,
} from './txHistorySlice';

export const loadExercise = loaderByKey(RPC_TX_HISTORY_DETAIL_ISOT, getIsot);
export const loadSale = loaderByKey(
  RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION,
  getWithdrawalRealtimeTransaction,
);

/** The exercises and sales with an order whose pages may still be open. */
export const reloadOrders = (): AppThunk => (dispatch, getState) => {
  // Read once, before the first dispatch. Object.keys makes an array of its own, so clearing
  // entries does not disturb the loops.
  const {
    txHistoryDetailIsotRpcDatas: exercises,
    txHistoryDetailWithdrawalRealtimeTransactionRpcDatas: sales,
  } = getState().txHistory;
  for (const key of Object.keys(exercises)) {
    // Cleared before the load begins, for afterwards it would hit the record of the new load. The
    // loads are not awaited and run side by side.
    dispatch(clearCachedIsot(key));
    void dispatch(loadExercise(key));
  }
  for (const key of Object.keys(sales)) {
    dispatch(clearCachedRealtimeTransaction(key));
    void dispatch(loadSale(key));
  }
};
