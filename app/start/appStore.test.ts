/*
 * Runs the real store with its middleware through changes of account, currency and session, to pin
 * down which late answers may still reach a slice. Most tests start work, let it pause at an
 * await, change the state meanwhile and then look at what the resumed work could write or read.
 * Work is held to the account and currency it began under, or to the session alone when
 * forWholeSession wraps it. Logout ends both kinds.
 */
import { otherLaunchData, testLaunchData } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import { LOGOUT_ACTION } from '../core/session/logout';
import { clearPtp, setPtp } from '../core/session/ptpSlice';
import { forWholeSession } from '../core/store/actionFunctions';
import { SUCCESS } from '../core/store/rpcData';
import type { AppThunk } from '../core/store/types';
import {
  portfolioModelRequest,
  portfolioYearlySummaryRequest,
} from '../dashboard/charts/barChartsSlice';
import { portfolioSummaryRequest } from '../dashboard/dashboardSlice';
import type { TasksAnswer } from '../messages/notificationsApi';
import { tasksRequest } from '../messages/notificationsSlice';
import { setDisplayCurrency } from '../portfolio/portfolioActions';
import type { PortfolioTotals } from '../portfolio/portfolioQueries';
import type { PortfolioSummary } from '../portfolio/portfolioRecords';
import { setPortfolioSegments } from '../portfolio/portfolioSegmentsSlice';
import { RPC_PORTFOLIO_SUMMARY } from '../portfolio/portfolioSlice';
import { portfolioTotalsRequest } from '../portfolio/portfolioTotalsSlice';
import {
  retailAccountsRequest,
  zbRetailAccountsRequest,
} from '../portfolio/retail/retailAccountsSlice';
import { RPC_SAYE_CONTRACT } from '../portfolio/saye/sayeContractSlice';
import { setHasHigherAccess } from '../security/authSlice';
import { createAppStore } from './appStore';
import { initialAppState } from './rootReducer';
import { testAccount } from './testStore';

const account = (employeePK: string) => testAccount({ employeePK });
const launchData = { ...testLaunchData, allLinkedPtps: [account('1'), account('2')] };

/**
 * Account 1 is in view with USD, while account 2 waits with EUR. The launch data matters to every
 * test that expects an answer to land: without it the logout guard strips RESPONSE_ actions.
 */
const signedInStore = () => {
  const store = createAppStore();
  store.dispatch(setLaunchData(launchData));
  store.dispatch(setDisplayCurrency('1', 'USD'));
  store.dispatch(setDisplayCurrency('2', 'EUR'));
  store.dispatch(setPtp(account('1')));
  return store;
};

const lateSummary: PortfolioSummary = {
  ptpSummaryConfigType: 'VALUE_ONLY',
  valuationsVisible: true,
  simpleFundInfos: [],
};
const lateTasks: TasksAnswer = { data: [] };
const totals: PortfolioTotals = { totalValue: { amount: '1', currency: 'USD' } };

/** A load whose answers come when the test says so. */
const slowLoad = () => {
  // Only a placeholder for the type checker: the Promise constructor runs its callback at once, so
  // the resolver has taken its place before slowLoad returns.
  let answer = () => {};
  const answered = new Promise<void>(resolve => {
    answer = resolve;
  });
  const load = (): AppThunk<Promise<void>> => async dispatch => {
    dispatch(portfolioSummaryRequest.requestAction());
    dispatch(tasksRequest.requestAction());
    await answered;
    dispatch(portfolioSummaryRequest.responseAction(lateSummary));
    dispatch(tasksRequest.responseAction(lateTasks));
  };
  return { load, answer };
};

// Each row gives a change and what may be left in the slices after it. A key that is left out
// reads as undefined, so the row then demands an empty slice. A new currency costs the summary,
// which holds valuations, but not the tasks.
test.each<[string, AppThunk, { summary?: PortfolioSummary; tasks?: TasksAnswer }]>([
  ['nothing changed', () => {}, { summary: lateSummary, tasks: lateTasks }],
  ['another account is in view', dispatch => dispatch(setPtp(account('2'))), {}],
  ['no account is in view', dispatch => dispatch(clearPtp()), {}],
  [
    'the display currency changed',
    dispatch => dispatch(setDisplayCurrency('1', 'CAD')),
    { tasks: lateTasks },
  ],
  [
    'another participant signed in',
    dispatch => {
      dispatch(LOGOUT_ACTION);
      dispatch(setLaunchData(otherLaunchData));
      // The second participant's account also has the key '1', so comparing account keys alone
      // would let the first one's answers in.
      dispatch(setPtp(account('1')));
    },
    {},
  ],
])('an answer that comes when %s', async (_, change, { summary, tasks }) => {
  const store = signedInStore();
  const { load, answer } = slowLoad();
  // A load belongs to its account, also when work for the whole session begins it.
  const loaded = store.dispatch(forWholeSession(dispatch => dispatch(load())));
  // As the participant does it: from a turn of its own.
  await Promise.resolve();
  store.dispatch(change);
  answer();
  // Waiting for the load to end gives both answers their chance to arrive; an empty slice then
  // means that they were refused, not that they are still under way.
  await loaded;

  const { dashboard, notifications } = store.getState();
  expect(dashboard.rawData.portfolioSummary.data).toBe(summary);
  // Holds for the refused answers too: dropping one may not leave the summary marked as
  // refreshing.
  expect(dashboard.rawData.portfolioSummary.isRefreshing).toBe(false);
  expect(notifications.rawData.tasks.data).toBe(tasks);
});

