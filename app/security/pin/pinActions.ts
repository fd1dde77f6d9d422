import { sha256Lib } from '../../core/host/hostModules';
import { log } from '../../core/log';
import {
  popScreen,
  replaceTransactionPinScreenWithWorkflow,
  type NavigationHandle,
} from '../../core/navigation/navigation';
import type { PropsOf, RouteName } from '../../core/navigation/routeProps';
import { isUnsuccessfulResponse, readRecord } from '../../core/net/requests';
import { requireLaunchData } from '../../core/session/launchSlice';
import { logout } from '../../core/session/logout';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk } from '../../core/store/types';
import {
  setAllowedToTransact,
  setBiometricSetupInProgress,
  setFingerprintAuthEnabled,
  setHasHigherAccess,
} from '../authSlice';
import { deleteRefreshToken, getDeviceID } from '../biometrics/biometricHost';
import {
  giveUpBiometricSetup,
  platformBiometricToggle,
  showBiometricEnrollmentError,
  updateBiometricsEnabled,
} from '../biometrics/platformBiometricToggle';
import {
  showGenericNetworkErrorAlert,
  showIncorrectPinAlert,
  showLockedPinAlert,
} from './pinAlerts';
import { createPin, deletePin, verifyPin } from './pinApi';
import { pinVerificationRequest } from './transactionPinSlice';

/** The transaction that opens once the participant has entered the PIN. */
export interface TransactionPinRouteProps {
  readonly nextRoute: RouteName;
  readonly nextPassProps: PropsOf<RouteName>;
  readonly nextTitle: string;
}

/** Creates the PIN, and then turns biometric sign-in on. */
export const createPinForAccount = (pin: string, onDone: () => void): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    // Also at another try, after the setup had been given up.
    dispatch(setBiometricSetupInProgress(true));
    const isWanted = () => getState().auth.isBiometricSetupInProgress;
    try {
      await createPin(requireLaunchData(getState()), await sha256Lib.sha256(pin));
    } catch (failure) {
      log('The transaction PIN cannot be created', failure);
      if (isWanted()) {
        dispatch(giveUpBiometricSetup());
        showBiometricEnrollmentError(onDone);
      }
      return;
    }
    if (isWanted()) {
      await dispatch(platformBiometricToggle(true, { pinJustCreated: true, onConfirm: onDone }));
    }
  });

type PinRefusal = 'INVALID_PIN' | 'TOO_MANY_PIN_ATTEMPTS' | undefined;

/** Why the service did not accept the PIN; nothing when it has not said so. */
const refusalOf = async (failure: unknown): Promise<PinRefusal> => {
  if (!isUnsuccessfulResponse(failure) || ![403, 422].includes(failure.response.status)) {
    return undefined;
  }
  try {
    return (await readRecord<{ readonly code?: PinRefusal }>(failure.response)).code;
  } catch {
    return undefined;
  }
};

/** Without a PIN there are no transactions in this session any more. */
const giveUpTransacting = (navigation: NavigationHandle): AppThunk =>
  forWholeSession(dispatch => {
    dispatch(setFingerprintAuthEnabled(false));
    dispatch(setAllowedToTransact(false));
    popScreen(navigation);
  });

/** Opens the transaction that waits for the PIN, unless the participant has left meanwhile. */
export const verifyPinForHigherAccess =
  (
    pin: string,
    navigation: NavigationHandle,
    { nextRoute, nextPassProps, nextTitle }: TransactionPinRouteProps,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(pinVerificationRequest.requestAction());
    try {
      const digest = await sha256Lib.sha256(pin);
      await verifyPin(requireLaunchData(getState()), digest, await getDeviceID());
      dispatch(pinVerificationRequest.responseAction('ACCEPTED'));
      dispatch(setHasHigherAccess(true));
      replaceTransactionPinScreenWithWorkflow(navigation, nextRoute, nextPassProps, nextTitle);
    } catch (failure) {
      log('The transaction PIN is not accepted', failure);
      dispatch(pinVerificationRequest.errorAction(''));
      dispatch(setHasHigherAccess(false));
      const refusal = await refusalOf(failure);
      if (refusal === 'TOO_MANY_PIN_ATTEMPTS') {
        await deleteRefreshToken(false);
        showLockedPinAlert(() => dispatch(giveUpTransacting(navigation)));
      } else if (navigation.isFocused()) {
        (refusal === 'INVALID_PIN' ? showIncorrectPinAlert : showGenericNetworkErrorAlert)();
      }
    }
  };

/** Leaves nothing that asks for the PIN; the password then is the way back in. */
export const resetPinAndSignOut = (): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    dispatch(updateBiometricsEnabled(await deleteRefreshToken()));
    try {
      await deletePin(requireLaunchData(getState()));
    } catch (failure) {
      log('The transaction PIN cannot be deleted', failure);
    }
    logout(false);
  });
