/*
 * Holds the request state of the portfolio totals: the loader dispatches this object's actions,
 * and screens read the result through the selector.
 */
import { RequestReducer } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type { PortfolioTotals } from './portfolioQueries';

export const portfolioTotalsRequest = new RequestReducer<PortfolioTotals>('PORTFOLIO_TOTALS');

export const selectPortfolioTotalsRequest = (state: RootState) => state.portfolioTotals;
