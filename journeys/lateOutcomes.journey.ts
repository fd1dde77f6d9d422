import assert from 'node:assert/strict';
import type { App } from './support/app';
import { journey } from './support/journey';

const ISOTS = 'ov-ptpapi/v1/isots';

const UNKNOWN = 'This may have gone through, so check whether it has before you try again.';

/** On the review of who tries again, or begins anew. */
const EARLIER =
  'An earlier request may have gone through, so look at your transactions before you go on.';

/** From the first page of an exercise to the order, without the confirmation. */
const prepareSale = async (app: App, quantity: string): Promise<void> => {
  await app.tap('Sell all shares');
  await app.tap('Next');
  await app.fill(quantity, 'Quantity, Leadership Options');
  await app.tap('Next');
  await app.tap('Market Order');
  await app.tap('Next');
  await app.tap('Transfer to your bank account');
  await app.tap('Next');
  await app.tap('Next');
  await app.tap('Next');
  await app.tap('I have read the plan documents, and know that prices may change.');
  await app.tap('Next');
  await app.write('secret');
};

journey(
  'finds a sale that the service did late, and does not sell twice',
  { participant: 'anna' },
  async app => {
    await app.tap('Transactions');
    await app.see('You have 1,450 options available');
    await app.tap('Exercise options');
    await prepareSale(app, '20');
    // The service is still working when the line breaks.
    await app.answer({ path: ISOTS, drop: true, late: true, hold: true });
    await app.tap('OK');
    await app.see('This may have gone through, so look at your transactions before you try again.');
    await app.tap('Cancel');
    await app.see('You have 1,450 options available');
    await app.release();
    // They need not go away and come back.
    await app.see('You have 1,430 options available', '20 options');
    assert.equal((await app.requests(ISOTS)).length, 1);
  },
);

journey(
  'is offered an application no more once it was cancelled late, without leaving the page',
  { participant: 'sally' },
  async app => {
    await app.tap('Transactions');
    await app.tapOnCard('Sharesave, spring', 'Apply');
    await app.tap('5 Year');
    await app.fill('200', 'Monthly Contribution Amount');
    await app.tap('Continue');
    await app.tap('Submit application');
    await app.tap('Close');
    await app.tap('Cancel application');
    await app.answer({
      path: 'ov-ptpapi/v1/saye-contract-applications/*',
      drop: true,
      late: true,
      hold: true,
    });
    await app.tap('Confirm');
    await app.tap('OK');
    await app.see('Cancel application');
    await app.release();
    await app.seeNoMore('Cancel application');
  },
);

journey(
  'is reminded of a sale that the service did before it failed',
  { participant: 'anna' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Exercise options');
    await prepareSale(app, '20');
    await app.answer({ path: ISOTS, status: 500, isDoneFirst: true });
    await app.tap('OK');
    await app.see('This may have gone through, so look at your transactions before you try again.');
    // The service is still out of order.
    await app.answer({ path: `${ISOTS}/create-launch`, status: 503 });
    await app.tap('Back');
    await app.see('This may have gone through, so look at your transactions before you try again.');
    await app.tap('Back');
    for (const page of ['Sell all shares', 'Available: 430', 'Market Order']) {
      await app.see(page);
      await app.tap('Next');
    }
    await app.tap('Next');
    await app.tap('Next');
    await app.see(EARLIER);
  },
);

journey(
  'is told of the earlier sale when nothing is left of what they type',
  { participant: 'uma' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Sell shares');
    await app.fill('45');
    await app.tap('Next');
    await app.tap('Market Order');
    for (const page of ['Currency Control', 'Shares Sold']) {
      await app.tap('Next');
      await app.see(page);
    }
    await app.tap('Next');
    await app.tap('I know that the price may change until my shares are sold.');
    await app.tap('Next');
    await app.write('secret');
    await app.answer({ path: 'ov-ptpapi/v1/withdrawals', drop: true, late: true, hold: true });
    await app.tap('OK');
    await app.tap('Cancel');
    await app.tap('Sell shares');
    await app.fill('4');
    await app.release();
    await app.see(EARLIER);
  },
);

