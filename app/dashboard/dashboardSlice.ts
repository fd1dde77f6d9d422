/*
 * Gathers the home tab's reducers into one branch of the store and makes the request that holds
 * the portfolio summary. The two requests, for the summary and for the events, sit together under
 * rawData, beside slices that are defined next to their own features.
 */
import { combineReducers } from 'redux';

import { RequestReducer } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type { PortfolioSummary } from '../portfolio/portfolioRecords';
import { blackoutOrHolidayReducer } from './banner/blackoutOrHolidaySlice';
import { heroValueReducer } from './charts/heroValueSlice';
import { portfolioBreakdownAggregatorReducer } from './charts/valueByTypeSlice';
import { yearlyBreakdownAggregatorReducer } from './charts/valueOverTimeSlice';
import {
  eventsRequest,
  inProgressAggregatorReducer,
  pastEventsAggregatorReducer,
  UpcomingEventsAggregatorReducer,
} from './events/eventsSlice';
import { quoteAggregatorReducer } from './quotes/quotesSlice';

export const portfolioSummaryRequest = new RequestReducer<PortfolioSummary>('PORTFOLIO_SUMMARY');

/**
 * The selectors spell out these keys: selectEventsRequest reads rawData.events, and
 * selectFutureEvents reads futureEvents, which the upcoming events fill. Renaming a key means
 * changing its selector as well.
 */
export const dashboardReducer = combineReducers({
  rawData: combineReducers({
    portfolioSummary: portfolioSummaryRequest.getReducer(),
    events: eventsRequest.getReducer(),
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
