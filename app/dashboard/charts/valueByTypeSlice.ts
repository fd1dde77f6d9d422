/*
 * Builds the stacked bars of portfolio value by type and keeps them in the store. Both sources,
 * the yearly summary and the portfolio model, are first turned into holdings; those named alike
 * are merged within their group, and breakdownOf makes the bars: today, the coming years, the
 * total. The reducer does this for either action and replaces the whole breakdown. The position in
 * stackedLabels ties a label to its value and title in every column.
 */
import type { ColorText } from '../../../packages/utility/colors';
import { strings } from '../../core/i18n/strings';
import type { RootState } from '../../core/store/types';
import { formatString } from '../../core/values/formatString';
import {
  isJsonMoneyZero,
  mapStringToJsonMoney,
  ZERO_MONEY,
  type JsonMoney,
} from '../../core/values/money';
import { isStringNullOrEmpty, keyExists, type Maybe } from '../../core/values/valueTests';
import type { ValueWithCash, YearlySummary, YearlyValues } from '../../portfolio/portfolioRecords';
import { CHART_COLORS } from '../../ui/theme/colors';
import {
  FUTURE_COLUMN_LIMIT,
  orZero,
  sum,
  sumByYear,
  todayStringBasedOnScreenSize,
  yearValues,
  type YearValue,
} from './chartColumns';
import type { PortfolioModel, PortfolioModelEntry } from './chartsApi';

/** A bar with one part for each label. */
interface StackedColumn {
  readonly label: string;
  readonly values: readonly JsonMoney[];
  readonly heroSubtitles: readonly string[];
}

export interface PortfolioBreakdown {
  readonly stackedLabels: readonly string[];
  /** Fewer than labels when there are more than eight. */
  readonly stackedColors: readonly ColorText[];
  readonly columns: readonly StackedColumn[];
}

export const initialPortfolioBreakdownState: PortfolioBreakdown = {
  stackedLabels: [],
  stackedColors: [],
  columns: [],
};

/** An award type, a savings plan or a kind of security: one part of every bar. */
interface Holding {
  readonly name: string;
  readonly today: JsonMoney;
  /** What each year brings. */
  readonly byYear: ReadonlyMap<string, JsonMoney>;
  /**
   * Given by the yearly summary; for the model it starts as today's value until addYearsToTotal
   * has run.
   */
  readonly total: JsonMoney;
}

/**
 * Names keep the order in which they first appear, which is the final order for the securities of
 * the yearly summary.
 */
const mergeByName = (holdings: readonly Holding[]): readonly Holding[] =>
  [...new Set(holdings.map(({ name }) => name))].map(name => {
    const alike = holdings.filter(holding => holding.name === name);
    return {
      name,
      today: sum(alike.map(({ today }) => today)),
      byYear: sumByYear(alike.flatMap(({ byYear }) => [...byYear])),
      total: sum(alike.map(({ total }) => total)),
    };
  });

const sortByName = (holdings: readonly Holding[]): readonly Holding[] =>
  [...holdings].sort((a, b) => (a.name < b.name ? -1 : 1));

const breakdownOf = (
  holdings: readonly Holding[],
  isCompanyPrivate: boolean,
): PortfolioBreakdown => {
  const stackedLabels = holdings.map(({ name }) => name);
  // The years of all holdings together, earliest first; as texts of four digits they sort like
  // numbers. Those beyond the limit get no bar.
  const years = [...new Set(holdings.flatMap(({ byYear }) => [...byYear.keys()]))]
    .sort()
    .slice(0, FUTURE_COLUMN_LIMIT);
  const todaySubtitle = isCompanyPrivate
    ? strings.dashboard_subtitle_vested_equity
    : strings.dashboard_subtitle_available_equity;

  return {
    stackedLabels,
    stackedColors: CHART_COLORS.slice(0, stackedLabels.length),
    columns: [
      {
        label: todayStringBasedOnScreenSize(),
        values: holdings.map(({ today }) => today),
        heroSubtitles: stackedLabels.map(name => formatString(todaySubtitle, name)),
      },
      ...years.map((year, index) => ({
        label: year,
        values: holdings.map(({ today, byYear }) => {
          // A year without an entry adds nothing and keeps the bar level: 10 today with 1 in 2026
          // and 4 in 2028 gives 11, 11 and 15 if another holding supplies 2027.
          const soFar = years.slice(0, index + 1).map(past => byYear.get(past) ?? ZERO_MONEY);
          // Today comes last, which matters with two currencies: 5 GBP followed by 10 EUR is
          // expected to show as 5.
          return sum([...soFar, today]);
        }),
        heroSubtitles: stackedLabels.map(name =>
          formatString(strings.dashboard_subtitle_award_value_on_year, name, year),
        ),
      })),
      {
        label: strings.general_total,
        values: holdings.map(({ total }) => total),
        heroSubtitles: stackedLabels.map(name =>
          formatString(strings.dashboard_subtitle_award_total_value, name),
        ),
      },
    ],
  };
};

const withCash = (part: Maybe<ValueWithCash>): JsonMoney =>
  sum([orZero(part?.value), orZero(part?.cashValue)]);

