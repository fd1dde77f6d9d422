/*
 * Cuts the totals of a portfolio into at most three labelled and coloured slices: in progress,
 * available and future, in that order. The flag for a private company changes two of the labels,
 * never the values or the choice of slices.
 */
import type { ColorText } from '../../packages/utility/colors';
import { strings } from '../core/i18n/strings';
import { isJsonMoneyPositive, type JsonMoney } from '../core/values/money';
import type { Maybe } from '../core/values/valueTests';
import type { PortfolioTotals } from '../portfolio/portfolioQueries';
import { Colors } from '../ui/theme/colors';

/** A slice of the total value. */
export interface PortfolioSegment {
  readonly value: JsonMoney;
  readonly label: string;
  readonly color: ColorText;
  readonly heroSubtitle: string;
  readonly type:
    | 'PORTFOLIO_IN_PROGRESS_SEGMENT'
    | 'PORTFOLIO_AVAILABLE_SEGMENT'
    | 'PORTFOLIO_FUTURE_SEGMENT';
}

/** The parts of the portfolio that are worth something. */
export const portfolioSegmentsOf = (
  totals: Maybe<PortfolioTotals>,
  isCompanyPrivate: boolean,
): readonly PortfolioSegment[] => {
  // Gives a list of one slice or of none, so that the spreads below drop a missing or zero part
  // without a filter. With 0 in progress, 250 available and 100 in the future, two slices remain.
  const segment = (
    type: PortfolioSegment['type'],
    value: Maybe<JsonMoney>,
    label: string,
    color: ColorText,
  ): readonly PortfolioSegment[] =>
    value && isJsonMoneyPositive(value) ? [{ type, value, label, heroSubtitle: label, color }] : [];

  // Without totals the optional chains yield undefined for the three values, and the result is an
  // empty list.
  return [
    ...segment(
      'PORTFOLIO_IN_PROGRESS_SEGMENT',
      totals?.inProgressValue,
      strings.dashboard_inprogress_value_legend,
      Colors.chartInProgress,
    ),
    ...segment(
      'PORTFOLIO_AVAILABLE_SEGMENT',
      totals?.availableValue,
      isCompanyPrivate ? strings.portfolio_vested : strings.dashboard_today_value_legend,
      Colors.chartAvailable,
    ),
    ...segment(
      'PORTFOLIO_FUTURE_SEGMENT',
      totals?.unavailableValue,
      isCompanyPrivate ? strings.portfolio_unvested : strings.dashboard_future_value_legend,
      Colors.chartFuture,
    ),
  ];
};
