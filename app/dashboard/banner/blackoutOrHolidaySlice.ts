/*
 * Works out the one banner message that explains limited trading, and keeps it in the store. The
 * action carries the raw notices, the reducer turns them into a message for the current time, and
 * the selector reads it. A running blackout goes before a transaction ban, and the ban before a
 * holiday. The message doesn't follow the clock: it stays as it is until the action is dispatched
 * again.
 */
import moment, { type Moment } from 'moment';

import { strings } from '../../core/i18n/strings';
import type { RootState } from '../../core/store/types';
import {
  formatDate,
  formatJsonLocalDateTimeAsTimeOnly,
  formatLongJsonLocalDate,
} from '../../core/values/formatDates';
import { formatString } from '../../core/values/formatString';
import { DATE_TEXT, toDateText } from '../../core/values/localDates';
import type {
  Blackout,
  ExchangeHoliday,
  ImportantNotification,
} from '../../messages/notificationsApi';

export interface TradingNotices {
  readonly holidays: readonly ExchangeHoliday[];
  readonly blackouts: readonly Blackout[];
  readonly notifications: readonly Pick<ImportantNotification, 'type'>[];
}

/**
 * Other types, such as BANK_HOLIDAY, don't lead to a message.
 */
const HOLIDAY_TYPES = ['FULL_HOLIDAY', 'EXCHANGE_ONLY_HOLIDAY', 'SHORTENED_TRADING_HOURS'];

/**
 * With the explicit format, text that isn't ISO 8601 becomes an invalid moment instead of being
 * left to the Date parser. An invalid end then fails the comparison with now and drops out.
 */
const read = (date: string): Moment => moment(date, moment.ISO_8601);

/** The blackout that tells when trading opens again. */
const findActiveBlackout = (blackouts: readonly Blackout[], now: Moment) => {
  // Entries without a start or an end are dropped, then those already over; an end equal to now
  // still counts. Sorting by start lets the reduce below walk forward in time: 5 May lies within
  // 4–20 May, so that blackout replaces 1–5 May, while 4–5 May can't replace 1–20 May.
  const [first, ...others] = blackouts
    .flatMap(({ startInstant, endInstant, showDates }) =>
      startInstant && endInstant
        ? [{ start: read(startInstant), end: read(endInstant), endInstant, showDates }]
        : [],
    )
    .filter(({ end }) => end.isSameOrAfter(now))
    .sort((a, b) => a.start.diff(b.start));
  // If the earliest start is still ahead, no blackout is running. An empty list also ends here, as
  // the negated undefined is true.
  if (!first?.start.isSameOrBefore(now)) {
    return undefined;
  }
  // One that begins before another ends prolongs it.
  return others.reduce(
    (current, next) =>
      current.end.isBetween(next.start, next.end, undefined, '[]') ? next : current,
    first,
  );
};

/**
 * Days are compared as text, not as instants, so no midnight has to exist. One exchange must be
 * both active and of a listed type; a holiday without exchanges never matches.
 */
const findHoliday = (holidays: readonly ExchangeHoliday[], today: string) =>
  holidays.find(
    ({ holidayDate, exchanges }) =>
      formatDate(holidayDate, DATE_TEXT) === today &&
      exchanges?.some(
        ({ isHolidayCurrentlyActive, holidayType }) =>
          isHolidayCurrentlyActive && HOLIDAY_TYPES.includes(holidayType),
      ),
  );

/** Why the participant cannot trade as usual; nothing on an ordinary day. */
export const blackoutOrHolidayMessage = (
  { holidays, blackouts, notifications }: TradingNotices,
  time: Date,
): string | undefined => {
  // Dropping the fraction lets a blackout that ends at 00:00:00 last through 00:00:00.9 and be
  // over at 00:00:01.
  const now = moment(time).startOf('second');
  const blackout = findActiveBlackout(blackouts, now);
  // Returns in both branches, so a blackout with hidden dates still hides the other two reasons.
  if (blackout) {
    return blackout.showDates
      ? formatString(
          strings.dashboard_blackouts_message_with_date_and_time,
          formatJsonLocalDateTimeAsTimeOnly(blackout.endInstant),
          formatLongJsonLocalDate(blackout.endInstant),
        )
      : strings.dashboard_blackouts_message_dates_hidden;
  }
  if (notifications.some(({ type }) => type === 'NO_TRANSACTION_ALLOWED')) {
    return strings.notification_important_no_transaction_allowed_header;
  }
  const holiday = findHoliday(holidays, toDateText(time));
  // Without a holiday this passes on undefined, which stands for an ordinary day.
  return holiday && formatString(strings.dashboard_holiday_market_impact_info, holiday.holidayName);
};

interface BlackoutOrHolidayState {
  readonly message: string | undefined;
}

export const initialBlackoutOrHolidayState: BlackoutOrHolidayState = { message: undefined };

export const setBlackoutOrHolidayMessage = (
  holidays: TradingNotices['holidays'],
  blackouts: TradingNotices['blackouts'],
  notifications: TradingNotices['notifications'],
) =>
  ({
    type: 'SET_BLACKOUT_OR_HOLIDAY',
    payload: { holidays, blackouts, notifications },
  }) as const;

/**
 * The time is read here, at dispatch, so equal notices can give different messages later. Other
 * actions get the same state object back.
 */
export const blackoutOrHolidayReducer = (
  state: BlackoutOrHolidayState = initialBlackoutOrHolidayState,
  action: ReturnType<typeof setBlackoutOrHolidayMessage>,
): BlackoutOrHolidayState =>
  action.type === 'SET_BLACKOUT_OR_HOLIDAY'
    ? { message: blackoutOrHolidayMessage(action.payload, new Date()) }
    : state;

/** Absent on an ordinary day. */
export const selectBlackoutOrHolidayMessage = (state: RootState) =>
  state.dashboard.blackoutOrHoliday.message;