journey('is told what is left when going back to try again', { participant: 'anna' }, async app => {
  await app.tap('Transactions');
  await app.tap('Exercise options');
  await prepareSale(app, '20');
  await app.answer({ path: ISOTS, drop: true, late: true, hold: true });
  await app.tap('OK');
  await app.see('This may have gone through, so look at your transactions before you try again.');
  await app.release();
  // Not to the page before, which would send the same again.
  await app.tap('Back');
  await app.see('Sell all shares');
  await app.tap('Next');
  await app.see('Available: 430');
  await app.tap('Cancel');
  await app.see('You have 1,430 options available');
});

journey(
  'sees on the first page what was done since it was opened',
  { participant: 'nora' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Transfer shares');
    await app.tap('Partner: 38 shares available');
    await app.tap('Next');
    await app.fill('8');
    await app.tap('Next');
    await app.tap('To the register of shareholders');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('Next');
    await app.write('secret');
    await app.answer({ path: 'ov-ptpapi/v1/withdrawals', drop: true, late: true, hold: true });
    await app.tap('OK');
    await app.see('This may have gone through, so look at your transactions before you try again.');
    await app.tap('Back');
    await app.see('Partner: 38 shares available');
    await app.release();
    await app.see('Partner: 30 shares available');

    await app.tap('Next');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('Next');
    // Whoever tries again all the same reads it once more before they confirm.
    await app.see(EARLIER);
  },
);

journey(
  'sees a change of a contribution that was made late, in both kinds of plan',
  { participant: 'mira' },
  async app => {
    const sendUnanswered = async () => {
      await app.answer({ path: '*/terms', drop: true, late: true, hold: true });
      await app.tap('Apply changes');
      await app.see(UNKNOWN);
      await app.release();
      await app.tap('OK');
    };
    await app.tap('Transactions');
    await app.tapOnCard('Global Share Plan', 'Make changes');
    await app.seePart('Your contributions are USD$250.00 per pay period.');
    await app.tap('Change contributions');
    await app.tap('Next');
    await app.seePart('You can change your contributions 2 more times until');
    await app.tap('Next');
    await app.tap('Next');
    await app.fill('300');
    await app.tap('Next');
    await app.tap(
      'I am not an Employee Insider, or if I am, I have obtained the required clearance',
    );
    await sendUnanswered();
    // Not on the review, from where the last change would be used up.
    await app.seePart('Your contributions are USD$300.00 per pay period.');
    await app.tap('Change contributions');
    await app.tap('Next');
    await app.seePart("If you change your contributions now, you'll have to wait until after");
    await app.tap('Cancel');
    await app.tap('Yes, cancel changes');

    await app.tap('Portfolio');
    await app.tap('Annual Share Plan');
    await app.tap('Current contribution period');
    await app.tap('Change contributions');
    await app.fill('3.5');
    await app.tap('Next');
    await sendUnanswered();
    await app.fill('4');
    await app.tap('Next');
    await app.seePart('Please enter a contribution less than 3.5%');
    await app.tap('Cancel');
    await app.seePart('You are contributing 3.5% of your eligible pay');
  },
);

journey(
  'hears that a contribution is changed, though the service failed after that',
  { participant: 'mira' },
  async app => {
    const applyChanges = async () => {
      await app.answer({ path: '*/terms', status: 500, isDoneFirst: true });
      await app.tap('Apply changes');
    };
    await app.tap('Transactions');
    await app.tapOnCard('Annual Share Plan', 'Change contributions');
    await app.fill('3.5');
    await app.tap('Next');
    await applyChanges();
    await app.seePart('You changed your contributions for');
    await app.tap('Done');

    await app.tapOnCard('Evergreen Share Plan', 'Change contributions');
    await app.tap('Next');
    await app.tap('Remain at USD$3,000.00');
    await app.tap('Next');
    await applyChanges();
    await app.seePart('You changed your contributions for');
    await app.tap('Done');

    await app.tapOnCard('Global Share Plan', 'Make changes');
    await app.tap('Change contributions');
    for (let page = 0; page < 3; page += 1) {
      await app.tap('Next');
    }
    await app.fill('300');
    await app.tap('Next');
    await app.tap(
      'I am not an Employee Insider, or if I am, I have obtained the required clearance',
    );
    await applyChanges();
    await app.seePart('You changed your contribution level for');
  },
);

