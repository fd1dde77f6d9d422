import { NativeModules } from 'react-native';

import { getJwt, JWT_RENEWAL_URL } from '../../core/net/accessToken';
import { json, signIn, startTestService } from '../../core/net/testService';
import { selectLoginRequirements, updateLoginRequirements } from '../../core/session/launchSlice';
import { DEVICE_REGISTRATION } from '../../core/session/loginRequirements';
import { createTestStore } from '../../start/testStore';
import { addDeviceRegistration, skipDeviceRegistration } from './deviceRegistrationActions';
import { getDeviceRegistrationStatus } from './deviceRegistrationSlice';

const CODE = { data: { successful: true, activationCode: 'code', tokenPrefix: 'prefix' } };
const ADDED = { data: { successful: true } };
const REFUSED = { data: { successful: false } };
const CLEARED = { accessToken: 'new', expiresIn: 600, loginRequirements: [] };

/** Decides about the phone, against these answers to the code, to the new phone and to the decision. */
const decide = async (decision: 'trust' | 'decline', [code, added, cleared]: readonly object[]) => {
  const hostCalls: string[] = [];
  const hostCall =
    (name: string) =>
    async (...args: readonly string[]) => {
      hostCalls.push([name, ...args].join(' '));
      return 'credential';
    };
  jest.replaceProperty(NativeModules, 'DeviceRegistration', {
    createCredential: hostCall('create'),
    linkToActiveLoginId: hostCall('link'),
    deleteCredential: hostCall('delete'),
  });
  startTestService(({ path }) => {
    if (path === JWT_RENEWAL_URL) {
      return json(200, cleared);
    }
    return json(200, path.endsWith('activation-code') ? code : added);
  });
  signIn('old');
  const store = createTestStore();
  store.dispatch(updateLoginRequirements([{ loginRequirement: DEVICE_REGISTRATION }]));
  await store.dispatch(
    decision === 'trust' ? addDeviceRegistration('Phone') : skipDeviceRegistration(),
  );
  jest.restoreAllMocks();
  const state = store.getState();
  const isAskedAgain = selectLoginRequirements(state).length > 0;
  return [getDeviceRegistrationStatus(state), isAskedAgain, getJwt(), hostCalls];
};

const create = 'create prefix code';

test.each([
  ['trust', [CODE, ADDED, CLEARED], ['REGISTERED', false, 'new', [create, 'link credential']]],
  ['trust', [REFUSED, ADDED, CLEARED], ['FAILED', true, 'old', []]],
  ['trust', [CODE, REFUSED, CLEARED], ['FAILED', true, 'old', [create, 'delete credential']]],
  // A refusal with status 200 brings no token, and leaves the one that is held.
  ['trust', [CODE, ADDED, { code: 'NO' }], ['FAILED', true, 'old', [create, 'link credential']]],
  ['decline', [CODE, ADDED, CLEARED], ['SKIP', false, 'new', []]],
  ['decline', [CODE, ADDED, { ...CLEARED, code: 'NO' }], ['FAILED', true, 'old', []]],
] as const)('%s: %j', async (decision, answers, outcome) => {
  expect(await decide(decision, answers)).toEqual(outcome);
});
