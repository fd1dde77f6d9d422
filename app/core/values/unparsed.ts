import { toAsciiDigits } from './digits';
import { getDecimalSeparator, getGroupSeparator } from './formatDialect';
import { type JsonNumberParseResult, parseIntoJsonNumberFP } from './formatNumbers';
import { type JsonMoney, type JsonNumber, toJsonMoney } from './money';
import type { Maybe } from './valueTests';

const WELL_GROUPED = /^[+-]?([1-9]\d{0,2}(\s\d{3})+|\d*)([.,]\d*)?$/;

/** Which keyboards offer beside digits of their own. */
const FOREIGN_DECIMAL_SIGNS = /[٫．]/g;

/**
 * A group sign counts only between groups of three digits. Whoever types "12,5" or "0,125" in English
 * means the decimal symbol, which a phone's keyboard may offer in another form than the dialect's.
 */
const readTypedNumber = (rawText: string): JsonNumberParseResult => {
  const text = toAsciiDigits(rawText).replace(FOREIGN_DECIMAL_SIGNS, getDecimalSeparator());
  return WELL_GROUPED.test(text.trim().replaceAll(getGroupSeparator(), ' '))
    ? parseIntoJsonNumberFP(text)
    : { value: null, isValid: false };
};

/**
 * What a number field holds: the text exactly as typed, and the number that it reads as in the
 * dialect of that moment. Nothing typed is valid and has no value.
 */
export class UnparsedNumber {
  readonly rawText: string;
  readonly value: JsonNumber | null;
  readonly isValid: boolean;

  constructor(rawText?: Maybe<string>) {
    this.rawText = rawText ?? '';
    ({ value: this.value, isValid: this.isValid } = readTypedNumber(this.rawText));
  }
}

/** The same for a field that holds money of one currency. */
export class UnparsedMoney {
  readonly rawText: string;
  readonly value: JsonMoney | null;
  readonly isValid: boolean;

  constructor(currency: string, rawText?: Maybe<string>) {
    const number = new UnparsedNumber(rawText);
    this.rawText = number.rawText;
    this.value = number.value === null ? null : toJsonMoney(number.value, currency);
    this.isValid = number.isValid;
  }
}

export const getUnparsedMoneyFromNumber = (
  currency: string,
  number: UnparsedNumber,
): UnparsedMoney => new UnparsedMoney(currency, number.rawText);

export const getUnparsedNumberFromMoney = (money: UnparsedMoney): UnparsedNumber =>
  new UnparsedNumber(money.rawText);
