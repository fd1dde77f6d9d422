import type { RpcDataMap } from '../../core/store/rpcData';

/** The details of each kind of entry, by the entry's key. */
export interface TxHistoryState {
  readonly txHistoryDetailBsotElectionRpcDatas: RpcDataMap;
  readonly txHistoryDetailIsotRpcDatas: RpcDataMap;
  readonly txHistoryDetailBsotRpcDatas: RpcDataMap;
  readonly txHistoryDetailOfferingReleaseRpcDatas: RpcDataMap;
  readonly txHistoryDetailWithdrawalRpcDatas: RpcDataMap;
  readonly txHistoryDetailWithdrawalRealtimeTransactionRpcDatas: RpcDataMap;
}

export const initialTxHistoryState: TxHistoryState = {
  txHistoryDetailBsotElectionRpcDatas: {},
  txHistoryDetailIsotRpcDatas: {},
  txHistoryDetailBsotRpcDatas: {},
  txHistoryDetailOfferingReleaseRpcDatas: {},
  txHistoryDetailWithdrawalRpcDatas: {},
  txHistoryDetailWithdrawalRealtimeTransactionRpcDatas: {},
};

export const txHistoryReducer = (state = initialTxHistoryState) => state;
