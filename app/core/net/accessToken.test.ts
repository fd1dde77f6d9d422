/*
 * Runs the token functions against a test service and host that record what they are asked.
 * startTestService takes one answer for ordinary requests and one for renewals, and gives back the
 * requests and host events that the tests compare. The token in force is module state that
 * outlives a test, so the tests sign in before they act. The clock is pinned, which lets expiry be
 * checked to the second. Many tests hold an answer back, or change the session while it is under
 * way, because the order of arrival decides which token stays.
 */
import { NativeModules } from 'react-native';

import {
  exchangeToken,
  forgetJwt,
  getJwt,
  getValidJwt,
  isJwtExpired,
  ovWebViewSource,
  renewJwt,
  setJwt,
} from './accessToken';
import { requestGraphQLQuery } from './graphql';
import { jwtGet } from './requests';
import {
  json,
  otherLaunchData,
  settle,
  signIn,
  signInWithExpiredToken,
  startTestService,
  testLaunchData,
  tokenAnswer,
} from './testService';

const NOW = 1_700_000_000;

// The extra 999 ms show that the clock is rounded down: a token that ends at NOW + 1 is still good
// one millisecond before that second.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW * 1000 + 999));
afterEach(() => jest.restoreAllMocks());

// Only the leading digits of the expiry text count, so "1700000001.9s" ends at 1700000001. Text
// without digits gives NaN, and NaN <= now is false, so such a token does not expire.
test.each([
  [String(NOW), true],
  [String(NOW + 1), false],
  [`${NOW + 1}.9s`, false],
  [`${NOW}.9s`, true],
  ['never', false],
])('a token that ends at "%s" has expired: %s', (expiry, expired) => {
  setJwt('token', expiry, testLaunchData.session);
  expect(isJwtExpired()).toBe(expired);
});

// An empty employee id becomes undefined, which JSON.stringify leaves out; "00123" is sent as the
// number 123. The bodies are compared as text, so the order of the keys matters, too.
test.each([
  ['', { authType: 'ACCESS_TOKEN', accessToken: 'old', locale: 'fr_FR' }],
  ['00123', { authType: 'ACCESS_TOKEN', accessToken: 'old', locale: 'fr_FR', employeeId: 123 }],
])('a renewal for employee "%s"', async (employeeId, body) => {
  signInWithExpiredToken();
  const { requests, events } = startTestService(
    () => json(200),
    () => {
      // The phone sleeps before it reads the answer.
      jest.spyOn(Date, 'now').mockReturnValue((NOW + 20) * 1000);
      return tokenAnswer('new', 81);
    },
  );
  expect(await renewJwt(testLaunchData, employeeId)).toBe('new');
  expect(requests[0]?.body).toBe(JSON.stringify(body));
  // RsaFootprint and User-Agent are added for iOS only, the sensor data only for a token request.
  expect(requests[0]?.headers).toEqual({
    Accept: 'application/json',
    'Cache-Control': 'no-store',
    'Content-Type': 'application/json',
    Referer: 'Phone/1',
    RsaFootprint: 'print',
    'User-Agent': 'Phone/1',
    'X-acf-sensor-data': 'sensors',
  });
  // The host is told the full 81 seconds; the safety minute is taken off only in the expiry kept
  // here.
  expect(events.at(-1)).toBe('updateAccessToken new 81');
  expect(ovWebViewSource(testLaunchData, 'page')).toEqual({
    uri: 'https://service.example/page',
    headers: { Authorization: 'Bearer new' },
  });

  // It ends a minute early, and has lived since it was asked for.
  expect(isJwtExpired()).toBe(false);
  // Asked at NOW with 81 seconds to live, the token ends at NOW + 81 - 60 = NOW + 21. Counted from
  // the reading of the answer at NOW + 20, it would wrongly last until NOW + 41.
  jest.spyOn(Date, 'now').mockReturnValue((NOW + 21) * 1000);
  expect(isJwtExpired()).toBe(true);
});

// The last column says whether the session ends. Only an answer with a status other than 200 is a
// refusal, even a 201 that carries a token. A broken line or an unreadable answer proves nothing
// about the old token, so the session stays.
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
  // Whatever made the renewal fail, the caller of jwtGet sees this one failure.
  await expect(jwtGet(testLaunchData, 'p')).rejects.toEqual({ type: 'FAILED_TO_FETCH' });
  expect(events).not.toContain('GET p');
  expect(events.includes('logout true')).toBe(endsSession);
  expect(events.join()).not.toContain('updateAccessToken');
  expect(getJwt()).toBe('old');
});

test('a host that does not answer fails the request with its own failure', async () => {
  // The token is still valid, so no renewal comes first and the footprint is asked for the request
  // itself.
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
  // Both renewals must have reached the service by now. Otherwise answers[1] would be undefined,
  // the optional call would do nothing, and the wait for both[1] would not end.
  await jest.requireActual('timers/promises').setImmediate();
  answers[1]?.(tokenAnswer('second'));
  await both[1];
  answers[0]?.(tokenAnswer('first'));
  await both[0];
  // The first two requests are the renewals. Each later one carries the token held at the moment
  // its own renewal ended.
  expect(requests.slice(2).map(({ path, headers }) => [path, headers.Authorization])).toEqual([
    ['b', 'Bearer second'],
    ['a', 'Bearer first'],
  ]);
  expect(getJwt()).toBe('first');
  expect(events).toContain('updateAccessToken second 600');
});

