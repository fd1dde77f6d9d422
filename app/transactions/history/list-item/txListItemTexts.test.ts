/*
 * Pins down the wording of a transaction, kind by kind. Two tables feed getDetailRows, the first
 * with award based entries and the second with entries that name a plan, and expectRows turns each
 * result into short marked strings. Proceeds, noun and date have tests of their own at the end.
 * The expected texts are the English ones.
 */
import { getAppName } from '../../../core/brand/brandIdentity';
import type { TxApiType, TxListItem } from './txListItem';
import { getDetailRows, getProceedsText, getTxDate, getTxNoun } from './txListItemTexts';

const usd = (amount: string) => ({ amount, currency: 'USD' });
/**
 * The "0" is a non-empty string and so counts as known progress; an order of which nothing is sold
 * yet still gets its order wording.
 */
const order = { pendingTxOrderFilledSoFar: '0', pendingTxOrderMaximum: '1000' };
/**
 * This method swaps the award row for a row with the dividend amount.
 */
const accrued = { bsotMethod: 'ACCRUED_CASH_DIVIDEND_RELEASE' };
/**
 * The false statusComplete matters: without it an exercise or release would not show the
 * description.
 */
const cancelled = { statusCancelled: true, statusComplete: false, statusDescription: 'Cancelled' };
const pending = { statusComplete: false, statusDescription: 'Pending' };

/**
 * The fields of a case are partial because the shared award or plan fields are filled in below;
 * the rows are written in the notation of expectRows.
 */
type Case = [name: string, kind: TxApiType, item: Partial<TxListItem>, rows: readonly string[]];

/**
 * Shared by all cases of the first table; "1,200 options" in the expected rows comes from here.
 */
const award = { quantity: '1200', awardNamePlural: 'options' };

// A cancelled or expired entry loses its award row, so only the failure remains. The cases with
// HOLD_STYLE carry no order progress, since that would win over the payment wording.
test.each<Case>([
  ['a complete exercise', 'ISOT', { statusComplete: true }, ['1,200 options']],
  ['a cancelled exercise', 'ISOT', cancelled, ['! Cancelled *']],
  [
    'an open order',
    'ISOT',
    { ...order, status: 'OPEN', pendingTxOrderSubType: 'MARKET' },
    ['1,200 options', 'Open market order: 0 of 1,000 shares sold *'],
  ],
  [
    'a filled order without a settlement date',
    'ISOT',
    { ...order, status: 'PROCESSED' },
    ['1,200 options', '0 shares sold (Pending settlement) *'],
  ],
  [
    'a filled order with one',
    'ISOT',
    { ...order, status: 'PROCESSED', settlementDate: '2024-01-05' },
    ['1,200 options', '0 shares sold (settling on Jan 5, 2024) *'],
  ],
  [
    'an exercise to be paid',
    'ISOT',
    { status: 'OPEN', isotMethodStyle: 'HOLD_STYLE', openHoldStyleAmountPending: usd('20') },
    ['1,200 options', 'Awaiting receipt of $20.00 *'],
  ],
  [
    'an exercise to be paid, the amount unknown',
    'ISOT',
    { status: 'OPEN', isotMethodStyle: 'HOLD_STYLE' },
    ['1,200 options', 'Awaiting receipt of funds *'],
  ],
  [
    'an exercise that was paid',
    'ISOT',
    { status: 'PROCESSED', isotMethodStyle: 'HOLD_STYLE' },
    ['1,200 options', 'Pending share issuance *'],
  ],
  ['a pending release', 'BSOT', pending, ['1,200 options', 'Pending']],
  ['an expired release', 'BSOT', { ...pending, statusExpired: true }, ['! Pending']],
  [
    'dividends released in cash',
    'BSOT',
    { ...accrued, proceedsSummaries: [{ moneyValue: usd('7.5') }] },
    ['Dividend equivalent of $7.50'],
  ],
  ['dividends of an unknown amount', 'BSOT', accrued, []],
])('%s', (_, txApiType, item, rows) => {
  // The case is spread last, so that its fields win over the shared award.
  expectRows({ ...award, txApiType, ...item }, rows);
});

/**
 * Base of the second table; the quantity of 50 is read as shares, units, money or percent,
 * depending on the other fields.
 */
const plan = { awardTypeOrPlanNames: 'Share plan', quantity: '50' };
/**
 * Marks shares or units that move out as they are; without it the same withdrawal is worded as a
 * sale.
 */
const TRANSFER = { shareWithdrawal: true };
/**
 * A move to another plan, worded without the name of the app.
 */
const INTERNAL = { withdrawalType: 'INTRPLAN' };

