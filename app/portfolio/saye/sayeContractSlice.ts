/*
 * Caches savings contracts in the store: one map holds the contract lists by employee, the other
 * the full contracts by contract key. Responses reach the reducer as RPC actions and are filed by
 * `reducerForCachedRpcGet`; the clear actions blank a single entry. The selectors read the same
 * maps, the list selector taking its key from the participant in view.
 */
import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../../core/store/rpcData';
import type { RootState } from '../../core/store/types';
import type { SayeContract, SayeContractSummaryTxList } from './sayeContractRecords';

export interface SayeContractState {
  /** By employee key. */
  readonly sayeContractSummaryTxListRpcDatas: RpcDataMap<SayeContractSummaryTxList>;
  /** By contract key. */
  readonly sayeContractRpcDatas: RpcDataMap<SayeContract>;
}

export const initialSayeContractState: SayeContractState = {
  sayeContractSummaryTxListRpcDatas: {},
  sayeContractRpcDatas: {},
};

export const RPC_SAYE_CONTRACT_SUMMARY_TX_LIST = 'RPC_SAYE_CONTRACT_SUMMARY_TX_LIST';
export const RPC_SAYE_CONTRACT = 'RPC_SAYE_CONTRACT';

/**
 * Ties each action type to its payload, so the shared RPC types know which record arrives under
 * which name. A new cached record needs an entry here as well as a case in the reducer.
 */
declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_SAYE_CONTRACT_SUMMARY_TX_LIST]: SayeContractSummaryTxList;
    [RPC_SAYE_CONTRACT]: SayeContract;
  }
}

export const clearCachedSayeContractSummaryTxList = (employeePK: string) =>
  ({ type: 'CLEAR_CACHED_SAYE_CONTRACT_SUMMARY_TX_LIST', employeePK, isSignOfLoad: true }) as const;

export const clearCachedSayeContract = (sayeContractPK: string) =>
  ({ type: 'CLEAR_CACHED_SAYE_CONTRACT', sayeContractPK, isSignOfLoad: true }) as const;

/**
 * The clear creators return their objects as const, which keeps the type strings literal and lets
 * the switch narrow each action.
 */
type SayeContractAction =
  | ReturnType<typeof clearCachedSayeContractSummaryTxList | typeof clearCachedSayeContract>
  | RpcAction<typeof RPC_SAYE_CONTRACT_SUMMARY_TX_LIST>
  | RpcAction<typeof RPC_SAYE_CONTRACT>;

export const sayeContractReducer = (
  state: SayeContractState = initialSayeContractState,
  action: SayeContractAction,
): SayeContractState => {
  switch (action.type) {
    case RPC_SAYE_CONTRACT_SUMMARY_TX_LIST:
      return reducerForCachedRpcGet(state, 'sayeContractSummaryTxListRpcDatas', action);
    case RPC_SAYE_CONTRACT:
      return reducerForCachedRpcGet(state, 'sayeContractRpcDatas', action);
    // Copies the state and the one map, leaving other employees' entries as they were. The key
    // stays with null, whereas a key that was never filled reads as undefined.
    case 'CLEAR_CACHED_SAYE_CONTRACT_SUMMARY_TX_LIST':
      return {
        ...state,
        sayeContractSummaryTxListRpcDatas: {
          ...state.sayeContractSummaryTxListRpcDatas,
          [action.employeePK]: null,
        },
      };
    case 'CLEAR_CACHED_SAYE_CONTRACT':
      return {
        ...state,
        sayeContractRpcDatas: { ...state.sayeContractRpcDatas, [action.sayeContractPK]: null },
      };
    default:
      return state;
  }
};

/** The contracts of the participant in view. */
export const selectSayeContractSummaryTxList = (state: RootState) =>
  state.sayeContract.sayeContractSummaryTxListRpcDatas[state.ptp.employeePK];

export const selectSayeContract = (state: RootState, sayeContractPK: string) =>
  state.sayeContract.sayeContractRpcDatas[sayeContractPK];
