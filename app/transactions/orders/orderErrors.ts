/*
 * Finds out what is wrong with an order as entered, and words it for the participant. The checks
 * of price and day each return an empty text when there is nothing to report; the check of the
 * whole order picks those that apply to its type and drops the empty ones. A price below the last
 * quote is treated apart, as a warning that does not appear among the errors.
 */
import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { EXTRA_DIGITS_OF_PRICE, getPrecisionOfCurrency } from '../../core/values/currencies';
import { formatJsonLocalDate, isWeekend } from '../../core/values/formatDates';
import { formatJsonMoneyAsPerShareAmount } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import { isJsonMoneyPositive, isJsonNumberZero } from '../../core/values/money';
import type { UnparsedMoney } from '../../core/values/unparsed';
import type { Maybe } from '../../core/values/valueTests';
import { getDecimalPlacesError } from '../framework/decimalPlaces';
import type { ShortQuote } from '../quotes/quotesApi';
import type { LimitOrderSelectionData, OrderRawData } from './orderRawData';

export interface OrderError {
  readonly errorType: 'missingOrderSubTypeError' | 'limitPriceError' | 'goodTillDateError';
  readonly errorMessage: string;
}

/** Why a price cannot be taken; nothing when it can. */
export const getLimitPriceError = (
  limitPrice: Maybe<UnparsedMoney>,
  { limitPriceIncrement }: Pick<LimitOrderSelectionData, 'limitPriceIncrement'>,
): string => {
  // Text that cannot be read as an amount has no value, so an empty field, "1.2.3" and "-5" end in
  // the same message.
  const price = limitPrice?.value;
  if (!price || !isJsonMoneyPositive(price)) {
    return strings.txWorkflow_errorMessage_enterPositiveNumber;
  }
  const increment = limitPriceIncrement?.amount;
  // A missing or zero increment allows any step. Big calculates in decimals, where binary
  // fractions could leave a tiny remainder for a proper multiple: 10.05 mod 0.05 is 0, and 10.03
  // leaves 0.03.
  const isMultiple =
    !increment || isJsonNumberZero(increment) || new Big(price.amount).mod(increment).eq(0);
  // Allows more digits than amounts in the currency usually have: six for US dollars, four for
  // yen. Too many digits are reported only for a price that passed the check for multiples.
  const shownDigits = getPrecisionOfCurrency(price.currency) + EXTRA_DIGITS_OF_PRICE;
  return isMultiple
    ? (getDecimalPlacesError(price.amount, shownDigits) ?? '')
    : formatString(
        strings.order_errorMessage_limitPrice_mustBeMultiple,
        formatJsonMoneyAsPerShareAmount(limitPriceIncrement),
      );
};

/**
 * Without a list of holidays, only weekends count as closed.
 */
const isTradingDay = (date: string, holidays: Maybe<readonly string[]>): boolean =>
  !isWeekend(date) && !holidays?.includes(date);

/**
 * A date without a time is parsed as midnight UTC and written back in UTC, so stepping by this
 * amount moves exactly one calendar day, whatever the phone's time zone or clock change. With
 * Monday 2027-01-18 as a holiday, the steps lead over Sunday and Saturday to 2027-01-15.
 */
const MS_PER_DAY = 86_400_000;

/** That day, or the last one before it on which the exchange is open. */
export const toTradingDay = (date: string, holidays: Maybe<readonly string[]>): string =>
  isTradingDay(date, holidays)
    ? date
    : toTradingDay(
        new Date(Date.parse(date) - MS_PER_DAY).toISOString().slice(0, 'YYYY-MM-DD'.length),
        holidays,
      );

/** Why an order cannot run until that day; nothing when it can. */
export const getGoodTillDateError = (
  goodTillDate: Maybe<string>,
  { minGoodTillDate, maxGoodTillDate, holidays }: LimitOrderSelectionData,
): string => {
  if (goodTillDate === null || goodTillDate === undefined) {
    return strings.order_errorMessage_goodTillDate_missing;
  }
  // Compares texts in year-month-day form, which sort like dates. Both bounds are themselves
  // allowed.
  if (goodTillDate < minGoodTillDate) {
    return formatString(
      strings.order_errorMessage_goodTillDate_cannotBePrior,
      formatJsonLocalDate(minGoodTillDate),
    );
  }
  if (goodTillDate > maxGoodTillDate) {
    return formatString(
      strings.order_errorMessage_goodTillDate_cannotBeAfter,
      formatJsonLocalDate(maxGoodTillDate),
    );
  }
  return isTradingDay(goodTillDate, holidays)
    ? ''
    : strings.order_errorMessage_goodTillDate_enterTradingDate;
};

export const getOrderErrors = (
  { orderSubType, limitPrice, goodTillDate }: OrderRawData,
  /** Absent where only market orders are taken. */
  limits: Maybe<LimitOrderSelectionData>,
): readonly OrderError[] => {
  // Returned alone, because without a type it is not known whether a price or a day is needed.
  if (!orderSubType) {
    return [
      {
        errorType: 'missingOrderSubTypeError',
        errorMessage: strings.order_errorMessage_orderSubType_missing,
      },
    ];
  }
  // The price comes before the day, and that order is kept in the result. Only a LIMIT order has
  // its day checked; the other two limit types pass an empty text, which the filter below removes.
  const errors: readonly OrderError[] =
    orderSubType === 'MARKET' || !limits
      ? []
      : [
          { errorType: 'limitPriceError', errorMessage: getLimitPriceError(limitPrice, limits) },
          {
            errorType: 'goodTillDateError',
            errorMessage:
              orderSubType === 'LIMIT' ? getGoodTillDateError(goodTillDate, limits) : '',
          },
        ];
  return errors.filter(({ errorMessage }) => errorMessage !== '');
};

/** A price below the market would sell at once. */
export const doesLimitPriceContainWarning = (
  limitPrice: Maybe<UnparsedMoney>,
  quote: Maybe<ShortQuote>,
): boolean => {
  // An unreadable price or a missing quote gives no warning. With a last price of 20, a limit of
  // 19.99 warns and one of 20 does not.
  const amount = limitPrice?.isValid && limitPrice.value?.amount;
  const last = quote?.last?.amount;
  return !!amount && !!last && new Big(amount).lt(last);
};
