/*
 * Drives the analytics code and checks the exact calls that reach the host's native modules. Fakes
 * of those modules write each call into one shared log, as the operation's name followed by its
 * arguments, and the tests compare that log. Step moves run through a middleware with a stubbed
 * store, tab changes through the real app store, and the in-app SDK through its setup function.
 * The log is emptied before each test, but the SDK's participant lives in the analytics module and
 * outlasts a single call, so the order of steps matters there.
 */
import { NativeModules } from 'react-native';

import { brandConfiguration } from '../brand/brandConfiguration';
import { createAppStore } from '../../start/appStore';
import { testLaunchData } from '../net/testService';
import { fakeLoginResultPtpApiVal } from '../session/loginResult';
import { DASHBOARD_TAB, onTabChange, PORTFOLIO_TAB } from '../session/tabsSlice';
import type { RootState } from '../store/types';
import { setUpAndInitializePendo, trackEvent } from './analytics';
import { createAnalyticsMiddleware, type StepMove } from './analyticsMiddleware';

const hostEvents: unknown[][] = [];

// Emptied in place, since the fakes and `reported` hold on to this very array.
beforeEach(() => {
  hostEvents.length = 0;
  const note =
    (operation: string) =>
    (...args: unknown[]) => {
      hostEvents.push([operation, ...args]);
    };
  NativeModules.OvAnalytics = {
    trackEvent: note('trackEvent'),
    trackDetailedEvent: note('trackDetailedEvent'),
  };
  NativeModules.Pendo = {
    setup: note('setup'),
    startSession: note('startSession'),
    track: note('track'),
  };
  // The fake digest shows its input, so an expected "digest of A-1" proves that the account number
  // was hashed before it left.
  NativeModules.sha256Lib = { sha256: async (text: string) => `digest of ${text}` };
});

afterEach(() => jest.restoreAllMocks());

describe('step moves', () => {
  // Sends one action through a new middleware and checks that it comes out unchanged and is passed
  // on once, whatever happens to the report. It returns the shared log itself, so several calls
  // within a test add up.
  const reported = (
    type: string,
    getStepMove: () => StepMove | null,
    brandName: string | undefined = 'Orvella',
  ) => {
    const state = { launch: { launchData: { ...testLaunchData, brandName } } } as RootState;
    const next = jest.fn(action => action);
    const action = { type };
    const middleware = createAnalyticsMiddleware([{ prefix: 'ISOT_CREATE_', getStepMove }]);
    const result = middleware({ getState: () => state, dispatch: jest.fn() })(next)(action);
    expect(result).toBe(action);
    expect(next).toHaveBeenCalledTimes(1);
    return hostEvents;
  };
  // Returns a function, because the middleware asks for the move only when a watched action
  // arrives.
  const move = (currentStep: string | null, targetStep: string | null) => () => ({
    transactionType: 'Exercise',
    currentStep,
    targetStep,
  });
  const NEXT = 'ISOT_CREATE_MOVE_TO_NEXT_STEP';
  const PRIOR = 'ISOT_CREATE_MOVE_TO_PRIOR_STEP';
  const detailed = (action: string, label: string) => [
    ['trackDetailedEvent', 'Transactions', action, label, {}],
  ];

  // Each row gives the action type, the current step, the target step and the expected log.
  // Forward moves report the target, backward ones the step left behind, both without the fund:
  // "STEP_SPF_ORDER|17" becomes "STEP_SPF_ORDER". A null target reports nothing. The last two rows
  // fail on the suffix and on the prefix.
  test.each([
    [
      NEXT,
      'RPC_SUBMIT',
      'STEP_COMPLETE',
      [['trackEvent', 'Transactions', 'Exercise Completed', {}]],
    ],
    [NEXT, 'RPC_VERIFY', 'RPC_VERIFY_ERROR', detailed('Exercise Error', 'RPC_VERIFY_ERROR')],
    [
      NEXT,
      'STEP_SPF_CHOOSE',
      'STEP_SPF_ORDER|17',
      detailed('Exercise Next Step', 'STEP_SPF_ORDER'),
    ],
    [NEXT, 'STEP_COMPLETE', null, []],
    [PRIOR, 'STEP_SPF_ORDER|17', 'STEP_A', detailed('Exercise Backtrack', 'STEP_SPF_ORDER')],
    [
      `${PRIOR}_DUE_TO_PASSWORD_FAILURE`,
      'RPC_SUBMIT',
      'STEP_A',
      detailed('Exercise Backtrack', 'RPC_SUBMIT'),
    ],
    [PRIOR, 'STEP_A', null, []],
    ['ISOT_CREATE_END', 'STEP_A', 'STEP_B', []],
    ['OTHER_MOVE_TO_NEXT_STEP', 'STEP_A', 'STEP_B', []],
  ])('%s from %s to %s', (type, current, target, events) => {
    expect(reported(type, move(current, target))).toEqual(events);
  });

  test('are not reported for another brand, without a running workflow, or after a failure', () => {
    reported(NEXT, move('STEP_A', 'STEP_B'), 'Zalbrook');
    reported(NEXT, () => null);
    reported(NEXT, () => ({ ...move('STEP_A', 'STEP_B')(), transactionType: '' }));
    // The middleware swallows this error; `reported` still checks that the action went through.
    reported(NEXT, () => {
      throw new Error('Missing launch');
    });
    expect(hostEvents).toEqual([]);
  });
});

