import { Platform } from 'react-native';

import { strings } from '../i18n/strings';
import { JWT_RENEWAL_URL } from './accessToken';
import {
  DO_NOT_CONVERT_RESPONSE,
  isOutcomeUnknown,
  jwtDelete,
  jwtFormPost,
  jwtFormPut,
  jwtGet,
  jwtPatch,
  jwtPost,
  jwtPut,
  parseJson,
  readRecord,
  requireLists,
  THROW_NON_200_ERRORS,
  USE_LEGACY_RESPONSE_CONVERTOR,
} from './requests';
import {
  json,
  signIn,
  signInWithExpiredToken,
  startTestService,
  testLaunchData,
  tokenAnswer,
} from './testService';

beforeEach(() => signIn());
afterEach(() => jest.restoreAllMocks());

test('asks the host, renews an ended token, then sends', async () => {
  signInWithExpiredToken();
  const { events, requests } = startTestService(
    () => json(200),
    () => tokenAnswer('new'),
  );
  await jwtGet(testLaunchData, 'rest/tasks');
  expect(events).toEqual([
    'getUserAgent',
    'getFootprint',
    'getUserAgent',
    'getFootprint',
    'getSensorData',
    `POST ${JWT_RENEWAL_URL}`,
    'updateAccessToken new 600',
    'GET rest/tasks',
  ]);
  expect(requests[1]).toEqual({
    path: 'rest/tasks',
    method: 'GET',
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      'Cache-Control': 'no-store',
      Authorization: 'Bearer new',
      Referer: 'Phone/1',
      RsaFootprint: 'print',
      'User-Agent': 'Phone/1',
    },
    body: undefined,
  });
});

test('on Android sends neither footprint nor user agent; sensor data go to the tokens only', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { requests } = startTestService(() => json(200));
  await jwtPost(testLaunchData, JWT_RENEWAL_URL, {});
  await jwtPost(testLaunchData, `${JWT_RENEWAL_URL}/other`, {});
  const headers = {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'Cache-Control': 'no-store',
    Authorization: 'Bearer token',
    Referer: 'Phone/1',
  };
  expect(requests.map(request => request.headers)).toEqual([
    { ...headers, 'X-acf-sensor-data': 'sensors' },
    headers,
  ]);
});

test('encodes the body by the kind of request, and leaves an empty value out', async () => {
  const { requests } = startTestService(() => json(200));
  const form = { name: 'a b&c', flag: true, count: 3, list: [1, 2], none: null, no: false };
  await jwtPost(testLaunchData, 'p', { a: null, b: undefined, c: 'é' });
  await jwtPatch(testLaunchData, 'p', []);
  await jwtDelete(testLaunchData, 'p', {});
  await jwtFormPost(testLaunchData, 'p', form);
  await jwtFormPut(testLaunchData, 'p', {});
  for (const nothing of [undefined, null, false, 0, '']) {
    await jwtPut(testLaunchData, 'p', nothing);
  }
  const JSON_TYPE = 'application/json';
  const FORM_TYPE = 'application/x-www-form-urlencoded';
  expect(
    requests.map(({ method, headers, body }) => [method, headers['Content-Type'], body]),
  ).toEqual([
    ['POST', JSON_TYPE, '{"a":null,"c":"é"}'],
    ['PATCH', 'application/json-patch+json', '[]'],
    ['DELETE', JSON_TYPE, '{}'],
    ['POST', FORM_TYPE, 'name=a%20b%26c&flag=1&count=3&list=%5B1%2C2%5D&none=&no=0'],
    ['PUT', FORM_TYPE, ''],
    ...Array.from({ length: 5 }, () => ['PUT', JSON_TYPE, undefined]),
  ]);
});

test('each response mode passes and fails what it should', async () => {
  const outcome = async (status: number, mode?: Parameters<typeof jwtGet>[2]) => {
    const response = status === 204 ? new Response(null, { status }) : json(status);
    startTestService(() => response);
    return jwtGet(testLaunchData, 'p', mode).then(
      passed => (passed === response ? 'passes' : passed),
      (failure: unknown) => failure,
    );
  };
  const refusal = (status: number, message: string) => ({
    type: 'UNSUCCESSFUL_RESPONSE',
    message,
    response: expect.objectContaining({ status, bodyUsed: false }),
  });
  const { error_500, error_network } = strings;

  for (const status of [200, 201, 204]) {
    expect(await outcome(status)).toBe('passes');
  }
  expect(await outcome(422)).toEqual(refusal(422, error_network));
  expect(await outcome(500, THROW_NON_200_ERRORS)).toEqual(refusal(500, error_500));

  expect(await outcome(422, USE_LEGACY_RESPONSE_CONVERTOR)).toBe('passes');
  expect(await outcome(500, USE_LEGACY_RESPONSE_CONVERTOR)).toEqual(refusal(500, error_500));
  expect(await outcome(503, USE_LEGACY_RESPONSE_CONVERTOR)).toEqual(refusal(503, error_network));

  expect(await outcome(500, DO_NOT_CONVERT_RESPONSE)).toBe('passes');
});

