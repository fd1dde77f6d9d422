/*
 * Runs getPreQuantityInfoRows over a table of grants and choices. The rows are joined into one
 * text, so that a single comparison covers their order, their labels and the absence of further
 * rows.
 */
import { getPreQuantityInfoRows } from './exerciseInfoRows';
import type { IsotCreateLaunch, IsotEmployeeGrant } from './isotCreateRecords';
import { testGrant, usd } from './testExercise';

/**
 * The gains of 0, 200 and 14 and the quantity of 7 all differ, so the text shows which field a row
 * was read from. The price of 10 and the quantity of 100 come from testGrant.
 */
const grant = (more: Partial<IsotEmployeeGrant> = {}) =>
  testGrant('1', {
    adjustedGrantPrice: usd('8'),
    estimatedGain: usd('0'),
    estimatedGainUsingAdjustedGrantPrice: usd('200'),
    cashSarAvailableQuantity: '7',
    cashSarEstimatedGain: usd('14'),
    fmvDisplayedDuringExercise: true,
    dictionaryValueAdjustedGrantPrice: 'Adjusted',
    dictionaryValueAvailableForExercise: 'Available',
    dictionaryValueEstimatedGain: 'Gain',
    ...more,
  });

/**
 * Follows the order of the arguments after the grant. What a case leaves out is undefined, so the
 * defaults of the function apply.
 */
type Choice = readonly [useAdjusted: boolean | null, method?: string, showBothPrices?: boolean];

test.each<[string, IsotEmployeeGrant, Choice, string, IsotCreateLaunch?]>([
  ['two prices', grant(), [null], 'Grant Price 10 Adjusted 8 Available 100 Gain 200'],
  [
    'two prices, of which the other is not allowed',
    grant({ estimatedGain: usd('50'), estimatedGainUsingAdjustedGrantPrice: null }),
    [null],
    'Grant Price 10 Adjusted 8 Available 100 Gain 50',
  ],
  ['the original', grant(), [false], 'Grant Price 10 Available 100 Gain 0'],
  [
    'the original, beside the other',
    grant(),
    [false, 'HOLD', true],
    'Grant Price 10 Adjusted 8 Available 100 Gain 0',
  ],
  [
    'two prices that are one',
    grant({ adjustedGrantPrice: usd('10.00') }),
    [null],
    'Grant Price 10 Available 100 Gain 0',
  ],
  ['settled in cash', grant(), [true, 'CASH_SETTLED_SAR'], 'Adjusted 8 Available 7 Gain 14'],
  ['a private company', grant(), [true], 'Adjusted 8 Available 100', { privateCompany: true }],
])('%s', (_, told, [useAdjusted, method, showBoth], rows, launch = {}) => {
  // Strips a leading dollar sign and trailing zero cents: "$10.00" is compared as "10".
  const text = getPreQuantityInfoRows(launch, told, useAdjusted, method, showBoth)
    .map(({ label, value }) => `${label} ${value?.replace(/^\$|\.00$/g, '')}`)
    .join(' ');
  expect(text).toBe(rows);
});