/** Sends what the page asks for; the service does it late, at once, or never hears of it. */
const sendInVain = async (app: App, button: string, fate: 'late' | 'done' | 'lost') => {
  const ways = {
    late: { drop: true, late: true, hold: true },
    done: { drop: true },
    lost: { status: 502, body: '<p>Bad gateway</p>' },
  };
  await app.answer({ path: 'rest/participant/v5/plan-*', ...ways[fate] });
  await app.tap(button);
  await app.see(UNKNOWN);
  await app.tap('OK');
};

journey(
  'finds how they take part in a plan, and joins none twice',
  { participant: 'mira' },
  async app => {
    const fieldShows = (amount: string) =>
      app.phone.locator(`input[value="${amount}"]`).filter({ visible: true }).waitFor();
    await app.tap('Transactions');

    // What never arrived is not shown as if it were in force.
    await app.tapOnCard('Annual Share Plan', 'Change contributions');
    await app.fill('3.5');
    await app.tap('Next');
    await sendInVain(app, 'Apply changes', 'lost');
    await fieldShows('5');
    await app.tap('Cancel');

    // Nobody can join this period again, so the plan offers nothing any more.
    await app.tapOnCard('Annual Share Plan', 'Stop contributing');
    await app.tap('I know of nothing that is not public.');
    await app.tap('Next');
    await sendInVain(app, 'Stop contributing', 'done');
    await app.see('You stopped contributing');
    await app.tap('Done');

    await app.tapOnCard('Annual Share Plan', 'Enrol now');
    await app.fill('4');
    await app.tap('Next');
    await sendInVain(app, 'Enrol', 'late');
    await app.fill('6');
    await app.release();
    // They need not go on to hear of it.
    await app.seePart('You are contributing 4% of your eligible pay, effective from');
    await app.tap('Done');

    const chooseAmount = async (amount: string) => {
      await app.tap('Next');
      await app.tap('Next');
      await app.fill(amount);
      await app.tap('Next');
      await app.tap('I agree to these terms and conditions');
      await app.tap('Next');
    };
    await app.tapOnCard('Growth Share Plan', 'Enrol now');
    await chooseAmount('2000');
    await sendInVain(app, 'Enrol', 'late');
    await chooseAmount('1000');
    await app.release();
    await app.tap('Enrol');
    // The service does not say why it refuses that; the plan does.
    await app.seePart('You are contributing USD$2,000.00 per pay period, effective from');
    await app.tap('Done');
    await app.tapOnCard('Growth Share Plan', 'Make changes');
    await app.tap('Leave the offering');
    await sendInVain(app, 'Leave the offering', 'done');
    await app.see('You left this offering.');
  },
);

journey(
  'sees on the first page of a plan how it stands, and builds on that',
  { participant: 'mira' },
  async app => {
    const change = async (amount: string) => {
      await app.tap('Change contributions');
      await app.tap('Next');
      await app.tap('Next');
      await app.tap('Next');
      await app.fill(amount);
      await app.tap('Next');
    };
    await app.tap('Transactions');
    await app.tapOnCard('Global Share Plan', 'Make changes');
    await change('300');
    await app.tap(
      'I am not an Employee Insider, or if I am, I have obtained the required clearance',
    );
    await sendInVain(app, 'Apply changes', 'late');
    await app.seePart('Your contributions are USD$250.00 per pay period.');
    await app.release();
    await app.seePart('Your contributions are USD$300.00 per pay period.');

    // What comes once they have gone on changes nothing beneath the pages that build on it.
    await app.answer({
      path: 'rest/participant/v2/savings-plans/*',
      hold: true,
      setNull: ['data.immediateChange'],
    });
    await app.beAway();
    await change('350');
    const reviewed = 'Current offering: USD$350.00 per pay period (was USD$300.00)';
    await app.see(reviewed);
    await app.release();
    await app.page.waitForTimeout(500);
    await app.see(reviewed);
  },
);

