import moment from 'moment';
import type { Maybe } from './valueTests';

/**
 * Writes an ISO 8601 date, or date and time, as the dialect does and in the phone's time zone. A
 * text that is none is shown as it came.
 */
const formatDate = (text: Maybe<string>, format: string): string => {
  if (!text) return '';
  const date = moment(text, moment.ISO_8601);
  return date.isValid() ? date.format(format) : text;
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

export const isWeekend = (date: Maybe<string>): boolean =>
  !!date && moment(date, moment.ISO_8601).isoWeekday() >= 6;
