/*
 * Turns a quote into rows of label and formatted text, and a change of price into a signed text.
 * getQuoteRows first lists the rows its kind of quote can have, with values that may be missing,
 * and then drops those without a text, so a caller can draw what it gets. Both take the direction
 * from priceMoveOf, which keeps sign and colour in step.
 */
import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatJsonMoneyAsPerShareAmount, formatJsonNumber } from '../../core/values/formatNumbers';
import { formatSentence, joinTexts } from '../../core/values/formatString';
import { type JsonMoney, jsonNumberAbs } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import type { Maybe } from '../../core/values/valueTests';
import { type PriceMove, priceMoveOf } from '../../ui/theme/priceMove';
import type { ShortQuote } from './quotesApi';

export interface QuoteRow {
  readonly key: string;
  readonly label: string;
  readonly value: string;
  readonly move?: PriceMove;
}

const price = formatJsonMoneyAsPerShareAmount;

/** Cut, not rounded: a change never looks larger than it is. */
const percent = (value: Maybe<string>): string =>
  value ? formatJsonNumber(new Big(value).round(2, Big.roundDown).toFixed(2), 2, 2) : '';

/** All that a quote tells; of a fair market value that is the value and its date. */
export const getQuoteRows = (
  quote: ShortQuote,
  { shortName }: SimpleFundInfo,
): readonly QuoteRow[] => {
  const { fmv, last, fmvLastUpdateDate, change, bid, ask, dayHigh, dayLow, volume } = quote;
  const pair = (first: Maybe<JsonMoney>, second: Maybe<JsonMoney>) =>
    formatSentence('{0} / {1}', price(first), price(second));
  // A fair market quote takes its value from last and leaves out change, bid and volume even if
  // the quote has them. In the change row a percentChange of "-1.2399" becomes (-1.23%); without
  // one the brackets go too.
  const rows: readonly (Omit<QuoteRow, 'value'> & { readonly value: Maybe<string> })[] = fmv
    ? [
        { key: 'fmv', label: strings.quote_fmv, value: last && price(last) },
        {
          key: 'lastUpdated',
          label: strings.quote_fmvUpdateMessageShort,
          value: formatJsonLocalDate(fmvLastUpdateDate),
        },
      ]
    : [
        { key: 'symbol', label: strings.quote_symbol, value: shortName },
        { key: 'last', label: strings.quote_lastTrade, value: last && price(last) },
        {
          key: 'change',
          label: strings.quote_change,
          value: joinTexts(
            ' ',
            price(change),
            formatSentence('({0}%)', percent(quote.percentChange)),
          ),
          move: priceMoveOf(change?.amount),
        },
        {
          key: 'bidAsk',
          label: `${strings.quote_bid} / ${strings.quote_ask}`,
          value: pair(bid, ask),
        },
        { key: 'dayHighLow', label: strings.quote_dayHighLow, value: pair(dayHigh, dayLow) },
        { key: 'volume', label: strings.quote_volume, value: formatJsonNumber(volume) },
      ];
  // Drops rows whose value is undefined, null or empty: a bid without an ask gives an empty pair,
  // so the whole bidAsk row goes. Setting value again tells the type checker that it is a string.
  return rows.flatMap(row => (row.value ? { ...row, value: row.value } : []));
};

/**
 * The sign stands in for that of the number: signedChange formats the absolute amount, so "-0.5"
 * gives one minus and $0.50. The no-break space keeps the sign on the line of its amount.
 */
const SIGNS: Readonly<Record<PriceMove, string>> = {
  up: '+\u00a0',
  down: '\u2212\u00a0',
  level: '',
};

/** "+ $0.12": the change of the day, as it stands beside a price. */
export const signedChange = (change: JsonMoney): string =>
  SIGNS[priceMoveOf(change.amount)] + price({ ...change, amount: jsonNumberAbs(change.amount) });
