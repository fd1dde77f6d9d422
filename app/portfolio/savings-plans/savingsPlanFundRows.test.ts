/*
 * Checks which rows a fund's holding is broken into and how their amounts are written. The base
 * `fund` yields just the two fixed rows, and the cases override a few fields to bring a section
 * out or keep it away. `texts` flattens the rows to strings, so that order, headers and amounts
 * are compared at once.
 */
import type { SavingsPlanFundChunkDetail } from '../portfolioRecords';
import { testFund, usd } from '../testPortfolio';
import {
  getMainDataRowsNonSip,
  getMainDataRowsSip,
  quantityValueText,
  type FundRow,
} from './savingsPlanFundRows';

/**
 * Appends a zero for the value: shares('1') is worth usd('10'), so an amount shows which of the
 * two fields it came from.
 */
const shares = (quantity: string) => ({ quantity, value: usd(`${quantity}0`) });

/**
 * Unvested is '0.000' and not '0', so the vesting section stays away only if zero is recognised as
 * a number.
 */
const fund: SavingsPlanFundChunkDetail = {
  savingsPlanType: 'US_423',
  total: shares('100'),
  available: shares('100'),
  availableIncludingRestricted: shares('100'),
  vested: shares('100'),
  unvested: shares('0.000'),
  unrestricted: shares('100'),
  restricted: shares('0'),
  availableSubjectToTax: shares('60'),
  availableFreeFromTax: shares('40'),
  totalIncludingCai: shares('100'),
  availableIncludingCai: shares('100'),
  moneySourceBreakdownToBeShown: true,
  moneySources: [],
};

/**
 * Amounts are written as quantities here, whatever display type the rows were built for.
 */
const texts = (rows: readonly FundRow[]) =>
  rows.map(row =>
    'header' in row
      ? row.header.toUpperCase()
      : `${row.label} ${quantityValueText(row.datum, 'QUANTITY', undefined)}`,
  );
const ALWAYS = ['Total Shares 100', 'Available to Transact 100'];

// The last column holds the rows expected after those of ALWAYS. An unknown quantity leaves
// 'Unvested ' with nothing behind the label.
test.each<[string, Partial<SavingsPlanFundChunkDetail>, readonly string[]]>([
  ['all is available', {}, []],
  [
    'the same quantity is written in another way',
    { availableIncludingRestricted: shares('100.0') },
    ['Available Incl. Restricted 100'],
  ],
  [
    'nobody knows what is unvested',
    { unvested: { value: usd('0') } },
    ['VESTING INFORMATION', 'Vested 100', 'Unvested '],
  ],
  [
    'some is restricted',
    { unrestricted: shares('90'), restricted: shares('10') },
    ['RESTRICTION INFORMATION', 'Unrestricted 90', 'Restricted 10'],
  ],
  [
    'money has sources',
    { moneySources: [{ moneySourceLabel: 'Employer', total: shares('100') }] },
    ['TYPE OF MONEY', 'Employer 100'],
  ],
  [
    'its sources are not to be shown',
    {
      moneySourceBreakdownToBeShown: false,
      moneySources: [{ moneySourceLabel: 'Employer', total: shares('100') }],
    },
    [],
  ],
])('a fund where %s', (_, changes, more) => {
  expect(texts(getMainDataRowsNonSip({ ...fund, ...changes }, 'QUANTITY'))).toEqual([
    ...ALWAYS,
    ...more,
  ]);
});

// Ten restricted shares would add a section for the other plans; here they must not.
test('an incentive plan tells only what would be taxed', () => {
  expect(texts(getMainDataRowsSip({ ...fund, restricted: shares('10') }, 'VALUE'))).toEqual([
    'Current Value 100',
    'AVAILABLE TO TRANSACT',
    'Subject to Income Tax / NIC 60',
    'Free from Income Tax / NIC 40',
  ]);
});

test.each([
  ['$10.00', 'VALUE', false],
  ['1', 'QUANTITY', false],
  ['$10.00', 'QUANTITY', true],
] as const)('%s as %s of a fund that holds cash: %s', (text, displayType, cash) => {
  expect(quantityValueText(shares('1'), displayType, testFund('1', { cash }))).toBe(text);
});
