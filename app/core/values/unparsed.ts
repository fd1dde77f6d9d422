import { parseIntoJsonNumberFP } from './formatNumbers';
import { type JsonMoney, type JsonNumber, toJsonMoney } from './money';
import type { Maybe } from './valueTests';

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
    ({ value: this.value, isValid: this.isValid } = parseIntoJsonNumberFP(this.rawText));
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
