/*
 * Takes a release election from the choice of method through payment, summary and consent to the
 * password. The first journey goes straight through, apart from a step back and a wrong password.
 * The second holds answers back to see what the app does while it waits, both before anything is
 * decided and while the election is being sent.
 */
import { journey } from './support/journey';

journey(
  'elects how a release is settled, after one wrong password',
  { participant: 'anna' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Choose release method');

    await app.tap('Sell all shares');
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.see('First Harbor Bank');
    // What was chosen is still there on the way back.
    await app.tap('Back');
    // The first Next returns to the bank's details and the second leads to the summary, without
    // the payment being chosen again.
    await app.tap('Next');
    await app.tap('Next');
    await app.see('Net proceeds', 'Transfer to your bank account');
    await app.tap('Next');

    await app.tap('You can change your choice until the day before the vesting.');
    await app.tap('Next');
    await app.write('wrong');
    await app.tap('OK');
    await app.see('Incorrect password');
    // The question stays open after a wrong password, so the next attempt needs no step back.
    await app.write('secret');
    await app.tap('OK');

    await app.see('Election Submitted');
    await app.tap('Close');
    await app.see('Release Election:');
  },
);

journey(
  'cannot leave what is being sent, and is told its outcome',
  { participant: 'anna' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Choose release method');
    await app.tap('Keep all shares');

    // An answer that comes after the participant has left changes nothing.
    const elections = 'ov-ptpapi/v1/bsot-elections';
    await app.answer({ path: `${elections}/elect-delivery-*`, hold: true });
    await app.tap('Next');
    await app.tap('Cancel');
    await app.tap('Yes');
    await app.tap('Choose release method');
    await app.release();
    // This choice belongs to the first step. Had the late answer still counted, the app would have
    // moved past it.
    await app.see('Sell enough shares to pay the taxes');
    await app.tap('Keep all shares');
    await app.tap('Next');
    await app.tap('To your broker');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('You can change your choice until the day before the vesting.');

    await app.answer({ path: elections, hold: true });
    await app.tap('Next');
    await app.write('secret');
    await app.tap('OK');
    // With the election on its way there is no Cancel, and Escape must not close the page either.
    await app.seeNoMore('Cancel');
    await app.page.keyboard.press('Escape');
    await app.release();
    await app.see('Election Submitted');
    // The requests for the single steps begin with the same path, so only the bare path may count
    // here. One entry proves that the election was not sent twice.
    const sent = await app.requests(elections);
    if (sent.length !== 1) {
      throw new Error(`The election was sent ${sent.length} times.`);
    }
  },
);
