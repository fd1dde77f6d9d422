import { Alert } from 'react-native';

import { getJwt } from '../../core/net/accessToken';
import { json, settle, signIn, startTestService, tokenAnswer } from '../../core/net/testService';
import { setPtp } from '../../core/session/ptpSlice';
import { setDisplayCurrency } from '../../portfolio/portfolioActions';
import { selectDisplayCurrency } from '../../portfolio/portfolioSlice';
import { getPortfolioTotals } from '../../portfolio/portfolioTotalsActions';
import { createTestStore, testAccount } from '../../start/testStore';
import { changePortfolioCurrency, choosePortfolioCurrency } from './changePortfolioCurrency';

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

test.each<[Currency, Currency]>([
  ['USD', 'EUR'],
  ['EUR', undefined],
  [undefined, 'EUR'],
])(
  'a change from %s to %s, confirmed once another account is in view, waits for its own',
  async (before, chosen) => {
    const store = createTestStore();
    store.dispatch(setDisplayCurrency('1', before));
    const leaveAccount = () => {
      store.dispatch(setPtp(testAccount({ employeePK: '2' })));
      return json(200);
    };
    serve(chosen, leaveAccount, () => tokenAnswer('of the first account'));
    signIn('of the second account');

    await store.dispatch(changePortfolioCurrency('1', chosen));
    expect(getJwt()).toBe('of the second account');
    expect(selectDisplayCurrency(store.getState())).toBeUndefined();

    store.dispatch(setPtp(testAccount()));
    await store.dispatch(getPortfolioTotals());
    expect(selectDisplayCurrency(store.getState())).toBe(chosen);
  },
);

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

  // Unless it has taken them over in the other order.
  serve('EUR', breakLine);
  await store.dispatch(getPortfolioTotals());
  expect(selectDisplayCurrency(store.getState())).toBe('EUR');
});

type Answer = () => Response | Promise<Response>;

const breakLine = () => Promise.reject(new Error('The line broke'));

/** Has totals in the currency that it knows, or else in dollars, which are the company's. */
const serve = (
  currency: string | undefined,
  answerChoice: Answer,
  answerRenewal: Answer = breakLine,
) => {
  const totalValue = { amount: '1', currency: currency ?? 'USD' };
  return startTestService(
    ({ path }) =>
      path.includes('graphql')
        ? json(200, { data: { portfolio: { totalValue } } })
        : answerChoice(),
    answerRenewal,
  );
};

type Currency = string | undefined;

test.each<[string, Answer, Currency, Currency, Currency, Currency, boolean]>([
  ['whose answer was lost', breakLine, 'USD', 'EUR', 'EUR', 'EUR', false],
  ['that was answered out of order', () => json(500), 'USD', 'EUR', 'EUR', 'EUR', true],
  ['without a token that knows of it', () => json(200), 'USD', 'EUR', 'EUR', 'EUR', false],
  ['that never arrived', breakLine, 'EUR', 'GBP', 'EUR', 'EUR', true],
  ['of the first currency', breakLine, undefined, 'EUR', 'EUR', 'EUR', false],
  ['of a first one that never arrived', breakLine, undefined, 'EUR', undefined, undefined, true],
  ['of no currency', breakLine, 'EUR', undefined, undefined, undefined, false],
])(
  'the totals tell what has come of a choice %s',
  async (_, answer, before, chosen, held, shown, isTold) => {
    const alert = jest.spyOn(Alert, 'alert').mockReset();
    signIn();
    serve(held, answer);
    const store = createTestStore();
    store.dispatch(setDisplayCurrency('1', before));
    await store.dispatch(choosePortfolioCurrency('1', chosen)).catch(() => {});
    expect(selectDisplayCurrency(store.getState())).toBe(shown);
    expect(alert).toHaveBeenCalledTimes(isTold ? 1 : 0);
  },
);

test('a failure is not told to another account', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  signIn();
  const store = createTestStore();
  startTestService(() => {
    store.dispatch(setPtp(testAccount({ employeePK: '2' })));
    return json(500);
  });
  await expect(store.dispatch(choosePortfolioCurrency('1', 'EUR'))).rejects.toBeDefined();
  expect(alert).not.toHaveBeenCalled();
});

test('a choice that the service takes over late holds, but a lost one does not undo a later one of none', async () => {
  signIn();
  const store = createTestStore();
  const show = async () => {
    await store.dispatch(getPortfolioTotals());
    return selectDisplayCurrency(store.getState());
  };
  store.dispatch(setDisplayCurrency('1', 'USD'));
  serve('USD', breakLine);
  await expect(store.dispatch(changePortfolioCurrency('1', 'EUR'))).rejects.toBeDefined();
  expect(await show()).toBe('USD');

  const confirm = (currency: string | undefined, held: string | undefined) => {
    serve(
      held,
      () => json(200),
      () => tokenAnswer('with the currency'),
    );
    return store.dispatch(changePortfolioCurrency('1', currency));
  };
  await confirm('GBP', 'EUR');
  // What another account holds is not in doubt.
  store.dispatch(setPtp(testAccount({ employeePK: '2' })));
  expect(await show()).toBeUndefined();
  store.dispatch(setPtp(testAccount()));
  expect(await show()).toBe('EUR');

  // Without a choice totals come in dollars, too: these tell nothing of the lost one.
  serve('EUR', breakLine);
  await expect(store.dispatch(changePortfolioCurrency('1', 'USD'))).rejects.toBeDefined();
  await confirm(undefined, undefined);
  expect(await show()).toBeUndefined();
});
