import type { Middleware } from 'redux';

import type { AppDispatch, RootState } from '../core/store/types';
import { selectNotifications } from '../messages/notificationsSlice';
import { selectPortfolioTotalsRequest } from '../portfolio/portfolioTotalsSlice';
import { followTotals } from '../portfolio/unheardCurrencies';
import { setBlackoutOrHolidayMessage } from './banner/blackoutOrHolidaySlice';
import { showBars, showTotals } from './charts/chartsActions';

/**
 * Whichever tab loads new totals or notices, the charts and the banner of the home tab follow, and the
 * display currency where it was in doubt.
 */
export const followAnswers: Middleware<object, RootState, AppDispatch> =
  store => next => action => {
    const before = store.getState();
    const result = next(action);
    const after = store.getState();

    const totals = selectPortfolioTotalsRequest(after).data;
    if (totals && totals !== selectPortfolioTotalsRequest(before).data) {
      store.dispatch(showTotals(totals));
      store.dispatch(showBars());
      store.dispatch(followTotals());
    }
    const notices = selectNotifications(after).data;
    if (notices && notices !== selectNotifications(before).data) {
      const { holidays = [], blackouts = [], notifications = [] } = notices;
      store.dispatch(setBlackoutOrHolidayMessage(holidays, blackouts, notifications));
    }
    return result;
  };
