/*
 * Runs the thunk against a test store with a mocked alert and a fake native module, over three
 * combinations of setting and account. The flag ends up false in each, while the token deletion
 * and the alert depend on the row.
 */
import { Alert, NativeModules } from 'react-native';

import { createTestStore, testAccount } from '../../start/testStore';
import { setFingerprintAuthEnabled } from '../authSlice';
import { endBiometricSignIn } from './endBiometricSignIn';

test.each([
  ['on, in the account that signed in', true, true, true],
  ['on, in a linked account', true, false, false],
  ['off', false, true, false],
])('%s', (_, isOn, originallyLoggedInPtp, isTold) => {
  // The mock never presses the button, so onTold stays uncalled in the row that expects an alert.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const deleteRefreshToken = jest.fn();
  jest.replaceProperty(NativeModules, 'NativeHybridTouchID', { deleteRefreshToken });
  const store = createTestStore(testAccount({ originallyLoggedInPtp }));
  store.dispatch(setFingerprintAuthEnabled(isOn));
  const onTold = jest.fn();

  store.dispatch(endBiometricSignIn('', onTold));

  expect(store.getState().auth.isFingerprintAuthEnabled).toBe(false);
  expect(deleteRefreshToken).toHaveBeenCalledTimes(isOn ? 1 : 0);
  expect(alert).toHaveBeenCalledTimes(isTold ? 1 : 0);
  // The form stays until the alert is answered.
  expect(onTold).toHaveBeenCalledTimes(isTold ? 0 : 1);
  jest.restoreAllMocks();
});
