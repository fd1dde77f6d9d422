/*
 * Keeps the summary of the linked accounts in the store, leaving the handling of each request's
 * progress to the shared reducer for cached reads.
 */
import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../../core/store/rpcData';
import type { LinkedPortfolioSummary } from './linkedAccountApi';

export interface LinkedAccountState {
  /** One summary for the whole sign-in, under the empty key. */
  readonly linkedPortfolioSummaryRpcDatas: RpcDataMap<LinkedPortfolioSummary>;
}

export const initialLinkedAccountState: LinkedAccountState = {
  linkedPortfolioSummaryRpcDatas: {},
};

export const RPC_LINKED_PORTFOLIO_SUMMARY = 'RPC_LINKED_PORTFOLIO_SUMMARY';

/**
 * Ties the action type to its record type, so that the shared RPC helpers can type the payload by
 * the key.
 */
declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_LINKED_PORTFOLIO_SUMMARY]: LinkedPortfolioSummary;
  }
}

/**
 * Other actions return the same state object, so selectors see no change.
 */
export const linkedAccountReducer = (
  state: LinkedAccountState = initialLinkedAccountState,
  action: RpcAction<typeof RPC_LINKED_PORTFOLIO_SUMMARY>,
): LinkedAccountState =>
  action.type === RPC_LINKED_PORTFOLIO_SUMMARY
    ? reducerForCachedRpcGet(state, 'linkedPortfolioSummaryRpcDatas', action)
    : state;
