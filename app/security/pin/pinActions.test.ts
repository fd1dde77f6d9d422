/*
 * Drives the PIN thunks against a test service, a test store and replaced native modules, and
 * checks what reaches the network, the store, the navigation and the alerts. The cases cover the
 * answers to a verification, a session that changes while work is under way, a setup abandoned
 * halfway and a second try at it.
 */
import { Alert, NativeModules, Platform } from 'react-native';

import type { NavigationHandle } from '../../core/navigation/navigation';
import { SCREEN_WITHDRAWAL_CREATE } from '../../core/navigation/routeNames';
import { getJwt, isJwtExpired } from '../../core/net/accessToken';
import {
  json,
  otherLaunchData,
  settle,
  signIn,
  startTestService,
} from '../../core/net/testService';
import { setLaunchData } from '../../core/session/launchSlice';
import { LOGOUT_ACTION } from '../../core/session/logout';
import type { AppThunk } from '../../core/store/types';
import { createTestStore } from '../../start/testStore';
import { setBiometricSetupInProgress } from '../authSlice';
import { leaveBiometricSetup } from '../biometrics/platformBiometricToggle';
import { createPinForAccount, resetPinAndSignOut, verifyPinForHigherAccess } from './pinActions';

const next = {
  nextRoute: SCREEN_WITHDRAWAL_CREATE,
  nextPassProps: { withdrawalPreMode: 'SELL_SHARES' },
  nextTitle: 'Sell',
} as const;

afterEach(() => jest.restoreAllMocks());

// The code counts only together with status 403 or 422, which is why INVALID_PIN with 500 ends in
// the connection message. The last column is the expected alert text; undefined marks the accepted
// PIN.
test.each([
  [200, { accessToken: { accessToken: 'higher', expiresIn: 1800 } }, undefined],
  [403, { code: 'INVALID_PIN' }, "That PIN wasn't right.\nPlease try again."],
  [422, { code: 'TOO_MANY_PIN_ATTEMPTS' }, expect.stringMatching(/^You've made too many/)],
  [403, { code: 'SOMETHING_NEW' }, expect.stringMatching(/^There was a problem connecting/)],
  [500, { code: 'INVALID_PIN' }, expect.stringMatching(/^There was a problem connecting/)],
  // Accepted, but without the token that it is for.
  [200, {}, expect.stringMatching(/^There was a problem connecting/)],
])('a PIN that is answered %s %j', async (status, answer, message) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const { requests } = startTestService(() => json(status, answer));
  signIn('token');
  const store = createTestStore();
  const dispatch = jest.fn();
  const screen: Partial<NavigationHandle> = {
    dispatch,
    // The wrong-PIN and connection alerts are shown only on a focused screen; with false here,
    // their rows would find no message.
    isFocused: () => true,
    getState: () => ({ key: 'main' }) as ReturnType<NavigationHandle['getState']>,
  };

  await store.dispatch(verifyPinForHigherAccess('123456', screen as NavigationHandle, next));

  expect(requests[0]?.path).toBe('rest/participant/v2/auth/pin/tokens/device');
  // Neither the typed PIN nor the new token may turn up in a request or in the store. The token is
  // read through getJwt below instead.
  expect(JSON.stringify([requests, store.getState()])).not.toMatch(/123456|higher/);
  const isAccepted = message === undefined;
  expect(store.getState().auth.hasHigherAccess).toBe(isAccepted);
  // A refusal leaves the earlier token in use and unexpired.
  expect([getJwt(), isJwtExpired()]).toEqual([isAccepted ? 'higher' : 'token', false]);
  expect(dispatch).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
  // The message is the alert's second argument. Without an alert the optional chain gives
  // undefined, which is what the accepted row expects.
  expect(alert.mock.calls[0]?.[1]).toEqual(message);
});

// The service handler and the mocked token deletion both switch the session before they answer.
// The interrupted work must then not delete the next person's refresh token, send requests in
// their name, log them out or show them an alert.
test.each<[string, AppThunk<Promise<void>>]>([
  ['a PIN is found locked', verifyPinForHigherAccess('123456', {} as NavigationHandle, next)],
  ['the PIN is reset', resetPinAndSignOut()],
])('whoever signs in while %s keeps their own, and their session', async (_, work) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const store = createTestStore();
  const signInNext = () => {
    store.dispatch(LOGOUT_ACTION);
    signIn('next', otherLaunchData);
    store.dispatch(setLaunchData(otherLaunchData));
  };
  const forgottenBy: unknown[] = [];
  jest.replaceProperty(NativeModules, 'NativeHybridTouchID', {
    ...NativeModules.NativeHybridTouchID,
    deleteRefreshToken: (_isChosen: boolean, callback: (state: object) => void) => {
      // Noted before the switch, so a deletion asked for by the first session counts as 'token'
      // and only a later one as 'next'.
      forgottenBy.push(getJwt());
      signInNext();
      callback({ fingerprintEnabled: false, errorWhileEnabling: false });
    },
  });
  const { requests, events } = startTestService(() => {
    signInNext();
    return json(422, { code: 'TOO_MANY_PIN_ATTEMPTS' });
  });
  signIn('token');

  // The promise is not awaited, so the test does not depend on interrupted work ever finishing.
  void store.dispatch(work);
  await settle();

  expect(forgottenBy).not.toContain('next');
  expect(requests.filter(({ headers }) => headers.Authorization === 'Bearer next')).toEqual([]);
  expect(events.join()).not.toContain('logout');
  expect(alert).not.toHaveBeenCalled();
});

test('whoever leaves while the PIN is created is not asked for their face any more', async () => {
  const requestAndSaveRefreshToken = jest.fn();
  jest.replaceProperty(NativeModules, 'NativeHybridTouchID', { requestAndSaveRefreshToken });
  startTestService(() => json(200));
  signIn();
  const store = createTestStore();
  store.dispatch(setBiometricSetupInProgress(true));

  const creating = store.dispatch(createPinForAccount('123456', jest.fn()));
  // This has to follow the start of the creation: the thunk sets the flag to true when it begins,
  // which would undo an earlier leave.
  store.dispatch(leaveBiometricSetup());
  await creating;

  expect(requestAndSaveRefreshToken).not.toHaveBeenCalled();
  expect(store.getState().auth.isBiometricSetupInProgress).toBe(false);
});

test('a PIN can be set at the second try, once the phone knows a fingerprint', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // The mock reads this variable at each call, so a fingerprint can be added between the two tries
  // without replacing the module again.
  let isEnrolled = false;
  jest.replaceProperty(NativeModules, 'AndroidBiometrics', {
    ...NativeModules.AndroidBiometrics,
    isEnrolledAsync: async () => isEnrolled,
  });
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  startTestService(() => json(200));
  signIn();
  const store = createTestStore();
  const onDone = jest.fn();

  await store.dispatch(createPinForAccount('123456', onDone));
  expect(alert).toHaveBeenCalledTimes(1);
  expect(onDone).not.toHaveBeenCalled();

  // The second try sets the setup flag anew at its start, so it reaches the biometric step even if
  // the first one was given up.
  isEnrolled = true;
  await store.dispatch(createPinForAccount('123456', onDone));
  expect(store.getState().auth.isFingerprintAuthEnabled).toBe(true);
  expect(onDone).toHaveBeenCalledTimes(1);
});
