import type { ColorText } from '../../../packages/utility/colors';
import { joinList } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonNumber } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import { jsonNumberAbs, type JsonNumber } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { PRICE_MOVE_COLORS, priceMoveOf } from '../../ui/theme/priceMove';
import { findListedFund } from '../listedFunds';
import type { ShortQuote } from '../portfolioRecords';

export interface FundQuote {
  readonly quote: ShortQuote;
  readonly fund: SimpleFundInfo;
}

export const quotesWithFunds = (
  shortQuotes: readonly ShortQuote[],
  simpleFundInfos: readonly SimpleFundInfo[] | undefined,
): readonly FundQuote[] =>
  shortQuotes.flatMap(quote => {
    const fund = findListedFund(simpleFundInfos, quote.fundPK);
    return fund ? [{ quote, fund }] : [];
  });

export const nameOnQuote = ({ shortName, longName }: SimpleFundInfo): string =>
  shortName || longName;

/** "(delayed by 15, 20 minutes)" */
export const quoteDelayNote = (quotes: readonly FundQuote[]): string => {
  const delays = new Set(quotes.map(({ quote }) => quote.quoteDelayMinutes).filter(delay => delay));
  return delays.size > 0
    ? formatString(strings.quote_delayMessage, joinList(...[...delays].map(String)))
    : '';
};

const MINUS = '\u2212';
const MOST_CHARACTERS_WITH_BLANK = 5;

/** How the price moved. The percentage is cut, not rounded. */
export const quoteChange = (
  percentChange: JsonNumber | undefined,
): { readonly text: string; readonly color: ColorText } => {
  const move = priceMoveOf(percentChange);
  const color = PRICE_MOVE_COLORS[move];
  if (!percentChange) {
    return { text: '', color };
  }
  const number = formatJsonNumber(jsonNumberAbs(percentChange), 2, 2);
  const blank = number.length > MOST_CHARACTERS_WITH_BLANK ? '' : ' ';
  return { text: `${move === 'down' ? MINUS : '+'}${blank}${number}%`, color };
};