const planHolding = (
  name: Maybe<string>,
  { available, future, total }: YearlyValues,
): readonly Holding[] => {
  const byYear = sumByYear(yearValues(future?.byYear));
  // A part that is present counts even if its amounts are zero. Without a name, or with neither
  // parts nor years, the result is an empty list, which flatMap lets vanish.
  return name && (available || total || byYear.size > 0)
    ? [{ name, today: withCash(available), byYear, total: withCash(total) }]
    : [];
};

export const yearlySummaryBreakdown = (
  { awardTypes, savingsPlans, securities }: YearlySummary,
  isCompanyPrivate: boolean,
): PortfolioBreakdown => {
  const awards = awardTypes?.flatMap(type => planHolding(type.awardTypeName, type)) ?? [];
  const plans = savingsPlans?.flatMap(plan => planHolding(plan.savingsPlanName, plan)) ?? [];
  const shares =
    securities?.flatMap(({ stockBaseTypeName, total }) =>
      // Without cash, which belongs to no kind of share.
      planHolding(stockBaseTypeName, { total: total && { value: total.value } }),
    ) ?? [];
  // Merging group by group keeps an award type and a security of the same name as two parts.
  return breakdownOf(
    [...sortByName(mergeByName(awards)), ...sortByName(mergeByName(plans)), ...mergeByName(shares)],
    isCompanyPrivate,
  );
};

const readMoney = (text: Maybe<string>): JsonMoney => mapStringToJsonMoney(text) ?? ZERO_MONEY;

/**
 * An entry that lacks one of these is left out whole rather than counted in part; an empty list of
 * future data is complete.
 */
const isComplete = ({
  typeName,
  modellingCategory,
  availableValue,
  futureData,
}: PortfolioModelEntry) =>
  !isStringNullOrEmpty(typeName) &&
  keyExists(modellingCategory) &&
  keyExists(availableValue) &&
  keyExists(futureData);

const modelHolding = (entry: PortfolioModelEntry): readonly Holding[] => {
  const today = readMoney(entry.availableValue);
  // monthIndex has to be present but is not used further: the amounts of a year are added up under
  // that year. An index of 0 passes, a year of 0 does not.
  const byYear = sumByYear(
    (entry.futureData ?? []).flatMap(({ year, monthIndex, value }): readonly YearValue[] =>
      year && keyExists(monthIndex) && !isStringNullOrEmpty(value)
        ? [[String(year), readMoney(value)]]
        : [],
    ),
  );
  // A year that brings zero still has an entry in byYear, so such a holding stays and its year can
  // get a bar.
  return isJsonMoneyZero(today) && byYear.size === 0
    ? []
    : [{ name: entry.typeName ?? '', today, byYear, total: today }];
};

/** The model tells no totals: all years count, also those without a bar. */
const addYearsToTotal = (holding: Holding): Holding => ({
  ...holding,
  total: sum([holding.total, ...holding.byYear.values()]),
});

export const portfolioModelBreakdown = (
  { portfolioData }: PortfolioModel,
  isCompanyPrivate: boolean,
): PortfolioBreakdown => {
  const entries = portfolioData?.filter(isComplete) ?? [];
  // Complete entries that are worth nothing pass this check and lead to columns for today and the
  // total without values.
  if (entries.length === 0) {
    return initialPortfolioBreakdownState;
  }
  // The list of categories fixes the order of the groups. The years join the total after merging,
  // so that it starts from what all namesakes have today: 0 EUR and 10 EUR, then 5 GBP, leaves 10.
  // Added before merging, the 5 GBP would come ahead of the 10 EUR.
  const holdings = (['AWARD', 'SAVINGS_PLAN', 'SECURITY'] as const).flatMap(category =>
    sortByName(
      mergeByName(
        entries.filter(entry => entry.modellingCategory === category).flatMap(modelHolding),
      ).map(addYearsToTotal),
    ),
  );
  return breakdownOf(holdings, isCompanyPrivate);
};

/**
 * The literal type, kept by as const, lets the reducer tell the two payloads apart.
 */
export const setPortfolioBreakdownData = (portfolio: YearlySummary, isCompanyPrivate = false) =>
  ({ type: 'SET_PORTFOLIO_BREAKDOWN_DATA', payload: { portfolio, isCompanyPrivate } }) as const;

export const setPortfolioBreakdownUsingPortfolioModellingGql = (
  portfolio: PortfolioModel,
  isCompanyPrivate = false,
) =>
  ({ type: 'SET_PORTFOLIO_BREAKDOWN_DATA_GQL', payload: { portfolio, isCompanyPrivate } }) as const;

/**
 * The action that comes last decides, whichever source it brings; other actions get the same
 * object back.
 */
export const portfolioBreakdownAggregatorReducer = (
  state: PortfolioBreakdown = initialPortfolioBreakdownState,
  action: ReturnType<
    typeof setPortfolioBreakdownData | typeof setPortfolioBreakdownUsingPortfolioModellingGql
  >,
): PortfolioBreakdown => {
  switch (action.type) {
    case 'SET_PORTFOLIO_BREAKDOWN_DATA':
      return yearlySummaryBreakdown(action.payload.portfolio, action.payload.isCompanyPrivate);
    case 'SET_PORTFOLIO_BREAKDOWN_DATA_GQL':
      return portfolioModelBreakdown(action.payload.portfolio, action.payload.isCompanyPrivate);
    default:
      return state;
  }
};

export const selectPortfolioBreakdown = (state: RootState) => state.dashboard.portfolioBreakdown;
