import { deepEqual, equal, ok } from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import { journey } from './support/journey';

journey(
  'starts although the host hands over a sign-in that cannot be read',
  { participant: 'anna', start: { rn_startup_prop_login_result: '{' } },
  async app => {
    await app.see('Dashboard');
    const [first] = await app.hostCalls('OvAnalytics');
    deepEqual(first, ['trackEvent', ['Linked Accounts Count', '1', {}]]);
  },
);

journey(
  'goes on unseen after the access token has ended, until the service gives no other',
  { participant: 'anna', tokenSeconds: 3 },
  async app => {
    const TOKENS = 'rest/participant/v4/auth/tokens';
    const SUMMARY = 'ov-ptpapi/v1/portfolio/portfolioSummary/1001/USD';
    await app.see('Total Portfolio Value');
    await wait(3000);
    await app.tap('Portfolio');
    await app.see('Restricted Share Units');
    ok((await app.requests(TOKENS)).length > 0);

    const { length } = await app.requests(SUMMARY);
    await app.answer({ path: TOKENS, status: 403, times: 99 });
    await app.refresh();
    await app.see('Your session has expired');
    equal((await app.requests(SUMMARY)).length, length);
  },
);

journey(
  'is told that the session has expired, and nothing else, and signs in as somebody else',
  { participant: 'anna' },
  async app => {
    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    await app.answer({ path: '*/display-currency', status: 401 });
    await app.tap('Euros');
    await app.see('Your session has expired');

    await app.tap('Sign in again');
    await app.press(app.phone.getByRole('button', { name: /^Ben Okafor/ }));
    await app.see('We have nothing to show you right now.');
    // By now Android, too, has taken the last session away.
    await wait(1000);
    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    await app.see('Euros');
  },
);
