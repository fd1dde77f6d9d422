/*
 * Checks the portfolio's first page: its totals, its switch between values and quantities, its
 * recovery from a failed load and what it keeps from holders of private shares. Expected totals
 * depend on the edition of the phone, and the accounts that explain the difference get a journey
 * that is registered for iOS alone.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { journey, phone } from './support/journey';

/** With the shares in accounts that only one edition shows. */
const total = phone === 'ios' ? '$266,062.73' : '$249,680.12';
/**
 * Not to be derived from the dollar total in both editions: 249,680.12 × 0.92 gives 229,705.71,
 * but 266,062.73 × 0.92 gives 244,777.71, two cents less than is shown.
 */
const totalInEuros = phone === 'ios' ? '€244,777.73' : '€229,705.71';

journey(
  'opens a holding from the overview, and sees both in another currency',
  { participant: 'anna' },
  async app => {
    await app.tap('Portfolio');
    await app.see(total);
    await app.tap('QUANTITY');
    await app.see('2,600');
    // A refresh must keep the choice of quantities over values.
    await app.refresh();
    await app.see('2,600');
    await app.tap('Stock Options');
    await app.see('GRANTS', '$80,992.00');

    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    await app.tap('Euros');
    await app.back();
    await app.see('€');
    await app.tap('Portfolio');
    await app.see('GRANTS', '€74,512.64');
    await app.back();
    await app.see(totalInEuros);
  },
);

journey(
  'is told the shares of a private company, but not what they are worth',
  { participant: 'farid' },
  async app => {
    await app.see('250 options, Founders Options');
    await app.tap('Portfolio');
    await app.see('1,000 Outstanding', 'FAIR MARKET VALUES', 'FMV: $14.75');
    // Collects all dollar amounts in the phone's text, so a worth shown anywhere breaks the
    // comparison. Counts such as 1,000 carry no sign and are passed over. With the g flag, match
    // returns a plain array, which the strict deepEqual can compare with a literal.
    const amounts = (await app.phone.innerText()).match(/\$[\d,.]+/g);
    deepEqual(amounts, ['$14.75']);
    await app.seeNoMore('VALUE');
  },
);

journey('loads the portfolio again after a failure', { participant: 'anna' }, async app => {
  await app.tap('Portfolio');
  await app.see(total);
  // Set only after a good first load, so that it is the refresh that fails and the message has to
  // replace holdings already drawn.
  await app.answer({ path: '*portfolioSummary*', status: 500 });
  await app.refresh();
  await app.see("We're unable to show holdings information at the moment. Try later.");
  await app.refresh();
  await app.see(total, 'QUOTES');
  await app.seeNoMore('FAIR MARKET VALUES');
});

if (phone === 'ios') {
  journey('looks into an account at the firm', { participant: 'anna' }, async app => {
    await app.tap('Portfolio');
    await app.see('WEALTH MANAGEMENT ACCOUNTS', 'Joint #440-20077');
    // Unlike see, count does not wait. It relies on the accounts having been seen just before.
    equal(await app.phone.getByText('Rainy day').count(), 1);
    await app.tap('Company shares in Brokerage - #771-40093');
    await app.see('Company shares', '$6,288.21', '300 TSBY shares', 'PAST EVENTS');
    await app.back();
    await app.tap('LRKM shares in Individual - #440-18821');
    await app.see('LRKM shares', '120 shares', '70 LRKM');

    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    await app.tap('Euros');
    await app.tap('Portfolio');
    await app.see('€9,286.85');
  });
}
