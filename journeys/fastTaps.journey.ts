/*
 * Taps buttons twice in quick succession and checks that the second tap does nothing on the page
 * or dialog that the first one brought up. One part is driven by a table: each entry leads to a
 * page whose button opens another page, where a further tap would send a request. A shared loop
 * turns the entries into journeys and looks through the recorded requests. The rest covers
 * dialogs, the closing of a flow and the tabs.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { App } from './support/app';
import { journey, phone } from './support/journey';

const openOrder = async (app: App): Promise<void> => {
  await app.tap('Transactions');
  await app.scrollTo('EX-21004');
  await app.tap('EX-21004');
  await app.tap('Change');
};

/**
 * The steps end on the page that has the button, without tapping it. The loop taps it twice and
 * expects the page it opens to stay in view, with nothing sent to the given path, in which a star
 * stands for any text.
 */
interface Walk {
  readonly participant: string;
  readonly steps: (app: App) => Promise<void>;
  readonly button: string;
  /** Of the page that the first tap opens; the second one would send what it shows. */
  readonly sees: string;
  readonly isSentTo: string;
}

/**
 * The keys become part of the journeys' titles, so they have to read on from "sends nothing for
 * two fast taps".
 */
const WALKS: Readonly<Record<string, Walk>> = {
  'the wish to cancel an order': {
    participant: 'anna',
    steps: openOrder,
    button: 'Cancel order',
    sees: 'Request cancellation',
    isSentTo: '*/order-change-request',
  },
  'a new price': {
    participant: 'anna',
    // A price has to be entered first, because Continue leads to the review of the changed order.
    steps: async app => {
      await openOrder(app);
      await app.tap('Change order');
      await app.fill('83.90', 'Limit Price');
    },
    button: 'Continue',
    sees: 'Request change',
    isSentTo: '*/order-change-request',
  },
  'the release of future vests': {
    participant: 'quinn',
    steps: async app => {
      await app.tap('Transactions');
      await app.tap('View upcoming vests');
      await app.tap('Select vests');
      await app.press(app.phone.getByRole('checkbox').first());
      await app.tap('Change release method');
      await app.tap('Sell all shares');
      await app.tap('Next');
      await app.tap('Transfer to your bank account');
    },
    button: 'Next',
    sees: 'First Harbor Bank',
    isSentTo: '*/tranche-level',
  },
  'an application to save': {
    participant: 'sally',
    steps: async app => {
      await app.tap('Transactions');
      await app.tapOnCard('Sharesave, spring', 'Apply');
      await app.tap('3 Year');
      await app.fill('200');
    },
    button: 'Continue',
    sees: 'Submit application',
    isSentTo: '*/contract-application*',
  },
  'the terms of a plan': {
    participant: 'anna',
    steps: async app => {
      await app.tap('Join the plan');
      await app.tap('Next');
      await app.fill('1200');
      await app.tap('Next');
      await app.tap('I have read and agree to the above');
    },
    button: 'Next',
    sees: 'Enrol',
    isSentTo: '*/joining',
  },
};

for (const [subject, { participant, steps, button, sees, isSentTo }] of Object.entries(WALKS)) {
  journey(`sends nothing for two fast taps: ${subject}`, { participant }, async app => {
    await steps(app);
    await app.tapTwice(button);
    await app.see(sees);
    // Until well after a request would have gone out.
    await app.page.waitForTimeout(300);
    const pattern = new RegExp(`${isSentTo.replaceAll('*', '.*')}$`);
    // Reading is allowed, as opening a page may load data. Only other methods count as something
    // sent.
    const sent = (await app.requests()).filter(
      ({ method, path }) => method !== 'GET' && pattern.test(path),
    );
    deepEqual(sent, []);
    // Looked at again after the wait, since a late effect of the second tap could have moved the
    // app on.
    await app.see(sees);
  });
}

journey(
  'asks once whether to leave, however fast Cancel is tapped',
  { participant: 'anna' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Exercise options');
    await app.tapTwice('Cancel', 60);
    await app.see('Cancel Transaction');
    // A single No must be enough. Had the question been asked twice, the other dialog would still
    // be there on the next line.
    await app.tap('No');
    await app.seeNoMore('Cancel Transaction');
    await app.see('Sell all shares');
  },
);

journey(
  'says what is missing and asks for the password, however fast Next is tapped',
  { participant: 'uma' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Sell shares');
    await app.fill('30');
    await app.tap('Next');
    await app.see('Market Order');
    await app.tapTwice('Next');
    // Leaves time for the second tap to do harm, such as raising the message again or closing it,
    // before the message is looked for.
    await app.page.waitForTimeout(300);
    await app.see('Select an order type to continue.');
    await app.tap('OK');
    await app.seeNoMore('Select an order type to continue.');

    await app.tap('Market Order');
    await app.tap('Next');
    await app.see('Currency Control');
    await app.tap('Next');
    await app.see('Shares Sold');
    await app.tap('Next');
    await app.tap('I know that the price may change until my shares are sold.');
    // The second tap falls where the password is being asked for. Afterwards the password can
    // still be written and confirmed, and the request goes through.
    await app.tapTwice('Next');
    await app.page.waitForTimeout(300);
    await app.write('secret');
    await app.tap('OK');
    await app.see('Request Submitted');
  },
);

journey(
  'stays on its tab, however fast the end of a flow is closed above the bar',
  { participant: 'vera' },
  async app => {
    await app.tap('Choose award types');
    await app.tap('Next');
    await app.tap('Save');
    await app.tapTwice('Done', 120);
    await app.seeNoMore('Award types chosen!');
    await app.see('TASKS');
  },
);

journey('goes through the tabs as fast as a thumb does', { participant: 'anna' }, async app => {
  await app.see('TASKS');
  // Clicks the tabs directly, with only a short pause and no check of the page in between, so a
  // tab may be left before it has settled. Only the last one has to be in view at the end.
  for (const tab of ['Portfolio', 'Transactions', 'Settings']) {
    await app.page.waitForTimeout(200);
    await app.find(tab).click();
  }
  await app.see('Portfolio Currency');
});

// An iPhone itself takes no touch until its dialogs have gone.
if (phone === 'android') {
  journey(
    'chooses nothing beneath a dialog that two fast taps have closed',
    { participant: 'luc' },
    async app => {
      await app.tap('Transactions');
      await app.tap('Exercise options');
      await app.tap('(Non-Qualified Options)');
      await app.tapTwice('Close', 120);
      await app.seeNoMore('Close');
      // The second tap lands where the dialog was, over the list of grants. The count of 1 after a
      // deliberate tap shows that a ticked grant would have been found here.
      equal(await app.phone.getByRole('checkbox', { checked: true }).count(), 0);
      await app.tap('(Merger Options)');
      equal(await app.phone.getByRole('checkbox', { checked: true }).count(), 1);
    },
  );
}
