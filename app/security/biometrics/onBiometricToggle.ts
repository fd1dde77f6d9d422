/*
 * Handles a move of the biometric switch. Without `TX_PIN` it passes straight to
 * `platformBiometricToggle`. With it, turning off first asks for confirmation, and turning on
 * first checks that a transaction PIN exists, opening the PIN setup if there is none. The switch
 * in the store moves before the answers are known, so each path that comes to nothing has to set
 * it back.
 */
import { appUsesFeature, TX_PIN } from '../../core/brand/featureFlags';
import { strings } from '../../core/i18n/strings';
import { log } from '../../core/log';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_ZB_PIN_SETUP } from '../../core/navigation/routeNames';
import { isTransitionRunning } from '../../core/navigation/transitioningFlag';
import { requireLaunchData, selectLaunchData } from '../../core/session/launchSlice';
import { LOGIN_METHOD_FINGERPRINT_AUTH } from '../../core/session/loginResult';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk } from '../../core/store/types';
import { formatString } from '../../core/values/formatString';
import { Alert } from '../../ui/messages/Alert';
import {
  setAllowedToTransact,
  setBiometricSetupInProgress,
  setFingerprintAuthEnabled,
} from '../authSlice';
import { checkIfPinExists } from '../pin/pinApi';
import { getBiometricFeature } from './biometricFeature';
import {
  giveUpBiometricSetup,
  platformBiometricToggle,
  showBiometricEnrollmentError,
} from './platformBiometricToggle';

/** Without biometrics, only a sign-in with the password lets the participant transact. */
const zalbrookDisableWarning = (): AppThunk =>
  forWholeSession((dispatch, getState) => {
    const feature = getBiometricFeature();
    // Moves the switch off while the question is open; Cancel puts it back on. The host is not
    // asked until the participant confirms.
    dispatch(setFingerprintAuthEnabled(false));
    Alert.alert(
      formatString(strings.zb_biometric_disable_warning_title, feature),
      formatString(strings.zb_biometric_disable_warning_message, feature),
      [
        {
          text: strings.button_cancel,
          style: 'cancel',
          onPress: () => dispatch(setFingerprintAuthEnabled(true)),
        },
        {
          text: formatString(strings.zb_biometric_disable_warning_actionable_button, feature),
          style: 'destructive',
          onPress: () => {
            // Read at the press, not when the alert opens. Someone who signed in by biometrics
            // loses the right to transact for now; someone who signed in another way keeps it.
            if (selectLaunchData(getState())?.loginMethod === LOGIN_METHOD_FINGERPRINT_AUTH) {
              dispatch(setAllowedToTransact(false));
            }
            void dispatch(platformBiometricToggle(false));
          },
        },
      ],
    );
  });

const openPinSetup = (): AppThunk =>
  forWholeSession(dispatch => {
    if (isTransitionRunning()) {
      // Nothing could open now: the participant has moved on.
      dispatch(giveUpBiometricSetup());
    } else {
      // The setup stays marked as in progress while the PIN screen opens; `leaveBiometricSetup`
      // can end it if the participant leaves.
      pushScreen(SCREEN_ZB_PIN_SETUP, {});
    }
  });

/** Who signs in by biometrics transacts with a PIN, which has to exist first. */
const toggleZalbrookBiometrics = (on: boolean): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    if (!on) {
      // The alert answers through its buttons, so this thunk ends before the participant has
      // decided.
      dispatch(zalbrookDisableWarning());
      return;
    }
    // Both flags are set before the PIN check, so the row shows "on" and busy during the request.
    dispatch(setBiometricSetupInProgress(true));
    dispatch(setFingerprintAuthEnabled(true));
    try {
      if (await checkIfPinExists(requireLaunchData(getState()))) {
        // Not awaited: the catch below covers the PIN check, while the toggle turns host failures
        // into a state of its own.
        void dispatch(platformBiometricToggle(true));
      } else {
        dispatch(openPinSetup());
      }
    } catch (failure) {
      log('Nobody knows whether there is a transaction PIN', failure);
      // Clears both flags before the alert, so the switch is already off when the error shows.
      dispatch(giveUpBiometricSetup());
      showBiometricEnrollmentError();
    }
  });

/** The participant moved the switch of biometric sign-in. */
export const onBiometricToggle = (on: boolean): AppThunk<Promise<void> | undefined> =>
  forWholeSession(dispatch =>
    dispatch(appUsesFeature(TX_PIN) ? toggleZalbrookBiometrics(on) : platformBiometricToggle(on)),
  );
