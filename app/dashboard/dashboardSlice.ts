import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type { TimelineEvent } from '../core/values/timelineEvents';
import type { PortfolioSummary } from '../portfolio/portfolioRecords';
import {
  blackoutOrHolidayReducer,
  type BlackoutOrHolidayState,
} from './banner/blackoutOrHolidaySlice';
import { heroValueReducer, type HeroValueState } from './charts/heroValueSlice';
import {
  portfolioBreakdownAggregatorReducer,
  type PortfolioBreakdown,
} from './charts/valueByTypeSlice';
import {
  yearlyBreakdownAggregatorReducer,
  type YearlyBreakdown,
} from './charts/valueOverTimeSlice';
import {
  eventsDataReducer,
  inProgressAggregatorReducer,
  pastEventsAggregatorReducer,
  UpcomingEventsAggregatorReducer,
  type EventsArrived,
} from './events/eventsSlice';
import { quoteAggregatorReducer, type Quotes } from './quotes/quotesSlice';

export const portfolioSummaryDataReducer = new RequestReducer<PortfolioSummary>(
  'PORTFOLIO_SUMMARY',
);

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
