import { selectLaunchData } from '../core/session/launchSlice';
import { LOGIN_METHOD_FINGERPRINT_AUTH, LOGIN_METHOD_SSO } from '../core/session/loginResult';
import type { RootState } from '../core/store/types';
import { selectIsBiometricSignInOffered } from '../security/biometrics/selectIsBiometricSignInOffered';
import { selectSettingsOverview } from './settingsSlice';

/** What there is to change about how the participant signs in and confirms. */
export type AuthenticationRow = 'BIOMETRICS' | 'ACCOUNT_PASSWORD' | 'TRANSACTION_PASSWORD';

/** The rows of the security settings, in their order; without any, the settings do not lead there. */
export const getAuthenticationRows = (state: RootState): readonly AuthenticationRow[] => {
  const launchData = selectLaunchData(state);
  if (!launchData) {
    return [];
  }
  const { loginMethod } = launchData;
  const rows: AuthenticationRow[] = [];
  if (selectIsBiometricSignInOffered(state)) {
    rows.push('BIOMETRICS');
  }
  if (loginMethod !== LOGIN_METHOD_SSO && loginMethod !== LOGIN_METHOD_FINGERPRINT_AUTH) {
    rows.push('ACCOUNT_PASSWORD');
  }
  if (selectSettingsOverview(state)?.showChangeTransactionPassword) {
    rows.push('TRANSACTION_PASSWORD');
  }
  return rows;
};
