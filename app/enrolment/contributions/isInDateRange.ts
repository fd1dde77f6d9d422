import moment from 'moment';

/** A day begins at midnight where the phone is; without both ends there is no range. */
export const isInDateRange = (
  start: string | undefined,
  end: string | undefined,
  ends: '[]' | '()' = '[]',
): boolean => !!start?.trim() && !!end?.trim() && moment().isBetween(start, end, undefined, ends);
