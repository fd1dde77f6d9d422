import { testLaunchData } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import { fakeLoginResultPtpApiVal, type LoginResultPtp } from '../core/session/loginResult';
import { setPtp } from '../core/session/ptpSlice';
import { createAppStore } from './appStore';

export const testAccount = (more: Partial<LoginResultPtp> = {}): LoginResultPtp => ({
  ...fakeLoginResultPtpApiVal().ptps[0]!,
  employeePK: '1',
  ...more,
});

/** The store of a session that has an account in view. */
export const createTestStore = (account = testAccount()) => {
  const store = createAppStore();
  store.dispatch(setLaunchData(testLaunchData));
  store.dispatch(setPtp(account));
  return store;
};
