import { loaderByKey } from '../../core/store/rpcData';
import {
  getBsot,
  getBsotElection,
  getIsot,
  getOfferingReleaseRequest,
  getWithdrawal,
  getWithdrawalRealtimeTransaction,
} from './txHistoryApi';
import {
  RPC_TX_HISTORY_DETAIL_BSOT,
  RPC_TX_HISTORY_DETAIL_BSOT_ELECTION,
  RPC_TX_HISTORY_DETAIL_ISOT,
  RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  RPC_TX_HISTORY_DETAIL_WITHDRAWAL,
  RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION,
} from './txHistorySlice';

export const rpcTxHistoryDetailIsot = loaderByKey(RPC_TX_HISTORY_DETAIL_ISOT, getIsot);
export const rpcTxHistoryDetailBsot = loaderByKey(RPC_TX_HISTORY_DETAIL_BSOT, getBsot);
export const rpcTxHistoryDetailBsotElection = loaderByKey(
  RPC_TX_HISTORY_DETAIL_BSOT_ELECTION,
  getBsotElection,
);
export const rpcTxHistoryDetailOfferingRelease = loaderByKey(
  RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  getOfferingReleaseRequest,
);
export const rpcTxHistoryDetailWithdrawal = loaderByKey(
  RPC_TX_HISTORY_DETAIL_WITHDRAWAL,
  getWithdrawal,
);
export const rpcTxHistoryDetailWithdrawalRealtimeTransaction = loaderByKey(
  RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION,
  getWithdrawalRealtimeTransaction,
);
