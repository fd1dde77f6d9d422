/*
 * Keeps the columns of the yearly breakdown in the store. Two actions bring the figures in
 * different shapes, and the reducer converts each with its own function into the same kind of
 * columns. Whoever reads the state need not know which source filled it.
 */
import type { PortfolioTotals } from '../portfolio/portfolioQueries';
import type { YearlySummary } from '../portfolio/portfolioRecords';
import { portfolioTotalsColumns, yearlySummaryColumns, type YearlyColumn } from './valueOverTime';

export interface YearlyBreakdown {
  readonly columns: readonly YearlyColumn[];
}

export const initialYearlyBreakdownState: YearlyBreakdown = { columns: [] };

/**
 * The const assertion keeps the action type a literal, which lets the reducer's switch tell the
 * two payloads apart.
 */
export const setYearlyBreakdownData = (portfolio: YearlySummary, isCompanyPrivate = false) =>
  ({ type: 'SET_YEARLY_BREAKDOWN_DATA', payload: { portfolio, isCompanyPrivate } }) as const;

export const setYearlyBreakdownDataUsingPortfolioTotalsGql = (
  portfolio: PortfolioTotals,
  isCompanyPrivate = false,
) => ({ type: 'SET_YEARLY_BREAKDOWN_DATA_GQL', payload: { portfolio, isCompanyPrivate } }) as const;

export const yearlyBreakdownAggregatorReducer = (
  state: YearlyBreakdown = initialYearlyBreakdownState,
  action: ReturnType<
    typeof setYearlyBreakdownData | typeof setYearlyBreakdownDataUsingPortfolioTotalsGql
  >,
): YearlyBreakdown => {
  switch (action.type) {
    case 'SET_YEARLY_BREAKDOWN_DATA':
      return {
        columns: yearlySummaryColumns(action.payload.portfolio, action.payload.isCompanyPrivate),
      };
    case 'SET_YEARLY_BREAKDOWN_DATA_GQL':
      return {
        columns: portfolioTotalsColumns(action.payload.portfolio, action.payload.isCompanyPrivate),
      };
    // Redux also sends its initial action here; returning the same object signals that nothing
    // changed.
    default:
      return state;
  }
};
