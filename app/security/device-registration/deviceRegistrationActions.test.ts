/*
 * Plays the decision to trust or decline a phone against a scripted service and a faked host
 * module, with a real store in between. Each case gives the answers to the activation code, the
 * new device and the cleared requirement, then compares the final status, whether the sign-in
 * still asks, the token in force and the ordered list of host calls. Later cases decide twice on
 * one store, or end the session while a request waits for its answer.
 */
import { NativeModules } from 'react-native';

import { forgetJwt, getJwt, JWT_RENEWAL_URL } from '../../core/net/accessToken';
import {
  json,
  otherLaunchData,
  settle,
  signIn,
  startTestService,
} from '../../core/net/testService';
import {
  selectLoginRequirements,
  setLaunchData,
  updateLoginRequirements,
} from '../../core/session/launchSlice';
import { DEVICE_REGISTRATION } from '../../core/session/loginRequirements';
import { LOGOUT_ACTION } from '../../core/session/logout';
import { createTestStore } from '../../start/testStore';
import { addDeviceRegistration, skipDeviceRegistration } from './deviceRegistrationActions';
import { getDeviceRegistrationStatus } from './deviceRegistrationSlice';

/**
 * The prefix and code reach the host in this order, which is why the expected first call reads
 * "create prefix code".
 */
const CODE = { data: { successful: true, activationCode: 'code', tokenPrefix: 'prefix' } };
const ADDED = { data: { successful: true } };
const REFUSED = { data: { successful: false } };
const CLEARED = { accessToken: 'new', expiresIn: 600, loginRequirements: [] };

type Decision = 'trust' | 'decline';

/** A sign-in that asks about the phone. */
const signInOnPhone = () => {
  // Shared by all decisions of one sign-in, so a second decision is compared with the calls of
  // both.
  const hostCalls: string[] = [];
  const hostCall =
    (name: string) =>
    async (...args: readonly string[]) => {
      hostCalls.push([name, ...args].join(' '));
      return 'credential';
    };
  // A replaced property outlives its test unless it is restored, which restoreAllMocks does after
  // each one.
  jest.replaceProperty(NativeModules, 'DeviceRegistration', {
    createCredential: hostCall('create'),
    linkToActiveLoginId: hostCall('link'),
    deleteCredential: hostCall('delete'),
  });
  signIn('old');
  const store = createTestStore();
  store.dispatch(updateLoginRequirements([{ loginRequirement: DEVICE_REGISTRATION }]));

  /** Against these answers to the code, to the new phone and to the decision. */
  return async (
    decision: Decision,
    [code, added, cleared]: readonly (object | undefined)[],
    beforeAnswer = (_path: string, _store: typeof store) => {},
  ) => {
    // The renewal path gets the third answer, a path ending in "activation-code" the first and any
    // other path the second. An undefined answer becomes a rejected request, as when the
    // connection is lost.
    startTestService(({ path }) => {
      beforeAnswer(path, store);
      if (path === JWT_RENEWAL_URL) {
        return json(200, cleared);
      }
      const answer = path.endsWith('activation-code') ? code : added;
      return answer ? json(200, answer) : Promise.reject(new Error('No connection'));
    });
    void store.dispatch(
      decision === 'trust' ? addDeviceRegistration('Phone') : skipDeviceRegistration(),
    );
    // The dispatch is not awaited, so the outcome is read only once the pending work has settled.
    await settle();
    const state = store.getState();
    const isAskedAgain = selectLoginRequirements(state).length > 0;
    return [getDeviceRegistrationStatus(state), isAskedAgain, getJwt(), hostCalls];
  };
};

afterEach(() => jest.restoreAllMocks());

const create = 'create prefix code';

test.each([
  ['trust', [CODE, ADDED, CLEARED], ['REGISTERED', false, 'new', [create, 'link credential']]],
  ['trust', [REFUSED, ADDED, CLEARED], ['FAILED', true, 'old', []]],
  ['trust', [CODE, REFUSED, CLEARED], ['FAILED', true, 'old', [create, 'delete credential']]],
  ['trust', [CODE, undefined, CLEARED], ['FAILED', true, 'old', [create, 'delete credential']]],
  // A refusal with status 200 brings no token, and leaves the one that is held.
  ['trust', [CODE, ADDED, { code: 'NO' }], ['FAILED', true, 'old', [create, 'link credential']]],
  ['decline', [CODE, ADDED, CLEARED], ['SKIP', false, 'new', []]],
  ['decline', [CODE, ADDED, { ...CLEARED, code: 'NO' }], ['FAILED', true, 'old', []]],
] as const)('%s: %j', async (decision, answers, outcome) => {
  expect(await signInOnPhone()(decision, answers)).toEqual(outcome);
});

test.each([
  ['trust', ['REGISTERED', false, 'new', [create, 'link credential']]],
  ['decline', ['SKIP', false, 'new', [create, 'link credential', 'delete credential']]],
] as const)('after a trust that the sign-in did not hear of: %s', async (decision, outcome) => {
  // Both decisions go through the same closure and so the same store. The first leaves
  // "credential" in the state although clearing failed; trusting again therefore makes no second
  // credential, and declining deletes the one that is there.
  const decide = signInOnPhone();
  await decide('trust', [CODE, ADDED, { code: 'NO' }]);
  expect(await decide(decision, [CODE, ADDED, CLEARED])).toEqual(outcome);
});

describe.each([
  ['nobody', undefined],
  ['somebody else', otherLaunchData],
])('a phone whose session ends on the way is trusted for nobody: %s signs in next', (_, next) => {
  test.each([
    ['activation-code', []],
    ['add-device', [create, 'delete credential']],
  ])('during %s', async (step, expected) => {
    const paths: string[] = [];
    const [, , token, hostCalls] = await signInOnPhone()(
      'trust',
      [CODE, ADDED, CLEARED],
      (path, store) => {
        paths.push(path);
        if (path.endsWith(step)) {
          // The session ends after the request went out and before its answer. During
          // "activation-code" no credential exists yet, so the host is never called; during
          // "add-device" the one just created must be deleted exactly once and never linked.
          forgetJwt();
          store.dispatch(LOGOUT_ACTION);
          if (next) {
            signIn('next', next);
            store.dispatch(setLaunchData(next));
          }
        }
      },
    );
    // Shows that the flow stopped at this step: no later request was sent, not even with the token
    // of the next participant.
    expect(paths.at(-1)).toContain(step);
    expect(token).toBe(next ? 'next' : '');
    expect(hostCalls).toEqual(expected);
  });
});
