import { json, signIn, startTestService, tokenAnswer } from '../core/net/testService';
import { selectDisplayCurrency } from '../portfolio/portfolioSlice';
import { createTestStore } from '../start/testStore';
import { changePortfolioCurrency } from './changePortfolioCurrency';

test.each([
  [200, 'EUR'],
  [422, undefined],
  [500, undefined],
])('an answer %i leaves the currency at %s', async (status, currency) => {
  startTestService(
    () => json(status),
    () => tokenAnswer('new'),
  );
  signIn();
  const store = createTestStore();

  await store.dispatch(changePortfolioCurrency('1', 'EUR')).catch(() => {});
  expect(selectDisplayCurrency(store.getState())).toBe(currency);
});
