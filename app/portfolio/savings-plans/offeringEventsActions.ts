import { requestOfferingEvents } from './offeringEventsApi';
import { offeringEventsReducer, selectOfferingEvents } from './offeringEventsSlice';
import { loadPastEvents } from '../pastEvents';

export const getOfferingEvents = (
  savingsPlanId: number,
  offeringSubscriptionId: number | undefined,
) =>
  loadPastEvents(offeringEventsReducer, selectOfferingEvents, (launchData, employeePK) =>
    requestOfferingEvents(launchData, employeePK, savingsPlanId, offeringSubscriptionId),
  );
