import type { AppThunk } from '../core/store/types';
import { messagesListReducer } from '../messages/messagesSlice';
import { notificationsDataReducer, tasksDataReducer } from '../messages/notificationsSlice';
import {
  eventsDataReducer,
  portfolioSummaryDataReducer,
  portfolioTotalsDataReducer,
  portfolioYearlySummaryDataReducer,
} from './dashboardSlice';

/** Empties the home tab and the messages, before another account's data come in. */
export const resetDashboardData = (): AppThunk => dispatch => {
  dispatch(portfolioSummaryDataReducer.resetAction());
  dispatch(portfolioYearlySummaryDataReducer.resetAction());
  dispatch(portfolioTotalsDataReducer.resetAction());
  dispatch(eventsDataReducer.resetAction());
  dispatch(tasksDataReducer.resetAction());
  dispatch(messagesListReducer.resetAction());
  dispatch(notificationsDataReducer.resetAction());
};
