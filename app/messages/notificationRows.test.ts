/*
 * Feeds partial notices to notificationRows and checks the rows that come out: their wording,
 * which records get no row, the 30-day limit for elections, the brand's button and the order. The
 * clock is frozen for each test, since the limit counts from the present moment. The texts are
 * compared in full or by pattern, so a changed string or number format shows up here.
 */
import { setBrand } from '../core/brand/brandIdentity';
import { notificationRows } from './notificationRows';
import type { ImportantNotification } from './notificationsApi';
import { nextTrancheVestHTMLString } from './trancheVestText';

/**
 * Months count from zero, so this is noon on March 10, 2027, in local time.
 */
const NOW = new Date(2027, 2, 10, 12, 0, 0);

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
});
// The brand outlives a single test, so it is set back here; otherwise the tests after the one that
// switches it would run under the other brand.
afterEach(() => {
  jest.useRealTimers();
  setBrand('Orvella');
});

/** Only the fields that the case is about. */
const rowsOf = (records: readonly object[], readIds: readonly string[] = []) =>
  notificationRows(records as readonly ImportantNotification[], readIds);

/**
 * The market price lies below the grant price, and both need four decimals, so the expected
 * sentences also show that small prices are not rounded to cents.
 */
const optionExpiry = {
  type: 'OPTION_EXPIRY',
  estimatedProceeds: { totalGain: '1200.5 USD', marketPrice: '0.0089 USD' },
  grantPrice: '0.0104 USD',
  expiresOn: '2027-04-02',
};
const releaseElection = {
  type: 'RELEASE_ELECTION',
  estimatedProceeds: { totalGain: '50 USD' },
  expiresOn: '2027-04-02',
};
/**
 * Only the number of grants matters to the rows, so the keys are simply 0, 1 and so on. Without a
 * third argument the election ends 23 days after the frozen time, well inside the limit.
 */
const trancheElection = (grants: number, releaseMethod?: string, expiresOn = '2027-04-02') => ({
  type: 'TRANCHE_RELEASE_ELECTION',
  trancheReleaseElectionIds: Array.from({ length: grants }, (_, employeeGrantPK) => ({
    employeeGrantPK,
  })),
  releaseMethod,
  expiresOn,
});

// Each case gives a record, its title and its text. The blackout case also allows an underwater
// exercise, which proves that the blackout is checked first. A release method of one space counts
// as none chosen, and an election without a list of grants gets the same title as one grant with a
// method. That last election ended before the frozen time and still has its row.
test.each<[object, string, string | RegExp]>([
  [
    { type: 'GLOBAL_MESSAGE', subject: 'Sunday', messageHtml: '<p>Closed</p>' },
    'System Notifications',
    'Sunday<p>Closed</p>',
  ],
  [{ type: 'UNDELIVERED_MAIL' }, 'Undelivered Mail', /returned as undeliverable/],
  [
    { type: 'NO_TRANSACTION_ALLOWED' },
    'Orders cannot be created as you are subject to a trade restriction for your company’s shares.',
    'Please contact the call centre.',
  ],
  [{ type: 'GRACE_PERIOD', title: 'Matured', message: { text: 'Hurry' } }, 'Matured', 'Hurry'],
  [
    { type: 'GRANT_ELECTION', grantElectionId: 5, expiresOn: '2027-04-02' },
    'Choose award type',
    /pick what type.+until April 2, 2027\.$/,
  ],
  [
    { type: 'GRANT_ELECTION', grantElectionId: 5, selectedChoice: 1, expiresOn: '2027-04-02' },
    'Award type chosen',
    /change your mind.+until April 2, 2027\.$/,
  ],
  [
    {
      ...optionExpiry,
      exerciseEligibilityStatus: ['INELIGIBLE_DUE_TO_BLACKOUT'],
      canExerciseUnderwater: true,
    },
    'Your options are expiring',
    /^They are worth an estimated \$1,200\.50 and expire on April 2, 2027\. You're in a blackout/,
  ],
  [
    { ...optionExpiry, canExerciseUnderwater: true },
    'Your options are expiring',
    'They are worth an estimated $1,200.50 and expire on April 2, 2027. The current market price is $0.0089, less than the option price of $0.0104.',
  ],
  [
    { ...optionExpiry, canExerciseUnderwater: false },
    'Your options are expiring',
    'They are worth an estimated $1,200.50. Exercise your options by April 2, 2027 using the Transactions tab.',
  ],
  [
    releaseElection,
    'Choose a release method',
    'Your grant is worth an estimated $50.00. Decide what to do by April 2, 2027 using the Transactions tab.',
  ],
  [
    { ...releaseElection, selectedReleaseMethod: 'SELL' },
    'Release method chosen',
    'Modify your decision until April 2, 2027 using the Transactions tab.',
  ],
  [
    trancheElection(1, ' '),
    'Choose release method',
    '<p>You may decide what to do by April 2, 2027, the next vest date. Pick a method using the Transactions tab.</p>',
  ],
  [
    trancheElection(1, 'Sell all', '2027-04-02T09:00:00'),
    'Change release method',
    /^<p>Your next vest is April 2, 2027 and the release method is <b>Sell all<\/b>\./,
  ],
  [trancheElection(2), 'Choose release methods', /by April 2, 2027, when 2 grants vest\./],
  [
    { type: 'TRANCHE_RELEASE_ELECTION', expiresOn: '2027-03-01' },
    'Change release method',
    /next vest/,
  ],
])('%j becomes the row "%s"', (record, title, text) => {
  const [row] = rowsOf([record]);

  expect(row?.title).toBe(title);
  // Plain and HTML text are joined so that a case need not say which of them it fills. The global
  // message fills both: "Sunday" followed by "<p>Closed</p>".
  expect(`${row?.body ?? ''}${row?.htmlBody ?? ''}`).toEqual(
    typeof text === 'string' ? text : expect.stringMatching(text),
  );
});

