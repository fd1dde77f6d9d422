/*
 * Checks which banner message results from given holidays, blackouts and notifications at a given
 * time. The helpers build notices from day numbers in May 2024, and a table pairs them with a time
 * and the expected text. A separate test covers a day without a midnight.
 */
import { strings } from '../../core/i18n/strings';
import { whereMidnightIsSkipped } from '../../core/values/testClock';
import { blackoutOrHolidayMessage, type TradingNotices } from './blackoutOrHolidaySlice';

// Days of May 2024, on a phone anywhere.
const day = (date: number, hour = 0) => new Date(2024, 4, date, hour).toISOString();
/**
 * Both ends are local midnights, so blackout(1, 5) covers 1 to 4 May in full and ends as 5 May
 * begins.
 */
const blackout = (from: number, until: number, showDates = true) => ({
  startInstant: day(from),
  endInstant: day(until),
  showDates,
});
/**
 * The first exchange is always inactive, so a match must come from looking beyond it to the
 * second, which the arguments control.
 */
const holiday = (date: string, isHolidayCurrentlyActive = true, holidayType = 'FULL_HOLIDAY') => ({
  holidayName: 'Founders Day',
  holidayDate: date,
  exchanges: [
    { isHolidayCurrentlyActive: false, holidayType: 'FULL_HOLIDAY' },
    { isHolidayCurrentlyActive, holidayType },
  ],
});

/**
 * Expects 12:00 AM because the helper's blackouts end at midnight.
 */
const until = (date: number) => `You're in a blackout until 12:00 AM on May ${date}, 2024.`;
const HIDDEN = "You're in a blackout.";
const HOLIDAY = 'Because of Founders Day, trading hours might be affected.';
/**
 * The const assertion keeps the literal type, which the notification type in the table needs.
 */
const restriction = { type: 'NO_TRANSACTION_ALLOWED' } as const;

// The columns are the case name, the notices, the current time and the expected message. In the
// prolonging case, 1–5 May is joined by 4–20 May, whose dates are hidden, so the text without
// dates is expected on 3 May already. In the case after it, 20 May lies outside both 4–5 and 25–30
// May, so the first blackout stays.
test.each<[string, Partial<TradingNotices>, Date, string | undefined]>([
  [
    'notices of other things',
    { notifications: [{ type: 'GRACE_PERIOD' }] },
    new Date(2024, 4, 3),
    undefined,
  ],
  ['a blackout', { blackouts: [blackout(1, 5)] }, new Date(2024, 4, 3), until(5)],
  ['its first moment', { blackouts: [blackout(3, 5)] }, new Date(2024, 4, 3), until(5)],
  [
    'its last second',
    { blackouts: [blackout(1, 5)] },
    new Date(2024, 4, 5, 0, 0, 0, 900),
    until(5),
  ],
  ['the time after it', { blackouts: [blackout(1, 5)] }, new Date(2024, 4, 5, 0, 0, 1), undefined],
  ['the time before it', { blackouts: [blackout(4, 5)] }, new Date(2024, 4, 3), undefined],
  [
    'one that prolongs it, whatever their order',
    { blackouts: [blackout(4, 20, false), blackout(1, 5)] },
    new Date(2024, 4, 3),
    HIDDEN,
  ],
  [
    'a short one within it, and one far ahead',
    { blackouts: [blackout(1, 20), blackout(4, 5, false), blackout(25, 30, false)] },
    new Date(2024, 4, 3),
    until(20),
  ],
  [
    'one after another that has ended',
    { blackouts: [blackout(1, 5), blackout(10, 15)] },
    new Date(2024, 4, 12),
    until(15),
  ],
  [
    'one without an end',
    { blackouts: [{ startInstant: day(1), endInstant: null, showDates: true }] },
    new Date(2024, 4, 3),
    undefined,
  ],
  ['a holiday today', { holidays: [holiday('2024-05-03')] }, new Date(2024, 4, 3, 23), HOLIDAY],
  [
    'shortened trading hours',
    { holidays: [holiday('2024-05-03', true, 'SHORTENED_TRADING_HOURS')] },
    new Date(2024, 4, 3),
    HOLIDAY,
  ],
  [
    'a holiday tomorrow',
    { holidays: [holiday('2024-05-04')] },
    new Date(2024, 4, 3, 23),
    undefined,
  ],
  [
    'a holiday of exchanges that are open',
    { holidays: [holiday('2024-05-03', false), holiday('2024-05-03', true, 'BANK_HOLIDAY')] },
    new Date(2024, 4, 3),
    undefined,
  ],
  [
    'a restriction on a holiday',
    { holidays: [holiday('2024-05-03')], notifications: [{ type: 'GRACE_PERIOD' }, restriction] },
    new Date(2024, 4, 3),
    strings.notification_important_no_transaction_allowed_header,
  ],
  [
    'a restriction during a blackout',
    { blackouts: [blackout(1, 5, false)], notifications: [restriction] },
    new Date(2024, 4, 3),
    HIDDEN,
  ],
])('the banner for %s', (_, notices, now, message) => {
  // The empty lists stand first so that a case only has to name the notices it is about; its own
  // lists replace them.
  expect(
    blackoutOrHolidayMessage({ holidays: [], blackouts: [], notifications: [], ...notices }, now),
  ).toBe(message);
});

test('a holiday is on its day, also where the midnight of that day is skipped', () => {
  const notices = { holidays: [holiday('2024-05-03')], blackouts: [], notifications: [] };
  // Noon exists even on a day whose midnight doesn't, so only the handling of the holiday's date
  // is put to the test.
  const noon = new Date(2024, 4, 3, 12);
  expect(whereMidnightIsSkipped(() => blackoutOrHolidayMessage(notices, noon))).toBe(HOLIDAY);
});
