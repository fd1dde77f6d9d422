/*
 * Ends biometric sign-in by deleting the refresh token and clearing the flag in the store, and
 * tells the caller through onTold when it may move on. That happens at once, or from the alert's
 * button if there is something to tell.
 */
import { strings } from '../../core/i18n/strings';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk } from '../../core/store/types';
import { formatString } from '../../core/values/formatString';
import { Alert } from '../../ui/messages/Alert';
import { setFingerprintAuthEnabled } from '../authSlice';
import { getBiometricFeature } from '../biometrics/biometricFeature';
import { deleteRefreshToken } from '../biometrics/biometricHost';

/** The old password stood behind biometric sign-in, which therefore ends. */
export const endBiometricSignIn = (title: string, onTold: () => void): AppThunk =>
  forWholeSession((dispatch, getState) => {
    const { auth, ptp } = getState();
    if (auth.isFingerprintAuthEnabled) {
      void deleteRefreshToken();
      dispatch(setFingerprintAuthEnabled(false));
      // Nobody but the account that signed in can turn it on again.
      if (ptp.originallyLoggedInPtp) {
        Alert.alert(
          title,
          formatString(
            strings.changeOwnPassword_enableBiometricsAgain_message,
            getBiometricFeature(),
            strings.settingsScreen_title,
          ),
          [{ text: strings.button_ok, onPress: onTold }],
        );
        // Without this return onTold would also run at once, and the caller would leave the form
        // beneath the open alert.
        return;
      }
    }
    onTold();
  });
