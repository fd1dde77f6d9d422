import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../core/store/rpcData';
import type { RootState } from '../core/store/types';

/** An ISO code; without one the service answers in its own currencies. */
export type DisplayCurrency = string | null | undefined;

export interface PortfolioState {
  /** Of every linked participant, by employee key. */
  readonly displayCurrencies: Readonly<Record<string, DisplayCurrency>>;
  readonly portfolioSummaryRpcDatas: RpcDataMap;
  readonly portfolioGrantDetailRpcDatas: RpcDataMap;
  readonly portfolioStockCertificateDetailRpcDatas: RpcDataMap;
}

export const initialPortfolioState: PortfolioState = {
  displayCurrencies: {},
  portfolioSummaryRpcDatas: {},
  portfolioGrantDetailRpcDatas: {},
  portfolioStockCertificateDetailRpcDatas: {},
};

export const RPC_PORTFOLIO_SUMMARY = 'RPC_PORTFOLIO_SUMMARY';
export const RPC_GRANT_DETAIL = 'RPC_GRANT_DETAIL';
export const RPC_STOCK_CERTIFICATE_DETAIL = 'RPC_STOCK_CERTIFICATE_DETAIL';

/** Use `setDisplayCurrency`, which also tells the launch data. */
export const displayCurrencyChanged = (employeePK: string, newDisplayCurrency: DisplayCurrency) =>
  ({ type: 'SET_DISPLAY_CURRENCY', employeePK, newDisplayCurrency }) as const;

type PortfolioAction =
  | ReturnType<typeof displayCurrencyChanged>
  | RpcAction<typeof RPC_PORTFOLIO_SUMMARY>
  | RpcAction<typeof RPC_GRANT_DETAIL>
  | RpcAction<typeof RPC_STOCK_CERTIFICATE_DETAIL>;

export const portfolioReducer = (
  state: PortfolioState = initialPortfolioState,
  action: PortfolioAction,
): PortfolioState => {
  switch (action.type) {
    case 'SET_DISPLAY_CURRENCY':
      // The records are kept by key alone: none may stay in another currency.
      return {
        ...initialPortfolioState,
        displayCurrencies: {
          ...state.displayCurrencies,
          [action.employeePK]: action.newDisplayCurrency,
        },
      };
    case RPC_PORTFOLIO_SUMMARY:
      return reducerForCachedRpcGet(state, 'portfolioSummaryRpcDatas', action);
    case RPC_GRANT_DETAIL:
      return reducerForCachedRpcGet(state, 'portfolioGrantDetailRpcDatas', action);
    case RPC_STOCK_CERTIFICATE_DETAIL:
      return reducerForCachedRpcGet(state, 'portfolioStockCertificateDetailRpcDatas', action);
    default:
      return state;
  }
};

/** The display currency of the participant in view. */
export const selectDisplayCurrency = (state: RootState): DisplayCurrency =>
  state.portfolio.displayCurrencies[state.ptp.employeePK];
