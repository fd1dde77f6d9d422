/*
 * Follows a query from the token through the address and headers to the data taken from the
 * result. Where the token has expired, the renewal is the first recorded request and the query the
 * second. The failures are split in two: a bad status rejects the request, while reported errors
 * come to light only in requireGraphQLData.
 */
import { Platform } from 'react-native';

import { requestGraphQLQuery, requireGraphQLData } from './graphql';
import {
  json,
  signIn,
  signInWithExpiredToken,
  startTestService,
  testLaunchData,
  tokenAnswer,
} from './testService';

afterEach(() => jest.restoreAllMocks());

test('sends a query for one account, on both phones alike', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  signInWithExpiredToken();
  const { requests } = startTestService(
    () => json(200, { data: { total: 1 } }),
    () => tokenAnswer('new'),
  );
  const result = await requestGraphQLQuery(testLaunchData, '01001', '{ total }');
  expect(requireGraphQLData(result)).toEqual({ total: 1 });
  expect(requests[0]?.body).toContain('"employeeId":1001');
  // Unlike the REST requests, the token stands without "Bearer", and the footprint is sent on
  // Android, too. The account "01001" goes out as 1001.
  expect(requests[1]).toEqual({
    path: '/graphql',
    method: 'POST',
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      'Cache-Control': 'no-store',
      Authorization: 'new',
      employeeId: '1001',
      'Accept-Language': 'fr_BE',
      RsaFootprint: 'print',
      Referer: 'Phone/1',
    },
    body: '{"query":"{ total }","variables":{}}',
  });
});

// Only the first 7001 is replaced, so one in the path stays. Such an address gets no "/graphql" at
// its end.
test.each([
  ['http://localhost:7001/', 'http://localhost:4000/'],
  ['http://localhost:7001/7001', 'http://localhost:4000/7001'],
  ['http://localhost:8080', 'http://localhost:8080/graphql'],
])('%s has its queries answered at %s', async (apiBaseUrl, address) => {
  signIn();
  const { requests } = startTestService(() => json(200, {}));
  await requestGraphQLQuery({ ...testLaunchData, apiBaseUrl }, '1', '');
  expect(requests[0]?.path).toBe(address);
});

test('a refused query fails without ending the session; reported errors fail when data are required', async () => {
  signIn();
  const { events } = startTestService(() => json(401));
  await expect(requestGraphQLQuery(testLaunchData, '1', '')).rejects.toMatchObject({
    type: 'UNSUCCESSFUL_RESPONSE',
  });
  expect(events).not.toContain('logout true');

  // Errors outweigh data that came with them, but an empty list of errors counts as none.
  const errors = [{ message: 'Unknown field' }];
  expect(() => requireGraphQLData({ data: {}, errors })).toThrow('Unknown field');
  expect(() => requireGraphQLData({ data: null })).toThrow();
  expect(requireGraphQLData({ data: {}, errors: [] })).toEqual({});
});