// Four changes give three events: the second Dashboard repeats the open tab, while the last one
// follows Portfolio and counts again.
test('a tab is reported once until another one is opened', () => {
  const store = createAppStore();
  for (const tab of [DASHBOARD_TAB, DASHBOARD_TAB, PORTFOLIO_TAB, DASHBOARD_TAB]) {
    store.dispatch(onTabChange(tab));
  }
  expect(hostEvents).toEqual(
    ['Dashboard', 'Portfolio', 'Dashboard'].map(name => ['trackEvent', 'View Tab', name, {}]),
  );
});

test('the in-app analytics SDK starts only where the edition uses it', async () => {
  const loginResult = fakeLoginResultPtpApiVal();
  const ptps = loginResult.ptps.map(ptp => ({
    ...ptp,
    companyPK: 7,
    companyName: 'Acme',
    formattedAccountNumber: 'A-1',
  }));
  // The flag is off here, so no participant is kept and the tracked tab goes nowhere. This has to
  // run before the successful start, as nothing resets the participant afterwards.
  await setUpAndInitializePendo({ ...loginResult, ptps });
  trackEvent('DASHBOARD');
  expect(hostEvents).toEqual([]);

  jest.replaceProperty(brandConfiguration(), 'featureFlags', {
    ...brandConfiguration().featureFlags,
    pendoAnalytics: true,
  });
  // With the flag on, an empty list of participants still prevents the start.
  await setUpAndInitializePendo({ ...loginResult, ptps: [] });
  trackEvent('DASHBOARD');
  expect(hostEvents).toEqual([]);

  await setUpAndInitializePendo({ ...loginResult, ptps });
  trackEvent('DASHBOARD');
  // A single "track" shows that the two earlier ones were dropped, not queued. The company's key 7
  // arrives as the text "7".
  expect(hostEvents).toEqual([
    ['setup', '', { library: 'Other', navigation: null }],
    ['startSession', 'digest of A-1', '7', {}, { companyName: 'Acme' }],
    ['track', 'DASHBOARD', { onScreen: 'DASHBOARD', originallyLoggedInPtp: true }],
  ]);

  // Hashing now fails, yet the promise must resolve, so that whoever awaits the setup can go on.
  NativeModules.sha256Lib = undefined;
  await expect(setUpAndInitializePendo({ ...loginResult, ptps })).resolves.toBeUndefined();
});
