import Big from 'big.js';
import { getPrecisionOfCurrency, isCurrencyCode } from './currencies';
import {
  isNullOrUndefined,
  isObjectPresent,
  isStringNullOrEmpty,
  isStringPresent,
  type Maybe,
} from './valueTests';

/** An exact decimal as text: "-1234.50". Always with ".", never grouped, never with an exponent. */
export type JsonNumber = string;

export type JsonMoney = { readonly amount: JsonNumber; readonly currency: string };

/** Money in one text, the amount first: "1234.56 USD". */
export type QuarrowMoney = string;

export const ZERO_MONEY: JsonMoney = { amount: '0', currency: 'USD' };

export const toJsonMoney = (amount: JsonNumber, currency: string): JsonMoney => ({
  amount,
  currency,
});

/** For the few amounts that arrive as numbers: as text a small one would read "1e-7". */
export const numberToJsonNumber = (value: number): JsonNumber => new Big(value).toFixed();

// Signs are read off the text: "-0" is negative and not zero.

export const isJsonNumberZero = (value: Maybe<JsonNumber>): boolean =>
  !!value && /^0+(\.0*)?$/.test(value);

export const isJsonNumberNegative = (value: Maybe<JsonNumber>): boolean => !!value?.startsWith('-');

export const isJsonNumberPositive = (value: Maybe<JsonNumber>): boolean =>
  !!value && !isJsonNumberZero(value) && !isJsonNumberNegative(value);

export const jsonNumberAbs = <V extends Maybe<JsonNumber>>(value: V): V | JsonNumber =>
  value ? value.replace(/^-/, '') : value;

export const areStringifiedNumbersEqual = (
  first: Maybe<JsonNumber>,
  second: Maybe<JsonNumber>,
): boolean =>
  isStringPresent(first) && isStringPresent(second)
    ? new Big(first).eq(second)
    : isStringPresent(first) === isStringPresent(second);

/** Rounds half away from zero and writes exactly so many fraction digits. */
export const roundNumStr = <V extends Maybe<JsonNumber>>(value: V, places = 0): V | JsonNumber =>
  value
    ? new Big(value)
        .toFixed(places, Big.roundHalfUp)
        // Without its sign when nothing is left: -0.001 becomes 0.00.
        .replace(/^-(?=[0.]+$)/, '')
    : value;

/** Drops the digits after so many: of what there is, nobody can take more. */
export const cutNumStr = (value: JsonNumber, places = 0): JsonNumber =>
  new Big(value).round(places, Big.roundDown).toFixed();

export const isJsonMoneyZero = (money: Maybe<JsonMoney>): boolean =>
  isJsonNumberZero(money?.amount);

export const isJsonMoneyNegative = (money: Maybe<JsonMoney>): boolean =>
  isJsonNumberNegative(money?.amount);

export const isJsonMoneyPositive = (money: Maybe<JsonMoney>): boolean =>
  isJsonNumberPositive(money?.amount);

export const isJsonMoneyEmpty = (money: Maybe<Partial<JsonMoney>>): boolean =>
  isStringNullOrEmpty(money?.amount) || isNullOrUndefined(money?.currency);

export const isJsonMoneyEqual = (first: Maybe<JsonMoney>, second: Maybe<JsonMoney>): boolean =>
  isObjectPresent(first) && isObjectPresent(second)
    ? areStringifiedNumbersEqual(first.amount, second.amount) && first.currency === second.currency
    : isObjectPresent(first) === isObjectPresent(second);

/** The exact sum. A zero gives way to the other amount; of two currencies the first amount stays. */
export const addJsonMoney = (first: JsonMoney, second: JsonMoney): JsonMoney => {
  if (isJsonMoneyZero(second)) return first;
  if (isJsonMoneyZero(first)) return second;
  if (first.currency !== second.currency) return first;
  return toJsonMoney(new Big(first.amount).plus(second.amount).toFixed(), first.currency);
};

export const jsonMoneyAbs = <M extends Maybe<JsonMoney>>(money: M): M | JsonMoney =>
  money ? toJsonMoney(jsonNumberAbs(money.amount), money.currency) : money;

export const roundJsonMoney = <M extends Maybe<JsonMoney>>(money: M, places = 0): M | JsonMoney =>
  money ? toJsonMoney(roundNumStr(money.amount, places), money.currency) : money;

/** How much of an amount can be paid out: no part of the smallest coin. */
export const getPayableMoney = ({ amount, currency }: JsonMoney): JsonMoney =>
  toJsonMoney(cutNumStr(amount, getPrecisionOfCurrency(currency)), currency);

/** Nothing when the text lacks the amount or the currency. */
export const quarrowMoneyToJsonMoney = (text: Maybe<QuarrowMoney>): JsonMoney | undefined => {
  const [amount, currency] = text?.split(' ') ?? [];
  return amount && currency ? toJsonMoney(amount, currency) : undefined;
};

/** Reads a text that may be money or anything else, such as a value of a detail row. */
export const mapStringToJsonMoney = (text: Maybe<string>): JsonMoney | undefined => {
  const [amount = '', currency = '', ...rest] = text?.trim().split(' ') ?? [];
  return /^-?\d+(\.\d*)?$/.test(amount) && isCurrencyCode(currency) && rest.length === 0
    ? toJsonMoney(amount, currency)
    : undefined;
};

export const isJsonMoneyString = (text: Maybe<string>): boolean =>
  mapStringToJsonMoney(text) !== undefined;
