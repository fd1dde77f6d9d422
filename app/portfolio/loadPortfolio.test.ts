/*
 * Runs the portfolio loads against a test service and a real store, and checks both the requests
 * sent and the state left behind. The main concerns are which loads are skipped when data is
 * already there, how one answer fills several slices, and what a failure or a late answer may
 * overwrite. Many tests queue their answers and take one for each request, so the order of the
 * dispatches matters.
 */
import { brandConfiguration } from '../core/brand/brandConfiguration';
import { json, settle, signIn, startTestService } from '../core/net/testService';
import { loadUnseen } from '../core/store/unseenLoads';
import { createTestStore } from '../start/testStore';
import { loadPortfolio } from './loadPortfolio';
import { setDisplayCurrency } from './portfolioActions';
import {
  getPortfolioTotalsAndRetailAccounts,
  getPortfolioTotalsAndRetailAccountsIfNeeded,
  getRetailAccounts,
} from './portfolioTotalsActions';
import { getRetailAccountEvents, zbGetRetailAccounts } from './retail/retailAccountsActions';
import {
  selectZBRetailAccounts,
  selectZBRetailAccountsRequest,
} from './retail/retailAccountsSlice';
import { testRetailAccount, usd } from './testPortfolio';

beforeEach(() => signIn());

const totals = { availableValue: usd('40'), totalValue: usd('100') };
const account = testRetailAccount();
/**
 * Wraps the fields as a GraphQL answer; null stands for an answer without a portfolio.
 */
const portfolio = (fields: object | null) => json(200, { data: { portfolio: fields } });

// Also puts back the feature flag that one test replaces, so the later tests see the accounts
// again.
afterEach(() => jest.restoreAllMocks());

// Every path other than GraphQL answers with an empty object. That is enough for the savings plans
// to count as loaded, but not for the firm's account list.
test('a first load takes what is there, a refresh asks for everything', async () => {
  const { requests } = startTestService(({ path }) =>
    path.includes('graphql') ? portfolio({ ...totals, retailAccounts: [account] }) : json(200, {}),
  );
  // Emptying the log with splice makes each call return only the requests sent since the last one.
  // A set is compared because the loads run side by side and their order does not matter.
  const asked = () => new Set(requests.splice(0).map(({ path }) => path.split('/').at(-1)));
  const everything = new Set(['1', 'graphql', 'savings-plans', 'retail-accounts']);
  const store = createTestStore();
  store.dispatch(loadPortfolio());
  await settle();
  expect(asked()).toEqual(everything);

  store.dispatch(loadPortfolio());
  await settle();
  // The accounts at the firm could not be read, and are asked for again.
  expect(asked()).toEqual(new Set(['1', 'retail-accounts']));

  store.dispatch(loadPortfolio(true));
  await settle();
  expect(asked()).toEqual(everything);

  // A new display currency drops the accounts already loaded.
  store.dispatch(setDisplayCurrency('1', 'EUR'));
  expect(store.getState().portwayAccounts.data).toBeUndefined();
});

// Totals decide whether the answer is usable. With them, null accounts become an empty list;
// without them, or with errors beside them, the request fails and neither accounts nor a segment
// are stored.
test.each([
  ['both', portfolio({ ...totals, retailAccounts: null }), totals, []],
  ['no portfolio', portfolio(null), undefined, undefined],
  ['an empty one', portfolio({}), undefined, undefined],
  ['errors', json(200, { data: { portfolio: totals }, errors: [{}] }), undefined, undefined],
])('totals and accounts of one answer: %s', async (_, answer, expectedTotals, accounts) => {
  startTestService(() => answer);
  const store = createTestStore();
  await store.dispatch(getPortfolioTotalsAndRetailAccounts());
  const { portfolioTotals, portwayAccounts, portfolioSegments } = store.getState();
  expect(portfolioTotals.error).toBe(!expectedTotals);
  expect(portfolioTotals.data?.totalValue).toEqual(expectedTotals?.totalValue);
  expect(portwayAccounts.data).toEqual(accounts);
  expect(portfolioSegments.portfolioSegments).toHaveLength(expectedTotals ? 1 : 0);
});

