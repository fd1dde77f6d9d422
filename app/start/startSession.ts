import { UIManager } from 'react-native';

import {
  analyticsTrackEvent,
  CATEGORY_LINKED_ACCOUNTS_COUNT,
  setUpAndInitializePendo,
} from '../core/analytics/analytics';
import { setBrand } from '../core/brand/brandIdentity';
import { isPlatformAndroid, isPlatformIOS } from '../core/device/device';
import { NativeHybridTouchID } from '../core/host/hostModules';
import { log } from '../core/log';
import { setJwt } from '../core/net/accessToken';
import { setLaunchData } from '../core/session/launchSlice';
import { fakeLoginResultPtpApiVal, type LoginResult } from '../core/session/loginResult';
import { LOGOUT_ACTION } from '../core/session/logout';
import { setPtp } from '../core/session/ptpSlice';
import { setLocaleForSession } from '../core/session/sessionDialect';
import { DASHBOARD_TAB, onTabChange } from '../core/session/tabsSlice';
import { forWholeSession } from '../core/store/actionFunctions';
import type { AppDispatch, AppThunk } from '../core/store/types';
import { setNativeDecimalSeparator } from '../core/values/formatDialect';
import { isStringPresent } from '../core/values/valueTests';
import { setDisplayCurrency } from '../portfolio/portfolioActions';
import { setFingerprintAuthEnabled, setSupportedBiometricType } from '../security/authSlice';
import { getBiometricState } from '../security/biometrics/biometricHost';
import { setIdpMfaDone } from '../security/verification/idpMultifactorAuthSlice';

/** What the host hands over when it starts the app. */
export interface StartupProperties {
  readonly rn_startup_prop_api_base_url: string;
  readonly rn_startup_prop_login_method: string;
  readonly rn_startup_prop_jwt: string;
  readonly rn_startup_prop_jwt_expiry: string;
  readonly rn_startup_prop_device_allows_fingerprint_auth?: string;
  readonly rn_startup_prop_login_result?: string;
  readonly rn_startup_prop_brand_name?: string;
  readonly rn_startup_prop_ios_native_decimal_separator?: string;
  /** A truth value, or its text. */
  readonly rn_startup_prop_is_mfa_done?: boolean | string;
}

const readLoginResult = (text: string | undefined): LoginResult => {
  try {
    const loginResult: LoginResult | null = JSON.parse(text ?? '');
    if (Array.isArray(loginResult?.ptps)) {
      return loginResult;
    }
  } catch {
    // Anything unreadable is treated alike.
  }
  return fakeLoginResultPtpApiVal();
};

/** Both answers may come after the first screens are drawn. */
const askForBiometrics = (dispatch: AppDispatch): void => {
  const cannotTell = (failure: unknown) => log('The host tells nothing of biometrics', failure);
  if (isPlatformIOS()) {
    NativeHybridTouchID.getSupportedBiometricType().then(({ supportedBiometricType }) => {
      dispatch(setSupportedBiometricType(supportedBiometricType));
    }, cannotTell);
  }
  getBiometricState().then(({ fingerprintEnabled }) => {
    dispatch(setFingerprintAuthEnabled(fingerprintEnabled));
  }, cannotTell);
};

/**
 * Turns the host's properties into the session, in one turn and before anything is drawn, and gives what
 * tells it from others. Nothing stays of the last one, which may not have ended yet.
 */
export const startSession = (properties: StartupProperties): AppThunk<symbol> =>
  forWholeSession(dispatch => {
    dispatch(LOGOUT_ACTION);

    const loginResult = readLoginResult(properties.rn_startup_prop_login_result);
    const deviceAllowsFingerprintAuth =
      properties.rn_startup_prop_device_allows_fingerprint_auth === 'true';
    const brandName = properties.rn_startup_prop_brand_name;

    // Before the dialect is set: that compares its own separator with this one.
    const decimalSeparator = properties.rn_startup_prop_ios_native_decimal_separator;
    if (isPlatformIOS() && isStringPresent(decimalSeparator)) {
      setNativeDecimalSeparator(decimalSeparator);
    }
    const session = Symbol('session');
    setJwt(properties.rn_startup_prop_jwt, properties.rn_startup_prop_jwt_expiry, session);
    setBrand(brandName);
    analyticsTrackEvent(CATEGORY_LINKED_ACCOUNTS_COUNT, String(loginResult.ptps.length));
    dispatch(
      setLaunchData({
        session,
        apiBaseUrl: properties.rn_startup_prop_api_base_url,
        loginMethod: properties.rn_startup_prop_login_method,
        loginResult,
        deviceAllowsFingerprintAuth,
        allLinkedPtps: loginResult.ptps,
        brandName,
      }),
    );

    const [ptp, ...others] = loginResult.ptps;
    if (ptp && others.length === 0) {
      dispatch(setDisplayCurrency(ptp.employeePK, ptp.defaultDisplayCurrency));
      dispatch(setPtp(ptp));
    }

    if (deviceAllowsFingerprintAuth) {
      askForBiometrics(dispatch);
    }
    dispatch(setLocaleForSession());
    dispatch(setIdpMfaDone(String(properties.rn_startup_prop_is_mfa_done) === 'true'));
    if (isPlatformAndroid()) {
      UIManager.setLayoutAnimationEnabledExperimental?.(true);
    }
    void setUpAndInitializePendo(loginResult);
    dispatch(onTabChange(DASHBOARD_TAB));
    return session;
  });
