import { ok } from 'node:assert/strict';
import { journey, phone } from './support/journey';

/** With the shares in an account that only one edition shows. */
const total = phone === 'ios' ? '33,121.35' : '30,020.10';

journey(
  'switches the account, and sees nothing of the other one, however late its answers come',
  { participant: 'carla' },
  async app => {
    await app.see(
      'Choose an account',
      'This account is locked. Contact support.',
      'Other accounts',
      `Total Value: $${total}`,
    );
    await app.tap('Tesselby Foods plc');
    await app.see('Use a browser to sign in');
    await app.tap('OK');

    // The first account answers only when the second one is already in view.
    await app.answer({ path: '*portfolioSummary*', hold: true });
    await app.answer({ path: '*display-currency', hold: true });
    await app.tap('Larkmoor Instruments Inc.');
    await app.tap('Settings');
    await app.see('Larkmoor Instruments Inc.');
    await app.tap('Portfolio Currency');
    await app.tap('Euros');
    await app.back();
    // The second tap chooses none of the accounts that have come up under it.
    await app.tapTwice('Switch Account');
    await app.see('Choose an account');

    await app.answer({ path: '*portfolioSummary*', status: 500 });
    await app.tap('Cranmere Rail Ltd.');
    await app.see('Dashboard');
    await app.release();
    await app.page.waitForTimeout(500);
    ok(!(await app.phone.innerText()).includes('38,2'), 'That is the total of the first account.');

    await app.refresh();
    await app.see('Total Portfolio Value', total.slice(0, 6));
  },
);

journey('shows the portfolio in another currency', { participant: 'anna' }, async app => {
  await app.see('Total Portfolio Value', '$');
  await app.tap('Transactions');
  await app.see('Sell shares');
  await app.tap('Settings');
  await app.tap('Portfolio Currency');
  await app.answer({ path: '*display-currency', status: 500 });
  await app.tap('Euros');
  await app.see('Error');
  await app.tap('OK');
  await app.tap('Euros');
  await app.back();
  await app.see('€');
  // What it holds of the old currency is gone; a tap reaches the page once the rest is there.
  await app.tap('Transactions');
  await app.tap('Sell shares');
  await app.tap('Cancel');
  await app.tap('Yes');
  await app.tap('Dashboard');
  await app.see('Total Portfolio Value', '€');
});