// The accounts come first, so the conditional load asks for the totals alone: the second request
// body must not mention retailAccounts. The third answer fails the accounts, and the totals must
// survive it.
test('only the missing part is loaded, and its failure leaves the other alone', async () => {
  const answers = [portfolio({ retailAccounts: [account] }), portfolio(totals), json(500)];
  const { requests } = startTestService(() => answers.shift()!);
  const store = createTestStore();
  await store.dispatch(getRetailAccounts());
  await store.dispatch(getPortfolioTotalsAndRetailAccountsIfNeeded());
  expect(requests.map(({ body }) => body?.includes('retailAccounts'))).toEqual([true, false]);

  await store.dispatch(getRetailAccounts());
  expect(store.getState().portwayAccounts.error).toBe(true);
  expect(store.getState().portfolioTotals.data).toEqual(totals);
});

// With the feature off, the accounts action sends nothing and must not leave its slice refreshing.
// The combined action still sends its one request, but without the accounts part.
test('an edition without accounts at the firm never asks for them', async () => {
  jest.replaceProperty(brandConfiguration().featureFlags, 'zalbrookPortway', false);
  const { requests } = startTestService(() => portfolio(totals));
  const store = createTestStore();
  await store.dispatch(getRetailAccounts());
  await store.dispatch(getPortfolioTotalsAndRetailAccounts());
  expect(requests.map(({ body }) => body?.includes('retailAccounts'))).toEqual([false]);
  expect(store.getState().portwayAccounts).toMatchObject({ data: undefined, isRefreshing: false });
});

/**
 * An account with a null number and a balance given as text must still be listed.
 */
const list = { data: { accounts: [{ ...account, accountNumber: null, balance: '5 USD' }] } };

// The second answer decides: a 404 means that there are no accounts, which empties the list
// without an error. After a refusal or an answer without a list, the request reports an error
// while the selector still returns one account.
test.each([
  ['none left', json(404), { error: false, data: undefined }, 0],
  ['a refusal', json(422, list), { error: true, data: undefined }, 1],
  ['an answer without the list', json(200, {}), { error: true, data: undefined }, 1],
])('the accounts that the firm lists, then %s', async (_, answer, request, count) => {
  const answers = [json(200, list), answer];
  startTestService(() => answers.shift()!);
  const store = createTestStore();
  await store.dispatch(zbGetRetailAccounts());
  expect(selectZBRetailAccounts(store.getState())).toHaveLength(1);

  await store.dispatch(zbGetRetailAccounts());
  expect(selectZBRetailAccountsRequest(store.getState())).toMatchObject(request);
  expect(selectZBRetailAccounts(store.getState())).toHaveLength(count);
});

// The first failure sets the error; the 404 has to clear it even though it arrives in a load that
// the user does not see.
test('who has no accounts at the firm any more is not told of an error, after an unseen load either', async () => {
  const answers = [json(500), json(404)];
  startTestService(() => answers.shift()!);
  const store = createTestStore();
  await store.dispatch(zbGetRetailAccounts());
  expect(selectZBRetailAccountsRequest(store.getState()).error).toBe(true);
  await loadUnseen(() => store.dispatch(zbGetRetailAccounts()));
  expect(selectZBRetailAccountsRequest(store.getState()).error).toBe(false);
});

// The answer for the first account is held back until the second has been stored. Settling in
// between makes sure that the first request has reached the service, so that its resolver exists
// when it is called at the end.
test('events that come late never show under another account', async () => {
  const eventsOf = (title: string) =>
    json(200, { data: { retailAccount: { pastEvents: [{ title, details: '', date: '' }] } } });
  let answerFirst: ((answer: Response) => void) | undefined;
  startTestService(({ body }) =>
    body?.includes('"first"')
      ? new Promise<Response>(resolve => {
          answerFirst = resolve;
        })
      : eventsOf('of the second'),
  );
  const store = createTestStore();
  const first = store.dispatch(getRetailAccountEvents('first'));
  await settle();
  await store.dispatch(getRetailAccountEvents('second'));
  answerFirst?.(eventsOf('of the first'));
  await first;
  expect(store.getState().retailAccountEvents.data).toMatchObject([
    { title: 'of the second', eventType: 'PAST' },
  ]);
});
