/*
 * Caches the detail records of history entries in six maps, one for each kind of request, and
 * reduces the actions that fill and clear them. An RPC action goes with the name of its map to
 * reducerForCachedRpcGet, which gives the new state. The two clear actions do without that helper
 * and put null under one key, so its neighbours stay. The action names are also the keys that tie
 * a request to its record type, so a further kind needs a name, a record type, a map, a place in
 * the action union and a case.
 */
import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../../core/store/rpcData';
import type { BsotElectionRead, TxHistoryDetailSot, WithdrawalRead } from './details/detailRecords';
import type { OfferingRelease } from './details/offeringReleaseRecords';

/** The details of each kind of entry, by the entry's key. */
export interface TxHistoryState {
  readonly txHistoryDetailBsotElectionRpcDatas: RpcDataMap<BsotElectionRead>;
  readonly txHistoryDetailIsotRpcDatas: RpcDataMap<TxHistoryDetailSot>;
  /**
   * Isot and Bsot details share a record type but have maps of their own, so an equal key in both
   * does not make one overwrite the other.
   */
  readonly txHistoryDetailBsotRpcDatas: RpcDataMap<TxHistoryDetailSot>;
  readonly txHistoryDetailOfferingReleaseRpcDatas: RpcDataMap<OfferingRelease>;
  readonly txHistoryDetailWithdrawalRpcDatas: RpcDataMap<WithdrawalRead>;
  readonly txHistoryDetailWithdrawalRealtimeTransactionRpcDatas: RpcDataMap<WithdrawalRead>;
}

/**
 * No map has a key at first, so a lookup gives undefined for a detail that no action has touched,
 * but null for one that was cleared.
 */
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

/**
 * Merges these entries into the interface of that module. The computed keys are possible because
 * the names are constants with literal types; annotated as string, they could not be keys here.
 */
declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_TX_HISTORY_DETAIL_BSOT_ELECTION]: BsotElectionRead;
    [RPC_TX_HISTORY_DETAIL_ISOT]: TxHistoryDetailSot;
    [RPC_TX_HISTORY_DETAIL_BSOT]: TxHistoryDetailSot;
    [RPC_TX_HISTORY_DETAIL_OFFERING_RELEASE]: OfferingRelease;
    [RPC_TX_HISTORY_DETAIL_WITHDRAWAL]: WithdrawalRead;
    [RPC_TX_HISTORY_DETAIL_WITHDRAWAL_REALTIME_TRANSACTION]: WithdrawalRead;
  }
}

/**
 * The const assertion keeps the type a literal, by which the switch in the reducer knows that this
 * action carries isotGroupPK.
 */
export const clearCachedIsot = (isotGroupPK: string) =>
  ({ type: 'CLEAR_CACHED_ISOT', isotGroupPK, isSignOfLoad: true }) as const;

export const clearCachedRealtimeTransaction = (realtimeTransactionPK: string) =>
  ({
    type: 'CLEAR_CACHED_WITHDRAWAL_REALTIME_TRANSACTION',
    realtimeTransactionPK,
    isSignOfLoad: true,
  }) as const;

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
    // The state and the map are both made anew, so a comparison by reference sees the change,
    // while the other five maps are carried over as they are. For isotGroupPK '12' only the entry
    // '12' turns to null.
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
    // Redux hands every action to each combined reducer, so actions outside TxHistoryAction arrive
    // here too. Returning the same object shows that nothing changed.
    default:
      return state;
  }
};
