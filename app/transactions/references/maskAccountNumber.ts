/*
 * Masks account numbers down to their last four characters, for display; null, undefined and ''
 * all come out of maskAccountNumber as ''.
 */
import type { Maybe } from '../../core/values/valueTests';

const MASK_CHARACTER = 'x';
const READABLE_CHARACTERS = 4;

/**
 * The cap at text.length keeps the length of a short text: "12" with a count of 4 gives "xx".
 */
export const maskText = (text: Maybe<string>, count: number, maskCharacter: string): string =>
  text ? maskCharacter.repeat(Math.min(count, text.length)) + text.slice(count) : '';

/**
 * Returns a text of up to keep characters unmasked, which is why maskAccountNumber tests the
 * length first.
 */
export const maskTextShowLastCharacters = <Text extends Maybe<string>>(
  text: Text,
  keep: number,
  maskCharacter: string,
): Text | string =>
  text && text.length > keep ? maskText(text, text.length - keep, maskCharacter) : text;

/** "123456789" to "xxxxx6789". Of a number that short nothing stays readable. */
export const maskAccountNumber = (accountNumber: Maybe<string>): string =>
  accountNumber && accountNumber.length > READABLE_CHARACTERS
    ? maskTextShowLastCharacters(accountNumber, READABLE_CHARACTERS, MASK_CHARACTER)
    : maskText(accountNumber, READABLE_CHARACTERS, MASK_CHARACTER);

export const getAccountNumberString = (
  accountNumber: Maybe<string>,
  isShownInFull: boolean,
): string => (isShownInFull ? (accountNumber ?? '') : maskAccountNumber(accountNumber));