// Some cases rest on defaults: cash without a currency is written in dollars, and cash whose
// quantity is set to undefined becomes "£0.00" instead of an empty amount.
test.each<Case>([
  [
    'an open sale, limited for a day',
    'WITHDRAWAL_REALTIME_TRANSACTION',
    { ...order, status: 'PROCESS', pendingTxOrderSubType: 'LIMIT_ONE_DAY' },
    ['Open limit order: 0 of 1,000 shares sold *'],
  ],
  [
    'a sale to be settled',
    'WITHDRAWAL_REALTIME_TRANSACTION',
    { ...order, status: 'PENDDIST' },
    ['0 shares sold (Pending settlement) *'],
  ],
  [
    'a sale in process, of which nothing else is told',
    'WITHDRAWAL_REALTIME_TRANSACTION',
    { status: 'PROCESS' },
    ['50 Shares Sold *'],
  ],
  [
    'a complete sale',
    'WITHDRAWAL_REALTIME_TRANSACTION',
    { statusComplete: true },
    ['50 Shares Sold *'],
  ],
  ['a cancelled sale', 'WITHDRAWAL_REALTIME_TRANSACTION', cancelled, ['! Cancelled *']],
  [
    'a part of a fund to be sold',
    'WITHDRAWAL',
    { ...pending, withdrawalQuantityType: 'PERCENT' },
    ['50% Shares to Sell', 'Pending'],
  ],
  [
    'units that were sold but not paid out',
    'WITHDRAWAL',
    { fundType: 'M_FUND', statusPendingDistribution: true },
    ['50 Units Sold'],
  ],
  [
    'cash on its way out, in no known currency',
    'WITHDRAWAL',
    { fundType: 'CASH' },
    [`You are transferring $50.00 out of ${getAppName()}`],
  ],
  [
    'units that went out',
    'WITHDRAWAL',
    { ...TRANSFER, fundType: 'P_FUND', statusComplete: true },
    [`You transferred 50 units out of ${getAppName()}`],
  ],
  [
    'shares on their way out',
    'WITHDRAWAL',
    TRANSFER,
    [`You are transferring 50 shares out of ${getAppName()}`],
  ],
  [
    'cash on its way to another plan',
    'WITHDRAWAL',
    { ...INTERNAL, fundType: 'CASH', fundCurrency: 'GBP', quantity: undefined },
    ['£0.00 to Transfer'],
  ],
  [
    'shares that went to another plan',
    'WITHDRAWAL',
    { ...INTERNAL, ...TRANSFER, statusComplete: true },
    ['50 Shares Transferred'],
  ],
  ['an election', 'BSOT_ELECTION', { actionDescription: 'Elected' }, ['Elected: 50']],
  ['an offering', 'OFFERING_RELEASE', pending, ['Transacted: 50', 'Pending']],
  [
    'a kind that the app does not know',
    'OFFERING_RELEASE',
    JSON.parse('{ "txApiType": "GIFT" }'),
    ['Transacted: 50'],
  ],
  ['an offering without a quantity', 'OFFERING_RELEASE', { quantity: undefined }, []],
])('%s', (_, txApiType, item, rows) => {
  // Each expected list gets the plan row in front, as all these kinds begin with it. The case is
  // spread after txApiType, which lets the unknown kind "GIFT" replace the declared one.
  expectRows({ ...plan, txApiType, ...item }, ['Share plan', ...rows]);
});

/** "!" marks a failure, "*" what flashes when it changes. */
function expectRows(item: TxListItem, rows: readonly string[]) {
  // The order of the rows counts as well. The oneLine flag is not part of the comparison.
  expect(
    getDetailRows(item).map(
      ({ text, isFailure, animateHighlight }) =>
        `${isFailure ? '! ' : ''}${text}${animateHighlight ? ' *' : ''}`,
    ),
  ).toEqual(rows);
}

/**
 * The fields stand in another order than in the expected text, and the second entry adds to the
 * first, so both the order within an entry and the joining across entries are covered.
 */
const proceedsSummaries = [
  { shareQuantity: '40', unvestedShareQuantity: '2', moneyValue: usd('120') },
  { adrQuantity: '3' },
];

// The empty results have different causes: an exercise that is still pending, dividends whose
// amount is already in the detail row, no entries, and an entry without amounts.
test.each<[string, TxListItem, string]>([
  [
    'all in their order',
    { txApiType: 'ISOT', proceedsSummaries },
    'Proceeds: 2 Unvested Shares  &  40 Shares  &  $120.00  &  3 ADRs',
  ],
  ['none yet', { txApiType: 'ISOT', status: 'PENDING_FMV', proceedsSummaries }, ''],
  ['told by the amount', { txApiType: 'BSOT', ...accrued, proceedsSummaries }, ''],
  ['an empty list', { txApiType: 'BSOT', proceedsSummaries: [] }, ''],
  ['without any amount', { txApiType: 'BSOT', proceedsSummaries: [{}] }, ''],
])('proceeds: %s', (_, item, text) => {
  // The table is written with ordinary spaces to stay readable; each pair becomes two non-breaking
  // ones, as the real text has them around the "&".
  expect(getProceedsText(item)).toBe(text.replaceAll('  ', '\u00a0\u00a0'));
});

test('an offering is headed as a release, by the day it was made when no other is told', () => {
  // Month 2 is March, as months count from 0. Noon in local time keeps the instant well away from
  // midnight on either side, where the day could tip over.
  const item: TxListItem = {
    txApiType: 'OFFERING_RELEASE',
    txNoun: 'Offering',
    createdInstant: new Date(2024, 2, 1, 12).toISOString(),
  };
  // The given noun "Offering" does not show up, because the kind decides here.
  expect([getTxNoun(item), getTxDate(item)]).toEqual(['Release', 'Mar 1, 2024']);
});
