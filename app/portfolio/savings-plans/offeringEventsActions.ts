/*
 * Binds a savings plan and an offering subscription into a request for `loadPastEvents`, which
 * supplies the launch data and the employee's key.
 */
import { offeringEventsRequest } from '../../enrolment/ptpm/offeringEventsSlice';
import { loadPastEvents } from '../pastEvents';
import { requestOfferingEvents } from './offeringEventsApi';

export const getOfferingEvents = (
  savingsPlanId: number,
  offeringSubscriptionId: number | undefined,
) =>
  loadPastEvents(offeringEventsRequest, (launchData, employeePK) =>
    requestOfferingEvents(launchData, employeePK, savingsPlanId, offeringSubscriptionId),
  );