test('an answer 401 ends the session in every mode, unless the caller wants to read it', async () => {
  const { events } = startTestService(() => json(401));
  const modes = [
    THROW_NON_200_ERRORS,
    USE_LEGACY_RESPONSE_CONVERTOR,
    DO_NOT_CONVERT_RESPONSE,
  ] as const;
  for (const mode of modes) {
    await expect(jwtPost(testLaunchData, 'p', {}, mode)).rejects.toThrow(
      'Unauthorized access to resource: https://service.example/p',
    );
  }
  expect(events.filter(event => event === 'logout true')).toHaveLength(modes.length);

  const read = await jwtPost(testLaunchData, 'p', {}, DO_NOT_CONVERT_RESPONSE, '', false);
  expect(read.status).toBe(401);
  expect(events.at(-1)).toBe('POST p');
});

const page = (status: number, body = '\n<!DOCTYPE html>') =>
  new Response(body, { status, headers: { 'Content-Type': 'text/html' } });

test.each<[string, () => Response | Promise<Response>, string | undefined]>([
  ['done', () => json(200), undefined],
  ['done, without a word', () => page(200, ''), undefined],
  ['done, in JSON that is called a page', () => page(200, '{}'), undefined],
  ['done, in words that nobody can read', () => new Response('{', { status: 201 }), undefined],
  ['refused', () => json(422), 'UNSUCCESSFUL_RESPONSE'],
  ['not done, as the service says', () => json(500), 'UNSUCCESSFUL_RESPONSE'],
  ['answered by a page', () => page(200), 'OUTCOME_UNKNOWN'],
  ['answered by a page of no markup', () => page(503, 'Sorry'), 'OUTCOME_UNKNOWN'],
  ['given up by a gateway', () => json(504), 'OUTCOME_UNKNOWN'],
  ['not answered', () => Promise.reject(new TypeError('Broken')), 'OUTCOME_UNKNOWN'],
])('what was asked for is %s', async (_, answer, failureType) => {
  startTestService(answer);
  const failure = await jwtPost(testLaunchData, 'sell').then(
    () => undefined,
    (thrown: unknown) => thrown,
  );
  expect(failure).toEqual(failureType && expect.objectContaining({ type: failureType }));
  expect(isOutcomeUnknown(failure)).toBe(failureType === 'OUTCOME_UNKNOWN');
});

test('what was never sent has not been done', async () => {
  signInWithExpiredToken();
  startTestService(
    () => json(200),
    () => Promise.reject(new TypeError('Broken')),
  );
  await expect(jwtPost(testLaunchData, 'sell')).rejects.toEqual({ type: 'FAILED_TO_FETCH' });
});

test('nobody waits longer than a minute for an answer', async () => {
  jest.useFakeTimers();
  const { requests } = startTestService(() => new Promise(() => {}));
  const ended: unknown[] = [];
  for (const ask of [jwtGet, jwtPost]) {
    ask(testLaunchData, 'p').catch((failure: unknown) => ended.push(failure));
  }
  await jest.advanceTimersByTimeAsync(59_000);
  expect([requests.length, ended]).toEqual([2, []]);
  await jest.advanceTimersByTimeAsync(1_000);
  expect(ended).toEqual([{ type: 'FAILED_TO_FETCH' }, { type: 'OUTCOME_UNKNOWN' }]);
  jest.useRealTimers();
});

test('without an answer it fails, and a body that is not JSON does too', async () => {
  startTestService(() => Promise.reject(new TypeError('Network request failed')));
  await expect(jwtGet(testLaunchData, 'p')).rejects.toEqual({ type: 'FAILED_TO_FETCH' });

  await expect(parseJson(new Response('<html>'))).rejects.toThrow();
  expect(await parseJson(json(403, { code: 'X' }))).toEqual({
    status: 403,
    ok: false,
    json: { code: 'X' },
  });
});

test('what the service writes as null is missing from a record; null alone is none', async () => {
  const answer = json(200, { grants: null, funds: [null, { name: 'A', currency: null }, null] });
  expect(await readRecord(answer)).toStrictEqual({ funds: [{ name: 'A' }] });
  await expect(readRecord(json(200, null))).rejects.toThrow('no record');
  expect(
    await readRecord(json(200, { digits: null, name: null }), new Map([['digits', 0]])),
  ).toStrictEqual({ digits: 0 });
});

test.each([
  ['-1234.50', true],
  ['', true],
  ['1e-7', true],
  ['n/a', false],
  ['1,234', false],
])('an amount of "%s" is money: %s', async (amount, isMoney) => {
  const price = { amount, currency: 'USD' };
  const answer = json(200, { fund: 'A', price });
  expect(await readRecord(answer)).toStrictEqual({ fund: 'A', ...(isMoney && { price }) });
});

test('what should be a list and is none fails, and is not taken for an empty one', () => {
  expect(requireLists({ tasks: [], plans: undefined }, 'tasks', 'plans').tasks).toEqual([]);
  expect(() => requireLists({ tasks: { 0: 'Enrol' } }, 'tasks')).toThrow('no list');
});
