import type { RootState } from '../core/store/types';
import { isJsonMoneyZero, type JsonMoney } from '../core/values/money';
import { isObjectPresent, type Maybe } from '../core/values/valueTests';
import { selectTasks } from '../messages/notificationsSlice';
import type { PortfolioSummary } from '../portfolio/portfolioRecords';
import { selectPortfolioTotalsRequest } from '../portfolio/portfolioTotalsSlice';
import { selectBlackoutOrHolidayMessage } from './banner/blackoutOrHolidaySlice';
import { selectBarChartsRequest } from './charts/barChartsSlice';
import { isTotalValueKnown, selectHeroValue } from './charts/heroValueSlice';
import { selectPortfolioSummaryRequest } from './dashboardSlice';
import { selectEventsRequest, selectHasEvents } from './events/eventsSlice';
import { selectHasQuotes } from './quotes/quotesSlice';
import { selectHasDashboardTasks } from './tasks/dashboardTasks';

const hasValue = (money: Maybe<JsonMoney>): boolean => !!money && !isJsonMoneyZero(money);

/**
 * Some companies show how many shares somebody holds, and not what they are worth. Then it may be all
 * there is to tell that they cannot be sold now.
 */
const hasHoldingsToShow = (state: RootState, summary: PortfolioSummary): boolean =>
  hasValue(summary.allChunksTotalValue) &&
  (summary.ptpSummaryConfigType !== 'QUANTITY_ONLY' || !!selectBlackoutOrHolidayMessage(state));

/** The portfolio tab loads the totals, too: what becomes of that takes no value from this one. */
const chartsRequests = (state: RootState) => [
  selectPortfolioSummaryRequest(state),
  selectBarChartsRequest(state),
  ...(isTotalValueKnown(selectHeroValue(state)) ? [] : [selectPortfolioTotalsRequest(state)]),
];

export const selectDoChartsHaveErrors = (state: RootState): boolean =>
  chartsRequests(state).some(({ error }) => error);

export const selectShouldShowCharts = (state: RootState): boolean => {
  const { data } = selectPortfolioSummaryRequest(state);
  return (
    !isObjectPresent(data) ||
    (data.ptpSummaryConfigType !== 'QUANTITY_ONLY' &&
      (hasValue(data.allChunksTotalValue) ||
        chartsRequests(state).some(({ isRefreshing, error }) => isRefreshing || error)))
  );
};

/** What could not be loaded may be all that there is, as a grant to be accepted. */
const hasNothingToShow = (state: RootState): boolean => {
  const { data, error } = selectPortfolioSummaryRequest(state);
  if (error) {
    return false;
  }
  return (
    !isObjectPresent(data) ||
    (!hasHoldingsToShow(state, data) &&
      !selectHasQuotes(state) &&
      !selectHasDashboardTasks(state) &&
      !selectHasEvents(state) &&
      !selectTasks(state).error &&
      !selectEventsRequest(state).error)
  );
};

/** Until both have answered, an event or a task may still come. */
const isMoreToCome = (state: RootState): boolean => {
  const tasks = selectTasks(state);
  return selectEventsRequest(state).isRefreshing || (!tasks.data && !tasks.error);
};

export type DashboardView = 'LOADING' | 'NOTHING' | 'ERROR' | 'CARDS';

/** What fills the home tab. */
export const selectDashboardView = (state: RootState): DashboardView => {
  const { data, error } = selectPortfolioSummaryRequest(state);
  if (!data && !error) {
    return 'LOADING';
  }
  if (hasNothingToShow(state)) {
    return isObjectPresent(data) && isMoreToCome(state) ? 'LOADING' : 'NOTHING';
  }
  const hasFailed =
    selectDoChartsHaveErrors(state) &&
    !selectHasQuotes(state) &&
    selectEventsRequest(state).error &&
    selectTasks(state).error;
  return hasFailed ? 'ERROR' : 'CARDS';
};
