import Big from 'big.js';
import { EXTRA_DIGITS_OF_PRICE, getPrecisionOfCurrency } from './currencies';
import {
  getCurrencySymbol,
  getCurrencySymbolPosition,
  getDecimalSeparator,
  getFullCurrencySymbol,
  getGroupSeparator,
} from './formatDialect';
import {
  type JsonMoney,
  type JsonNumber,
  type QuarrowMoney,
  quarrowMoneyToJsonMoney,
  roundNumStr,
} from './money';
import { MOST_FRACTION_DIGITS } from './numbers';
import type { Maybe } from './valueTests';

/** The dialect's symbol: "$". */
export const DISPLAY_CURRENCY_LOCALIZED = 'DISPLAY_CURRENCY_LOCALIZED';
/** With the code where the symbol alone could mean several currencies: "USD$". */
export const DISPLAY_CURRENCY_FULL = 'DISPLAY_CURRENCY_FULL';
export type CurrencyDisplay = typeof DISPLAY_CURRENCY_LOCALIZED | typeof DISPLAY_CURRENCY_FULL;

/** Fraction digits that money may show beyond those of its currency. */
export const DEFAULT_EXTRA_ALLOWED_DIGITS = 0;

const NO_BREAK_SPACE = '\u00a0';

/** Groups the whole digits and cuts the fraction to `maximum` digits, without rounding. */
export const formatJsonNumber = (
  value: Maybe<JsonNumber>,
  minimum = 0,
  maximum = MOST_FRACTION_DIGITS,
): string => {
  if (!value) return '';
  const parts = /^(-?)0*(\d*)(?:\.(\d*?)0*)?$/.exec(value);
  if (!parts) return value;
  const [, sign = '', whole = '', fraction = ''] = parts;
  const grouped = (whole || '0').replace(/\B(?=(\d{3})+$)/g, getGroupSeparator());
  const shown = fraction.padEnd(minimum, '0').slice(0, maximum);
  return sign + grouped + (shown && getDecimalSeparator() + shown);
};

/** With every digit: for what is sent as it is shown. */
export const formatExactNumber = (value: Maybe<JsonNumber | Big>): string =>
  formatJsonNumber(typeof value === 'object' ? value?.toFixed() : value, 0, Infinity);

export const formatBig = (value: Maybe<Big>, minimum?: number, maximum?: number): string =>
  formatJsonNumber(value?.toFixed(), minimum, maximum);

/** Rounded to two fraction digits at most. */
export const formatJsonNumberFP = (value: Maybe<JsonNumber | number>): string =>
  formatJsonNumber(roundNumStr(value?.toString(), 2), 0, 2);

/** A fraction as percentage: 0.125 is "12.5%". */
export const formatJsonPercentage = (
  value: Maybe<JsonNumber>,
  minimum?: number,
  maximum?: number,
): string => (value ? `${formatBig(new Big(value).times(100), minimum, maximum)}%` : '');

/** A symbol that ends in a letter next to the amount is set apart from it: "CHF 5.00". */
const spacedSymbol = (symbol: string): string => {
  if (getCurrencySymbolPosition() === 'START') {
    return /[A-Z]$/.test(symbol) ? symbol + NO_BREAK_SPACE : symbol;
  }
  return /^[A-Z]/.test(symbol) ? NO_BREAK_SPACE + symbol : symbol;
};

/** The texts that `formatJsonMoney` joins, for whoever draws them apart. */
export const moneyParts = (
  { amount, currency }: JsonMoney,
  extraDigits = DEFAULT_EXTRA_ALLOWED_DIGITS,
  display: CurrencyDisplay = DISPLAY_CURRENCY_LOCALIZED,
): { readonly symbol: string; readonly amount: string } => {
  const precision = getPrecisionOfCurrency(currency);
  const most = precision + extraDigits;
  const symbol =
    display === DISPLAY_CURRENCY_FULL
      ? getFullCurrencySymbol(currency)
      : getCurrencySymbol(currency);
  return {
    symbol: spacedSymbol(symbol),
    amount: formatJsonNumber(roundNumStr(amount, most), precision, most),
  };
};

