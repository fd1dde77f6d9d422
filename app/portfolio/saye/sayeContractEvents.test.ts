import {
  convertFromApiEvent,
  getPastEventsForContract,
  getRecentEventsForContract,
  getUpcomingEventsForContract,
} from './sayeContractEvents';
import type { SayeContractEvent } from './sayeContractRecords';
import { gbp, testContract, testContractSummary } from './testSayeContract';

test.each<[string, Partial<SayeContractEvent>, string, string]>([
  ['CONTRACT_START', {}, 'Start of Savings Contract', 'You started a 3 year savings contract'],
  [
    'CONTRACT_CANCEL',
    {},
    'Savings Contract Cancelled',
    'Your 3 year savings contract has been cancelled',
  ],
  [
    'CONTRACT_CANCEL',
    { options: '-500' },
    'Savings Contract Cancelled',
    'Your 3 year savings contract has been cancelled, resulting in 500 options being cancelled',
  ],
  ['CONTRIBUTION', { cash: gbp('100') }, 'Contribution', 'You contributed £100.00'],
  ['CONTRIBUTION', { cash: gbp('-100') }, 'Contribution', 'You contributed £100.00'],
  [
    'DEPOSIT_WITH_CONTRIBUTION',
    { cash: gbp('100'), feederDepositDate: '2026-05-02' },
    'Contribution',
    'You contributed £100.00, using funds deposited on May 2, 2026',
  ],
  [
    'FEEDER_ADJUSTMENT_NEGATIVE',
    { cash: gbp('-5') },
    'Adjustment',
    '£5.00 was deducted from your unapplied savings',
  ],
  [
    'SAVINGS_REFUND',
    { cash: gbp('-40'), withdrawalFees: gbp('0.00') },
    'Refund of Savings',
    'You were refunded £40.00 from your savings',
  ],
  [
    'SAVINGS_REFUND',
    { cash: gbp('-40'), withdrawalFees: gbp('-1.5') },
    'Refund of Savings',
    'You were refunded £40.00 from your savings, after £1.50 of fees were deducted',
  ],
  [
    'SAVINGS_REFUND_TO_CHARITY',
    { cash: gbp('-40'), withdrawalFees: gbp('-1.5') },
    'Charity Donation',
    'You donated £40.00 from your savings to charity, after £1.50 of fees were deducted',
  ],
  ['GRANT', { options: '500' }, 'Grant', 'You were granted 500 options at £4.40'],
  ['VEST', {}, 'Maturity', 'Your options matured'],
  ['VEST', { future: true }, 'Maturity', 'Your options are expected to mature'],
  ['EXPIRY', { options: '500' }, 'Lapse', '500 options lapsed'],
  [
    'EXPIRY',
    { options: '500', future: true },
    'Lapse',
    '500 options will lapse if they are not exercised',
  ],
  [
    'EXERCISE',
    { options: '-200', proceedsSummary: { shares: '150', unvestedShares: '20', cash: gbp('3.2') } },
    'Exercise',
    '200 options were exercised. You received 150 shares and £3.20',
  ],
  [
    'EXERCISE',
    { options: '-200', cash: gbp('-880'), proceedsSummary: { shares: '0', cash: gbp('0') } },
    'Exercise',
    'You exercised 200 options, which used £880.00 of savings.',
  ],
  [
    'EXERCISE',
    { options: '-200', proceedsSummary: { unvestedShares: '20', adrs: '5' } },
    'Exercise',
    '200 options were exercised. You received 20 unvested shares',
  ],
  [
    'EXERCISE',
    { options: '-200', proceedsSummary: { shares: '150', unvestedShares: '20' } },
    'Exercise',
    '200 options were exercised. You received 150 shares and 20 unvested shares',
  ],
  [
    'EXERCISE',
    { options: '-200', proceedsSummary: { cash: gbp('3.2') } },
    'Exercise',
    '200 options were exercised. You received £3.20',
  ],
  ['SPLIT', {}, 'SPLIT', 'SPLIT'],
  ['SPLIT', { cash: gbp('-7'), options: '-20' }, 'SPLIT', 'SPLIT (£7.00) (20 options)'],
])('%s with %j', (eventType, facts, description, details) => {
  const transaction = { isotGroupPK: '1', bsotPK: '2', spfWithdrawalPK: '3' };
  const event = { eventType, date: '2026-06-01', ...transaction, ...facts };
  expect(convertFromApiEvent(testContractSummary(), event)).toMatchObject({
    ...transaction,
    description,
    details,
  });
});

const contractWithDays = (...days: readonly number[]) =>
  testContract({
    events: days.map((day, index) => ({
      eventType: `event ${index}`,
      date: `2026-06-0${Math.abs(day)}`,
      future: day < 0 || undefined,
    })),
  });

/** The rows as "date in June: place in the answer". */
const rowsOf = (items: ReturnType<typeof getRecentEventsForContract>) =>
  items.map(({ date, eventType }) => `${date?.slice(-1) ?? ''}:${eventType.slice(-1)}`);

test('past events begin with the latest, upcoming ones with the nearest', () => {
  const contract = contractWithDays(2, 5, -9, 2, -8, 1, -8);
  expect(rowsOf(getPastEventsForContract(contract))).toEqual(['5:1', '2:0', '2:3', '1:5']);
  expect(rowsOf(getUpcomingEventsForContract(contract))).toEqual(['8:4', '8:6', '9:2']);
  expect(getPastEventsForContract(testContract())).toEqual([]);
});

test.each([
  ['five days, two events on the latest', [1, 2, 3, 4, 5, 5], ['5:4', ':5', '4:3']],
  ['three on the latest day', [4, 4, 5, 5, 5], ['5:2', ':3', ':4']],
  ['a third day with more events', [5, 4, 3, 3, 3, 2], ['5:0', '4:1', '3:2', ':3', ':4']],
  ['nothing past', [-7], []],
])('recent events: %s', (_, days, rows) => {
  expect(rowsOf(getRecentEventsForContract(contractWithDays(...days)))).toEqual(rows);
});
