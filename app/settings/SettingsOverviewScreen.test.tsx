import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setLaunchData } from '../core/session/launchSlice';
import type { LoginResultPtp } from '../core/session/loginResult';
import { createTestStore, testAccount } from '../start/testStore';
import { SettingsOverviewScreen } from './SettingsOverviewScreen';

const ROWS = ['Switch Account', 'Portfolio Currency', 'Notifications'];

test.each<[string, number, Partial<LoginResultPtp>, readonly string[]]>([
  ['an open company', 2, { pushNotificationsAllowed: 'ALLOWED' }, ROWS],
  ['somebody with a single account', 1, { pushNotificationsAllowed: 'NOT_ALLOWED' }, ROWS.slice(1)],
  [
    'a company that allows neither currencies nor notifications',
    2,
    { allowedToChangeDisplayCurrency: false, pushNotificationsAllowed: 'DISABLED' },
    ['Switch Account'],
  ],
])('the settings of %s', (_, count, more, rows) => {
  const account = testAccount(more);
  const store = createTestStore(account);
  const { launchData } = store.getState().launch;
  store.dispatch(setLaunchData({ ...launchData!, allLinkedPtps: Array(count).fill(account) }));
  render(
    <Provider store={store}>
      <SettingsOverviewScreen />
    </Provider>,
  );
  expect(ROWS.filter(row => screen.queryByText(row))).toEqual(rows);
});
