import { appUsesFeature, USE_GQL_FOR_BAR_CHARTS } from '../core/brand/featureFlags';
import { strings } from '../core/i18n/strings';
import type { OvPtpLaunchData } from '../core/session/launchData';
import { selectLaunchData } from '../core/session/launchSlice';
import { emptyRequest, loadRequest } from '../core/store/loadRequest';
import type { RequestReducer } from '../core/store/requestReducer';
import type { AppThunk } from '../core/store/types';
import { isObjectPresent } from '../core/values/valueTests';
import { clearAllMessages } from '../messages/messagesActions';
import {
  clearAllNotifications,
  getNotificationsFromDashboard,
} from '../messages/notificationsActions';
import { portfolioSummary, portfolioYearlySummary } from '../portfolio/portfolioApi';
import type { DisplayCurrency } from '../portfolio/portfolioRecords';
import { setPortfolioSegments } from '../portfolio/portfolioSegmentsSlice';
import { selectDisplayCurrency } from '../portfolio/portfolioSlice';
import {
  portfolioTotalsRequest,
  selectPortfolioTotalsRequest,
} from '../portfolio/portfolioTotalsSlice';
import { portfolioModelRequest, portfolioYearlySummaryRequest } from './charts/barChartsSlice';
import { requestPortfolioModel, requestPortfolioTotals } from './charts/chartsApi';
import { clearHeroValuesAction } from './charts/heroValueSlice';
import { portfolioSummaryRequest, selectPortfolioSummaryRequest } from './dashboardSlice';
import { getEventsFromGraphQL } from './events/eventsActions';
import { eventsRequest, resetPastEvents } from './events/eventsSlice';
import { clearQuotes, setQuotesData } from './quotes/quotesSlice';

/** Fills a request's slice afresh with what holds amounts in the display currency. */
const load =
  <Data>(
    slice: RequestReducer<Data>,
    request: (
      launchData: OvPtpLaunchData,
      employeePK: string,
      displayCurrency: DisplayCurrency,
    ) => Promise<Data>,
  ): AppThunk<Promise<Data | undefined>> =>
  async (dispatch, getState) => {
    const displayCurrency = selectDisplayCurrency(getState());
    return dispatch(
      loadRequest(
        slice,
        (launchData, employeePK) => request(launchData, employeePK, displayCurrency),
        'afresh',
      ),
    );
  };

/** Loads value, charts and quotes, one request after the other. */
export const dashboardChartsData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const summary = await dispatch(load(portfolioSummaryRequest, portfolioSummary));
  // Then another load has begun, and goes on by itself.
  const isOvertaken = () => selectPortfolioSummaryRequest(getState()).data !== summary;
  if (
    !isObjectPresent(summary) ||
    summary.ptpSummaryConfigType === 'QUANTITY_ONLY' ||
    isOvertaken()
  ) {
    return;
  }

  await (appUsesFeature(USE_GQL_FOR_BAR_CHARTS)
    ? dispatch(load(portfolioModelRequest, requestPortfolioModel))
    : dispatch(load(portfolioYearlySummaryRequest, portfolioYearlySummary)));
  if (isOvertaken()) {
    return;
  }

  await dispatch(load(portfolioTotalsRequest, requestPortfolioTotals));
  if (isOvertaken()) {
    return;
  }
  // Those of another tab may have come first.
  const totals = selectPortfolioTotalsRequest(getState()).data;
  if (totals) {
    dispatch(setPortfolioSegments(totals, getState().ptp.isCompanyPrivate));
  } else {
    // What stands there from the load before is no answer to this one.
    dispatch(clearHeroValuesAction());
  }
  dispatch(setQuotesData(summary));
};

/**
 * Loads the whole home tab, unless a load is at its start. One for another account or display
 * currency never is: with them the slices start afresh.
 */
export const getDashboardData = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const launchData = selectLaunchData(state);
  if (!launchData) {
    dispatch(portfolioSummaryRequest.errorAction(strings.error_generic));
    return;
  }
  if (selectPortfolioSummaryRequest(state).isRefreshing) {
    return;
  }
  dispatch(eventsRequest.requestAction());
  dispatch(resetPastEvents());
  dispatch(clearAllNotifications());
  void dispatch(getNotificationsFromDashboard());
  void dispatch(dashboardChartsData());
  void dispatch(getEventsFromGraphQL(launchData, state.ptp.employeePK));
};

export const getDashboardDataIfNeeded = (): AppThunk => (dispatch, getState) => {
  if (!selectPortfolioSummaryRequest(getState()).data) {
    dispatch(getDashboardData());
  }
};

/** Makes the home tab load again when it is next opened. What this leaves, that load replaces. */
export const resetDashboardData = (): AppThunk => dispatch => {
  dispatch(emptyRequest(portfolioSummaryRequest));
  dispatch(emptyRequest(portfolioYearlySummaryRequest));
  dispatch(emptyRequest(portfolioTotalsRequest));
  dispatch(emptyRequest(eventsRequest));
  dispatch(clearHeroValuesAction());
  dispatch(clearAllMessages());
  dispatch(clearAllNotifications());
  dispatch(clearQuotes());
  dispatch(resetPastEvents());
};
