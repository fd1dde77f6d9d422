/*
 * Computes the bars of portfolio value over time and keeps them in the store. The yearly summary
 * gives what each year brings and is added up here; the portfolio totals already hold the value at
 * the end of a year and are just put in order. Both paths end in yearlyColumns, which expects
 * ascending years, drops those worth zero and then cuts the rest to the limit. The reducer picks
 * the path by action and replaces the columns.
 */
import { strings } from '../../core/i18n/strings';
import type { RootState } from '../../core/store/types';
import { formatString } from '../../core/values/formatString';
import { isJsonMoneyZero, toJsonMoney, type JsonMoney } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import type { PortfolioTotals } from '../../portfolio/portfolioQueries';
import type { ValueWithCash, YearlySummary, YearlyValues } from '../../portfolio/portfolioRecords';
import {
  FUTURE_COLUMN_LIMIT,
  orZero,
  sum,
  sumByYear,
  todayStringBasedOnScreenSize,
  yearValues,
  type YearValue,
} from './chartColumns';

export interface YearlyColumn {
  readonly value: JsonMoney;
  /** Stands under the bar. */
  readonly label: string;
  readonly heroSubtitle: string;
}

/**
 * Copies first, as sort works in place and the list belongs to the caller.
 */
const inOrder = (years: readonly YearValue[]): readonly YearValue[] =>
  [...years].sort(([year], [otherYear]) => Number(year) - Number(otherYear));

/** A year without value has no column; today and the total always have theirs. */
const yearlyColumns = (
  today: JsonMoney,
  years: readonly YearValue[],
  total: JsonMoney,
  isCompanyPrivate: boolean,
): readonly YearlyColumn[] => [
  {
    value: today,
    label: todayStringBasedOnScreenSize(),
    heroSubtitle: isCompanyPrivate
      ? strings.dashboard_today_vested_value_subtitle
      : strings.dashboard_today_value_subtitle,
  },
  ...years
    .filter(([, value]) => !isJsonMoneyZero(value))
    .slice(0, FUTURE_COLUMN_LIMIT)
    .map(([year, value]) => ({
      value,
      label: year,
      heroSubtitle: formatString(strings.dashboard_subtitle_cumulative_value_on_year, year),
    })),
  {
    value: total,
    label: strings.general_total,
    heroSubtitle: strings.dashboard_hero_subtitle_value_over_time,
  },
];

/** The summary tells what each year brings; a column shows what there is at the year's end. */
export const yearlySummaryColumns = (
  summary: YearlySummary,
  isCompanyPrivate: boolean,
): readonly YearlyColumn[] => {
  // Put first in the sums below, it gives a sum without amounts its currency: an empty summary in
  // euros shows 0 EUR. It does not insist on that currency: zero euros followed by 50 GBP give 50
  // GBP.
  const zero = toJsonMoney('0', summary.valueCurrency ?? 'USD');
  const awardTypes = summary.awardTypes ?? [];
  const savingsPlans = summary.savingsPlans ?? [];
  const securities = summary.securities ?? [];
  const sumOf = (values: readonly Maybe<JsonMoney>[]) =>
    sum([zero, ...values.map(value => orZero(value, zero))]);
  const withCash = (values: readonly Maybe<ValueWithCash>[]) =>
    sum([sumOf(values.map(part => part?.value)), sumOf(values.map(part => part?.cashValue))]);

  const today = sum([
    withCash(awardTypes.map(({ available }) => available)),
    withCash(savingsPlans.map(({ available }) => available)),
  ]);
  // Comes from the totals of the summary, not from the years, so the limit on columns does not
  // touch it. The cash of securities is left out.
  const total = sum([
    sumOf(securities.map(security => security.total?.value)),
    sum([
      withCash(awardTypes.map(awardType => awardType.total)),
      withCash(savingsPlans.map(plan => plan.total)),
    ]),
  ]);

  const futureOf = (types: readonly YearlyValues[]) =>
    sumByYear(types.flatMap(({ future }) => yearValues(future?.byYear)));
  // The next step adds up by position and so needs ascending years. The two groups are merged once
  // more to give a year found in both a single entry.
  const future = inOrder([...sumByYear([...futureOf(awardTypes), ...futureOf(savingsPlans)])]);
  const atEndOfYears = future.map(([year], index): YearValue => {
    // Everything up to and including this year: 10 today with 100 in 2026, 0 in 2027 and 50 in
    // 2028 gives 110, 110 and 160. yearlyColumns looks for zeros in these sums, not in the gains,
    // so 2027 keeps its bar.
    const soFar = future.slice(0, index + 1).map(([, value]) => value);
    return [year, sum([sumOf(soFar), today])];
  });
  return yearlyColumns(today, atEndOfYears, total, isCompanyPrivate);
};

/** The totals already tell what there is at the end of each year. */
export const portfolioTotalsColumns = (
  { availableValue, totalValue, unavailable }: PortfolioTotals,
  isCompanyPrivate: boolean,
): readonly YearlyColumn[] => {
  // Stands in for amounts that are missing; its currency is that of the available value, or else
  // USD.
  const zero = toJsonMoney('0', availableValue?.currency ?? 'USD');
  return yearlyColumns(
    orZero(availableValue, zero),
    inOrder(yearValues(unavailable?.years)),
    orZero(totalValue, zero),
    isCompanyPrivate,
  );
};

interface YearlyBreakdown {
  readonly columns: readonly YearlyColumn[];
}

export const initialYearlyBreakdownState: YearlyBreakdown = { columns: [] };

export const setYearlyBreakdownData = (portfolio: YearlySummary, isCompanyPrivate = false) =>
  ({ type: 'SET_YEARLY_BREAKDOWN_DATA', payload: { portfolio, isCompanyPrivate } }) as const;

export const setYearlyBreakdownDataUsingPortfolioTotalsGql = (
  portfolio: PortfolioTotals,
  isCompanyPrivate = false,
) => ({ type: 'SET_YEARLY_BREAKDOWN_DATA_GQL', payload: { portfolio, isCompanyPrivate } }) as const;

export const yearlyBreakdownAggregatorReducer = (
  state: YearlyBreakdown = initialYearlyBreakdownState,
  action: ReturnType<
    typeof setYearlyBreakdownData | typeof setYearlyBreakdownDataUsingPortfolioTotalsGql
  >,
): YearlyBreakdown => {
  switch (action.type) {
    case 'SET_YEARLY_BREAKDOWN_DATA':
      return {
        columns: yearlySummaryColumns(action.payload.portfolio, action.payload.isCompanyPrivate),
      };
    case 'SET_YEARLY_BREAKDOWN_DATA_GQL':
      return {
        columns: portfolioTotalsColumns(action.payload.portfolio, action.payload.isCompanyPrivate),
      };
    default:
      return state;
  }
};

/**
 * Returns the stored array itself, so the reference stays the same until one of the two actions
 * runs.
 */
export const selectYearlyColumns = (state: RootState) => state.dashboard.yearlyBreakdown.columns;
