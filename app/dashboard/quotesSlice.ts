/*
 * Keeps the quotes of the dashboard in Redux state: one action has them rebuilt from a portfolio
 * summary by quotesOf, the other returns to the two empty lists.
 */
import type { Maybe } from '../core/values/valueTests';
import type { PortfolioSummary } from '../portfolio/portfolioRecords';
import { quotesOf, type Quotes } from './quotes';

export const initialQuoteState: Quotes = { fmvQuotes: [], publicQuotes: [] };

export const setQuotesData = (payload: Maybe<PortfolioSummary>) =>
  ({ type: 'SET_QUOTES', payload }) as const;

export const clearQuotes = () => ({ type: 'CLEAR_QUOTES' }) as const;

export const quoteAggregatorReducer = (
  state: Quotes = initialQuoteState,
  action: ReturnType<typeof setQuotesData | typeof clearQuotes>,
): Quotes => {
  // A new summary replaces both lists whole; nothing is merged with the old quotes.
  switch (action.type) {
    case 'SET_QUOTES':
      return quotesOf(action.payload);
    case 'CLEAR_QUOTES':
      return initialQuoteState;
    default:
      return state;
  }
};
