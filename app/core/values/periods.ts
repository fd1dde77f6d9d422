import moment from 'moment';
import type { Maybe } from './valueTests';

/**
 * The service writes a day as a date alone, which is that whole day wherever the phone is, as it is
 * also shown. A date with a time is a moment.
 */
const beginningOf = (text: Maybe<string>) => moment(text, moment.ISO_8601);
// From noon, since the phone may take the beginning of a day for the day before.
const endOf = (text: Maybe<string>) =>
  text?.includes('T') ? beginningOf(text) : beginningOf(`${text}T12:00`).endOf('day');

/** Without both its ends there is no period. */
export const isWithin = (start: Maybe<string>, end: Maybe<string>, now = new Date()): boolean =>
  moment(now).isBetween(beginningOf(start), endOf(end), undefined, '[]');

export const isYetToStart = (start: Maybe<string>): boolean =>
  moment().isBefore(beginningOf(start));

export const isOver = (end: Maybe<string>): boolean => moment().isAfter(endOf(end));
