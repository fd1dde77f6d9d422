import type { App } from './support/app';
import { journey, phone } from './support/journey';

const PATH = 'ov-ptpapi/v1/bsot-elections/tranche-level';
const DELIVERY = `${PATH}/elect-delivery-instructions-selection-data`;

const expectSent = async (app: App, count: number): Promise<void> => {
  const sent = await app.requests(PATH);
  if (sent.length !== count) {
    throw new Error(`Elections were sent ${sent.length} times, not ${count}.`);
  }
};

/** An election moves nothing yet, so only what can be done now, and what asks for it, is loaded afresh. */
const expectLoadedAfterwards = async (app: App, ...wanted: readonly string[]): Promise<void> => {
  const paths = (await app.requests()).map(({ path }) => path);
  const loaded = paths.slice(paths.lastIndexOf(PATH) + 1);
  if (loaded.join() !== wanted.join()) {
    throw new Error(`Afterwards were loaded: ${loaded.join()}`);
  }
};

/** Selects the two next vests, which permit the same two methods. */
const selectVests = async (app: App): Promise<void> => {
  await app.tap('View upcoming vests');
  await app.see('Your future vests and the release methods assigned to them.');
  await app.tap('Select vests');
  for (const vest of [0, 1]) {
    await app.press(app.phone.getByRole('checkbox').nth(vest));
  }
  await app.tap('Change release method');
};

journey(
  'elects one method for two future vests, with a delivery',
  { participant: 'quinn' },
  async app => {
    await app.tap('Transactions');
    await selectVests(app);
    await app.tap('Sell all shares');
    // Back to the list, the way back included, and everything is as it was.
    await app.tap('Back');
    await app.tap('Change release method');
    await app.see('Sell all shares');
    if (phone === 'android') {
      await app.back();
      await app.tap('Change release method');
    }
    await app.tap('Next');
    await app.see('The delivery method you pick will apply to all future vests.');
    await app.tap('Next');
    await app.see('Error');
    await app.tap('OK');
    await app.tap('Back');
    await app.hear('Release method');
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.see('First Harbor Bank');

    await app.answer({
      path: PATH,
      status: 422,
      body: { errorMessages: ['Too late for this vest.'] },
    });
    await app.tap('Next');
    await app.see('Too late for this vest.');
    await app.tap('Back');
    await app.tap('Next');
    await app.see('Method chosen');
    // The way back leads past the list, which tells what was before.
    await (phone === 'android' ? app.back() : app.tap('Close'));
    await app.seeNoMore('Upcoming vests');
    await expectSent(app, 2);

    await app.tap('View upcoming vests');
    await app.phone.getByText('Sell all shares', { exact: true }).nth(1).waitFor();
    await expectLoadedAfterwards(
      app,
      'ov-ptpapi/v1/participants/1016/transactable-summary',
      'rest/participant/v2/tasks',
    );
  },
);

journey(
  'shows an election that was made late on the way back, and asks nobody about it',
  { participant: 'quinn' },
  async app => {
    await app.tap('Transactions');
    await selectVests(app);
    await app.tap('Sell all shares');
    await app.answer({ path: DELIVERY, body: { deliveryInstructions: { cashToCompany: true } } });
    await app.answer({ path: PATH, drop: true, late: true, hold: true });
    await app.tap('Next');
    await app.see('This may have gone through, so look at your transactions before you try again.');
    await app.release();
    await app.tap('Back');
    await app.see('Sell all shares');
    await app.tap('Back');
    await app.see('Change release method', 'Sell all shares');
    await app.tap('Cancel');
    await app.see('View upcoming vests');
  },
);

journey('sends no election for whoever leaves', { participant: 'quinn' }, async app => {
  await app.tap('Transactions');
  /** The answer comes while the question stands unanswered. */
  const beAskedDuringCall = async (leave: () => Promise<void>) => {
    // With nothing to ask about the delivery, its answer leads straight on to the election.
    const body = { deliveryInstructions: { cashToCompany: true } };
    await app.answer({ path: DELIVERY, hold: true, body });
    await selectVests(app);
    await app.tap('Sell all shares');
    await app.tap('Next');
    await leave();
    await app.see('Cancel Transaction');
    await app.release();
    await app.page.waitForTimeout(300);
  };
  const cancel = () => app.tap('Cancel');
  // An iPhone has no way back from a modal but Cancel.
  for (const leave of phone === 'android' ? [cancel, () => app.back()] : [cancel]) {
    await beAskedDuringCall(leave);
    await app.tap('Yes');
    await app.see('View upcoming vests');
    await expectSent(app, 0);
  }

  await beAskedDuringCall(cancel);
  await expectSent(app, 0);
  // What is on its way to the service cannot be cancelled any more.
  await app.answer({ path: PATH, hold: true });
  await app.tap('No');
  await app.seeNoMore('Cancel');
  await app.page.keyboard.press('Escape');
  await app.release();
  await app.see('Method chosen');
  await expectSent(app, 1);
});
