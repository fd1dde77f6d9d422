import { AndroidSettings, type BiometricState } from '../../core/host/hostModules';
import { strings } from '../../core/i18n/strings';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk } from '../../core/store/types';
import { formatString } from '../../core/values/formatString';
import { Alert } from '../../ui/messages/Alert';
import { setBiometricSetupInProgress, setFingerprintAuthEnabled } from '../authSlice';
import { getBiometricFeature } from './biometricFeature';
import { createRefreshToken, deleteRefreshToken, isFingerprintEnrolled } from './biometricHost';

const doNothing = () => {};

const tellBiometricError = (message: string, onOk: () => void): void =>
  Alert.alert(formatString(strings.biometric_error_title, getBiometricFeature()), message, [
    { text: strings.button_ok, onPress: onOk },
  ]);

export const showBiometricEnrollmentError = (onOk = doNothing): void =>
  tellBiometricError(formatString(strings.biometric_error_message, getBiometricFeature()), onOk);

const showAndroidFingerprintNotRegisteredAlert = (onAccept: () => void): void =>
  Alert.alert(
    strings.fingerprint_setup_prompt_dialog_title,
    strings.fingerprint_setup_prompt_dialog_message,
    [
      { text: strings.button_cancel, style: 'cancel' },
      {
        text: strings.fingerprint_setup_prompt_dialog_accept,
        onPress: () => {
          onAccept();
          AndroidSettings.openSecuritySection();
        },
      },
    ],
    { cancelable: true },
  );

/** What began the change, and how it goes on there. */
interface BiometricSetup {
  readonly pinJustCreated?: boolean;
  /** Runs once the participant knows how it ended. */
  readonly onConfirm?: () => void;
}

/** Ends a turn-on that came to nothing before the host was asked. */
export const giveUpBiometricSetup = (): AppThunk =>
  forWholeSession(dispatch => {
    dispatch(setFingerprintAuthEnabled(false));
    dispatch(setBiometricSetupInProgress(false));
  });

/** Whoever leaves while a turn-on still runs has given it up. */
export const leaveBiometricSetup = (): AppThunk =>
  forWholeSession((dispatch, getState) => {
    if (getState().auth.isBiometricSetupInProgress) {
      dispatch(giveUpBiometricSetup());
    }
  });

/** Shows biometric sign-in as the host left it. */
export const updateBiometricsEnabled = (
  { fingerprintEnabled, errorWhileEnabling }: BiometricState,
  { pinJustCreated = false, onConfirm = doNothing }: BiometricSetup = {},
): AppThunk =>
  forWholeSession(dispatch => {
    dispatch(setBiometricSetupInProgress(false));
    dispatch(setFingerprintAuthEnabled(fingerprintEnabled));
    if (!errorWhileEnabling) {
      onConfirm();
    } else if (pinJustCreated) {
      tellBiometricError(
        formatString(
          strings.zb_pin_input_pin_created_refresh_token_failed,
          getBiometricFeature(),
          strings.settingsScreen_title,
        ),
        onConfirm,
      );
    } else {
      showBiometricEnrollmentError(onConfirm);
    }
  });

/** Has the host turn biometric sign-in on or off; the switch shows "on" at once. */
export const platformBiometricToggle = (
  on: boolean,
  setup: BiometricSetup = {},
): AppThunk<Promise<void>> =>
  forWholeSession(async dispatch => {
    if (!on) {
      dispatch(updateBiometricsEnabled(await deleteRefreshToken(), setup));
      return;
    }
    dispatch(setBiometricSetupInProgress(true));
    dispatch(setFingerprintAuthEnabled(true));
    // A host that cannot tell finds out when it is to turn biometric sign-in on.
    if (!(await isFingerprintEnrolled().catch(() => true))) {
      dispatch(giveUpBiometricSetup());
      showAndroidFingerprintNotRegisteredAlert(setup.onConfirm ?? doNothing);
      return;
    }
    dispatch(updateBiometricsEnabled(await createRefreshToken(), setup));
  });
