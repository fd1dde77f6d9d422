import moment from 'moment';
import { isPlatformIOS } from '../device/device';
import type { DialectCode } from '../i18n/strings';
import {
  loadDateLocale,
  loadNumberFormat,
  type NumberFormatData,
  priorityCurrenciesOf,
} from './formatDialects';
import type { Maybe } from './valueTests';

let chosenFormat: NumberFormatData | undefined;
let priorityCurrencies = priorityCurrenciesOf('en');
let nativeDecimalSeparator: string | undefined;
let hasMismatchedDecimalSeparator = false;

/** English until a dialect is chosen; a start in another one never loads it. */
const format = (): NumberFormatData => (chosenFormat ??= loadNumberFormat('en'));

/** Puts the dialect's numbers, currencies and dates in force; English for an unknown one. */
export const setFormatDialect = (code: Maybe<DialectCode>): void => {
  chosenFormat = loadNumberFormat(code);
  priorityCurrencies = priorityCurrenciesOf(code);
  // Each time: loading a date locale puts it in force too, but only at its first load.
  moment.locale(loadDateLocale(code));
};

/**
 * Puts the supported dialect in force. If the participant asked for a dialect with another decimal
 * separator, or the phone has another one, the numeric keyboard may lack the one that is read here.
 * The app remembers that until it ends.
 */
export const configureFormatDialect = (
  supported: Maybe<DialectCode>,
  requested: Maybe<DialectCode>,
): void => {
  setFormatDialect(supported);
  const others = [
    loadNumberFormat(requested).decimal,
    isPlatformIOS() ? nativeDecimalSeparator : undefined,
  ];
  hasMismatchedDecimalSeparator ||= others.some(
    separator => separator !== undefined && separator !== format().decimal,
  );
};

export const setNativeDecimalSeparator = (separator: string): void => {
  nativeDecimalSeparator = separator;
};

export const getMismatchedDecimalSeparator = (): boolean => hasMismatchedDecimalSeparator;

export const getDecimalSeparator = (): string => format().decimal;

export const getGroupSeparator = (): string => format().group;

export const getCurrencySymbolPosition = (): NumberFormatData['symbolPosition'] =>
  format().symbolPosition;

/** The currencies to offer first, in this order. */
export const getPriorityCurrencies = (): readonly string[] => priorityCurrencies;

export const getCurrencySymbol = (code: Maybe<string>): string =>
  code ? (format().currencySymbols[code] ?? code) : '';

/** Tells one dollar from another: "USD$" where the symbol is a single character. */
export const getFullCurrencySymbol = (code: Maybe<string>): string => {
  const symbol = getCurrencySymbol(code);
  return symbol.length === 1 ? `${code}${symbol}` : symbol;
};
