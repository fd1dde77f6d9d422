import {
  appUsesFeature,
  IDP_MID_SESSION_MFA,
  IDP_MULTI_FACTOR_AUTH_V1_1,
} from '../../core/brand/featureFlags';
import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_IDP_ALL_OTHER_OPTIONS,
  SCREEN_IDP_CALL_OR_TEXT,
  SCREEN_IDP_CONTACT_US,
  SCREEN_IDP_CSC_OTP,
  SCREEN_IDP_MULTIFACTOR_AUTH,
  SCREEN_IDP_OTHER_OPTIONS,
} from '../../core/navigation/routeNames';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { selectLaunchData } from '../../core/session/launchSlice';
import type { MfaOptions } from '../../core/session/loginResult';
import { MFA_LOGIN_REQUIREMENTS } from '../../core/session/loginRequirements';
import type { AppThunk, RootState } from '../../core/store/types';
import { isObjectEmpty, type Maybe } from '../../core/values/valueTests';
import { CSC, OTP, TOTP } from './idpMultifactorAuthSlice';
import type { MidSessionMfaRouteProps } from './routeProps';

/** Whether a code is what the sign-in still lacks; else it protects a page of the settings. */
export const isSteppingUpAtLogin = (launchData: Maybe<OvPtpLaunchData>): boolean =>
  launchData?.loginResult?.loginRequirements?.some(({ loginRequirement }) =>
    MFA_LOGIN_REQUIREMENTS.includes(loginRequirement),
  ) ?? false;

export const getIsMfaAtMidSession = (state: RootState): boolean =>
  appUsesFeature(IDP_MID_SESSION_MFA) && !isSteppingUpAtLogin(selectLaunchData(state));

export const getMfaOptions = (state: RootState): MfaOptions | undefined =>
  selectLaunchData(state)?.loginResult?.mfaOptions;

export type MfaStep =
  | typeof SCREEN_IDP_MULTIFACTOR_AUTH
  | typeof SCREEN_IDP_ALL_OTHER_OPTIONS
  | typeof SCREEN_IDP_OTHER_OPTIONS
  | typeof SCREEN_IDP_CALL_OR_TEXT
  | typeof SCREEN_IDP_CSC_OTP
  | typeof SCREEN_IDP_CONTACT_US;

const getIdpMfaActionableSteps = (options: readonly unknown[]): readonly MfaStep[] => {
  const hasAuthenticator = options.includes(TOTP);
  if (!appUsesFeature(IDP_MULTI_FACTOR_AUTH_V1_1)) {
    return hasAuthenticator ? [SCREEN_IDP_MULTIFACTOR_AUTH, SCREEN_IDP_OTHER_OPTIONS] : [];
  }
  return [
    ...(hasAuthenticator
      ? ([SCREEN_IDP_MULTIFACTOR_AUTH, SCREEN_IDP_ALL_OTHER_OPTIONS] as const)
      : []),
    ...(options.includes(OTP) ? ([SCREEN_IDP_CALL_OR_TEXT] as const) : []),
    ...(options.includes(CSC) ? ([SCREEN_IDP_CSC_OTP] as const) : []),
  ];
};

/** The pages of a verification, whichever order the service names its methods in. */
export const getIdpMfaSteps = (
  mfaOptions: Maybe<Pick<MfaOptions, 'options'>>,
): readonly [MfaStep, ...MfaStep[]] => {
  const [first, ...others] = getIdpMfaActionableSteps(mfaOptions?.options ?? []);
  return first ? [first, ...others, SCREEN_IDP_CONTACT_US] : [SCREEN_IDP_CONTACT_US];
};

export const getNextMfaStep = (currentStep: MfaStep, steps: readonly MfaStep[]): MfaStep => {
  const index = steps.indexOf(currentStep);
  return (index >= 0 && steps[index + 1]) || SCREEN_IDP_CONTACT_US;
};

/** Goes on to the next way to verify, with the props of the page that is given up. */
export const nextMfaStep =
  (currentStep: MfaStep, props: MidSessionMfaRouteProps): AppThunk =>
  (_dispatch, getState) => {
    const mfaOptions = getMfaOptions(getState());
    if (!isObjectEmpty(mfaOptions)) {
      pushScreen(getNextMfaStep(currentStep, getIdpMfaSteps(mfaOptions)), props);
    }
  };
