/*
 * Holds the slices of the total value in Redux state. The action carries the raw totals with the
 * flag for a private company, and the reducer cuts them into slices with portfolioSegmentsOf.
 */
import type { RootState } from '../core/store/types';
import type { Maybe } from '../core/values/valueTests';
import type { PortfolioTotals } from '../portfolio/portfolioQueries';
import { portfolioSegmentsOf, type PortfolioSegment } from './portfolioSegments';

export interface PortfolioSegmentsState {
  readonly portfolioSegments: readonly PortfolioSegment[];
}

export const initialPortfolioSegmentsState: PortfolioSegmentsState = { portfolioSegments: [] };

export const setPortfolioSegments = (portfolio: Maybe<PortfolioTotals>, isCompanyPrivate = false) =>
  ({ type: 'SET_PORTFOLIO_SEGMENTS', payload: { portfolio, isCompanyPrivate } }) as const;

/**
 * Totals that are null still replace the state, with an empty list, so old slices do not linger.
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

/**
 * Hands out the stored list itself, so its identity changes only when the reducer stores a new
 * one.
 */
export const selectPortfolioSegments = (state: RootState) =>
  state.portfolioSegments.portfolioSegments;
