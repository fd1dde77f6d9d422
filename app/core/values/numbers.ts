import Big from 'big.js';

/** To which quantities and prices are typed and shown. */
export const MOST_FRACTION_DIGITS = 6;

/** For the few values that arrive as numbers, not as decimal text. NaN counts as no number. */
export const isNumberPresent = (value: unknown): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

export const isNumberNullOrUndefined = (value: unknown): boolean => !isNumberPresent(value);

/** Trailing zeros do not count, since an exact value has none. */
export const getFractionalDigitsInBig = (value: Big): number =>
  value.toFixed().split('.')[1]?.length ?? 0;

export const countDecimals = (value: unknown): number | undefined =>
  isNumberPresent(value) ? getFractionalDigitsInBig(new Big(value)) : undefined;

/** A fraction as percent, exactly: 0.07 gives 7. */
export const formatPercentage = (value: number): Big => new Big(value).times(100);
