/*
 * Tests how sessions begin, run out and change hands. Some journeys let the token age or have the
 * service refuse it; others end the session in the middle of a question or a request and sign in
 * another participant, who must find a working app and nothing left from before. Fixed waits give
 * late effects time to show before the final checks.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import { journey, phone } from './support/journey';

journey(
  'starts although the host hands over a sign-in that cannot be read',
  { participant: 'anna', start: { rn_startup_prop_login_result: '{' } },
  async app => {
    await app.see('Dashboard');
    // Arriving at the dashboard is not enough: the first analytics call must also be whole, with
    // the count of accounts as a string.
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
    // The token was issued before the dashboard appeared, so three more seconds are sure to
    // outlast its life of three. The portfolio then needs a new one.
    await wait(3000);
    await app.tap('Portfolio');
    await app.see('Restricted Share Units');
    ok((await app.requests(TOKENS)).length > 0);

    // The tab renews the token for all that it loads; a renewal that is late would help the refused ones.
    const hasLoaded = async () => {
      const { length } = await app.requests();
      await wait(500);
      const requests = await app.requests();
      return requests.length === length && requests.every(({ status }) => status !== undefined);
    };
    while (!(await hasLoaded()));

    const { length } = await app.requests(SUMMARY);
    // Refuses every renewal that may follow, as a single refusal could be made good by the next
    // attempt.
    await app.answer({ path: TOKENS, status: 403, times: 99 });
    await app.refresh();
    await app.see('Your session has expired');
    // The same count as before: the refresh ended at the refused token and did not ask for the
    // summary.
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

    await app.signInAgainAs('Ben Okafor');
    await app.see('We have nothing to show you right now.');
    // By now Android, too, has taken the last session away.
    await wait(1000);
    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    await app.see('Euros');
  },
);

journey(
  'leaves a question open, which the next participant neither waits for nor answers',
  { participant: 'anna' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Sell shares');
    await app.tap('Cancel');
    await app.see('Yes');
    await app.endSession();
    // On iOS the old question still stands after the session has ended and takes a tap; on the
    // other edition the sign-in follows without it.
    if (phone === 'ios') {
      await app.tap('Yes');
    }
    await app.signInAgainAs('Ben Okafor');
    await app.tap('Settings');
    await app.see('Portfolio Currency');
  },
);

if (phone === 'ios') {
  journey(
    'is cut short in a tax form, and the next participant reads nothing of it',
    { participant: 'ines' },
    async app => {
      await app.tap('Yes, I am a U.S. person');
      await app.tap('Get started');
      await app.tap('Looks good');
      await app.findTestId('taxIdentifier').fill('12345');
      // Leaves the check of the identifier unanswered when the session ends. Its answer is
      // released only once the next participant is in, and the wait gives it a second to do harm.
      await app.answer({ path: '*/validate', hold: true });
      await app.tap('Continue');
      await app.endSession();
      await app.signInAgainAs('Ben Okafor');
      await app.see('We have nothing to show you right now.');
      await app.release();
      await wait(1000);
      await app.tap('Settings');
      await app.see('Portfolio Currency');
    },
  );
}
