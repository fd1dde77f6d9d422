import { setCurrentNavigator, type NavigationHandle } from '../../core/navigation/navigation';
import { setTransitioning } from '../../core/navigation/navigationSlice';
import { getJwt } from '../../core/net/accessToken';
import {
  json,
  settle,
  signIn,
  signInWithExpiredToken,
  startTestService,
  testLaunchData,
  tokenAnswer,
} from '../../core/net/testService';
import { selectLoginRequirements, updateLoginRequirements } from '../../core/session/launchSlice';
import { createTestStore } from '../../start/testStore';
import {
  CSC,
  getIdpVerificationErrorType,
  getIsCscOtpVerificationDisabled,
  getIsPhoneOtpVerificationDisabled,
  getIsTotpVerificationDisabled,
  TOTP,
  type VerificationMethod,
} from './idpMultifactorAuthSlice';
import { verifyOtpCode } from './verifyOtpCode';

const MFA = [{ loginRequirement: 'TOTP_TWO_FACTOR_LOGIN' }];
const NEXT = [{ loginRequirement: 'EXCHANGE_AGREEMENT_NYSE' }];
const granted = { accessToken: 'granted', expiresIn: 600 };

const verifyAtLogin = async (answer: () => Response, method: VerificationMethod = TOTP) => {
  const store = createTestStore();
  store.dispatch(updateLoginRequirements(MFA));
  const service = startTestService(answer, () => tokenAnswer('renewed'));
  await store.dispatch(verifyOtpCode('123456', method, {} as unknown as NavigationHandle, {}));
  return { state: store.getState(), ...service };
};

test.each<[string, () => Response, string | null]>([
  ['a wrong code', () => json(401, { code: 'INVALID_TOTP' }), 'INVALID_TOTP'],
  [
    'one that comes as a success',
    () => json(200, { ...granted, code: 'INVALID_TOTP' }),
    'INVALID_TOTP',
  ],
  ['a refusal without a reason', () => json(403), 'IDP_GENERIC_ERROR'],
  ['a success without a token', () => json(200, { loginRequirements: [] }), 'IDP_GENERIC_ERROR'],
  ['a page in between', () => new Response('<html>'), 'IDP_GENERIC_ERROR'],
])('%s leaves the session as it was, and is told', async (_, answer, errorType) => {
  signIn('held');
  const { state, events } = await verifyAtLogin(answer);
  expect(getIdpVerificationErrorType(state)).toBe(errorType);
  expect([getJwt(), selectLoginRequirements(state)]).toEqual(['held', MFA]);
  expect(state.idpMultifactorAuth.isMfaDone).toBe(false);
  expect(events.join()).not.toMatch(/updateAccessToken|logout/);
});

test.each<[VerificationMethod, readonly boolean[]]>([
  [TOTP, [true, false, false]],
  [CSC, [false, false, true]],
])('once %s is locked it stays so, and no other method is', async (method, locked) => {
  signIn();
  const { state } = await verifyAtLogin(() => json(403, { code: 'LOCKED_ACCOUNT' }), method);
  expect([
    getIsTotpVerificationDisabled(state),
    getIsPhoneOtpVerificationDisabled(state),
    getIsCscOtpVerificationDisabled(state),
  ]).toEqual(locked);
});

test.each([
  [{ loginRequirements: NEXT }, NEXT],
  [{ loginRequirements: null }, []],
])('a right code leaves what %j tells', async (more, requirements) => {
  signInWithExpiredToken();
  const { state, requests } = await verifyAtLogin(() => json(200, { ...granted, ...more }));
  expect(requests.at(-1)?.body).toBe(
    JSON.stringify({
      accessToken: 'renewed',
      authType: 'ACCESS_TOKEN',
      locale: testLaunchData.loginResult.supportedDialect,
      method: TOTP,
      otp: '123456',
    }),
  );
  expect([getJwt(), selectLoginRequirements(state)]).toEqual(['granted', requirements]);
  expect(state.idpMultifactorAuth.isMfaDone).toBe(true);
  expect(JSON.stringify(state)).not.toContain('123456');
});

test('a second code is asked for from the start, also when the first arrives in mid-move', async () => {
  signIn();
  const store = createTestStore();
  store.dispatch(updateLoginRequirements(MFA));
  startTestService(() => json(200, { ...granted, loginRequirements: MFA }));
  const opened: unknown[] = [];
  setCurrentNavigator({ dispatch: request => void opened.push(request), goBack: () => {} });
  store.dispatch(setTransitioning(true));
  void store.dispatch(verifyOtpCode('123456', TOTP, {} as unknown as NavigationHandle, {}));
  await settle();
  store.dispatch(setTransitioning(false));
  await settle();
  expect(opened).toHaveLength(1);
});

test('two taps send one code', async () => {
  signIn();
  const store = createTestStore();
  const { requests } = startTestService(() => json(403));
  const verify = () =>
    store.dispatch(verifyOtpCode('123456', TOTP, {} as unknown as NavigationHandle, {}));
  void verify();
  void verify();
  await settle();
  expect(requests).toHaveLength(1);
});
