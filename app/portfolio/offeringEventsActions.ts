import { strings } from '../core/i18n/strings';
import { selectLaunchData } from '../core/session/launchSlice';
import type { AppThunk } from '../core/store/types';
import { eventUITypes } from '../dashboard/timelineEvents';
import { requestOfferingEvents } from './offeringEventsApi';
import { offeringEventsReducer, selectOfferingEvents } from './offeringEventsSlice';

/** Loads the past events of one offering; those of the offering shown before go at once. */
export const getOfferingEvents =
  (savingsPlanId: number, offeringSubscriptionId: number | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    dispatch(offeringEventsReducer.resetAction());
    dispatch(offeringEventsReducer.requestAction());
    const requested = selectOfferingEvents(getState());
    // Then another offering has been opened meanwhile, and must not show the events of this one.
    const isOvertaken = () => selectOfferingEvents(getState()) !== requested;

    try {
      const events = await requestOfferingEvents(
        launchData,
        getState().ptp.employeePK,
        savingsPlanId,
        offeringSubscriptionId,
      );
      if (!isOvertaken()) {
        dispatch(
          offeringEventsReducer.responseAction(
            events.map(event => ({ ...event, eventType: eventUITypes.past })),
          ),
        );
      }
    } catch {
      if (!isOvertaken()) {
        dispatch(offeringEventsReducer.errorAction(strings.error_generic));
      }
    }
  };
