/*
 * Runs the account actions against a real store and a test service, and checks what they leave in
 * the store, the token and the alerts. Most tests go through `switchAccount`, which signs in as
 * one account, selects another and returns what can be observed afterwards. Its two optional
 * thunks change the store before the tap or while the request is being answered, which is how the
 * currency cases are told apart.
 */
import { Alert, NativeModules } from 'react-native';

import { getJwt } from '../../core/net/accessToken';
import { json, signIn, startTestService, testLaunchData } from '../../core/net/testService';
import { setLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';
import { setIdpMfaDone } from '../../security/verification/idpMultifactorAuthSlice';
import { createAppStore } from '../../start/appStore';
import { setDisplayCurrency } from '../portfolioActions';
import { rpcLinkedPortfolioSummary, selectAccount } from './linkedAccountActions';

const [placeholder] = testLaunchData.loginResult.ptps;
/**
 * The account to switch to. Its own currency is CAD, which the tests below expect wherever nothing
 * else has been chosen.
 */
const ptp = {
  ...placeholder!,
  employeePK: '1002',
  companyName: 'Cranmere',
  defaultDisplayCurrency: 'CAD',
};
/**
 * A full answer to the switch. The values differ from those of the first session, so a test can
 * see which side a stored value came from.
 */
const answer = {
  accessToken: 'of 1002',
  expiresIn: 600,
  mfaOptions: { ...testLaunchData.loginResult.mfaOptions, rsaTransactionId: 'new' },
  loginRequirements: [{ loginRequirement: 'TOTP_TWO_FACTOR_LOGIN' }],
  uuid: 'uuid',
  zbSessionId: 'session',
};

afterEach(() => jest.restoreAllMocks());

const nothing = () => {};

/**
 * `prepare` is dispatched before the account is selected, `happenMeanwhile` when the request has
 * reached the service but has no answer yet.
 */
const switchAccount = async (
  response: Response,
  prepare: AppThunk = nothing,
  happenMeanwhile: AppThunk = nothing,
) => {
  const { requests } = startTestService(() => {
    // `store` is declared further down; that works because this callback first runs when a request
    // arrives, after the store has been created.
    store.dispatch(happenMeanwhile);
    return response;
  });
  NativeModules.NativeHybridUtil.getClientSoftwareVersion = () => Promise.resolve('9.9');
  NativeModules.OvAnalytics = { switchAccount: jest.fn() };
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  signIn('of 1001');
  const store = createAppStore();
  // The account has to be in `allLinkedPtps`, since the action looks it up there again once the
  // answer is in.
  store.dispatch(setLaunchData({ ...testLaunchData, allLinkedPtps: [ptp] }));
  store.dispatch(setIdpMfaDone(true));
  store.dispatch(prepare);
  const onRefused = jest.fn();
  await store.dispatch(selectAccount(ptp, onRefused));
  return {
    requests,
    state: store.getState(),
    onRefused,
    alerts: alert.mock.calls.map(([title]) => title),
  };
};

// Neither body has an `accounts` field, so the record must end as an error instead of an empty
// list.
test.each([null, {}])('an answer without accounts, %j, is a failure', async body => {
  startTestService(() => json(200, body));
  signIn();
  const store = createAppStore();
  store.dispatch(setLaunchData(testLaunchData));
  await store.dispatch(rpcLinkedPortfolioSummary());
  const { linkedPortfolioSummaryRpcDatas } = store.getState().linkedAccount;
  expect(linkedPortfolioSummaryRpcDatas['']).toMatchObject({ isError: true });
});

test('the account, its currency and all that the service says of it are taken over', async () => {
  const { requests, state, alerts } = await switchAccount(json(200, answer));

  // The request still carries the old token, and the key `'1002'` goes out as the number 1002.
  expect(JSON.parse(requests[0]?.body ?? '')).toEqual({
    employeeId: 1002,
    authType: 'ACCESS_TOKEN',
    accessToken: 'of 1001',
    locale: 'fr_FR',
    mfaOptions: testLaunchData.loginResult.mfaOptions,
    clientSoftwareVersion: '9.9',
  });
  expect(NativeModules.OvAnalytics.switchAccount).toHaveBeenCalledWith('Cranmere');
  expect(getJwt()).toBe('of 1002');
  expect(state.ptp.employeePK).toBe('1002');
  expect(state.portfolio.displayCurrencies).toEqual({ 1002: 'CAD' });
  expect(state.idpMultifactorAuth.isMfaDone).toBe(true);
  expect(state.launch.launchData?.loginResult).toMatchObject({
    uuid: 'uuid',
    zbSessionId: 'session',
    loginRequirements: answer.loginRequirements,
    mfaOptions: { rsaTransactionId: 'new' },
  });
  expect(alerts).toEqual([]);
});

// `mfaOptions: null` must not overwrite the options from the sign-in.
test('what the service does not say of it leaves the ways to verify as they were', async () => {
  const { state } = await switchAccount(json(200, { ...answer, mfaOptions: null }));
  const { mfaOptions } = testLaunchData.loginResult;
  expect(state.launch.launchData?.loginResult.mfaOptions).toEqual(mfaOptions);
});

// Without `prepare` the result would be CAD. A stored `undefined` means that conversion was
// switched off, and the switch must not turn it on again.
test.each([undefined, 'CAD'])(
  'an account left in the currency %s is found so again',
  async code => {
    const { state } = await switchAccount(json(200, answer), setDisplayCurrency('1002', code));
    expect(state.portfolio.displayCurrencies).toEqual({ 1002: code });
  },
);

test('a currency that is confirmed during the switch holds', async () => {
  const { state } = await switchAccount(
    json(200, answer),
    nothing,
    setDisplayCurrency('1002', 'EUR'),
  );
  // EUR can only come from the entry that is read again after the answer, because the tapped `ptp`
  // still says CAD.
  expect(state.portfolio.displayCurrencies).toEqual({ 1002: 'EUR' });
});

// Two codes under status 403 have alerts of their own. Anything else ends in the general one, even
// a 200 whose body is empty.
test.each([
  [
    403,
    { code: 'HAS_REQUIRED_LOGIN_REQUIREMENTS', loginRequirements: ['W9'] },
    'Sign in on the web',
  ],
  [403, { code: 'MOBILE_APP_DISABLED_BY_COMPANY' }, 'Use a browser to sign in'],
  [403, {}, 'Error'],
  [500, {}, 'Error'],
  [200, {}, 'Error'],
])('a refusal with %i %j leaves everything and says why', async (status, body, title) => {
  const { state, onRefused, alerts } = await switchAccount(json(status, body));

  expect(alerts).toEqual([title]);
  // Exactly one call: the list is unlocked once, and the account and token stay those of the first
  // session.
  expect(onRefused).toHaveBeenCalledTimes(1);
  expect(state.ptp.employeePK).toBe('');
  expect(getJwt()).toBe('of 1001');
});
