/*
 * Sends the GraphQL query for an offering's past events and unwraps the list from the answer. The
 * ids are turned into text, and the phone's current time goes along as the query's date. A failure
 * on the way reaches the caller as a rejected promise.
 */
import moment from 'moment';

import { requestGraphQLQuery, requireGraphQLData } from '../../core/net/graphql';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { EventRecord } from '../../core/values/timelineEvents';

/**
 * `description` comes back under the name `details`, and the list keeps the order in which the
 * service sorts it.
 */
export const offeringQuery = `
  query ($savingsPlanId: ID, $offeringSubscriptionId: ID, $currentDate: String) {
    offering(savingsPlanId: $savingsPlanId, id: $offeringSubscriptionId) {
      pastEvents(options: { date: $currentDate, sortOrder: DESC }) {
        title
        subtitle
        details: description
        date
        type
        category
        ...contribution
      }
    }
  }
  fragment contribution on CashContributionPortfolioEvent {
    type
    fundId
    planId
    offeringSubscriptionId
  }
`;

interface OfferingAnswer {
  readonly offering: { readonly pastEvents: readonly EventRecord[] };
}

/** What happened in an offering, newest first; without a subscription, in the plan as a whole. */
export const requestOfferingEvents = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  savingsPlanId: number,
  offeringSubscriptionId: number | undefined,
): Promise<readonly EventRecord[]> => {
  const answer = await requestGraphQLQuery<OfferingAnswer>(launchData, employeePK, offeringQuery, {
    savingsPlanId: String(savingsPlanId),
    offeringSubscriptionId: offeringSubscriptionId?.toString() ?? null,
    // With the phone's offset, to the second.
    currentDate: moment().format(),
  });
  // An `offering` of null makes this read throw, which rejects the promise.
  return requireGraphQLData(answer).offering.pastEvents;
};