journey('pauses and resumes a plan once, however late', { participant: 'mira' }, async app => {
  const begin = async (change: string) => {
    await app.tap(change);
    await app.tap('Next');
  };
  const agree = () =>
    app.tap('I am not an Employee Insider, or if I am, I have obtained the required clearance');
  const pause = async () => {
    await begin('Pause contributions');
    await app.tap('Next');
    await app.tap('Next');
    await agree();
  };
  const resume = async () => {
    await begin('Resume contributions');
    await app.tap('Next');
    await app.tap('Next');
    await agree();
  };
  await app.tap('Transactions');
  await app.tapOnCard('Global Share Plan', 'Make changes');
  await pause();
  await sendInVain(app, 'Pause contributions', 'late');
  await app.seePart('Your contributions are USD$250.00 per pay period.');
  await pause();
  await app.release();
  await app.tap('Pause contributions');
  await app.seePart('Your contributions are currently paused.');
  await resume();
  await sendInVain(app, 'Apply changes', 'lost');
  await app.seePart('Your contributions are currently paused.');
  await resume();
  await sendInVain(app, 'Apply changes', 'done');
  await app.seePart('Your contributions are USD$250.00 per pay period.');
});

journey(
  'finds an application that has arrived late, and makes none on top',
  { participant: 'sally' },
  async app => {
    const APPLICATIONS = 'ov-ptpapi/v1/saye-contract-applications';
    const applyInVain = async (amount: string) => {
      await app.fill(amount);
      await app.tap('Continue');
      await app.answer({ path: APPLICATIONS, drop: true, late: true, hold: true });
      await app.tap('Submit application');
      await app.tap('Go back');
    };
    await app.tap('Transactions');
    await app.tapOnCard('Sharesave, spring', 'Apply');
    await app.tap('3 Year');
    await applyInVain('150');
    await app.tap('Continue');
    await app.see('Submit application');
    await app.release();
    await app.tap('Submit application');
    await app.see('This may have gone through, so look at your transactions before you try again.');
    await app.tap('Go back');
    await app.seeNoMore('Continue');
    // It would seem to cancel what the page tells of.
    await app.seeNoMore('Cancel');
    await app.tap('Go back');
    await app.see('Change application');

    await app.tapOnCard('Sharesave, spring', 'Apply');
    await applyInVain('100');
    await app.see('Continue');
    await app.release();
    // They need not go on to hear of it.
    await app.seeNoMore('Continue');
    await app.tap('Go back');
    await app.seeNoMore('Apply');
    assert.equal((await app.requests(APPLICATIONS)).length, 2);
  },
);

journey(
  'is led to where a savings contract stands, and does not apply or pause twice',
  { participant: 'sally' },
  async app => {
    // Not every offer says whether there can be another application.
    await app.answer({
      path: '*/apply-launch',
      remove: ['eligibleSayeContract.newApplicationsAllowed'],
      times: 20,
    });
    const toldNothing =
      'This may have gone through, so look at your transactions before you try again.';
    await app.tap('Transactions');
    await app.tapOnCard('Sharesave, spring', 'Apply');
    await app.tap('3 Year');
    await app.fill('150');
    await app.tap('Continue');
    await app.answer({
      path: 'ov-ptpapi/v1/saye-contract-applications',
      drop: true,
      late: true,
      hold: true,
    });
    await app.tap('Submit application');
    await app.see(toldNothing);
    // To what they have chosen.
    await app.tap('Go back');
    await app.see('Continue');
    await app.release();
    const applied =
      'You have applied for a 3 year savings contract, contributing £150.00 per month';
    await app.see(applied);
    await app.tap('Continue');
    await app.see('Submit application', applied, EARLIER);
    await app.tap('Go back');
    await app.see('Continue', applied);
    await app.tap('Cancel');
    await app.tap('Change application');
    await app.fill('100');
    await app.tap('Continue');
    await app.answer({ path: 'ov-ptpapi/v1/saye-contract-applications', drop: true });
    await app.tap('Submit application');
    await app.see(toldNothing);
    await app.tap('Go back');
    // To the card: the application that was to be changed is gone.
    await app.seePart('contributing £100.00 per month');
    await app.see('Change application');

    await app.tap('Portfolio');
    await app.tap('Sharesave, running');
    await app.tap('Suspend contributions');
    await app.see('Cancel');
    await app.answer({ path: '*/suspend-contributions', drop: true, late: true, hold: true });
    await app.tap('Suspend contributions');
    await app.see(toldNothing);
    await app.release();
    await app.tap('Go back');
    await app.see('Resume contributions');
  },
);
