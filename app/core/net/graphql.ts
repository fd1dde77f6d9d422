import { NativeHybridRSA, NativeHybridUtil } from '../host/hostModules';
import type { OvPtpLaunchData } from '../session/launchData';
import { getValidJwt } from './accessToken';
import { fetchInTime } from './fetchInTime';
import { readRecord, requireSuccess } from './requests';

interface GraphQLResult<Data> {
  readonly data?: Data | null;
  readonly errors?: readonly { readonly message: string }[];
}

/** A service on port 7001 answers GraphQL on port 4000. */
const graphQLAddress = (apiBaseUrl: string): string =>
  apiBaseUrl.includes('7001') ? apiBaseUrl.replace('7001', '4000') : `${apiBaseUrl}/graphql`;

/**
 * Sends one query for one of the participant's accounts. An unsuccessful status fails, but does not
 * end the session. A query that the service could not carry out completes, with `errors`:
 * `requireGraphQLData` makes a failure of it.
 */
export const requestGraphQLQuery = async <Data>(
  launchData: OvPtpLaunchData,
  employeePK: string,
  query: string,
  variables: Readonly<Record<string, unknown>> = {},
): Promise<GraphQLResult<Data>> => {
  const token = await getValidJwt(launchData, employeePK);
  const footprint = await NativeHybridRSA.getFootprint();
  const userAgent = await NativeHybridUtil.getUserAgent();
  const response = await fetchInTime(graphQLAddress(launchData.apiBaseUrl), {
    method: 'POST',
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      Authorization: token,
      employeeId: String(Number.parseInt(employeePK, 10)),
      'Accept-Language': launchData.loginResult.requestedDialect,
      RsaFootprint: footprint,
      Referer: userAgent,
    },
    body: JSON.stringify({ query, variables }),
  });
  return readRecord(requireSuccess(response));
};

/** What was asked for; fails when the service reports an error or sent nothing. */
export const requireGraphQLData = <Data>({ data, errors }: GraphQLResult<Data>): Data => {
  if (errors?.length || data === undefined || data === null) {
    throw new Error(errors?.[0]?.message ?? 'The answer holds no data');
  }
  return data;
};
