/*
 * Runs `platformBiometricToggle` against replaced native modules and checks the switch, the
 * progress flag and the alert. The table covers the host's possible answers on iOS; the last test
 * covers an Android phone without an enrolled fingerprint.
 */
import { Alert, NativeModules, Platform } from 'react-native';

import { createTestStore } from '../../start/testStore';
import { platformBiometricToggle } from './platformBiometricToggle';

/**
 * The native methods take a flag and answer through a callback, not a promise.
 */
type HostAnswer = (flag: boolean, callback: (state: object) => void) => void;

const answer =
  (fingerprintEnabled: boolean, errorWhileEnabling = false): HostAnswer =>
  (_flag, callback) =>
    callback({ fingerprintEnabled, errorWhileEnabling });

afterEach(() => jest.restoreAllMocks());

// Columns are name, wished position, host answer, final position and alert title. An undefined
// answer means that the native method does not exist, so the call fails: turning on then ends off
// with an error, while turning off leaves the switch on, without an alert.
test.each<[string, boolean, HostAnswer | undefined, boolean, string | undefined]>([
  ['recognised', true, answer(true), true, undefined],
  ['cancelled', true, answer(false), false, undefined],
  ['not recognised', true, answer(false, true), false, 'Touch ID Error'],
  ['a host that cannot', true, undefined, false, 'Touch ID Error'],
  ['off', false, answer(false), false, undefined],
  ['a host that cannot forget', false, undefined, true, undefined],
])('%s', async (_, on, hostAnswer, isEnabled, title) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.replaceProperty(NativeModules, 'NativeHybridTouchID', {
    requestAndSaveRefreshToken: hostAnswer,
    deleteRefreshToken: hostAnswer,
  });
  const store = createTestStore();
  // Not awaited yet, so that the state between the press and the host's answer can be checked.
  const turning = store.dispatch(platformBiometricToggle(on));
  // The switch shows "on" at once, and Sign Out waits for the host.
  const start = { isFingerprintAuthEnabled: on, isBiometricSetupInProgress: on };
  expect(store.getState().auth).toMatchObject(start);

  await turning;
  const end = { isFingerprintAuthEnabled: isEnabled, isBiometricSetupInProgress: false };
  expect(store.getState().auth).toMatchObject(end);
  // With no alert there is no first call, which gives undefined, as the table expects.
  expect(alert.mock.calls[0]?.[0]).toBe(title);
});

test('without a fingerprint on the phone, the way to its settings is offered', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const requestAndSaveRefreshToken = jest.fn();
  const openSecuritySection = jest.fn();
  const isEnrolledAsync = async () => false;
  jest.replaceProperty(NativeModules, 'AndroidBiometrics', {
    isEnrolledAsync,
    requestAndSaveRefreshToken,
  });
  jest.replaceProperty(NativeModules, 'AndroidSettings', { openSecuritySection });
  // Presses the button to the settings as soon as the alert appears, as a participant would.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
    buttons?.find(({ text }) => text === 'Security Settings')?.onPress?.();
  });
  const store = createTestStore();
  await store.dispatch(platformBiometricToggle(true));

  const end = { isFingerprintAuthEnabled: false, isBiometricSetupInProgress: false };
  expect(store.getState().auth).toMatchObject(end);
  expect(openSecuritySection).toHaveBeenCalled();
  // The host must not ask for a fingerprint that the phone does not have.
  expect(requestAndSaveRefreshToken).not.toHaveBeenCalled();
});
