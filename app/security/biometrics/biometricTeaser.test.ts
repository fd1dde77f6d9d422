/*
 * Checks when a sign-in brings the biometric invitation and what count remains in storage. Each
 * case runs `signInOnce`, which builds a fresh store, dispatches the thunk and returns its answer
 * together with the raw stored text. Storage is emptied before each test, and replaced platform
 * values are restored after it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NativeModules, Platform } from 'react-native';

import { setCurrentNavigator } from '../../core/navigation/navigation';
import { setNonStoreTransitioningFlag } from '../../core/navigation/transitioningFlag';
import { testLaunchData } from '../../core/net/testService';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { setLaunchData } from '../../core/session/launchSlice';
import type { LoginResultPtp } from '../../core/session/loginResult';
import { createTestStore, testAccount } from '../../start/testStore';
import { showOrUpdateBiometricTeaser } from './biometricTeaser';

/**
 * Has to equal the key in `biometricTeaser.ts`; the tests read and write the storage directly.
 */
const KEY = '@orvella:biometric_teaser';

/**
 * Written out as text so that a change to the stored format, which phones already hold, makes the
 * tests fail.
 */
const stored = (count: number) => `{"successfulLoginCount":${count}}`;

/** Signs in once, and tells whether it brought the invitation and what the phone keeps. */
const signInOnce = async (
  facts: Partial<OvPtpLaunchData> = {},
  account: Partial<LoginResultPtp> = {},
) => {
  const dispatch = jest.fn();
  // Opening a screen ends in this `dispatch`, so its calls show whether the invitation was really
  // pushed.
  setCurrentNavigator({ dispatch, goBack: jest.fn() });
  const store = createTestStore(testAccount(account));
  store.dispatch(setLaunchData({ ...testLaunchData, deviceAllowsFingerprintAuth: true, ...facts }));
  const isInvited = await store.dispatch(showOrUpdateBiometricTeaser());
  // The answer and the navigation must agree: true goes with exactly one opened screen, false with
  // none.
  expect(dispatch).toHaveBeenCalledTimes(isInvited ? 1 : 0);
  return [isInvited, await AsyncStorage.getItem(KEY)];
};

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

// Columns are platform, stored text before, whether invited, and stored text after. With 2 stored,
// the sign-in makes 3, which invites and stores 0; with 3 stored it makes 4, which neither invites
// nor writes. Unreadable text makes the parsing throw, so it is left as it was.
test.each([
  ['ios', null, true, stored(0)],
  ['android', null, false, stored(1)],
  ['android', stored(1), false, stored(2)],
  ['android', stored(2), true, stored(0)],
  ['ios', stored(0), false, stored(1)],
  // Who wants no more of them.
  ['ios', stored(3), false, stored(3)],
  ['ios', 'unreadable', false, 'unreadable'],
] as const)('%s, after %s: invited %s', async (phone, before, isInvited, after) => {
  jest.replaceProperty(Platform, 'OS', phone);
  if (before !== null) {
    await AsyncStorage.setItem(KEY, before);
  }
  expect(await signInOnce()).toEqual([isInvited, after]);
});

test('counts only sign-ins to which biometrics would have been an alternative', async () => {
  // Null means that nothing was written at all, which differs from a stored 0. As none of these
  // sign-ins writes, they can follow one another in one test.
  const uncounted = [false, null];
  expect(await signInOnce({ deviceAllowsFingerprintAuth: false })).toEqual(uncounted);
  expect(await signInOnce({ loginMethod: 'FINGERPRINT_AUTH' })).toEqual(uncounted);
  expect(await signInOnce({}, { companyAllowsFingerprintAuth: false })).toEqual(uncounted);
  expect(await signInOnce({ loginMethod: 'SSO' }, { isIdpParticipant: true })).toEqual(uncounted);
  const allLinkedPtps = [testAccount(), testAccount()];
  expect(await signInOnce({ allLinkedPtps })).toEqual(uncounted);

  // Android is needed here, because on iOS the enrolment question is answered with true without
  // asking the host.
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.replaceProperty(NativeModules, 'AndroidBiometrics', {
    ...NativeModules.AndroidBiometrics,
    isEnrolledAsync: async () => false,
  });
  expect(await signInOnce()).toEqual(uncounted);
});

test('the invitation waits for a screen that still moves', async () => {
  // The flag falls after 50 ms; without that the thunk would keep waiting before it pushes the
  // screen.
  setNonStoreTransitioningFlag(true);
  setTimeout(() => setNonStoreTransitioningFlag(false), 50);
  expect(await signInOnce()).toEqual([true, stored(0)]);
});
