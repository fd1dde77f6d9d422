/*
 * Makes up the notifications, blackouts and holidays for single accounts, looked up by employee
 * key. The entries are functions, so their dates are worked out afresh at each call of
 * `noticesOf`, from which `isInBlackout` draws as well.
 */
import { inDays, inHours } from '../dates';

type Notices = {
  readonly notifications?: readonly object[];
  readonly blackouts?: readonly object[];
  readonly holidays?: readonly object[];
};

/** What the service has to say to an account beside its tasks. */
const NOTICES: Readonly<Record<string, () => Notices>> = {
  '1001': () => ({
    notifications: [
      {
        type: 'GLOBAL_MESSAGE',
        id: 'maintenance-3',
        subject: 'Maintenance on Sunday',
        messageHtml: '<p>You cannot transact between <b>02:00</b> and 04:00 on Sunday.</p>',
      },
    ],
  }),
  '1004': () => ({ notifications: [{ type: 'NO_TRANSACTION_ALLOWED', id: 'restriction-1' }] }),
  '1008': () => ({
    notifications: [{ type: 'MIFID_CERTIFICATION', id: 12 }],
    blackouts: [{ startInstant: inHours(-96), endInstant: inHours(24 * 9), showDates: true }],
  }),
  '1009': () => ({
    notifications: [
      { type: 'UNDELIVERED_MAIL', id: 'mail-7' },
      {
        type: 'GRACE_PERIOD',
        id: 'grace-2',
        title: 'Your savings contract has matured',
        message: { text: 'You have six months to exercise your options.' },
      },
      {
        type: 'GRANT_ELECTION',
        grantElectionId: 31,
        employeePreGrantId: 911,
        expiresOn: inDays(18),
      },
    ],
  }),
  '1014': () => ({
    holidays: [
      {
        holidayName: 'Founders Day',
        holidayDate: inDays(0),
        exchanges: [{ isHolidayCurrentlyActive: true, holidayType: 'FULL_HOLIDAY' }],
      },
    ],
  }),
};

/**
 * The empty lists come first and the account's own replace them, so a caller finds all three. An
 * account without an entry spreads undefined, which adds nothing.
 */
export const noticesOf = (employeePK: string): Required<Notices> => ({
  notifications: [],
  blackouts: [],
  holidays: [],
  ...NOTICES[employeePK]?.(),
});

/**
 * An entry is enough; its instants are not compared with the clock. A blackout listed above
 * therefore has to be a running one, as that of 1008 is, from 96 hours back to 216 ahead.
 */
export const isInBlackout = (employeePK: string): boolean =>
  noticesOf(employeePK).blackouts.length > 0;
