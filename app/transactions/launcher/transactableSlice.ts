import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../../core/store/rpcData';
import type { RootState } from '../../core/store/types';
import type { TransactableSummary } from './transactableSummary';

export interface TransactableState {
  /** By employee key. */
  readonly transactableSummaryRpcDatas: RpcDataMap<TransactableSummary>;
  readonly isIsotCreateCalled: boolean;
}

export const initialTransactableState: TransactableState = {
  transactableSummaryRpcDatas: {},
  isIsotCreateCalled: false,
};

export const RPC_TRANSACTABLE_SUMMARY = 'RPC_TRANSACTABLE_SUMMARY';

declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_TRANSACTABLE_SUMMARY]: TransactableSummary;
  }
}

export const clearCachedTransactableSummary = (employeePK: string) =>
  ({ type: 'CLEAR_CACHED_TRANSACTABLE_SUMMARY', employeePK }) as const;

export const transactableReducer = (
  state: TransactableState = initialTransactableState,
  action:
    | RpcAction<typeof RPC_TRANSACTABLE_SUMMARY>
    | ReturnType<typeof clearCachedTransactableSummary>,
): TransactableState => {
  switch (action.type) {
    case RPC_TRANSACTABLE_SUMMARY:
      return reducerForCachedRpcGet(state, 'transactableSummaryRpcDatas', action);
    case 'CLEAR_CACHED_TRANSACTABLE_SUMMARY':
      return {
        ...state,
        transactableSummaryRpcDatas: {
          ...state.transactableSummaryRpcDatas,
          [action.employeePK]: null,
        },
      };
    default:
      return state;
  }
};

/** What the participant in view can do now. */
export const selectTransactableSummary = (state: RootState) =>
  state.transactable.transactableSummaryRpcDatas[state.ptp.employeePK];
