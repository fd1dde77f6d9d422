import { appUsesFeature, IDP_MID_SESSION_MFA } from '../../core/brand/featureFlags';
import { pushScreen, replaceScreen } from '../../core/navigation/navigation';
import {
  type SCREEN_PAYMENT_INSTRUCTIONS_SETTINGS,
  type SCREEN_SECURITY_LIST,
  SCREEN_SECURITY_VERIFICATION,
} from '../../core/navigation/routeNames';
import type { AppThunk } from '../../core/store/types';
import { selectIsMfaDone } from './idpMultifactorAuthSlice';

/** Whether the participant has proved enough already, or cannot be asked to. */
export const shouldBypassMfaProtectedScreen = (
  isIdpParticipant: boolean,
  isMfaDone: boolean,
): boolean => !appUsesFeature(IDP_MID_SESSION_MFA) || !isIdpParticipant || isMfaDone;

/** Opens a page of the settings that asks for a code first, once a session. */
export const pushProtectedScreen =
  (
    routeName: typeof SCREEN_PAYMENT_INSTRUCTIONS_SETTINGS | typeof SCREEN_SECURITY_LIST,
  ): AppThunk =>
  (_dispatch, getState) => {
    const state = getState();
    if (shouldBypassMfaProtectedScreen(state.ptp.isIdpParticipant, selectIsMfaDone(state))) {
      pushScreen(routeName, {});
    } else {
      pushScreen(SCREEN_SECURITY_VERIFICATION, { onSuccess: () => replaceScreen(routeName, {}) });
    }
  };
