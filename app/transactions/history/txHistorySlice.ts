import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../../core/store/rpcData';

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

export const RPC_TX_HISTORY_DETAIL_BSOT_ELECTION = 'RPC_TX_HISTORY_DETAIL_BSOT_ELECTION';
export const RPC_TX_HISTORY_DETAIL_ISOT = 'RPC_TX_HISTORY_DETAIL_ISOT';
export const RPC_TX_HISTORY_DETAIL_BSOT = 'RPC_TX_HISTORY_DETAIL_BSOT';
export const RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE = 'RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE';
export const RPC_TX_HISTORY_DETAIL_WITHDRAWAL = 'RPC_TX_HISTORY_DETAIL_WITHDRAWAL';
export const RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION =
  'RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION';

declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_TX_HISTORY_DETAIL_BSOT_ELECTION]: unknown;
    [RPC_TX_HISTORY_DETAIL_ISOT]: unknown;
    [RPC_TX_HISTORY_DETAIL_BSOT]: unknown;
    [RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE]: unknown;
    [RPC_TX_HISTORY_DETAIL_WITHDRAWAL]: unknown;
    [RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION]: unknown;
  }
}

export const clearCachedIsot = (isotGroupPK: string) =>
  ({ type: 'CLEAR_CACHED_ISOT', isotGroupPK }) as const;

export const clearCachedRealtimeTransaction = (realtimeTransactionPK: string) =>
  ({ type: 'CLEAR_CACHED_WITHDRAWAL_REALTIME_TRANSACTION', realtimeTransactionPK }) as const;

type TxHistoryAction =
  | RpcAction<typeof RPC_TX_HISTORY_DETAIL_BSOT_ELECTION>
  | RpcAction<typeof RPC_TX_HISTORY_DETAIL_ISOT>
  | RpcAction<typeof RPC_TX_HISTORY_DETAIL_BSOT>
  | RpcAction<typeof RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE>
  | RpcAction<typeof RPC_TX_HISTORY_DETAIL_WITHDRAWAL>
  | RpcAction<typeof RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION>
  | ReturnType<typeof clearCachedIsot | typeof clearCachedRealtimeTransaction>;

export const txHistoryReducer = (
  state: TxHistoryState = initialTxHistoryState,
  action: TxHistoryAction,
): TxHistoryState => {
  switch (action.type) {
    case RPC_TX_HISTORY_DETAIL_BSOT_ELECTION:
      return reducerForCachedRpcGet(state, 'txHistoryDetailBsotElectionRpcDatas', action);
    case RPC_TX_HISTORY_DETAIL_ISOT:
      return reducerForCachedRpcGet(state, 'txHistoryDetailIsotRpcDatas', action);
    case RPC_TX_HISTORY_DETAIL_BSOT:
      return reducerForCachedRpcGet(state, 'txHistoryDetailBsotRpcDatas', action);
    case RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE:
      return reducerForCachedRpcGet(state, 'txHistoryDetailOfferingReleaseRpcDatas', action);
    case RPC_TX_HISTORY_DETAIL_WITHDRAWAL:
      return reducerForCachedRpcGet(state, 'txHistoryDetailWithdrawalRpcDatas', action);
    case RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION:
      return reducerForCachedRpcGet(
        state,
        'txHistoryDetailWithdrawalRealtimeTransactionRpcDatas',
        action,
      );
    case 'CLEAR_CACHED_ISOT':
      return {
        ...state,
        txHistoryDetailIsotRpcDatas: {
          ...state.txHistoryDetailIsotRpcDatas,
          [action.isotGroupPK]: null,
        },
      };
    case 'CLEAR_CACHED_WITHDRAWAL_REALTIME_TRANSACTION':
      return {
        ...state,
        txHistoryDetailWithdrawalRealtimeTransactionRpcDatas: {
          ...state.txHistoryDetailWithdrawalRealtimeTransactionRpcDatas,
          [action.realtimeTransactionPK]: null,
        },
      };
    default:
      return state;
  }
};
