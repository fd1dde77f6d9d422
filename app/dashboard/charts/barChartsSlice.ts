/*
 * Defines the two requests that can feed the bar charts and selects the state of the one in use.
 */
import { appUsesFeature, USE_GQL_FOR_BAR_CHARTS } from '../../core/brand/featureFlags';
import { RequestReducer } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { YearlySummary } from '../../portfolio/portfolioRecords';
import type { PortfolioModel } from './chartsApi';

export const portfolioYearlySummaryRequest = new RequestReducer<YearlySummary>(
  'PORTFOLIO_YEARLY_SUMMARY',
);
/**
 * Selected only when the feature flag is on; otherwise the yearly summary counts.
 */
export const portfolioModelRequest = new RequestReducer<PortfolioModel>('PORTFOLIO_MODEL_GQL');

/** Where the two bar charts come from. */
export const selectBarChartsRequest = (state: RootState) =>
  appUsesFeature(USE_GQL_FOR_BAR_CHARTS) ? state.portfolioModel : state.portfolioYearlySummary;
