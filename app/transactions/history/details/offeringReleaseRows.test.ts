/*
 * Checks the rows and the order made from an offering's release, comparing rows as single lines of
 * text. Money is tried both ways: '12.5 USD' gets formatted, while 'n/a' and 'Waived' pass
 * unchanged.
 */
import {
  releasedSharesRows,
  releaseFeeRows,
  releaseOrder,
  type ReleaseRow,
} from './offeringReleaseRows';

/**
 * Writes a row as 'left: right note'; trim drops the blank left by a missing note. Bold type and
 * lines are not compared.
 */
const texts = (rows: readonly ReleaseRow[]) =>
  rows.map(({ leftText, rightText, note = '' }) => `${leftText}: ${rightText} ${note}`.trim());

test('what became of the released shares', () => {
  const shares = { releasePrice: '12.5 USD', totalReleased: 120 };
  // A symbol without its exchange gives no row.
  expect(texts(releasedSharesRows(shares, { symbol: 'LARK' }))).toEqual([
    'Stock Price: $12.50',
    'Total Released: 120',
  ]);
  // Zero is a known quantity and keeps its row; only undefined leaves it out.
  expect(texts(releasedSharesRows({ ...shares, sharedSold: 0 }, {}))).toContain('Shares Sold: -0');
  expect(
    texts(
      releasedSharesRows(
        { ...shares, releasePrice: 'n/a', sharedSold: '40', sharesHeld: '80' },
        { symbol: 'LARK', exchange: 'NYSE' },
      ),
    ),
  ).toEqual([
    'Stock Symbol: LARK:NYSE',
    'Stock Price: n/a',
    'Total Released: 120',
    'Shares Sold: -40',
    'Shares Held: 80',
  ]);
});

test('fees are told with what is due of them, and never without their total', () => {
  const breakdownFeeDatas = [
    { feeName: 'Income tax', amountPaid: '30 USD', amountDue: '10 USD' },
    { feeName: 'Fee', amountPaid: '5 USD', amountDue: '5 USD' },
    { feeName: 'Levy', amountPaid: 'Waived' },
  ];
  expect(texts(releaseFeeRows({ breakdownFeeDatas, totalTax: '35 USD' }))).toEqual([
    'Income tax: $30.00 ($10.00 Due)',
    'Fee: $5.00',
    'Levy: Waived',
    'Total Value: $35.00',
  ]);
  // Fees without a total and a total without fees both give nothing.
  expect(releaseFeeRows({ breakdownFeeDatas })).toEqual([]);
  expect(releaseFeeRows({ totalTax: '35 USD' })).toEqual([]);
});

test('quantities of the order become exact text', () => {
  // String(0.0000001) would give 1e-7, so this quantity shows that plain decimals come out.
  expect(
    releaseOrder({ orderQuantity: 0.0000001, fillsIfNotTooMany: [{ fillQuantity: 2.5 }] }),
  ).toEqual(
    expect.objectContaining({
      orderQuantity: '0.0000001',
      totalFillQuantity: undefined,
      fillsIfNotTooMany: [{ fillQuantity: '2.5' }],
    }),
  );
});
