/*
 * Moves loaded portfolio data into the slices that the charts read. showTotals fills the hero
 * value, and showBars fills both bar charts from whichever source the feature flag chooses.
 */
import { appUsesFeature, USE_GQL_FOR_BAR_CHARTS } from '../../core/brand/featureFlags';
import { strings } from '../../core/i18n/strings';
import type { AppThunk } from '../../core/store/types';
import type { PortfolioTotals } from '../../portfolio/portfolioQueries';
import { calculateDefaultHeroAction, resetHeroToDefaultValueAction } from './heroValueSlice';
import {
  setPortfolioBreakdownData,
  setPortfolioBreakdownUsingPortfolioModellingGql,
} from './valueByTypeSlice';
import {
  setYearlyBreakdownData,
  setYearlyBreakdownDataUsingPortfolioTotalsGql,
} from './valueOverTimeSlice';

/** Fills the total value. */
export const showTotals =
  (totals: PortfolioTotals): AppThunk =>
  dispatch => {
    // Must come before the reset, which copies the stored default into the displayed value; the
    // other way round, the former total would stay on display.
    dispatch(calculateDefaultHeroAction(totals));
    dispatch(resetHeroToDefaultValueAction(strings.dashboard_total_value_subtitle));
  };

/** Fills both bar charts, once all that they are drawn from has arrived. */
export const showBars = (): AppThunk => (dispatch, getState) => {
  // Reads the state at the time of the call and does nothing while data is lacking, so it may be
  // called after each arrival.
  const { portfolioModel, portfolioTotals, portfolioYearlySummary, ptp } = getState();
  const { isCompanyPrivate } = ptp;
  if (!appUsesFeature(USE_GQL_FOR_BAR_CHARTS)) {
    if (portfolioYearlySummary.data) {
      dispatch(setYearlyBreakdownData(portfolioYearlySummary.data, isCompanyPrivate));
      dispatch(setPortfolioBreakdownData(portfolioYearlySummary.data, isCompanyPrivate));
    }
  } else if (portfolioTotals.data && portfolioModel.data) {
    // The yearly bars come from the totals and the stacked bars from the model, so neither is
    // filled until both are there.
    dispatch(setYearlyBreakdownDataUsingPortfolioTotalsGql(portfolioTotals.data, isCompanyPrivate));
    dispatch(
      setPortfolioBreakdownUsingPortfolioModellingGql(portfolioModel.data, isCompanyPrivate),
    );
  }
};
