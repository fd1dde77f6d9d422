/*
 * Checks which method, path and body the participant helpers send, and which of them hand on an
 * unsuccessful status instead of failing. The recorded requests are compared in the order of
 * sending, so signing in with a valid token beforehand keeps renewals out of the list.
 */
import {
  ovDeleteRequest,
  ovGetWorkflowRequest,
  ovPostFormRequest,
  ovPostJsonRequest,
  ovPutRequest,
  pathSegment,
  restParticipantRequest,
} from './participantApi';
import { DO_NOT_CONVERT_RESPONSE, getRecord } from './requests';
import { json, signIn, startTestService, testLaunchData } from './testService';

beforeEach(() => signIn());

test('a server link names method and path; only a GET goes without a body', async () => {
  const { requests } = startTestService(() => json(200));
  const send = (type: string, body?: unknown) =>
    restParticipantRequest(testLaunchData, { type, uri: '/v2/auth/send-otp' }, body);
  // Each method is sent with and without a body: GET drops the one it is given, the others send
  // "{}" when they get none.
  for (const type of ['GET', 'POST', 'PUT', 'DELETE', 'PATCH']) {
    await send(type, { a: 1 });
    await send(type);
  }
  // Methods are matched by exact case, and the list below shows that nothing was sent for this
  // one.
  await expect(send('get')).rejects.toThrow('Unrecognized HTTP method');
  const path = 'rest/participant/v2/auth/send-otp';
  expect(requests.map(request => [request.method, request.path, request.body])).toEqual([
    ['GET', path, undefined],
    ['GET', path, undefined],
    ...['POST', 'PUT', 'DELETE', 'PATCH'].flatMap(type => [
      [type, path, '{"a":1}'],
      [type, path, '{}'],
    ]),
  ]);
});

test('a refused read is no record; workflows read why they are refused', async () => {
  const { requests } = startTestService(() => json(422));
  await expect(getRecord(testLaunchData, 'p')).rejects.toMatchObject({ response: { status: 422 } });
  const passing = [
    ovGetWorkflowRequest(testLaunchData, 'p'),
    ovPostJsonRequest(testLaunchData, 'p', 'USD'),
    ovPostFormRequest(testLaunchData, 'p'),
    ovPutRequest(testLaunchData, 'p', { a: 1 }),
    ovDeleteRequest(testLaunchData, 'p'),
  ];
  expect((await Promise.all(passing)).map(({ status }) => status)).toEqual(Array(5).fill(422));
  // The first request is the refused read. A plain string is sent as quoted JSON, while the PUT
  // body is form-encoded.
  expect(requests.slice(1).map(({ method, body }) => [method, body])).toEqual([
    ['GET', undefined],
    ['POST', '"USD"'],
    ['POST', undefined],
    ['PUT', 'a=1'],
    ['DELETE', undefined],
  ]);
});

test('a link is handed on with its response mode', async () => {
  startTestService(() => json(403));
  const link = { type: 'GET', uri: '/x' };
  // With this mode the 403 comes back as a response and does not reject.
  const response = await restParticipantRequest(testLaunchData, link, {}, DO_NOT_CONVERT_RESPONSE);
  expect(response.status).toBe(403);
});

test('a key stays one part of the path', () => {
  expect([pathSegment(1001), pathSegment('a-B_7.x'), pathSegment('../1?a=b#c')]).toEqual([
    '1001',
    'a-B_7.x',
    '..%2F1%3Fa%3Db%23c',
  ]);
  // Encoding leaves dots as they are, and a URL reads "." and ".." as steps within the path, so
  // these keys are refused outright, like the empty one.
  for (const noKey of ['', '.', '..']) {
    expect(() => pathSegment(noKey)).toThrow('Not a key');
  }
});
