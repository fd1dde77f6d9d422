/*
 * Checks the texts of breakdown rows and the legend of the summary chart against exact US English
 * strings. The row cases fix which value wins when a row has several, and how many digits it gets.
 * The chart cases fix the order of the slices, their names and the switch from shares to proceeds.
 */
import { setStringsDialect } from '../../core/i18n/strings';
import type { TxBreakdownBlock, TxBreakdownRow, TxSummary } from './breakdownRecords';
import {
  amountDueText,
  breakdownLabel,
  breakdownValue,
  fractionalShareText,
} from './breakdownTexts';
import { summarySlices } from './summarySlices';

const usd = (amount: string) => ({ amount, currency: 'USD' });

/** No-break spaces as "_". */
const visible = (text: string) => text.replaceAll('\u00a0', '_');

// The expected labels and the word "Due" are those of this dialect, so it has to be set before a
// case runs.
beforeAll(() => setStringsDialect('en_US'));

// Money is rounded (12.3456789 gives $12.35), but a `valueNumberFP` is cut: 1.23999 with two
// digits stays 1.23. A factor of 0 counts as present, and the 7 beside an earlier kind of value
// must not show.
test.each<[string, Partial<TxBreakdownRow>, Partial<TxBreakdownBlock>]>([
  ['$12.35', { valueMoney: usd('12.3456789'), valueNumberFP: '7' }, {}],
  ['$12.345679', { valueMoney: usd('12.3456789'), valueMoneyIsPerUnitAmount: true }, {}],
  ['0.0000001', { valueConversionRateOrFactor: 0.0000001, valueInteger: 7 }, {}],
  ['0', { valueConversionRateOrFactor: 0 }, {}],
  ['1.5000', { valueNumberFP: '1.5' }, { maxFractionalDigitsForNumberFP: 4 }],
  ['1.23', { valueNumberFP: '1.23999' }, { maxFractionalDigitsForNumberFP: 2 }],
  ['1.5', { valueNumberFP: '1.500' }, {}],
  ['1', { valueNumberFP: '1.9' }, { maxFractionalDigitsForNumberFP: null }],
  ['1,234,567', { valueInteger: 1234567 }, {}],
  ['$9.00', { detailedBreakdown: { totalValue: usd('9') } }, {}],
  ['-_$2.00', { operatorText: '-', valueMoney: usd('2') }, {}],
  ['', { detailedBreakdown: {} }, {}],
])('a row reads %s with %j in a block with %j', (value, row, block) => {
  expect(visible(breakdownValue({ rowType: 'DATA', ...row }, block))).toBe(value);
});

test('a row tells what is due and the fraction of a share behind its value', () => {
  const row = { rowType: 'DATA', labelText: 'Taxes', labelTextSuffix: '(US)' };
  // Amounts are compared as numbers: 100 equals 100.00, so no text appears. A row without a value
  // still tells what is due.
  const due = (valueMoney: TxBreakdownRow['valueMoney'], showAmountDue = true) =>
    amountDueText({ ...row, valueMoney, amountDue: usd('100.00') }, { showAmountDue });

  expect(visible(breakdownLabel(row))).toBe('Taxes_(US)');
  expect([due(usd('90')), due(undefined), due(usd('100')), due(usd('90'), false)]).toEqual([
    '($100.00 Due)',
    '($100.00 Due)',
    '',
    '',
  ]);
  expect(visible(fractionalShareText({ fractionalShare: '0.25', fmv: usd('40') }))).toBe(
    '(0.25_×_$40.00)',
  );
  expect(fractionalShareText({ fmv: usd('40') })).toBe('');
});

/**
 * The fees, 0.001 of the whole, are drawn because the proceeds beside them can be seen. Taxes of 0
 * drop out, and fees without an amount leave "Fees " with nothing behind it.
 */
const sold = { netProceedsRatio: 0.999, netProceeds: usd('999'), feesRatio: 0.001, taxesRatio: 0 };
/**
 * T0, T1 and so on are no known fill types, so they come back as labels and show the order in
 * which the fills were given.
 */
const fills = (...quantities: readonly string[]) =>
  quantities.map((quantity, index) => ({ fillType: `T${index}`, quantity }));

test.each<[string, TxSummary | undefined, readonly string[]]>([
  [
    'smallest first, equal ones as they came',
    { fillAmounts: fills('10', '2.5', '10') },
    ['T1 2.5', 'T0 10', 'T2 10'],
  ],
  [
    'known types by their name',
    { fillAmounts: [{ fillType: 'PAYROLL', quantity: '1234' }] },
    ['Shares Sold 1,234'],
  ],
  [
    'the proceeds where no share moved, with the part that is too small to be seen',
    { fillAmounts: fills('0', '0'), summarySold: sold },
    ['Net Proceeds $999.00', 'Fees '],
  ],
  ['nothing to be seen', { summarySold: {} }, []],
  ['no summary', undefined, []],
])('chart: %s', (_, summary, legend) => {
  const slices = summarySlices(summary, { showFillAmounts: true, showSummarySold: true });
  expect(slices.map(({ label, subLabel }) => `${label} ${subLabel}`)).toEqual(legend);
});
