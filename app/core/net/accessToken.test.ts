import { NativeModules } from 'react-native';

import {
  getHeldJwt,
  getJwt,
  isJwtExpired,
  ovWebViewSource,
  renewJwt,
  setJwt,
  setJwtFromAnswer,
  setJwtFromRenewalResponseJson,
} from './accessToken';
import { jwtGet } from './requests';
import {
  json,
  signIn,
  signInWithExpiredToken,
  startTestService,
  testLaunchData,
  tokenAnswer,
} from './testService';

const NOW = 1_700_000_000;

beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW * 1000 + 999));
afterEach(() => jest.restoreAllMocks());

test.each([
  [String(NOW), true],
  [String(NOW + 1), false],
  [`${NOW + 1}.9s`, false],
  [`${NOW}.9s`, true],
  ['never', false],
])('a token that ends at "%s" has expired: %s', (expiry, expired) => {
  setJwt('token', expiry);
  expect(isJwtExpired()).toBe(expired);
});

test.each([
  ['', { authType: 'ACCESS_TOKEN', accessToken: 'old', locale: 'fr_FR' }],
  ['00123', { authType: 'ACCESS_TOKEN', accessToken: 'old', locale: 'fr_FR', employeeId: 123 }],
])('a renewal for employee "%s"', async (employeeId, body) => {
  signInWithExpiredToken();
  const { requests, events } = startTestService(
    () => json(200),
    () => tokenAnswer('new', 61),
  );
  expect(await renewJwt(testLaunchData, employeeId)).toBe('new');
  expect(requests[0]?.body).toBe(JSON.stringify(body));
  expect(requests[0]?.headers).toEqual({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    Referer: 'Phone/1',
    RsaFootprint: 'print',
    'User-Agent': 'Phone/1',
    'X-acf-sensor-data': 'sensors',
  });
  expect(events.at(-1)).toBe('updateAccessToken new 61');
  expect(ovWebViewSource(testLaunchData, 'page')).toEqual({
    uri: 'https://service.example/page',
    headers: { Authorization: 'Bearer new' },
  });

  // It ends a minute early.
  expect(isJwtExpired()).toBe(false);
  jest.spyOn(Date, 'now').mockReturnValue((NOW + 1) * 1000);
  expect(isJwtExpired()).toBe(true);
});

test.each<[string, () => Response | Promise<Response>, boolean]>([
  ['refused', () => json(403), true],
  ['answered with another success', () => json(201, { accessToken: 'new', expiresIn: 9 }), true],
  ['not answered', () => Promise.reject(new TypeError('Network request failed')), false],
  ['answered with a page', () => new Response('<html>'), false],
  ['answered without a token', () => json(200, { expiresIn: 600 }), false],
  ['answered without a lifetime', () => json(200, { accessToken: 'new' }), false],
])('a renewal that is %s holds the request back', async (_, answer, endsSession) => {
  signInWithExpiredToken();
  const { events } = startTestService(() => json(200), answer);
  await expect(jwtGet(testLaunchData, 'p')).rejects.toEqual({ type: 'FAILED_TO_FETCH' });
  expect(events).not.toContain('GET p');
  expect(events.includes('logout true')).toBe(endsSession);
  expect(events.join()).not.toContain('updateAccessToken');
  expect(getJwt()).toBe('old');
});

test('a host that does not answer fails the request with its own failure', async () => {
  signIn();
  startTestService(() => json(200));
  const failure = new Error('No footprint');
  NativeModules.NativeHybridRSA = { getFootprint: () => Promise.reject(failure) };
  await expect(jwtGet(testLaunchData, 'p')).rejects.toBe(failure);
});

test('of several renewals of one token the last to arrive stays', async () => {
  signInWithExpiredToken();
  const answers: ((response: Response) => void)[] = [];
  const { requests, events } = startTestService(
    () => json(200),
    () => new Promise(resolve => answers.push(resolve)),
  );
  const both = [jwtGet(testLaunchData, 'a'), jwtGet(testLaunchData, 'b')];
  await jest.requireActual('timers/promises').setImmediate();
  answers[1]?.(tokenAnswer('second'));
  await both[1];
  answers[0]?.(tokenAnswer('first'));
  await both[0];
  expect(requests.slice(2).map(({ path, headers }) => [path, headers.Authorization])).toEqual([
    ['b', 'Bearer second'],
    ['a', 'Bearer first'],
  ]);
  expect(getJwt()).toBe('first');
  expect(events).toContain('updateAccessToken second 600');
});

describe('once another participant has signed in', () => {
  test.each([
    ['renewed late', () => tokenAnswer('late'), 'Bearer late'],
    ['refused late', () => json(403), undefined],
  ])('the old token, %s, changes nothing', async (_, answerRenewal, authorization) => {
    signInWithExpiredToken();
    const { requests, events } = startTestService(
      () => json(401),
      () => {
        signIn('other');
        return answerRenewal();
      },
    );
    await expect(jwtGet(testLaunchData, 'p')).rejects.toBeDefined();
    expect(requests[1]?.headers.Authorization).toBe(authorization);
    expect(getJwt()).toBe('other');
    expect(events.join()).not.toMatch(/updateAccessToken|logout/);
  });

  test('a request of the old session that is not yet sent keeps to its own token', async () => {
    signIn('old');
    const { requests, events } = startTestService(() => json(401));
    const request = jwtGet(testLaunchData, 'p');
    signIn('other');
    await expect(request).rejects.toThrow('Unauthorized');
    expect(requests[0]?.headers.Authorization).toBe('Bearer old');
    expect(events).not.toContain('logout true');
  });
});

test('a feature takes over a new token, but not a missing or a late one', () => {
  signIn('old');
  const { events } = startTestService(() => json(200));
  const held = getHeldJwt();
  for (const answer of [null, {}, { accessToken: '', expiresIn: 600 }, { accessToken: 'new' }]) {
    expect(() => setJwtFromAnswer(answer, held)).toThrow('no access token');
    expect(() => setJwtFromRenewalResponseJson(answer, held)).toThrow('no access token');
  }
  expect(getJwt()).toBe('old');

  setJwtFromAnswer({ accessToken: 'new', expiresIn: 600 }, held);
  expect([getJwt(), isJwtExpired(), events]).toEqual(['new', false, []]);

  setJwtFromAnswer({ accessToken: 'late', expiresIn: 600 }, held);
  setJwtFromRenewalResponseJson({ accessToken: 'late', expiresIn: 600 }, held);
  expect([getJwt(), events]).toEqual(['new', []]);

  setJwtFromRenewalResponseJson({ accessToken: 'newer', expiresIn: 600 }, getHeldJwt());
  expect([getJwt(), events]).toEqual(['newer', ['updateAccessToken newer 600']]);
});
