/*
 * Prepares what the quotes card says and how much room it needs. The price change becomes two
 * signed texts, and those same texts are measured again to tell whether price and change fit on
 * one line. QUOTE_SIZES is shared with the components that draw the texts, so the measured sizes
 * and the drawn ones stay equal.
 */
import { strings } from '../../core/i18n/strings';
import {
  formatJsonMoneyCustomPrecision,
  formatJsonMoneySeparateCurrency,
  formatJsonNumber,
} from '../../core/values/formatNumbers';
import {
  isJsonMoneyNegative,
  jsonMoneyAbs,
  jsonNumberAbs,
  roundJsonMoney,
  roundNumStr,
  type JsonMoney,
  type JsonNumber,
} from '../../core/values/money';
import { amountWidth, roomInCard } from '../../ui/theme/amountWidth';
import { type PriceMove, priceMoveOf } from '../../ui/theme/priceMove';
import type { PublicQuote, Quotes } from './quotesSlice';

const MINUS_SIGN = '\u2212';

/**
 * A move that is not down takes the plus, zero included.
 */
const signOf = (move: PriceMove): string => (move === 'down' ? MINUS_SIGN : '+');

export const quoteChangeTexts = (change: JsonMoney, percentage: JsonNumber) => {
  const move = priceMoveOf(percentage);
  // A loss that is no hundredth of a percent is one all the same.
  const moneySign = signOf(isJsonMoneyNegative(change) ? 'down' : move);
  const amount = roundJsonMoney(jsonMoneyAbs(change), 2);
  const percent = formatJsonNumber(roundNumStr(jsonNumberAbs(percentage), 2), 2);
  return {
    money: moneySign + formatJsonMoneyCustomPrecision(amount, 0, 2),
    percentage: `${signOf(move)}${percent}%`,
  };
};

export const quotesHeader = ({ fmvQuotes, publicQuotes }: Quotes): string => {
  // The wording for company values applies only without exchange prices. With no quotes at all the
  // general singular comes back.
  if (fmvQuotes.length > 0 && publicQuotes.length === 0) {
    return fmvQuotes.length > 1 ? strings.quote_fmvsHeader : strings.quote_fmvsHeaderSingular;
  }
  return fmvQuotes.length + publicQuotes.length > 1
    ? strings.quote_quotesHeader
    : strings.quote_quotesHeaderSingular;
};

/** The sizes of a quote's texts. */
export const QUOTE_SIZES = { currency: 18, price: 40, change: 14 } as const;

/**
 * Allowance for what stands between the price and the change, added to the measured texts.
 */
const ARROW_WITH_GAPS = 32;

/**
 * Adds up the widths of what stands in one row in QuoteContent. The percentage is left out because
 * it stands under the amount of the change, not beside it.
 */
const fitsOnOneLine = ({ quoteMoney, quoteChangeMoney, quoteChangePercentage }: PublicQuote) => {
  const price = formatJsonMoneySeparateCurrency(roundJsonMoney(quoteMoney, 2), 0, 2);
  const change = quoteChangeTexts(quoteChangeMoney, quoteChangePercentage);
  const width =
    amountWidth(price.currencySymbol, QUOTE_SIZES.currency) +
    amountWidth(price.value, QUOTE_SIZES.price) +
    ARROW_WITH_GAPS +
    amountWidth(change.money, QUOTE_SIZES.change);
  // A row that fills the card exactly still counts as fitting.
  return width <= roomInCard();
};

/** Whether a price leaves its change no room beside it, or might in a currency without a short symbol. */
export const increaseHeightBasedOnCurrencyAndAmount = ({ publicQuotes }: Quotes): boolean =>
  publicQuotes.some(
    quote =>
      (quote.quoteMoney.amount.length >= 7 &&
        formatJsonMoneySeparateCurrency(quote.quoteChangeMoney).currencySymbol.length >= 3) ||
      !fitsOnOneLine(quote),
  );
