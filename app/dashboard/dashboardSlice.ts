import { appUsesFeature, USE_GQL_FOR_BAR_CHARTS } from '../core/brand/featureFlags';
import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type { PortfolioSummary, YearlySummary } from '../portfolio/portfolioRecords';
import { blackoutOrHolidayReducer, type BlackoutOrHolidayState } from './blackoutOrHolidaySlice';
import type { PortfolioModel } from './dashboardApi';
import { heroValueReducer, type HeroValueState } from './heroValueSlice';
import { portfolioBreakdownAggregatorReducer } from './portfolioBreakdownSlice';
import type { Quotes } from './quotes';
import { quoteAggregatorReducer } from './quotesSlice';
import type { TimelineEvent } from '../core/values/timelineEvents';
import {
  inProgressAggregatorReducer,
  pastEventsAggregatorReducer,
  UpcomingEventsAggregatorReducer,
} from './timelineSlices';
import type { PortfolioBreakdown } from './valueByType';
import { yearlyBreakdownAggregatorReducer, type YearlyBreakdown } from './yearlyBreakdownSlice';

export const portfolioSummaryDataReducer = new RequestReducer<PortfolioSummary>(
  'PORTFOLIO_SUMMARY',
);
export const portfolioYearlySummaryDataReducer = new RequestReducer<YearlySummary>(
  'PORTFOLIO_YEARLY_SUMMARY',
);
export const portfolioModellingGqlDataReducer = new RequestReducer<PortfolioModel>(
  'PORTFOLIO_MODEL_GQL',
);

/** Says only that the events have arrived; they are in the lists of the timeline. */
interface EventsArrived {
  readonly data: readonly [];
}

export const eventsDataReducer = new RequestReducer<EventsArrived>('TIMELINE_EVENTS');

export interface DashboardState {
  readonly rawData: {
    readonly portfolioSummary: RequestReducerState<PortfolioSummary>;
    readonly events: RequestReducerState<EventsArrived>;
  };
  readonly blackoutOrHoliday: BlackoutOrHolidayState;
  readonly inProgressEvents: readonly TimelineEvent[];
  readonly heroValue: HeroValueState;
  readonly pastEvents: readonly TimelineEvent[];
  readonly futureEvents: readonly TimelineEvent[];
  readonly yearlyBreakdown: YearlyBreakdown;
  readonly portfolioBreakdown: PortfolioBreakdown;
  readonly quotes: Quotes;
}

export const dashboardReducer = combineSlices<DashboardState>({
  rawData: combineSlices<DashboardState['rawData']>({
    portfolioSummary: portfolioSummaryDataReducer.getReducer(),
    events: eventsDataReducer.getReducer(),
  }),
  blackoutOrHoliday: blackoutOrHolidayReducer,
  inProgressEvents: inProgressAggregatorReducer,
  heroValue: heroValueReducer,
  pastEvents: pastEventsAggregatorReducer,
  futureEvents: UpcomingEventsAggregatorReducer,
  yearlyBreakdown: yearlyBreakdownAggregatorReducer,
  portfolioBreakdown: portfolioBreakdownAggregatorReducer,
  quotes: quoteAggregatorReducer,
});

export const selectPortfolioSummaryRequest = (state: RootState) =>
  state.dashboard.rawData.portfolioSummary;

export const selectEventsRequest = (state: RootState) => state.dashboard.rawData.events;

/** Where the two bar charts come from. */
export const selectBarChartsRequest = (state: RootState) =>
  appUsesFeature(USE_GQL_FOR_BAR_CHARTS) ? state.portfolioModel : state.portfolioYearlySummary;

/** Absent on an ordinary day. */
export const selectBlackoutOrHolidayMessage = (state: RootState) =>
  state.dashboard.blackoutOrHoliday.message;

export const selectHeroValue = (state: RootState) => state.dashboard.heroValue;

export const selectYearlyColumns = (state: RootState) => state.dashboard.yearlyBreakdown.columns;

export const selectPortfolioBreakdown = (state: RootState) => state.dashboard.portfolioBreakdown;

export const selectQuotes = (state: RootState) => state.dashboard.quotes;

export const selectInProgressEvents = (state: RootState) => state.dashboard.inProgressEvents;

export const selectFutureEvents = (state: RootState) => state.dashboard.futureEvents;

export const selectPastEvents = (state: RootState) => state.dashboard.pastEvents;