// The row itself stays, with its title and an empty body, so no sentence with a gap in it reaches
// the screen.
test('a notice that lacks a value has no sentence about it', () => {
  const [row] = rowsOf([{ ...optionExpiry, expiresOn: undefined }]);
  expect(row).toMatchObject({ title: 'Your options are expiring', body: '' });
});

test('a notice without what it is about leaves out itself', () => {
  // Reading the gain from missing proceeds throws while the row is built. That must cost only this
  // one row and not the mail after it.
  const rows = rowsOf([
    { ...optionExpiry, estimatedProceeds: undefined },
    { type: 'UNDELIVERED_MAIL' },
  ]);
  expect(rows.map(({ title }) => title)).toEqual(['Undelivered Mail']);
});

// The grant election is here because its id of 0 counts as missing; the other types never have a
// row.
test('other screens show the other tasks', () => {
  expect(
    rowsOf([
      { type: 'GRANT_ACCEPTANCE' },
      { type: 'ENROLLMENT' },
      { type: 'FLEXIBLE_GRANT_ELECTION' },
      { type: 'GRANT_ELECTION', grantElectionId: 0 },
      { type: 'SOMETHING_NEW' },
    ]),
  ).toEqual([]);
});

// 30 days after noon on March 10 is noon on April 9. An election that ends exactly then still
// shows; one second later it does not.
test.each([
  ['2027-04-09', 1],
  ['2027-04-09T12:00:00', 1],
  ['2027-04-09T12:00:01', 0],
  ['2027-04-10', 0],
])('an election by %s shows from 30 days before on', (expiresOn, count) => {
  expect(rowsOf([trancheElection(1, '', expiresOn)])).toHaveLength(count);
});

test('only one brand has answers about the MiFID certification', () => {
  // A function, because the brand is looked up while the row is built: the same record must be
  // turned into a row again after the switch.
  const button = () => rowsOf([{ type: 'MIFID_CERTIFICATION', id: 1 }])[0]?.button?.text;
  expect(button()).toBe('See the FAQs');
  setBrand('Zalbrook');
  expect(button()).toBeUndefined();
});

// Sent as a, b, c, d with a and c read: b and d move to the front, and neither pair is reordered
// within itself.
test('new rows stand before read ones, each in the order sent', () => {
  const mails = ['a', 'b', 'c', 'd'].map(id => ({ type: 'UNDELIVERED_MAIL', id }));
  expect(rowsOf(mails, ['a', 'c']).map(({ id, read }) => [id, read])).toEqual([
    ['b', false],
    ['d', false],
    ['a', true],
    ['c', true],
  ]);
});

test('the paragraph about the next vest may do without the way to the transactions', () => {
  expect(nextTrancheVestHTMLString(0, '2027-04-02', 'Sell all', false)).toBe(
    '<p>Your next vest is April 2, 2027 and the release method is <b>Sell all</b>.</p>',
  );
});
