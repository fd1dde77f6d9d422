/*
 * Stores the banner message for trading limits. The action brings the notices, and the reducer has
 * blackoutOrHolidayMessage turn them into a text or undefined.
 */
import { blackoutOrHolidayMessage, type TradingNotices } from './blackoutOrHoliday';

export interface BlackoutOrHolidayState {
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
 * Replaces the message on each matching action, so notices that no longer apply clear it; the
 * result depends on the time of dispatch.
 */
export const blackoutOrHolidayReducer = (
  state: BlackoutOrHolidayState = initialBlackoutOrHolidayState,
  action: ReturnType<typeof setBlackoutOrHolidayMessage>,
): BlackoutOrHolidayState =>
  action.type === 'SET_BLACKOUT_OR_HOLIDAY'
    ? { message: blackoutOrHolidayMessage(action.payload, new Date()) }
    : state;
