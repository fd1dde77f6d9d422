import { selectLaunchData } from '../../core/session/launchSlice';
import { LOGIN_METHOD_SSO } from '../../core/session/loginResult';
import type { RootState } from '../../core/store/types';

/** Whether the phone, the company and the way to sign in leave the participant the choice. */
export const selectIsBiometricSignInOffered = (state: RootState): boolean => {
  const launchData = selectLaunchData(state);
  const { companyAllowsFingerprintAuth, originallyLoggedInPtp, isIdpParticipant } = state.ptp;
  return (
    !!launchData?.deviceAllowsFingerprintAuth &&
    companyAllowsFingerprintAuth &&
    originallyLoggedInPtp &&
    !(isIdpParticipant && launchData.loginMethod === LOGIN_METHOD_SSO)
  );
};
