import { requestOfferingEvents } from './offeringEventsApi';
import { offeringEventsReducer } from './offeringEventsSlice';
import { loadPastEvents } from '../pastEvents';

export const getOfferingEvents = (
  savingsPlanId: number,
  offeringSubscriptionId: number | undefined,
) =>
  loadPastEvents(offeringEventsReducer, (launchData, employeePK) =>
    requestOfferingEvents(launchData, employeePK, savingsPlanId, offeringSubscriptionId),
  );