/** Rounds to the currency's digits, and more when `extraDigits` are allowed. */
export const formatJsonMoney = (
  money: Maybe<JsonMoney>,
  extraDigits?: number,
  display?: CurrencyDisplay,
): string => {
  if (!money?.amount) return '';
  const { symbol, amount } = moneyParts(money, extraDigits, display);
  return getCurrencySymbolPosition() === 'START' ? symbol + amount : amount + symbol;
};

/** The price of a share or unit. */
export const formatJsonMoneyAsPerShareAmount = (money: Maybe<JsonMoney>): string =>
  formatJsonMoney(money, EXTRA_DIGITS_OF_PRICE);

/** Cuts instead of rounding, whatever digits the currency has, and writes "-$5.00". */
export const formatJsonMoneyCustomPrecision = (
  money: Maybe<JsonMoney>,
  extraDigits = DEFAULT_EXTRA_ALLOWED_DIGITS,
  precision = 2,
): string => {
  if (!money?.amount) return '';
  const amount = formatJsonNumber(money.amount, precision, precision + extraDigits);
  const symbol = spacedSymbol(getCurrencySymbol(money.currency));
  if (getCurrencySymbolPosition() === 'END') return amount + symbol;
  return amount.startsWith('-') ? `-${symbol}${amount.slice(1)}` : symbol + amount;
};

export const formatQuarrowMoney = (text: Maybe<QuarrowMoney>): string =>
  formatJsonMoneyCustomPrecision(quarrowMoneyToJsonMoney(text));

/** The price of a share or unit that comes in one text. */
export const formatQuarrowPrice = (text: Maybe<QuarrowMoney>): string =>
  formatJsonMoneyAsPerShareAmount(quarrowMoneyToJsonMoney(text));

type SeparatedMoneyText = {
  readonly value: string;
  readonly currencySymbol: string;
  readonly currencySymbolPosition: 'START' | 'END' | '';
};

/** Amount and symbol apart, for a layout of its own. Cuts: round before. */
export const formatJsonMoneySeparateCurrency = (
  money: Maybe<JsonMoney>,
  extraDigits = DEFAULT_EXTRA_ALLOWED_DIGITS,
  precision = 0,
): SeparatedMoneyText =>
  money?.amount
    ? {
        value: formatJsonNumber(money.amount, precision, precision + extraDigits),
        currencySymbol: getCurrencySymbol(money.currency),
        currencySymbolPosition: getCurrencySymbolPosition(),
      }
    : { value: '', currencySymbol: '', currencySymbolPosition: '' };

/** As the participant would type it. It is read back as the same number, so nothing is cut. */
export const typedForm = (value: Maybe<JsonNumber>): string =>
  value?.replace('.', getDecimalSeparator()) ?? '';

/** Nothing typed is valid too, and has no value. */
export type JsonNumberParseResult = {
  readonly value: JsonNumber | null;
  readonly isValid: boolean;
};

const NOTHING_TYPED: JsonNumberParseResult = { value: null, isValid: true };
const INVALID: JsonNumberParseResult = { value: null, isValid: false };

/** Reads a typed number by the dialect's separators. */
export const parseIntoJsonNumberFP = (text: Maybe<string>): JsonNumberParseResult => {
  const typed = text?.replace(/\s/g, '');
  if (!typed) return NOTHING_TYPED;
  if (typed === '-' || typed === '+') return INVALID;

  const [whole = '', fraction = '', ...rest] = typed.split(getDecimalSeparator());
  const parts = /^([+-]?)(\d*)$/.exec(whole.replaceAll(getGroupSeparator(), ''));
  if (!parts || !/^\d*$/.test(fraction) || rest.length > 0) return INVALID;

  const [, sign, digits = ''] = parts;
  const wholeDigits = digits.replace(/^0+/, '') || '0';
  const value = `${sign === '-' ? '-' : ''}${wholeDigits}${fraction && `.${fraction}`}`;
  return { value, isValid: true };
};
