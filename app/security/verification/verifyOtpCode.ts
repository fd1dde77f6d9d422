import { log } from '../../core/log';
import { ACCESS_TOKEN_AUTH_TYPE, VERIFY_OTP_AUTH_TYPE } from '../../core/net/accessToken';
import {
  dismissModal,
  resetStackToScreen,
  type NavigationHandle,
} from '../../core/navigation/navigation';
import { setTransitioning } from '../../core/navigation/navigationSlice';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { selectLaunchData, updateLoginRequirements } from '../../core/session/launchSlice';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk } from '../../core/store/types';
import { getFirstValidString } from '../../core/values/texts';
import type { RequirementAnswer } from '../loginRequirementsApi';
import {
  CSC,
  getIsIdpVerificationInProgress,
  OTP,
  receiveError,
  selectIsPhoneOtpLost,
  setCscOtpVerificationDisabled,
  setCurrentIdpVerificationMethod,
  setIdpMfaDone,
  setIsIdpVerificationInProgress,
  setPhoneOtpVerificationDisabled,
  setTotpVerificationDisabled,
  TOTP,
  type VerificationMethod,
} from './idpMultifactorAuthSlice';
import { getIdpMfaSteps, getMfaOptions, isSteppingUpAtLogin } from './mfaSteps';
import { requestAnotherPhoneOtp } from './phoneCodeActions';
import type { MidSessionMfaRouteProps } from './routeProps';
import { IDP_GENERIC_ERROR, LOCKED_ACCOUNT } from './verificationAlert';
import { verifyOtpCodeRequest } from './verificationApi';

const setVerificationDisabled = {
  [TOTP]: setTotpVerificationDisabled,
  [OTP]: setPhoneOtpVerificationDisabled,
  [CSC]: setCscOtpVerificationDisabled,
};

/** The entry route follows from what is left; a second code is asked for from the start. */
const completeSignInStep =
  ({ loginRequirements = [] }: RequirementAnswer): AppThunk =>
  (dispatch, getState) => {
    dispatch(updateLoginRequirements(loginRequirements));
    const state = getState();
    if (isSteppingUpAtLogin(selectLaunchData(state))) {
      resetStackToScreen(getIdpMfaSteps(getMfaOptions(state))[0], {});
    }
  };

/** Opens what was protected, unless the participant has left the verification meanwhile. */
const openProtectedPage =
  (navigation: NavigationHandle, { onSuccess }: MidSessionMfaRouteProps): AppThunk =>
  dispatch => {
    if (!navigation.getParent()?.isFocused()) {
      return;
    }
    dismissModal(navigation);
    // While the modal moves out, nothing else could be opened.
    dispatch(setTransitioning(false));
    onSuccess?.();
  };

/**
 * Has a typed code verified. Its failure shows on the page of the same method. The service counts the
 * wrong codes, and says when there were too many.
 */
export const verifyOtpCode = (
  otp: string,
  method: VerificationMethod,
  navigation: NavigationHandle,
  props: MidSessionMfaRouteProps,
): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    const state = getState();
    if (getIsIdpVerificationInProgress(state)) {
      return;
    }
    if (method === OTP && selectIsPhoneOtpLost(state)) {
      await dispatch(requestAnotherPhoneOtp(props));
      return;
    }
    const isAtLogin = isSteppingUpAtLogin(selectLaunchData(state));
    dispatch(setCurrentIdpVerificationMethod(method));
    dispatch(setIsIdpVerificationInProgress(true));
    try {
      const authType = isAtLogin ? ACCESS_TOKEN_AUTH_TYPE : VERIFY_OTP_AUTH_TYPE;
      const answer = await verifyOtpCodeRequest(state, { otp, method, authType });
      if (answer.hasPassed) {
        await whenTransitionHasEnded();
        dispatch(setIdpMfaDone(true));
        dispatch(isAtLogin ? completeSignInStep(answer) : openProtectedPage(navigation, props));
      } else {
        const errorCode = getFirstValidString(answer.code, IDP_GENERIC_ERROR);
        if (errorCode === LOCKED_ACCOUNT) {
          dispatch(setVerificationDisabled[method](true));
        }
        dispatch(receiveError(errorCode));
      }
    } catch (failure) {
      log('The code cannot be verified', failure);
      dispatch(receiveError(IDP_GENERIC_ERROR));
    }
    dispatch(setIsIdpVerificationInProgress(false));
  });
