/*
 * Keeps the display currency of each participant and the records loaded in it: portfolio
 * summaries, grant details and certificate details. The loaders' actions go to the reducer, which
 * files each answer in the map for its kind, and the selectors read it back by key. A change of
 * currency empties all three maps, so a record that was there a moment ago can be gone and has to
 * be loaded again.
 */
import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../core/store/rpcData';
import type { RootState } from '../core/store/types';
import type { GrantDetail } from './grants/grantRecords';
import type { DisplayCurrency, PortfolioSummary } from './portfolioRecords';
import type { StockCertificateDetail } from './certificates/stockCertificateRecords';

export interface PortfolioState {
  /** Of every linked participant, by employee key. */
  readonly displayCurrencies: Readonly<Record<string, DisplayCurrency>>;
  /** By employee key. */
  readonly portfolioSummaryRpcDatas: RpcDataMap<PortfolioSummary>;
  /** By grant key. */
  readonly portfolioGrantDetailRpcDatas: RpcDataMap<GrantDetail>;
  /** By certificate key. */
  readonly portfolioStockCertificateDetailRpcDatas: RpcDataMap<StockCertificateDetail>;
}

export const initialPortfolioState: PortfolioState = {
  displayCurrencies: {},
  portfolioSummaryRpcDatas: {},
  portfolioGrantDetailRpcDatas: {},
  portfolioStockCertificateDetailRpcDatas: {},
};

/**
 * These constants serve both as action types and as computed keys in `CachedRecords` below. They
 * need their literal types for that: annotated as `string`, they could neither be such keys nor
 * tell the actions apart.
 */
export const RPC_PORTFOLIO_SUMMARY = 'RPC_PORTFOLIO_SUMMARY';
export const RPC_GRANT_DETAIL = 'RPC_GRANT_DETAIL';
export const RPC_STOCK_CERTIFICATE_DETAIL = 'RPC_STOCK_CERTIFICATE_DETAIL';

/**
 * Merges the three record types into the interface of the rpcData module, so the type of a record
 * can be found from its action type. A new cached record needs an entry here, a map in the state
 * and a case in the reducer.
 */
declare module '../core/store/rpcData' {
  interface CachedRecords {
    [RPC_PORTFOLIO_SUMMARY]: PortfolioSummary;
    [RPC_GRANT_DETAIL]: GrantDetail;
    [RPC_STOCK_CERTIFICATE_DETAIL]: StockCertificateDetail;
  }
}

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
    // The key is written even when the new currency is null or undefined. `setDisplayCurrency`
    // tests with `in`, so it can tell a participant whose currency is known to be unset from one
    // not yet entered. The currencies of other participants stay, though their records go too.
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

/** The summary of the participant in view. */
export const selectPortfolioSummary = (state: RootState) =>
  state.portfolio.portfolioSummaryRpcDatas[state.ptp.employeePK];

/**
 * Gives undefined for a grant that has no entry, which is also the case right after a change of
 * display currency.
 */
export const selectGrantDetail = (state: RootState, employeeGrantPK: string) =>
  state.portfolio.portfolioGrantDetailRpcDatas[employeeGrantPK];

export const selectStockCertificateDetail = (state: RootState, stockCertificatePK: string) =>
  state.portfolio.portfolioStockCertificateDetailRpcDatas[stockCertificatePK];
