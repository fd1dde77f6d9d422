import { strings } from '../core/i18n/strings';
import type { OvPtpLaunchData } from '../core/session/launchData';
import { selectLaunchData } from '../core/session/launchSlice';
import type { RequestReducer, RequestReducerState } from '../core/store/requestReducer';
import type { AppThunk, RootState } from '../core/store/types';
import { eventUITypes, type EventRecord, type TimelineEvent } from '../core/values/timelineEvents';

/**
 * Loads the past events of an offering or an account, of which a slice holds one at a time: the
 * events of the one before go at once, and never come back late under the name of this one.
 */
export const loadPastEvents =
  (
    reducer: RequestReducer<readonly TimelineEvent[]>,
    select: (state: RootState) => RequestReducerState<readonly TimelineEvent[]>,
    request: (launchData: OvPtpLaunchData, employeePK: string) => Promise<readonly EventRecord[]>,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    dispatch(reducer.resetAction());
    dispatch(reducer.requestAction());
    const requested = select(getState());
    const isOvertaken = () => select(getState()) !== requested;

    try {
      const events = await request(launchData, getState().ptp.employeePK);
      if (!isOvertaken()) {
        dispatch(
          reducer.responseAction(events.map(event => ({ ...event, eventType: eventUITypes.past }))),
        );
      }
    } catch {
      if (!isOvertaken()) {
        dispatch(reducer.errorAction(strings.error_generic));
      }
    }
  };
