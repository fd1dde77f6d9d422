/*
 * Checks how a withdrawal is told: the quantity summary, the rows and the links. A base record of
 * one employee source in shares is varied by a few fields per case, and the results are joined to
 * texts for comparison. The variations cover cash, percentages, realtime sales, cancelled and
 * historical records.
 */
import type { WithdrawalMoneySource, WithdrawalRead } from './detailRecords';
import { withdrawalLinks, withdrawalQuantitySummary, withdrawalRows } from './withdrawalRows';

const fund = {
  fundPK: '1',
  shortName: 'LARK',
  longName: 'Larkmoor',
  cash: false,
  unitBased: false,
};
/**
 * The currency is deliberately not USD, the fallback, so an expected £25.00 proves that the fund's
 * own currency was used.
 */
const cashFund = { ...fund, cash: true, currency: 'GBP' };

/**
 * The three quantities differ so that a text reveals its field: 1,200 is the quantity of the
 * summary, 25 what was requested, and 40 the units behind a percentage.
 */
const source: WithdrawalMoneySource = {
  moneySource: 'EE',
  moneySourceLabel: 'Employee',
  quantity: '1200',
  quantityType: 'UNITS',
  quantityTypeDescription: 'Units',
  requestedWithdrawalQuantity: '25',
  unitsForPercentageWithdrawal: '40',
};
const percent: WithdrawalMoneySource = { ...source, quantityType: 'PERCENT' };
/**
 * Keeps the literal type, which the record's txApiType needs when this is spread into it.
 */
const realtime = { txApiType: 'WITHDRAWAL_REALTIME_TRANSACTION' } as const;

/**
 * Overrides are spread last, so a case can also take a field away by setting it to undefined, as
 * the one without money sources does.
 */
const withdrawal = (more: Partial<WithdrawalRead>): WithdrawalRead => ({
  txApiType: 'WITHDRAWAL',
  simpleFundInfo: fund,
  moneySources: [source],
  withdrawalDate: '2024-01-05',
  ...more,
});

// An undefined text means no summary at all. The three sources add up to 394.75 + 0.1 + 237.3 =
// 632.15, which must appear without rounding residue. The two realtime cases differ only in
// status, and that changes the heading but not the rows.
test.each<[string, Partial<WithdrawalRead>, string | undefined]>([
  ['shares', {}, 'Summary: Total Shares Requested 1,200'],
  [
    'shares of three sources',
    { moneySources: ['394.75', '0.1', '237.3'].map(quantity => ({ ...source, quantity })) },
    'Summary: Total Shares Requested 632.15',
  ],
  ['a percentage', { moneySources: [percent] }, undefined],
  ['cash', { simpleFundInfo: cashFund }, undefined],
  ['a cancelled one', { listItem: { txApiType: 'WITHDRAWAL', statusCancelled: true } }, undefined],
  ['a record from before', { historical: true }, undefined],
  ['no money source', { moneySources: undefined }, undefined],
  ['a sale under way', { ...realtime, status: 'OPEN' }, 'Total Shares Requested: Employee 1,200'],
  ['a sale that happened', { ...realtime, status: 'PENDDIST' }, 'Quantity: Employee 1,200'],
])('quantity of %s', (_, more, text) => {
  const summary = withdrawalQuantitySummary(withdrawal(more));
  // The && passes an undefined summary through, so toBe can compare it directly.
  expect(
    summary &&
      [summary.heading, ...summary.rows.map(row => `${row.label} ${row.value}`)].join(': '),
  ).toBe(text);
});

const ENTRY = 'Transaction Entry Date: Jan 5, 2024';
/**
 * Also given to the cash case, where the expected rows do not contain it.
 */
const book = { totalBookValue: { amount: '7', currency: 'USD' } };

// Forfeited shares of '0' leave no row and '2' does. The blackout row consists of its label alone,
// so nothing follows the colon.
test.each<[string, Partial<WithdrawalRead>, readonly string[]]>([
  [
    'shares',
    { ...book, typeDescription: 'Sale', sharesForfeited: '0' },
    ['Transaction Type: Sale', ENTRY, 'Quantity: 25 Employee Units', 'Total Book Value: $7.00'],
  ],
  [
    'a percentage, without a type worth telling',
    {
      moneySources: [percent],
      typeDescription: 'Ad hoc',
      listItem: { txApiType: 'WITHDRAWAL', withdrawalType: 'ADHOC' },
    },
    [ENTRY, 'Quantity: 25% (Employee, 40 Shares)'],
  ],
  [
    'cash',
    { ...book, simpleFundInfo: cashFund, moneySources: [{ ...source, quantityType: 'DOLLARS' }] },
    [ENTRY, 'Quantity: £25.00 (Employee)'],
  ],
  [
    'a sale in real time',
    { ...realtime, sharesForfeited: '2', enteredDuringBlackout: true },
    [ENTRY, 'Shares Forfeited: 2', '(Occurred During Blackout): '],
  ],
])('rows of %s', (_, more, rows) => {
  expect(
    withdrawalRows(withdrawal(more)).map(({ label, value = '' }) => `${label}: ${value}`),
  ).toEqual(rows);
});

test('a record from before leads nowhere', () => {
  const order = { orderQuantity: '5' };
  // The order is the only thing to link to here, and marking the same record as historical removes
  // even that.
  expect(withdrawalLinks(withdrawal({ order }), '7')).toHaveLength(1);
  expect(withdrawalLinks(withdrawal({ order, historical: true }), '7')).toEqual([]);
});
