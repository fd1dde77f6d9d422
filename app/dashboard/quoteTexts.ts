/*
 * Turns the price change of a quote into signed texts and picks the header over a set of quotes.
 * The percentage is classed first, and that one state supplies the sign of both the money and the
 * percentage.
 */
import { strings } from '../core/i18n/strings';
import {
  formatJsonMoneyCustomPrecision,
  formatJsonMoneySeparateCurrency,
} from '../core/values/formatNumbers';
import {
  isJsonNumberNegative,
  isJsonNumberPositive,
  jsonMoneyAbs,
  jsonNumberAbs,
  roundJsonMoney,
  roundNumStr,
  type JsonMoney,
  type JsonNumber,
} from '../core/values/money';
import type { Quotes } from './quotes';

export type QuoteChangeState = 'POSITIVE' | 'NEGATIVE' | 'NEUTRAL';

/** The percentage alone decides: a change of less than a cent counts too. */
export const quoteChangeState = (percentage: JsonNumber): QuoteChangeState => {
  if (isJsonNumberNegative(percentage)) {
    return 'NEGATIVE';
  }
  // Zero is neither negative nor positive and ends as NEUTRAL.
  return isJsonNumberPositive(percentage) ? 'POSITIVE' : 'NEUTRAL';
};

/**
 * The typographic minus, not the hyphen of the keyboard; a comparison with '-' fails.
 */
const MINUS_SIGN = '\u2212';

/**
 * NEUTRAL takes the plus as well, so '0' reads '+0.00%'.
 */
const signOf = (state: QuoteChangeState): string => (state === 'NEGATIVE' ? MINUS_SIGN : '+');

/** Percentages have a full stop in every dialect. */
export const formatQuotePercentChange = (percentage: JsonNumber): string =>
  roundNumStr(jsonNumberAbs(percentage), 2);

export const quoteChangeTexts = (change: JsonMoney, percentage: JsonNumber) => {
  const state = quoteChangeState(percentage);
  const amount = roundJsonMoney(state === 'NEGATIVE' ? jsonMoneyAbs(change) : change, 2);
  return {
    money: signOf(state) + formatJsonMoneyCustomPrecision(amount, 0, 2),
    percentage: `${signOf(state)}${formatQuotePercentChange(percentage)}%`,
  };
};

export const quotesHeader = ({ fmvQuotes, publicQuotes }: Quotes): string => {
  // The wording for company values needs a list without any exchange price. One of each kind
  // counts as two quotes under the general plural.
  if (fmvQuotes.length > 0 && publicQuotes.length === 0) {
    return fmvQuotes.length > 1 ? strings.quote_fmvsHeader : strings.quote_fmvsHeaderSingular;
  }
  return fmvQuotes.length + publicQuotes.length > 1
    ? strings.quote_quotesHeader
    : strings.quote_quotesHeaderSingular;
};

/** Long prices in a currency without a short symbol need a second line on a narrow phone. */
export const increaseHeightBasedOnCurrencyAndAmount = ({ publicQuotes }: Quotes): boolean =>
  publicQuotes.some(
    ({ quoteMoney, quoteChangeMoney }) =>
      quoteMoney.amount.length >= 7 &&
      formatJsonMoneySeparateCurrency(quoteChangeMoney).currencySymbol.length >= 3,
  );
