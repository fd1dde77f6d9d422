import moment from 'moment';

import { toDateText } from './localDates';
import type { Maybe } from './valueTests';

/**
 * How long ago that was, in milliseconds: less than nothing before it, and not a number for what is none.
 * A date with a time is a moment. The service writes a day as a date alone, which is that whole day
 * wherever the phone is, as it is also shown; so days are told apart without the phone's clock, which
 * may skip the midnight between them.
 */
const timeSince = (text: Maybe<string>, now = new Date()): number =>
  text?.includes('T')
    ? moment(now).diff(moment(text, moment.ISO_8601))
    : moment.utc(toDateText(now)).diff(moment.utc(text, moment.ISO_8601));

/** Without both its ends there is no period. */
export const isWithin = (start: Maybe<string>, end: Maybe<string>, now?: Date): boolean =>
  timeSince(start, now) >= 0 && timeSince(end, now) <= 0;

export const isYetToStart = (start: Maybe<string>, now?: Date): boolean =>
  timeSince(start, now) < 0;

export const isOver = (end: Maybe<string>): boolean => timeSince(end) > 0;
