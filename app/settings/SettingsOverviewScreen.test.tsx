/*
 * Renders the settings overview against a test service and checks which of the known row labels
 * appear. Each case of the table becomes a brand, perhaps a platform, an account and two answers:
 * one for the tax certificates path, one for any other request. `show` then signs in, builds the
 * store, renders and waits until the answers have arrived. Brand and platform lie outside the
 * store, so they are set before rendering and put back after each test.
 */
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

// Restoring the mocks also undoes `jest.replaceProperty` on `Platform`. The brand is no mock and
// has to be set back by hand, or the next test would start with the brand of the last.
afterEach(() => {
  jest.restoreAllMocks();
  setBrand('Orvella');
});

/**
 * The order matters: the cases cut this list by position, and the check compares in the same
 * order. `slice(0, 6)` runs from "Switch Account" to "Notifications" and so leaves out "Learning
 * Center".
 */
const ROWS = [
  'Switch Account',
  'APP SETTINGS',
  'Portfolio Currency',
  'Tax Certification',
  'Bank Accounts',
  'Notifications',
  'Learning Center',
  'Account Documents',
  'General Disclosures',
];
const DOCUMENTS = ROWS.slice(-2);

const CERTIFICATES = 'rest/participant/v3/tax-certificates';

const show = async (
  account: LoginResultPtp,
  linked: number,
  answer: (path: string) => Response,
) => {
  startTestService(({ path }) => answer(path));
  signIn();
  const store = createTestStore(account);
  const { launchData } = store.getState().launch;
  // The same account fills the list as often as asked. With 2 the table expects "Switch Account",
  // with 1 it does not.
  store.dispatch(setLaunchData({ ...launchData!, allLinkedPtps: Array(linked).fill(account) }));
  render(
    <Provider store={store}>
      <SettingsOverviewScreen />
    </Provider>,
  );
  // Without this wait the checks would run before the requests of the first effect are answered.
  await act(settle);
};

interface Case {
  readonly os?: 'android';
  readonly brand?: string;
  readonly linked?: number;
  readonly account?: Partial<LoginResultPtp>;
  readonly overview?: SettingsOverview;
  readonly taxStatus?: string;
}

test.each<[string, Case, readonly string[]]>([
  [
    'an open company',
    { linked: 2, overview: { showBankAccounts: true }, taxStatus: 'CERTIFIED' },
    [...ROWS.slice(0, 6), ...DOCUMENTS],
  ],
  [
    'a company that allows nothing',
    {
      account: { allowedToChangeDisplayCurrency: false, pushNotificationsAllowed: 'DISABLED' },
      overview: { showBankAccounts: false },
      taxStatus: 'NOT_CERTIFIED',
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
    {
      os: 'android',
      brand: 'Zalbrook',
      overview: { showBankAccounts: true },
      taxStatus: 'CERTIFIED',
    },
    ['APP SETTINGS', 'Portfolio Currency', 'Notifications', ...DOCUMENTS],
  ],
])('the settings of %s', async (_, wanted, rows) => {
  // A case without `overview` gets an empty record from the service, which is still a successful
  // answer; without `taxStatus` the certificates come without a status.
  const { os, brand = 'Orvella', linked = 1, account, overview = {}, taxStatus } = wanted;
  if (os) {
    jest.replaceProperty(Platform, 'OS', os);
  }
  setBrand(brand);
  const certificates = { certificationForms: [], certificationStatus: { status: taxStatus } };
  await show(testAccount(account), linked, path =>
    path === CERTIFICATES ? json(200, { data: certificates }) : json(200, overview),
  );

  // `queryByText` gives null for a missing row instead of throwing, so the filter yields exactly
  // the labels shown. A row too many fails as well as one too few, but the order on the screen is
  // not checked.
  expect(ROWS.filter(row => screen.queryByText(row))).toEqual(rows);
});

test('without their record there is a text in place of the settings, without the taxes one row less', async () => {
  // Only the certificates are answered here, and the overview fails with 500. Below it is the
  // reverse: a 404 for the taxes still lets the settings appear.
  await show(testAccount(), 1, path => json(path === CERTIFICATES ? 200 : 500));
  expect(screen.getByText(/^There was an error processing your request/)).toBeTruthy();

  await show(testAccount(), 1, path => json(path === CERTIFICATES ? 404 : 200));
  expect(screen.getByText('Contact Us')).toBeTruthy();
});