// renewJwt waits for the renewals under way before it asks for its own, so an answer that may not
// know of the change cannot arrive last and replace the newer token.
test('a renewal after a change outlives those that began before it', async () => {
  signInWithExpiredToken();
  let count = 0;
  startTestService(
    () => json(200),
    async () => {
      // The number is taken when the question arrives, before the wait, so the token's name tells
      // the order of asking.
      count += 1;
      const token = `renewal ${count}`;
      await settle();
      return tokenAnswer(token);
    },
  );
  // Not awaited: the renewal is entered in the shared set before the first wait, so the next line
  // finds it there.
  const before = getValidJwt(testLaunchData);
  expect(await renewJwt(testLaunchData, '7')).toBe('renewal 2');
  await before;
  expect(getJwt()).toBe('renewal 2');
});

// The session is checked before the expiry. The other participant's token, which ends at second 0,
// is therefore not renewed on behalf of the old launch data.
test.each([
  ['nobody is signed in', forgetJwt],
  ['somebody else is', () => setJwt('other', '0', otherLaunchData.session)],
])(
  'when its session has ended and %s, nothing is asked of service or host',
  async (_, endSession) => {
    signInWithExpiredToken();
    endSession();
    const { events } = startTestService(
      () => json(200),
      () => tokenAnswer('new'),
    );
    const ask = async () => 'answer';
    const exchange = { ask, findGrant: () => ({ accessToken: 'granted', expiresIn: 600 }) };
    for (const work of [
      () => jwtGet(testLaunchData, 'p'),
      () => requestGraphQLQuery(testLaunchData, '1', ''),
      () => renewJwt(testLaunchData),
      () => exchangeToken(testLaunchData, exchange),
    ]) {
      await expect(work()).rejects.toThrow('The session has ended');
    }
    expect(events).toEqual([]);
  },
);

describe('once another participant has signed in', () => {
  // The callback serves for success and failure alike, so one that was not called shows that the
  // request is still pending.
  const follow = (request: Promise<unknown>) => {
    const goOn = jest.fn();
    request.then(goOn, goOn);
    return goOn;
  };

  test.each([
    ['renewed late', () => tokenAnswer('late')],
    ['refused late', () => json(403)],
  ])('the old token, %s, changes nothing', async (_, answerRenewal) => {
    signInWithExpiredToken();
    const { requests, events } = startTestService(
      () => json(401),
      () => {
        // The other participant signs in while the renewal is under way, so its answer reaches a
        // session that has ended.
        signIn('other', otherLaunchData);
        return answerRenewal();
      },
    );
    const goOn = follow(jwtGet(testLaunchData, 'p'));
    await settle();
    expect(goOn).not.toHaveBeenCalled();
    expect(requests).toHaveLength(1);
    expect(getJwt()).toBe('other');
    expect(events.join()).not.toMatch(/updateAccessToken|logout/);
  });

  test('a request of the old session that is not yet sent stays so', async () => {
    signIn('old');
    const { requests } = startTestService(() => json(401));
    const goOn = follow(jwtGet(testLaunchData, 'p'));
    // Nothing has been sent yet at this point, so the change of session comes before the request
    // leaves.
    signIn('other', otherLaunchData);
    await settle();
    expect(goOn).not.toHaveBeenCalled();
    expect(requests).toEqual([]);
  });
});

