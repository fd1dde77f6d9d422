import { deepEqual } from 'node:assert/strict';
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
  'is told that the session has expired, and signs in as somebody else',
  { participant: 'anna' },
  async app => {
    await app.see('Total Portfolio Value');
    await app.answer({ path: 'rest/participant/*', status: 401 });
    await app.refresh();
    await app.see('Your session has expired');

    await app.tap('Sign in again');
    await app.phone.getByRole('button', { name: /^Ben Okafor/ }).click();
    await app.see('We have nothing to show you right now.');
  },
);
