/*
 * Checks how quotesOf sorts the short quotes of a summary into company values and exchange prices,
 * and which of them it drops. A small summary with three funds serves both tests, and only the
 * quotes vary.
 */
import { toJsonMoney } from '../../core/values/money';
import type { ShortQuote } from '../../portfolio/portfolioRecords';
import { quotesOf } from './quotesSlice';

const price = toJsonMoney('12.5', 'USD');
const change = toJsonMoney('-0.2', 'USD');
const fund = (fundPK: string, longName: string) => ({
  fundPK,
  longName,
  shortName: fundPK,
  cash: false,
  unitBased: false,
});

/**
 * The third fund has an empty name on purpose: a quote for it must be dropped like one for an
 * unknown fund.
 */
const quotesFor = (shortQuotes: readonly ShortQuote[]) =>
  quotesOf({
    ptpSummaryConfigType: 'VALUE_ONLY',
    valuationsVisible: true,
    simpleFundInfos: [fund('1', 'Larkmoor'), fund('2', 'Quillfern'), fund('3', '')],
    shortQuotes,
  });

// Two quotes of the same fund both stay, and a missing date becomes an empty string.
test('company values and exchange prices are told apart', () => {
  const quotes = quotesFor([
    { fundPK: '2', fmv: true, last: price, fmvLastUpdateDate: '2024-05-03' },
    { fundPK: '2', fmv: true, last: price },
    { fundPK: '1', last: price, change, percentChange: '-1.6', quoteDelayMinutes: 15 },
  ]);
  expect(quotes).toEqual({
    fmvQuotes: [
      { fundName: 'Quillfern', quoteMoney: price, lastUpdatedDate: '2024-05-03' },
      { fundName: 'Quillfern', quoteMoney: price, lastUpdatedDate: '' },
    ],
    publicQuotes: [
      {
        fundName: 'Larkmoor',
        quoteMoney: price,
        quoteChangeMoney: change,
        quoteChangePercentage: '-1.6',
        quoteDelayMinutes: 15,
      },
    ],
  });
});

// Each entry has one gap: no price, no percentage, no change, a price without an amount, a
// nameless fund and an unknown one. The expected value is the result for no summary, two empty
// lists.
test('an incomplete quote is not shown', () => {
  // The percentage '0' counts as present, so an entry built on this is not dropped for it.
  const complete = { last: price, change, percentChange: '0' };
  expect(
    quotesFor([
      { fundPK: '2', fmv: true },
      { ...complete, fundPK: '1', percentChange: undefined },
      { ...complete, fundPK: '1', change: undefined },
      { ...complete, fundPK: '1', last: { currency: 'USD' } as never },
      { ...complete, fundPK: '3' },
      { ...complete, fundPK: 'unknown' },
    ]),
  ).toEqual(quotesOf(undefined));
});
