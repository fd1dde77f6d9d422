/*
 * Fetches the timeline events and spreads them over the three lists of the events slice, or
 * records there that it failed. getDashboardData dispatches eventsRequest.requestAction before it
 * starts this.
 */
import { strings } from '../../core/i18n/strings';
import { log } from '../../core/log';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { beginLoad } from '../../core/store/latestAnswers';
import type { AppThunk } from '../../core/store/types';
import { requestTimelineEvents } from './eventsApi';
import {
  eventsRequest,
  setCompletedPastEventsGraphQL,
  setInProgressEventsGraphQL,
  setUpcomingEventsGraphQL,
} from './eventsSlice';

export const getEventsFromGraphQL =
  (launchData: OvPtpLaunchData, employeePK: string): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!employeePK) {
      dispatch(eventsRequest.errorAction(strings.error_generic));
      return;
    }
    const load = beginLoad(eventsRequest);
    try {
      const events = await requestTimelineEvents(launchData, employeePK);
      if (load.isOvertaken()) {
        return;
      }
      load.overtakeOthers();
      dispatch(setInProgressEventsGraphQL(events.inProgressEvents));
      dispatch(setUpcomingEventsGraphQL(events.upcomingEvents));
      dispatch(setCompletedPastEventsGraphQL(events.pastEvents));
      // Comes after the lists, so that the new events are in place by the time the request counts
      // as answered.
      dispatch(eventsRequest.responseAction({ data: [] }));
    } catch (failure) {
      log('The events cannot be loaded', failure);
      // An overtaken load only logs its failure, as its error would otherwise cover the outcome of
      // the newer one.
      if (!load.isOvertaken()) {
        dispatch(eventsRequest.errorAction(strings.error_generic));
      }
    }
  };