describe('a valid session goes on', () => {
  test.each([
    ['refused', () => json(503)],
    ['not answered', () => Promise.reject(new TypeError('Network request failed'))],
  ])('when one renewal of several is %s', async (_, fail) => {
    // Three requests renew the same expired token. The one whose renewal fails waits for the other
    // two, finds the held token changed, and goes on with "new" instead of logging out.
    signInWithExpiredToken();
    let renewals = 0;
    const { requests, events } = startTestService(
      () => json(200),
      async () => {
        renewals += 1;
        if (renewals === 1) {
          return fail();
        }
        // Keeps the other renewals under way while the first one fails.
        await settle();
        return tokenAnswer('new');
      },
    );
    await Promise.all(['a', 'b', 'c'].map(path => jwtGet(testLaunchData, path)));
    expect(requests.slice(3).map(({ headers }) => headers.Authorization)).toEqual(
      Array(3).fill('Bearer new'),
    );
    expect(events).not.toContain('logout true');
  });

  // A 401 for "old" does not end the session if the held token has changed meanwhile, or if it has
  // expired, as it has here after 7200 seconds. The request is then sent a second time.
  test.each<[string, () => Promise<unknown>]>([
    ['has been renewed since', () => renewJwt(testLaunchData)],
    [
      'has run out on the way',
      async () => jest.spyOn(Date, 'now').mockReturnValue((NOW + 7200) * 1000),
    ],
  ])('when the token of a slow request %s', async (_, happen) => {
    signIn('old');
    const { requests, events } = startTestService(
      async ({ headers }) => {
        if (headers.Authorization === 'Bearer new') {
          return json(200);
        }
        await happen();
        return json(401);
      },
      () => tokenAnswer('new'),
    );
    await expect(jwtGet(testLaunchData, 'p')).resolves.toMatchObject({ status: 200 });
    expect(requests.filter(({ path }) => path === 'p')).toHaveLength(2);
    expect(events).not.toContain('logout true');
  });

  // The second 401 names the token that is still held and has not expired, so there is nothing
  // newer to try and the session ends.
  test('but not when the newer token is refused, too', async () => {
    signIn('old');
    const { requests, events } = startTestService(
      async ({ headers }) => {
        if (headers.Authorization === 'Bearer old') {
          await renewJwt(testLaunchData);
        }
        return json(401);
      },
      () => tokenAnswer('new'),
    );
    await expect(jwtGet(testLaunchData, 'p')).rejects.toThrow('Unauthorized');
    expect(requests.filter(({ path }) => path === 'p')).toHaveLength(2);
    expect(events).toContain('logout true');
  });
});

describe('an exchange of tokens', () => {
  interface Verification {
    readonly code?: string;
    readonly accessToken?: string;
    readonly expiresIn?: number;
  }
  const granted = { accessToken: 'granted', expiresIn: 600 };
  // A code marks an answer that did not pass. Undefined then makes exchangeToken return the answer
  // without touching the token.
  const findGrant = (answer: Verification) => (answer.code ? undefined : answer);

  test('renews an expired token first, and hands the granted one to the host', async () => {
    signInWithExpiredToken();
    const { events } = startTestService(
      () => json(200),
      () => tokenAnswer('new'),
    );
    const ask = jest.fn(async (_accessToken: string): Promise<Verification> => granted);
    expect(await exchangeToken(testLaunchData, { ask, findGrant })).toBe(granted);
    expect(ask).toHaveBeenCalledWith('new');
    // The grant of 600 seconds is good for 540 here, and it reaches the host after the renewal's
    // "new".
    expect([getJwt(), isJwtExpired(), events.at(-1)]).toEqual([
      'granted',
      false,
      'updateAccessToken granted 600',
    ]);
  });

  test('for another account is none of the host’s business', async () => {
    signIn('old');
    const { events } = startTestService(() => json(200));
    const ask = async () => granted;
    await exchangeToken(testLaunchData, { ask, findGrant, isForOtherAccount: true });
    expect([getJwt(), events]).toEqual(['granted', []]);
  });

  // The first row carries a token that must be ignored because of its code. The others count as
  // passed, so the missing part makes them fail before the held record is changed.
  test.each([
    ['is refused', { code: 'INVALID_TOTP', accessToken: 'no', expiresIn: 600 }, false],
    ['brings no token', {}, true],
    ['brings an empty token', { accessToken: '', expiresIn: 600 }, true],
    ['brings a token without a lifetime', { accessToken: 'no' }, true],
  ])('that %s leaves the token in force', async (_, answer: Verification, fails) => {
    signIn('old');
    const { events } = startTestService(() => json(200));
    const exchange = exchangeToken(testLaunchData, { ask: async () => answer, findGrant });
    await (fails
      ? expect(exchange).rejects.toThrow('no access token')
      : expect(exchange).resolves.toBe(answer));
    expect([getJwt(), events]).toEqual(['old', []]);
  });

  // The exchange gives the record a new set of renewals. The late answer still belongs to the old
  // set and is dropped, and renewJwt returns the granted token.
  test('grants more than a renewal that began before and ends after it', async () => {
    signIn('old');
    let answerRenewal = (_answer: Response) => {};
    startTestService(
      () => json(200),
      () =>
        new Promise(resolve => {
          answerRenewal = resolve;
        }),
    );
    const renewal = renewJwt(testLaunchData);
    await exchangeToken(testLaunchData, { ask: async () => granted, findGrant });
    // The renewal must have reached the service, or answerRenewal would still be the empty
    // function and the renewal would stay open.
    await settle();
    answerRenewal(tokenAnswer('late'));
    expect(await renewal).toBe('granted');
    expect(getJwt()).toBe('granted');
  });

  // Signing in during the question puts another record in force. The first exchange changes only
  // its old record; the second, for another account, changes none.
  test('that comes after another session has begun changes nothing there', async () => {
    signIn('old');
    const { events } = startTestService(() => json(200));
    const ask = async () => {
      signIn('other', otherLaunchData);
      return granted;
    };
    await exchangeToken(testLaunchData, { ask, findGrant });
    signIn('old');
    await exchangeToken(testLaunchData, { ask, findGrant, isForOtherAccount: true });
    expect([getJwt(), events]).toEqual(['other', []]);
  });
});
