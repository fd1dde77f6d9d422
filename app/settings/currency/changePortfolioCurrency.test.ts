import * as clock from '../../core/device/clock';
import { getJwt } from '../../core/net/accessToken';
import { json, settle, signIn, startTestService, tokenAnswer } from '../../core/net/testService';
import { setLaunchData } from '../../core/session/launchSlice';
import { setPtp } from '../../core/session/ptpSlice';
import { setDisplayCurrency } from '../../portfolio/portfolioActions';
import { selectDisplayCurrency } from '../../portfolio/portfolioSlice';
import { getPortfolioTotals } from '../../portfolio/portfolioTotalsActions';
import { portfolioTotalsDataReducer } from '../../portfolio/portfolioTotalsSlice';
import { createTestStore, testAccount } from '../../start/testStore';
import { changePortfolioCurrency } from './changePortfolioCurrency';

test.each([
  [200, 'EUR'],
  [422, undefined],
  [500, undefined],
])('an answer %i leaves the currency at %s', async (status, currency) => {
  startTestService(
    () => json(status),
    () => tokenAnswer('with the currency'),
  );
  signIn('old');
  const store = createTestStore();

  await store.dispatch(changePortfolioCurrency('1', 'EUR')).catch(() => {});
  expect(selectDisplayCurrency(store.getState())).toBe(currency);
  expect(getJwt()).toBe(currency ? 'with the currency' : 'old');
});

test('confirmed once another account is in view, the currency waits for its own', async () => {
  const store = createTestStore();
  const { launchData } = store.getState().launch;
  const ptps = [testAccount(), testAccount({ employeePK: '2' })];
  store.dispatch(setLaunchData({ ...launchData!, allLinkedPtps: ptps }));
  startTestService(
    () => {
      store.dispatch(setPtp(ptps[1]!));
      return json(200);
    },
    () => tokenAnswer('of the first account'),
  );
  signIn('of the second account');

  await store.dispatch(changePortfolioCurrency('1', 'EUR'));
  const { launch, portfolio } = store.getState();
  expect(getJwt()).toBe('of the second account');
  expect(portfolio.displayCurrencies).toEqual({});
  expect(
    launch.launchData?.allLinkedPtps.map(({ defaultDisplayCurrency }) => defaultDisplayCurrency),
  ).toEqual(['EUR', 'USD']);
});

test('of two quick choices the last one holds, though the first is confirmed last', async () => {
  const confirmations: (() => void)[] = [];
  startTestService(
    () => new Promise(resolve => confirmations.push(() => resolve(json(200)))),
    () => tokenAnswer('with the currency'),
  );
  signIn();
  const store = createTestStore();

  const changes = ['EUR', 'CAD'].map(code => store.dispatch(changePortfolioCurrency('1', code)));
  await settle();
  for (const confirm of confirmations.reverse()) {
    confirm();
    await settle();
  }
  await Promise.all(changes);
  expect(selectDisplayCurrency(store.getState())).toBe('CAD');
});

const breakLine = (): Response | Promise<never> => Promise.reject(new Error('The line broke'));
const succeed = () => json(200);

test.each([
  ['euros that the service has taken over unheard', breakLine, []],
  ['euros that it takes over after pounds', breakLine, ['GBP']],
  ['euros without a token that knows of them', succeed, []],
])('amounts come in the currency that the app shows: %s', async (_, firstAnswer, laterChoices) => {
  let atService = 'USD';
  let answer = firstAnswer;
  const lostTokens = firstAnswer === succeed ? [breakLine, breakLine] : [];
  const { requests } = startTestService(
    ({ path, body }) => {
      if (path.includes('graphql')) {
        const portfolio = { totalValue: { amount: '1', currency: atService } };
        return json(200, { data: { portfolio } });
      }
      atService = JSON.parse(body ?? 'null');
      return answer();
    },
    () => lostTokens.shift()?.() ?? tokenAnswer('with the currency'),
  );
  signIn();
  const store = createTestStore();
  store.dispatch(setDisplayCurrency('1', 'USD'));
  await expect(store.dispatch(changePortfolioCurrency('1', 'EUR'))).rejects.toBeDefined();
  answer = () => json(200);
  for (const code of laterChoices) {
    await store.dispatch(changePortfolioCurrency('1', code));
  }
  atService = 'EUR';

  await Promise.all([store.dispatch(getPortfolioTotals()), store.dispatch(getPortfolioTotals())]);
  expect(store.getState().portfolioTotals.data?.totalValue?.currency).toBe(
    selectDisplayCurrency(store.getState()),
  );

  // Another account may not be allowed to choose one.
  store.dispatch(setPtp(testAccount({ employeePK: '2' })));
  await store.dispatch(getPortfolioTotals());
  expect(requests.filter(({ path }) => path.includes('/2/'))).toEqual([]);
  store.dispatch(setPtp(testAccount()));

  // The service takes none now: amounts come all the same.
  answer = () => json(422);
  store.dispatch(portfolioTotalsDataReducer.resetAction());
  await store.dispatch(getPortfolioTotals());
  expect(store.getState().portfolioTotals.data).toBeDefined();

  // What was lost can no longer arrive, so it is told once more, and then no more.
  answer = () => json(200);
  jest.spyOn(clock, 'uptime').mockReturnValue(clock.uptime() + 600_000);
  await store.dispatch(getPortfolioTotals());
  const told = requests.length;
  await store.dispatch(getPortfolioTotals());
  expect(requests.slice(told).map(({ path }) => path)).toEqual(['/graphql']);
});

test('amounts wait a moment only for a service that does not answer', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const answers = [breakLine];
  startTestService(({ path }) =>
    path.includes('graphql')
      ? json(200, { data: { portfolio: { totalValue: { amount: '1', currency: 'USD' } } } })
      : (answers.shift()?.() ?? new Promise(() => {})),
  );
  signIn();
  const store = createTestStore();
  await expect(store.dispatch(changePortfolioCurrency('1', 'EUR'))).rejects.toBeDefined();
  void store.dispatch(getPortfolioTotals());
  await jest.advanceTimersByTimeAsync(10_000);
  await settle();
  expect(store.getState().portfolioTotals.data).toBeDefined();
});
