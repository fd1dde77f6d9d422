/*
 * Keeps the breakdown of the portfolio in Redux state and rebuilds it from either of two sources,
 * a yearly summary or a portfolio model. Each source has its own action, and the reducer hands the
 * payload to the matching function of valueByType, so that both end in the same
 * PortfolioBreakdown.
 */
import type { YearlySummary } from '../portfolio/portfolioRecords';
import type { PortfolioModel } from './dashboardApi';
import {
  initialPortfolioBreakdownState,
  portfolioModelBreakdown,
  yearlySummaryBreakdown,
  type PortfolioBreakdown,
} from './valueByType';

export const setPortfolioBreakdownData = (portfolio: YearlySummary, isCompanyPrivate = false) =>
  ({ type: 'SET_PORTFOLIO_BREAKDOWN_DATA', payload: { portfolio, isCompanyPrivate } }) as const;

export const setPortfolioBreakdownUsingPortfolioModellingGql = (
  portfolio: PortfolioModel,
  isCompanyPrivate = false,
) =>
  ({ type: 'SET_PORTFOLIO_BREAKDOWN_DATA_GQL', payload: { portfolio, isCompanyPrivate } }) as const;

export const portfolioBreakdownAggregatorReducer = (
  state: PortfolioBreakdown = initialPortfolioBreakdownState,
  action: ReturnType<
    typeof setPortfolioBreakdownData | typeof setPortfolioBreakdownUsingPortfolioModellingGql
  >,
): PortfolioBreakdown => {
  // Nothing of the previous breakdown is merged in: whichever of the two actions comes last
  // replaces it.
  switch (action.type) {
    case 'SET_PORTFOLIO_BREAKDOWN_DATA':
      return yearlySummaryBreakdown(action.payload.portfolio, action.payload.isCompanyPrivate);
    case 'SET_PORTFOLIO_BREAKDOWN_DATA_GQL':
      return portfolioModelBreakdown(action.payload.portfolio, action.payload.isCompanyPrivate);
    default:
      // Redux also sends foreign actions here, and the same object must come back for them, or
      // subscribers would see a change.
      return state;
  }
};