// The counterpart of the test above: there the change comes from outside and makes the load stale,
// here the load makes it itself, and its answer after the await must still land.
test.each<[string, AppThunk]>([
  ['account', dispatch => dispatch(setPtp(account('2')))],
  ['display currency', dispatch => dispatch(setDisplayCurrency('1', 'CAD'))],
])('a load that itself brings in another %s goes on with it', async (_, change) => {
  const store = signedInStore();
  await store.dispatch<Promise<void>>(async dispatch => {
    dispatch(change);
    await Promise.resolve();
    dispatch(portfolioTotalsRequest.responseAction(totals));
  });
  expect(store.getState().portfolioTotals.data).toBe(totals);
});

test('no amount outlives its display currency, nor comes in later', async () => {
  const record = { rpcActionType: SUCCESS, key: '1', payload: {} };
  const amounts = [
    { type: RPC_PORTFOLIO_SUMMARY, ...record },
    { type: RPC_SAYE_CONTRACT, ...record },
    portfolioSummaryRequest.responseAction(lateSummary),
    portfolioTotalsRequest.responseAction(totals),
    portfolioYearlySummaryRequest.responseAction({}),
    portfolioModelRequest.responseAction({}),
    setPortfolioSegments({ availableValue: totals.totalValue }),
    retailAccountsRequest.responseAction([]),
    zbRetailAccountsRequest.responseAction({ data: { accounts: [] } }),
  ];
  // Two stores with the same start. Only the first ever receives amounts, before and after the
  // change of currency, so equal states at the end prove that no slice kept a trace. An amount
  // added to the app belongs in the list above.
  const [store, empty] = [signedInStore(), signedInStore()];
  amounts.forEach(store.dispatch);
  // Begins under USD and stops at the await. The change to CAD below runs in the same turn, so the
  // amounts are dispatched again only once the currency is another.
  const loaded = store.dispatch<Promise<void>>(async dispatch => {
    await Promise.resolve();
    amounts.forEach(amount => dispatch(amount));
  });
  store.dispatch(setDisplayCurrency('1', 'CAD'));
  await loaded;

  empty.dispatch(setDisplayCurrency('1', 'CAD'));
  expect(store.getState()).toEqual(empty.getState());
});

test('work that goes on after its session finds nobody signed in', async () => {
  const store = signedInStore();
  const found = store.dispatch(
    forWholeSession(async (_dispatch, getState) => {
      // Without this pause getState would be called before the logout and find the first session
      // still there.
      await Promise.resolve();
      return getState();
    }),
  );
  store.dispatch(LOGOUT_ACTION);
  store.dispatch(setLaunchData(otherLaunchData));
  // By now another participant has signed in, yet the old work is given the initial state, the
  // very same object, and can't read the newcomer's data.
  expect(await found).toBe(initialAppState);
});

test('work for the whole session outlives a change of account, but not the session', async () => {
  const store = signedInStore();
  const answerLater = forWholeSession<Promise<void>>(async dispatch => {
    await Promise.resolve();
    dispatch(setHasHigherAccess(false));
  });

  // Started from within an ordinary thunk, the work still counts as the session's, so the change
  // to account 2 doesn't stop it and the flag turns false.
  const first = store.dispatch(dispatch => dispatch(answerLater));
  store.dispatch(setPtp(account('2')));
  await first;
  expect(store.getState().auth.hasHigherAccess).toBe(false);

  const second = store.dispatch(answerLater);
  store.dispatch(LOGOUT_ACTION);
  await second;
  // The logout has put the flag back from false to its initial true. Had the late action got
  // through, it would be false again.
  expect(store.getState().auth.hasHigherAccess).toBe(true);
});

test('another account starts afresh; what belongs to the session stays', () => {
  const store = signedInStore();
  store.dispatch(portfolioTotalsRequest.responseAction(totals));
  store.dispatch(setHasHigherAccess(false));
  store.dispatch(setPtp(account('2')));

  const { portfolioTotals, portfolio, auth, launch, ptp } = store.getState();
  expect(portfolioTotals.data).toBeUndefined();
  // The currencies of both accounts stay, although the totals of account 1 are gone: the choice is
  // kept per account key.
  expect(portfolio.displayCurrencies).toEqual({ 1: 'USD', 2: 'EUR' });
  expect(auth.hasHigherAccess).toBe(false);
  expect(launch.launchData?.loginResult).toBe(launchData.loginResult);
  expect(ptp.employeePK).toBe('2');
});

test('a logout returns every slice to its initial value and keeps late answers out', () => {
  const store = signedInStore();
  store.dispatch(portfolioTotalsRequest.responseAction(totals));
  store.dispatch(LOGOUT_ACTION);
  // Dispatched straight to the store and not from a thunk, so it is the logout guard that has to
  // empty this answer.
  store.dispatch(portfolioTotalsRequest.responseAction(totals));

  expect(store.getState()).toEqual(initialAppState);

  // An error still gets through after the logout, because the guard holds back only types that
  // begin with RESPONSE_.
  store.dispatch(portfolioTotalsRequest.errorAction('no answer'));
  expect(store.getState().portfolioTotals.errorText).toBe('no answer');
});

test('a failure behind the store never reaches who dispatches, but shows while developing', () => {
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createAppStore();
  const failure = new Error('A screen failed');
  // Redux calls its subscribers after the reducer has run. The throw therefore comes too late to
  // undo the change, which is why the flag is false below although dispatch gave back undefined.
  store.subscribe(() => {
    throw failure;
  });

  expect(store.dispatch(setHasHigherAccess(false))).toBeUndefined();
  expect(store.getState().auth.hasHigherAccess).toBe(false);
  expect(reported.mock.calls).toEqual([[failure]]);
  // JSON.parse returns any, which lets null past the compiler. The guard turns it away before
  // Redux, which throws on anything but a plain object.
  expect(store.dispatch(JSON.parse('null'))).toBeUndefined();
  reported.mockRestore();
});
