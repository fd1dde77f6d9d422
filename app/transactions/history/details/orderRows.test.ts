/*
 * Feeds small order records to the row builders and compares the results as "label: value" texts,
 * so a wrong format, a wrong order and an extra or missing row all make a test fail. The last test
 * calls the formatters of fill time and fill text directly.
 */
import { fillText, fillTime, type PastOrder } from '../../orders/pastOrder';
import type { DetailRow } from './DetailRows';
import { fillSummaryRows, orderRows } from './orderRows';

const usd = (amount: string) => ({ amount, currency: 'USD' });
/**
 * A row without a value prints as its label, a colon and a space, so "Good Till: " stands for a
 * row that is there but empty.
 */
const texts = (rows: readonly DetailRow[]) =>
  rows.map(({ label, value = '' }) => `${label}: ${value}`);

test.each<[string, PastOrder, readonly string[]]>([
  [
    'a limit order good till cancelled',
    { orderQuantity: '100', limitOrder: true, limitPrice: usd('9.123456'), goodTillCancel: true },
    ['Instruction: Sell 100 shares @ $9.123456', 'Good Till: Cancel'],
  ],
  [
    'a limit order without a date',
    { orderQuantity: '100', limitOrder: true, limitPrice: usd('9') },
    ['Instruction: Sell 100 shares @ $9.00', 'Good Till: '],
  ],
  ['a market order', { orderQuantity: '100' }, ['Instruction: Sell 100 shares @ market']],
  ['no quantity', { limitOrder: true, orderStatusDescription: 'Open' }, ['Status: Open']],
])('%s', (_, order, rows) => {
  // The order number is a single space, which is trimmed to nothing, so no case expects a row for
  // it.
  expect(texts(orderRows(order, ' ', undefined))).toEqual(rows);
});

test('the order number and the day of settlement come from the transaction', () => {
  expect(texts(orderRows({}, '4711', '2024-01-05'))).toEqual([
    'Settlement Date: Jan 5, 2024',
    'Order Number: 4711',
  ]);
});

test('an order that nobody took has no average price', () => {
  // The string '0' is truthy, so the total is still told, but its zero blanks the average price.
  const order = { totalFillQuantity: '0', weightedAverageFillPrice: usd('0') };
  expect(texts(fillSummaryRows(order))).toEqual(['Total Filled: 0']);
  // Without a total the fill date alone yields no rows.
  expect(fillSummaryRows({ uniqueFillDate: '2024-01-05' })).toEqual([]);
});

test('each fill tells its date unless all have the same', () => {
  const fill = { fillDateTime: '2024-01-05T15:04:00', fillQuantity: '60', fillPrice: usd('9.1') };
  const order = { exchangeFriendlyTzShortName: 'EST' };
  expect(fillTime(order, fill)).toBe('Jan 5, 2024 3:04 PM EST');
  expect(fillTime({ ...order, uniqueFillDate: '2024-01-05' }, fill)).toBe('3:04 PM EST');
  expect(fillText(fill)).toBe('60 shares @ $9.10');
});
