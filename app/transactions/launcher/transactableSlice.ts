/*
 * Keeps the transactable summary and the list of held back grants in the store, each in a map by
 * employee key. Answers of the two loads reach the reducer under their own action types and are
 * filed by the shared helper for cached data. The selectors read the entry of the employee in
 * view, so a change of employee changes what they return without any action here.
 */
import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../../core/store/rpcData';
import type { RootState } from '../../core/store/types';
import type { TransactableSummary } from './transactableSummary';

export interface TransactableState {
  /** By employee key. */
  readonly transactableSummaryRpcDatas: RpcDataMap<TransactableSummary>;
  /** The grants that cannot be exercised yet although they are on offer; by employee key. */
  readonly heldBackGrantRpcDatas: RpcDataMap<readonly string[]>;
}

export const initialTransactableState: TransactableState = {
  transactableSummaryRpcDatas: {},
  heldBackGrantRpcDatas: {},
};

export const RPC_TRANSACTABLE_SUMMARY = 'RPC_TRANSACTABLE_SUMMARY';
export const RPC_HELD_BACK_GRANTS = 'RPC_HELD_BACK_GRANTS';

/**
 * Merges into the shared interface and ties each action type to the data it carries.
 */
declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_TRANSACTABLE_SUMMARY]: TransactableSummary;
    [RPC_HELD_BACK_GRANTS]: readonly string[];
  }
}

/**
 * `as const` keeps the type a literal, by which the reducer tells this action from the others.
 */
export const clearCachedTransactableSummary = (employeePK: string) =>
  ({ type: 'CLEAR_CACHED_TRANSACTABLE_SUMMARY', employeePK, isSignOfLoad: true }) as const;

export const transactableReducer = (
  state: TransactableState = initialTransactableState,
  action:
    | RpcAction<typeof RPC_TRANSACTABLE_SUMMARY>
    | RpcAction<typeof RPC_HELD_BACK_GRANTS>
    | ReturnType<typeof clearCachedTransactableSummary>,
): TransactableState => {
  switch (action.type) {
    case RPC_TRANSACTABLE_SUMMARY:
      return reducerForCachedRpcGet(state, 'transactableSummaryRpcDatas', action);
    case RPC_HELD_BACK_GRANTS:
      return reducerForCachedRpcGet(state, 'heldBackGrantRpcDatas', action);
    // Empties the summary of this one employee; the held back grants stay.
    case 'CLEAR_CACHED_TRANSACTABLE_SUMMARY':
      return {
        ...state,
        transactableSummaryRpcDatas: {
          ...state.transactableSummaryRpcDatas,
          [action.employeePK]: null,
        },
      };
    default:
      // The same object is returned, so other actions cause no change.
      return state;
  }
};

/** What the participant in view can do now. */
export const selectTransactableSummary = (state: RootState) =>
  state.transactable.transactableSummaryRpcDatas[state.ptp.employeePK];

export const selectHeldBackGrants = (state: RootState) =>
  state.transactable.heldBackGrantRpcDatas[state.ptp.employeePK];
