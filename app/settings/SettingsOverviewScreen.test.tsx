import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

import { setBrand } from '../core/brand/brandIdentity';
import { json, settle, signIn, startTestService } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import type { LoginResultPtp } from '../core/session/loginResult';
import { createTestStore, testAccount } from '../start/testStore';
import { SettingsOverviewScreen } from './SettingsOverviewScreen';
import type { SettingsOverview } from './settingsSlice';

afterEach(() => {
  jest.restoreAllMocks();
  setBrand('Orvella');
});

const ROWS = [
  'Switch Account',
  'APP SETTINGS',
  'Portfolio Currency',
  'Bank Accounts',
  'Notifications',
  'Learning Center',
  'Account Documents',
  'General Disclosures',
];
const DOCUMENTS = ROWS.slice(-2);

const show = async (account: LoginResultPtp, linked: number, answer: () => Response) => {
  startTestService(answer);
  signIn();
  const store = createTestStore(account);
  const { launchData } = store.getState().launch;
  store.dispatch(setLaunchData({ ...launchData!, allLinkedPtps: Array(linked).fill(account) }));
  render(
    <Provider store={store}>
      <SettingsOverviewScreen />
    </Provider>,
  );
  await act(settle);
};

interface Case {
  readonly os?: 'android';
  readonly brand?: string;
  readonly linked?: number;
  readonly account?: Partial<LoginResultPtp>;
  readonly overview?: SettingsOverview;
}

test.each<[string, Case, readonly string[]]>([
  [
    'an open company',
    { linked: 2, overview: { showBankAccounts: true } },
    [...ROWS.slice(0, 5), ...DOCUMENTS],
  ],
  [
    'a company that allows nothing',
    {
      account: { allowedToChangeDisplayCurrency: false, pushNotificationsAllowed: 'DISABLED' },
      overview: { showBankAccounts: false },
    },
    DOCUMENTS,
  ],
  [
    'the maker',
    { brand: 'Zalbrook', account: { pushNotificationsAllowed: 'DISABLED' } },
    ['APP SETTINGS', 'Portfolio Currency', 'Learning Center', ...DOCUMENTS],
  ],
  [
    'the maker, in an edition without its pages and without bank accounts',
    { os: 'android', brand: 'Zalbrook', overview: { showBankAccounts: true } },
    ['APP SETTINGS', 'Portfolio Currency', 'Notifications', ...DOCUMENTS],
  ],
])('the settings of %s', async (_, { os, brand, linked = 1, account, overview = {} }, rows) => {
  if (os) {
    jest.replaceProperty(Platform, 'OS', os);
  }
  setBrand(brand ?? 'Orvella');
  await show(testAccount(account), linked, () => json(200, overview));

  expect(ROWS.filter(row => screen.queryByText(row))).toEqual(rows);
});

test('without an answer there is a text in place of the settings', async () => {
  await show(testAccount(), 1, () => json(500));

  expect(screen.getByText(/^There was an error processing your request/)).toBeTruthy();
});
