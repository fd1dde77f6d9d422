/*
 * Checks the stacked bars built from two sources, the portfolio model and the yearly summary.
 * Helpers build short inputs and flatten a breakdown into one string of amounts per column, so
 * that an expected result reads like a small table.
 */
import { toJsonMoney } from '../../core/values/money';
import type { PortfolioModelEntry } from './chartsApi';
import {
  initialPortfolioBreakdownState,
  portfolioModelBreakdown,
  yearlySummaryBreakdown,
  type PortfolioBreakdown,
} from './valueByTypeSlice';

const money = (amount: number, currency = 'EUR') => toJsonMoney(String(amount), currency);

/** The amounts of each column, in the order of the labels. */
const bars = ({ stackedLabels, columns }: PortfolioBreakdown) => ({
  labels: stackedLabels.join(),
  ...Object.fromEntries(
    columns.map(({ label, values }) => [label, values.map(({ amount }) => amount).join()]),
  ),
});

/**
 * Money goes in as text such as '7 EUR'. The month is just the position in the list, so two
 * amounts for 2026 stand for two months of that year.
 */
const entry = (
  typeName: string,
  modellingCategory: PortfolioModelEntry['modellingCategory'],
  available: number,
  months: readonly (readonly [year: number, amount: number])[] = [],
): PortfolioModelEntry => ({
  typeName,
  modellingCategory,
  availableValue: `${available} EUR`,
  futureData: months.map(([year, amount], monthIndex) => ({
    year,
    monthIndex,
    value: `${amount} EUR`,
  })),
});

// In the first case Units start at 10; 2026 brings 1 + 2 and gives 13, 2027 brings nothing, 2028
// brings 4 and gives 17. With two currencies the column of 2026 adds 5 GBP before 10 EUR and shows
// 5, while the total starts from today's 10 EUR and stays there. In the case after it the years
// make a total of 4, though the bars end at 2029 with 3.
test.each<[string, readonly PortfolioModelEntry[], Readonly<Record<string, string>>]>([
  [
    'each year adds to what there is; labels are sorted within their group',
    [
      entry('Shares', 'SECURITY', 7),
      entry('Plan', 'SAVINGS_PLAN', 1, [[2027, 2]]),
      entry('Units', 'AWARD', 10, [
        [2026, 1],
        [2026, 2],
        [2028, 4],
      ]),
      entry('Options', 'AWARD', 0, [[2026, 5]]),
    ],
    {
      labels: 'Options,Units,Plan,Shares',
      Today: '0,10,1,7',
      2026: '5,13,1,7',
      2027: '5,13,3,7',
      2028: '5,17,3,7',
      Total: '5,17,3,7',
    },
  ],
  [
    'entries named alike are one, but not across groups',
    [
      entry('Shares', 'AWARD', 1, [
        [2026, 10],
        [2027, 20],
      ]),
      entry('Shares', 'AWARD', 2, [[2026, 30]]),
      entry('Shares', 'SECURITY', 100),
    ],
    { labels: 'Shares,Shares', Today: '3,100', 2026: '43,100', 2027: '63,100', Total: '63,100' },
  ],
  [
    'of two currencies the one of today stays in the total',
    [
      {
        ...entry('Units', 'AWARD', 0),
        futureData: [{ year: 2026, monthIndex: 0, value: '5 GBP' }],
      },
      entry('Units', 'AWARD', 10),
    ],
    { labels: 'Units', Today: '10', 2026: '5', Total: '10' },
  ],
  [
    'the total also counts the years that are not shown, and a year without value is',
    [
      entry(
        'Units',
        'AWARD',
        0,
        [2026, 2027, 2028, 2029, 2030].map(year => [year, year === 2026 ? 0 : 1]),
      ),
    ],
    { labels: 'Units', Today: '0', 2026: '0', 2027: '1', 2028: '2', 2029: '3', Total: '4' },
  ],
  [
    'what is worth nothing and brings nothing has no label',
    [entry('Units', 'AWARD', 0), entry('Plan', 'SAVINGS_PLAN', 1)],
    { labels: 'Plan', Today: '1', Total: '1' },
  ],
])('the portfolio model: %s', (_, portfolioData, expected) => {
  expect(bars(portfolioModelBreakdown({ portfolioData }, false))).toEqual(expected);
});

test('a model without a complete entry shows nothing', () => {
  const complete = entry('Units', 'AWARD', 1);
  // Each copy lacks one of the four things an entry needs; a single gap is enough to drop it.
  const portfolioData = [
    { ...complete, typeName: ' ' },
    { ...complete, modellingCategory: null },
    { ...complete, availableValue: null },
    { ...complete, futureData: null },
  ];
  // toBe asks for the initial object itself, not for an equal one.
  expect(portfolioModelBreakdown({ portfolioData }, false)).toBe(initialPortfolioBreakdownState);
  expect(portfolioModelBreakdown({}, false)).toBe(initialPortfolioBreakdownState);
});

test('the yearly summary: awards, plans, then securities, which only count in the total', () => {
  const plan = {
    available: { value: money(1), cashValue: money(2) },
    future: { byYear: [{ year: 2026, value: money(10) }, { year: 2027 }] },
    total: { value: money(11), cashValue: money(2) },
  };
  // Units have 1 + 2 = 3 today, 10 more at the end of 2026 and 11 + 2 = 13 in total. The award
  // type without a name drops out, and so does Options, which has nothing but an empty list of
  // years; 2027 has no value and gets no column. Preferred counts 5, without its cash of 1, and
  // stands before Common as in the input.
  const breakdown = yearlySummaryBreakdown(
    {
      awardTypes: [
        { ...plan, awardTypeName: 'Units' },
        { awardTypeName: 'Options', future: { byYear: [] } },
        plan,
      ],
      savingsPlans: [{ ...plan, savingsPlanName: 'Plan' }],
      securities: [
        { stockBaseTypeName: 'Preferred', total: { value: money(5), cashValue: money(1) } },
        { stockBaseTypeName: 'Common', total: { value: money(6) } },
      ],
    },
    false,
  );
  expect(bars(breakdown)).toEqual({
    labels: 'Units,Plan,Preferred,Common',
    Today: '3,3,0,0',
    2026: '13,13,0,0',
    Total: '13,13,5,6',
  });
});

test('each part of a bar names itself in full above the charts', () => {
  const portfolioData = [entry('Units', 'AWARD', 1, [[2026, 1]])];
  const titles = (isCompanyPrivate: boolean) =>
    portfolioModelBreakdown({ portfolioData }, isCompanyPrivate).columns.flatMap(
      ({ heroSubtitles }) => heroSubtitles,
    );
  // A private company changes just the title of today's bar.
  const others = ['Units at the end of 2026', 'Total Value of Units'];
  expect(titles(false)).toEqual(['Units Available Today', ...others]);
  expect(titles(true)).toEqual(['Units Vested Today', ...others]);
});

test('there are eight colours', () => {
  const portfolioData = Array.from({ length: 10 }, (_, index) =>
    entry(`Units ${index}`, 'AWARD', 1),
  );
  // One colour per label up to the end of the palette, so the two lists differ in length here.
  const { stackedColors, stackedLabels } = portfolioModelBreakdown({ portfolioData }, false);
  expect(stackedLabels).toHaveLength(10);
  expect(stackedColors).toHaveLength(8);
});
