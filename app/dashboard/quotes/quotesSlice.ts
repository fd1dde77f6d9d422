/*
 * Turns the summary of a portfolio into two lists, company values and exchange prices, and keeps
 * them in Redux state. SET_QUOTES carries the raw summary, and the reducer runs it through
 * quotesOf, so components read only quotes that have a name and their required amounts.
 * CLEAR_QUOTES empties both lists.
 */
import type { RootState } from '../../core/store/types';
import type { JsonMoney, JsonNumber } from '../../core/values/money';
import { keyExists, type Maybe } from '../../core/values/valueTests';
import type { PortfolioSummary } from '../../portfolio/portfolioRecords';

/** A value that the company itself sets for its shares. */
export interface FmvQuote {
  readonly fundName: string;
  readonly quoteMoney: JsonMoney;
  /**
   * Empty when the summary gives no date; FMVQuote then shows no text for it.
   */
  readonly lastUpdatedDate: string;
}

/** A price of an exchange, with its change since the previous close. */
export interface PublicQuote {
  readonly fundName: string;
  readonly quoteMoney: JsonMoney;
  readonly quoteChangeMoney: JsonMoney;
  readonly quoteChangePercentage: JsonNumber;
  /**
   * May be missing without the quote being dropped, unlike the other fields.
   */
  readonly quoteDelayMinutes: number | undefined;
}

export interface Quotes {
  readonly fmvQuotes: readonly FmvQuote[];
  readonly publicQuotes: readonly PublicQuote[];
}

/** The quotes that are complete and whose fund has a name. */
export const quotesOf = (summary: Maybe<PortfolioSummary>): Quotes => {
  // Without a summary or its funds the map is empty, and a lookup finds no name. Should a fundPK
  // occur twice, the last name wins.
  const fundNames = new Map(
    summary?.simpleFundInfos?.map(({ fundPK, longName }) => [fundPK, longName]),
  );
  // Each quote gets the name of its fund first, so that both filters below can test for it.
  const quotes = (summary?.shortQuotes ?? []).map(quote => ({
    ...quote,
    fundName: fundNames.get(quote.fundPK),
  }));
  // flatMap filters and converts in one step: a list of one keeps the quote, an empty list drops
  // it. The flag fmv is tested in opposite ways, so no quote lands in both lists, and each list
  // keeps the order of the summary. The tests on amounts reject missing or empty text, but an
  // amount of '0' passes.
  return {
    fmvQuotes: quotes.flatMap(({ fmv, fundName, last, fmvLastUpdateDate }) =>
      fmv && fundName && last?.amount
        ? [{ fundName, quoteMoney: last, lastUpdatedDate: fmvLastUpdateDate ?? '' }]
        : [],
    ),
    publicQuotes: quotes.flatMap(
      ({ fmv, fundName, last, change, percentChange, quoteDelayMinutes }) =>
        !fmv && fundName && last?.amount && change?.amount && keyExists(percentChange)
          ? [
              {
                fundName,
                quoteMoney: last,
                quoteChangeMoney: change,
                quoteChangePercentage: percentChange,
                quoteDelayMinutes,
              },
            ]
          : [],
    ),
  };
};

export const initialQuoteState: Quotes = { fmvQuotes: [], publicQuotes: [] };

export const setQuotesData = (payload: Maybe<PortfolioSummary>) =>
  ({ type: 'SET_QUOTES', payload }) as const;

export const clearQuotes = () => ({ type: 'CLEAR_QUOTES', isSignOfLoad: true }) as const;

export const quoteAggregatorReducer = (
  state: Quotes = initialQuoteState,
  action: ReturnType<typeof setQuotesData | typeof clearQuotes>,
): Quotes => {
  switch (action.type) {
    case 'SET_QUOTES':
      // A summary that is null or undefined empties the quotes as well.
      return quotesOf(action.payload);
    case 'CLEAR_QUOTES':
      return initialQuoteState;
    default:
      // Foreign actions must get the same object back, or subscribers would see a change.
      return state;
  }
};

/**
 * The quotes sit under the dashboard branch of the state, not at its root.
 */
export const selectQuotes = (state: RootState) => state.dashboard.quotes;

/**
 * One quote of either kind is enough. As the lists hold only complete quotes, a summary whose
 * quotes all lack a price gives false.
 */
export const selectHasQuotes = (state: RootState): boolean => {
  const { fmvQuotes, publicQuotes } = selectQuotes(state);
  return fmvQuotes.length > 0 || publicQuotes.length > 0;
};
