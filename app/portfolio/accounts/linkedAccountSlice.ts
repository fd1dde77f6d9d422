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

declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_LINKED_PORTFOLIO_SUMMARY]: LinkedPortfolioSummary;
  }
}

export const clearLinkedPortfolioSummary = () =>
  ({ type: 'CLEAR_LINKED_PORTFOLIO_SUMMARY' }) as const;

type LinkedAccountAction =
  | ReturnType<typeof clearLinkedPortfolioSummary>
  | RpcAction<typeof RPC_LINKED_PORTFOLIO_SUMMARY>;

export const linkedAccountReducer = (
  state: LinkedAccountState = initialLinkedAccountState,
  action: LinkedAccountAction,
): LinkedAccountState => {
  switch (action.type) {
    case RPC_LINKED_PORTFOLIO_SUMMARY:
      return reducerForCachedRpcGet(state, 'linkedPortfolioSummaryRpcDatas', action);
    case 'CLEAR_LINKED_PORTFOLIO_SUMMARY':
      return initialLinkedAccountState;
    default:
      return state;
  }
};
