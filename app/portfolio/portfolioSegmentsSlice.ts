/*
 * Cuts the portfolio totals into labelled, coloured segments and keeps them in the store. The
 * action carries the raw totals and whether the company is private; the reducer turns them into
 * segments, and the selector hands out the stored list. Since labels are resolved in the reducer,
 * they stay as they were until the action is dispatched again.
 */
import type { ColorText } from '../../packages/utility/colors';
import { strings } from '../core/i18n/strings';
import type { RootState } from '../core/store/types';
import { isJsonMoneyPositive, type JsonMoney } from '../core/values/money';
import type { Maybe } from '../core/values/valueTests';
import { Colors } from '../ui/theme/colors';
import type { PortfolioTotals } from './portfolioQueries';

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
  // Gives a list of one segment or an empty list, so that the caller can spread the result and a
  // part without a positive amount leaves no gap. A missing amount is treated like zero.
  const segment = (
    type: PortfolioSegment['type'],
    value: Maybe<JsonMoney>,
    label: string,
    color: ColorText,
  ): readonly PortfolioSegment[] =>
    value && isJsonMoneyPositive(value) ? [{ type, value, label, heroSubtitle: label, color }] : [];

  // The order is fixed: in progress, available, future. Amounts of 1, 0.01 and 3 give three
  // segments in that order; 0.00, 100 and -5 give just the available one. A private company
  // changes the labels of the last two, not their types or colours.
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

export interface PortfolioSegmentsState {
  readonly portfolioSegments: readonly PortfolioSegment[];
}

export const initialPortfolioSegmentsState: PortfolioSegmentsState = { portfolioSegments: [] };

export const setPortfolioSegments = (portfolio: Maybe<PortfolioTotals>, isCompanyPrivate = false) =>
  ({ type: 'SET_PORTFOLIO_SEGMENTS', payload: { portfolio, isCompanyPrivate } }) as const;

/**
 * Replaces the whole list and merges nothing, so absent totals empty it. Other actions get the
 * same state object back.
 */
export const portfolioSegmentAggregatorReducer = (
  state: PortfolioSegmentsState = initialPortfolioSegmentsState,
  action: ReturnType<typeof setPortfolioSegments>,
): PortfolioSegmentsState =>
  action.type === 'SET_PORTFOLIO_SEGMENTS'
    ? {
        portfolioSegments: portfolioSegmentsOf(
          action.payload.portfolio,
          action.payload.isCompanyPrivate,
        ),
      }
    : state;

export const selectPortfolioSegments = (state: RootState) =>
  state.portfolioSegments.portfolioSegments;
