/*
 * Checks the bars of value over time, made from the yearly summary, where the gains of the years
 * have to be added up, and from the portfolio totals, where they already are. A helper writes a
 * column as label, amount and currency, so that a wrong currency shows as well.
 */
import { toJsonMoney } from '../../core/values/money';
import type { YearlySummary } from '../../portfolio/portfolioRecords';
import {
  portfolioTotalsColumns,
  yearlySummaryColumns,
  type YearlyColumn,
} from './valueOverTimeSlice';

const money = (amount: number, currency = 'EUR') => toJsonMoney(String(amount), currency);
/**
 * Keys that look like integers come out in ascending order, however they are written; the test of
 * the totals reverses the list to get years out of order.
 */
const inYears = (years: Readonly<Record<string, number>>) =>
  Object.entries(years).map(([year, amount]) => ({ year: Number(year), value: money(amount) }));

const bars = (columns: readonly YearlyColumn[]) =>
  columns.map(({ label, value }) => `${label} ${value.amount} ${value.currency}`);

// Year by year: 10 today, then 60 + 40 makes 110, 2027 adds 0 and keeps its bar, 2028 adds 50 and
// makes 160. With cash: 1 + 2 = 3 today, and a total of 100 + 7 + 2 = 109, without the 1000 of the
// securities. With two currencies the later one is dropped, unless the first amount is zero: then
// 50 GBP takes over.
test.each<[string, YearlySummary, readonly string[]]>([
  ['nothing', {}, ['Today 0 USD', 'Total 0 USD']],
  ['nothing in euros', { valueCurrency: 'EUR' }, ['Today 0 EUR', 'Total 0 EUR']],
  [
    'what comes year by year, on top of what there is',
    {
      awardTypes: [
        {
          available: { value: money(10) },
          future: { byYear: inYears({ 2028: 50, 2026: 60, 2027: 0 }) },
          total: { value: money(120) },
        },
      ],
      savingsPlans: [{ future: { byYear: inYears({ 2026: 40 }) }, total: { value: money(40) } }],
    },
    ['Today 10 EUR', '2026 110 EUR', '2027 110 EUR', '2028 160 EUR', 'Total 160 EUR'],
  ],
  [
    'four years at most, and cash except that of securities',
    {
      awardTypes: [
        {
          available: { value: money(1), cashValue: money(2) },
          future: {
            byYear: inYears({ 2026: 1, 2027: 1, 2028: 1, 2029: 1, 2030: 1, 2031: 1 }),
          },
          total: { value: money(7), cashValue: money(2) },
        },
      ],
      securities: [{ total: { value: money(100), cashValue: money(1000) } }],
    },
    ['Today 3 EUR', '2026 4 EUR', '2027 5 EUR', '2028 6 EUR', '2029 7 EUR', 'Total 109 EUR'],
  ],
  [
    'two currencies, of which the first stays',
    {
      valueCurrency: 'EUR',
      awardTypes: [{ available: { value: money(100) } }],
      savingsPlans: [{ available: { value: money(50, 'GBP') } }],
    },
    ['Today 100 EUR', 'Total 0 EUR'],
  ],
  [
    'two currencies, of which the first has no value',
    {
      valueCurrency: 'EUR',
      awardTypes: [{ available: { value: money(0) } }],
      savingsPlans: [{ available: { value: money(50, 'GBP') } }],
    },
    ['Today 50 GBP', 'Total 0 EUR'],
  ],
])('the yearly summary with %s', (_, summary, expected) => {
  expect(bars(yearlySummaryColumns(summary, false))).toEqual(expected);
});

test('the totals tell what there is at the end of each year; a year without value is left out', () => {
  const totals = {
    availableValue: money(5),
    totalValue: money(90),
    unavailable: { years: inYears({ 2029: 30, 2027: 10, 2028: 0 }).reverse() },
  };
  // 2028 with 0 drops out, and 10 and 30 are shown as they come, not added up.
  expect(bars(portfolioTotalsColumns(totals, false))).toEqual([
    'Today 5 EUR',
    '2027 10 EUR',
    '2029 30 EUR',
    'Total 90 EUR',
  ]);
  expect(bars(portfolioTotalsColumns({}, false))).toEqual(['Today 0 USD', 'Total 0 USD']);
});

test('money without an amount is none', () => {
  // A value of type never fits everywhere, so the incomplete money compiles.
  const unknown = { currency: 'EUR' } as never;
  const totals = {
    availableValue: unknown,
    totalValue: money(90),
    unavailable: { years: [{ year: 2027, value: unknown }] },
  };
  // The currency is still read from the incomplete money, hence 0 EUR and not 0 USD.
  expect(bars(portfolioTotalsColumns(totals, false))).toEqual(['Today 0 EUR', 'Total 90 EUR']);
});

test('each column names itself in full above the charts', () => {
  const totals = { unavailable: { years: inYears({ 2027: 10 }) } };
  const titles = (isCompanyPrivate: boolean) =>
    portfolioTotalsColumns(totals, isCompanyPrivate).map(({ heroSubtitle }) => heroSubtitle);
  const others = ['Value at the end of 2027', 'Portfolio Value Over Time'];
  expect(titles(false)).toEqual(['Available Today', ...others]);
  expect(titles(true)).toEqual(['Vested Today', ...others]);
});
