import { NativeModules, Platform } from 'react-native';

import { isBrand, ORVELLA, ZALBROOK } from '../core/brand/brandIdentity';
import { strings } from '../core/i18n/strings';
import { getJwt, isJwtExpired } from '../core/net/accessToken';
import { settle } from '../core/net/testService';
import {
  DEFAULT_US_CERTIFICATION,
  DEVICE_REGISTRATION,
  EXCHANGE_AGREEMENT_NYSE,
  TOTP_TWO_FACTOR_LOGIN,
  ZALBROOK_TWO_FACTOR_AUTHENTICATION,
} from '../core/session/loginRequirements';
import { fakeLoginResultPtpApiVal } from '../core/session/loginResult';
import { formatJsonLocalDate } from '../core/values/formatDates';
import { getMismatchedDecimalSeparator } from '../core/values/formatDialect';
import { setAllowedToTransact } from '../security/authSlice';
import { createAppStore } from './appStore';
import { selectRoute } from './selectRoute';
import { startSession, type StartupProperties } from './startSession';

const loginResult = fakeLoginResultPtpApiVal();
const [placeholder] = loginResult.ptps;
const account = (employeePK: string) => ({ ...placeholder!, employeePK });

const startStore = (properties: Partial<StartupProperties>, store = createAppStore()) => {
  store.dispatch(
    startSession({
      rn_startup_prop_api_base_url: 'http://service/',
      rn_startup_prop_login_method: 'PASSWORD',
      rn_startup_prop_jwt: 'token',
      rn_startup_prop_jwt_expiry: '9999999999',
      ...properties,
    }),
  );
  return store;
};

const start = (properties: Partial<StartupProperties>) => startStore(properties).getState();

test.each([
  ['no login result', undefined],
  ['text that does not parse', '{'],
  ['no record', 'null'],
  ['a record without accounts', '{"resultType":"OK"}'],
])('starts with a placeholder account from %s', (_, text) => {
  const state = start({ rn_startup_prop_login_result: text });

  expect(state.launch.launchData?.loginResult).toEqual(loginResult);
  expect(state.ptp.employeePK).toBe(placeholder?.employeePK);
  expect(state.portfolio.displayCurrencies).toEqual({ [placeholder!.employeePK]: 'USD' });
  expect(selectRoute(state)).toBe('mainStack');
});

test.each([
  ['one account', ['1'], [], 'mainStack'],
  ['no account', [], [], 'linkedAccountSummaryScreen'],
  ['two accounts', ['1', '2'], [], 'linkedAccountSummaryScreen'],
  [
    'two requirements',
    ['1', '2'],
    [DEVICE_REGISTRATION, TOTP_TWO_FACTOR_LOGIN],
    'loginRequirementMfa',
  ],
  ['a device to register', ['1', '2'], [DEVICE_REGISTRATION], 'idpDeviceRegistrationScreen'],
  [
    'a second factor of the firm',
    ['1'],
    [ZALBROOK_TWO_FACTOR_AUTHENTICATION],
    'loginRequirementMfa',
  ],
  [
    'a tax status to certify',
    ['1'],
    [DEFAULT_US_CERTIFICATION],
    'loginRequirementTaxCertification',
  ],
  ['an unknown requirement', ['1'], ['SOMETHING_NEW'], 'mainStack'],
])('with %s the first route follows', (_, keys, requirements, route) => {
  const state = start({
    rn_startup_prop_login_result: JSON.stringify({
      ...loginResult,
      ptps: keys.map(account),
      loginRequirements: requirements.map(loginRequirement => ({ loginRequirement })),
    }),
  });

  expect(selectRoute(state)).toBe(route);
});

test('a requirement of a feature that the edition lacks never blocks', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const state = start({
    rn_startup_prop_login_result: JSON.stringify({
      ...loginResult,
      loginRequirements: [
        { loginRequirement: DEVICE_REGISTRATION },
        { loginRequirement: DEFAULT_US_CERTIFICATION },
        { loginRequirement: EXCHANGE_AGREEMENT_NYSE },
      ],
    }),
  });

  expect(selectRoute(state)).toBe('mainStack');
  jest.restoreAllMocks();
});

test('takes token, brand, dialect and biometrics from the host', async () => {
  NativeModules.NativeHybridTouchID.getTouchIDState = jest.fn(callback =>
    callback({ fingerprintEnabled: true, errorWhileEnabling: false }),
  );
  const store = startStore({
    rn_startup_prop_brand_name: ZALBROOK,
    rn_startup_prop_device_allows_fingerprint_auth: 'true',
    rn_startup_prop_ios_native_decimal_separator: ',',
    rn_startup_prop_login_result: JSON.stringify({ ...loginResult, supportedDialect: 'en_GB' }),
  });

  await settle();

  const state = store.getState();
  expect(getJwt()).toBe('token');
  expect(isJwtExpired()).toBe(false);
  expect(isBrand(ZALBROOK)).toBe(true);
  expect(strings.enrollScreen_enrollment).toBe('Enrolment');
  expect(formatJsonLocalDate('2024-01-05')).toBe('5 Jan 2024');
  expect(getMismatchedDecimalSeparator()).toBe(true);
  expect(state.auth.isFingerprintAuthEnabled).toBe(true);
  expect(state.idpMultifactorAuth.isMfaDone).toBe(false);
  expect(state.tabs.currentTab).toBe('DASHBOARD');

  start({ rn_startup_prop_device_allows_fingerprint_auth: 'TRUE' });
  expect(isBrand(ORVELLA)).toBe(false);
  expect(NativeModules.NativeHybridTouchID.getTouchIDState).toHaveBeenCalledTimes(1);
});

test.each([
  [true, true],
  ['true', true],
  ['false', false],
  [undefined, false],
])('a code verified before the start, told as %j: %s', (told, isMfaDone) => {
  const { idpMultifactorAuth } = start({ rn_startup_prop_is_mfa_done: told });
  expect(idpMultifactorAuth.isMfaDone).toBe(isMfaDone);
});

test('whoever signs in again may transact again', () => {
  const store = startStore({});
  store.dispatch(setAllowedToTransact(false));
  startStore({}, store);
  expect(store.getState().auth.allowedToTransact).toBe(true);
});
