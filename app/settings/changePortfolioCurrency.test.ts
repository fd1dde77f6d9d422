import {
  json,
  signIn,
  startTestService,
  testLaunchData,
  tokenAnswer,
} from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import { setPtp } from '../core/session/ptpSlice';
import { selectDisplayCurrency } from '../portfolio/portfolioSlice';
import { createAppStore } from '../start/appStore';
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
  const store = createAppStore();
  store.dispatch(setLaunchData(testLaunchData));
  store.dispatch(setPtp({ ...testLaunchData.loginResult.ptps[0]!, employeePK: '1' }));

  await store.dispatch(changePortfolioCurrency('1', 'EUR')).catch(() => {});
  expect(selectDisplayCurrency(store.getState())).toBe(currency);
});
