/*
 * Fetches the firm's accounts by REST and the events of one account by GraphQL. The first leaves
 * status and body to its caller, while the second returns only the event records.
 */
import { requestGraphQLQuery, requireGraphQLData } from '../../core/net/graphql';
import { DO_NOT_CONVERT_RESPONSE, jwtGet } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { EventRecord } from '../../core/values/timelineEvents';

/** Hands back the answer whatever its status: 404 tells that there are no accounts. */
export const getZBRetailAccounts = (launchData: OvPtpLaunchData): Promise<Response> =>
  jwtGet(launchData, 'rest/participant/v2/zb/retail-accounts', DO_NOT_CONVERT_RESPONSE);

/**
 * The server does the sorting. The alias `details: description` renames the field, so the records
 * fit `EventRecord` without being converted.
 */
const retailAccountEventsQuery = `
  query ($retailAccountNumber: String!) {
    retailAccount(zbBrokerageAccountNumber: $retailAccountNumber) {
      pastEvents(options: { sortOrder: DESC }) {
        title
        subtitle
        details: description
        date
      }
    }
  }
`;

/** What happened in an account, the latest first. */
export const requestRetailAccountEvents = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  retailAccountNumber: string,
): Promise<readonly EventRecord[]> => {
  // The account number travels as a variable, so it never has to be quoted into the query text.
  const answer = await requestGraphQLQuery<{
    readonly retailAccount: { readonly pastEvents: readonly EventRecord[] };
  }>(launchData, employeePK, retailAccountEventsQuery, { retailAccountNumber });
  return requireGraphQLData(answer).retailAccount.pastEvents;
};
