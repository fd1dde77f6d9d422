import moment from 'moment';
import type { Maybe } from './valueTests';

/**
 * A moment, which has an offset, is told by the phone's clock. Any other date or time is told as it is
 * written: the phone may skip it, as midnight where clocks change then, and would show the day before.
 */
const read = (text: string): moment.Moment =>
  (/T.*[Z+-]/.test(text) ? moment : moment.utc)(text, moment.ISO_8601);

/** Writes an ISO 8601 date, or date and time, as the dialect does. A text that is none stays as it came. */
export const formatDate = (text: Maybe<string>, format: string): string => {
  if (!text) return '';
  const date = read(text);
  if (!date.isValid()) return text;
  const written = date.format(format);
  // "1er octobre", but "2 octobre"
  return date.locale().startsWith('fr') ? written.replace(/^1 /, '1er ') : written;
};

/** "Jan 5, 2024" */
export const formatJsonLocalDate = (date: Maybe<string>): string => formatDate(date, 'll');
export const formatJsonInstantAsDate = formatJsonLocalDate;

/** "January 5, 2024" */
export const formatLongJsonLocalDate = (date: Maybe<string>): string => formatDate(date, 'LL');

/** "Jan 5, 2024 3:04 PM" */
export const formatJsonLocalDateTime = (dateTime: Maybe<string>): string =>
  formatDate(dateTime, 'lll');
export const formatJsonInstant = formatJsonLocalDateTime;

/** "3:04 PM" */
export const formatJsonLocalDateTimeAsTimeOnly = (dateTime: Maybe<string>): string =>
  formatDate(dateTime, 'LT');

export const extractLongJsonLocalDateAndLocalDateTime = (
  dateTime: Maybe<string>,
): { readonly date: string; readonly time: string } => ({
  date: formatLongJsonLocalDate(dateTime),
  time: formatJsonLocalDateTimeAsTimeOnly(dateTime),
});

export const isWeekend = (date: Maybe<string>): boolean => !!date && read(date).isoWeekday() >= 6;
