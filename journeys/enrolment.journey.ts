import { isDeepStrictEqual } from 'node:util';
import type { App } from './support/app';
import { journey } from './support/journey';

/** What the service was told so far, and where. */
const seeSent = async (app: App, ...wanted: readonly object[]) => {
  const log = await app.requests();
  const sent = log
    .filter(({ method, path }) => method !== 'GET' && path.includes('/v5/plan-'))
    .map(({ path, body, status }) => ({ to: path.split('plan-')[1], body, status }));
  if (!isDeepStrictEqual(sent, wanted)) {
    throw new Error(`The service was told ${JSON.stringify(sent)}`);
  }
};

const dollars = (amount: string) => ({
  contributionType: 'CURRENCY',
  contributionAmount: { amount, currency: 'USD' },
});

journey(
  'joins a plan for its next period at the maximum, lowers it, and stops',
  { participant: 'anna' },
  async app => {
    const overview = 'rest/participant/v2/savings-plans/82/offerings/502';
    await app.answer({ path: overview, status: 500 });
    await app.tap('Join the plan');
    await app.tap('Try Again');
    await app.tap('Next');
    await app.fill('6000.5');
    await app.tap('Next');
    await app.see('Enter a value between USD$120.00 and USD$6,000.00');
    await app.fill('6000');
    await app.tap('Next');
    await app.tap('Always use the maximum');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('Hang on!');
    await app.tap('OK');
    await app.tap('I have read and agree to the above');
    await app.tap('Next');
    await app.see('USD$6,000.00');
    await app.see(
      'Your contributions will be automatically maximized for all future contribution periods',
    );
    const refusal = { path: '*/joining', status: 422, body: { message: 'Not before noon' } };
    await app.answer(refusal);
    await app.tap('Enrol');
    await app.see('Not before noon');
    await app.tap('OK');
    // Nobody is asked whether to cancel what has been sent.
    await app.tapTogether('Enrol', 'Cancel');
    await app.tap('Done');
    await app.see('You are enrolled');

    await app.tap('Transactions');
    await app.tap('Change contributions');
    await app.tap('Next');
    await app.fill('1200');
    await app.tap('Next');
    await app.tap('I have read and agree to the above');
    await app.tap('Next');
    await app.tap('Apply changes');
    await app.tap('Done');

    await app.tap('Stop contributing');
    await app.tap('I know of nothing that is not public.');
    await app.tap('Next');
    await app.tap('Stop contributing');
    await app.see('You stopped contributing');
    await app.tap('Done');
    // Who has stopped can join again at the same amount.
    await app.tap('Enrol now');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('I have read and agree to the above');
    await app.tap('Next');
    await app.tap('Enrol');
    await app.tap('Done');

    await app.answer({ path: '*/pause', drop: true });
    await app.tap('Stop contributing');
    await app.tap('I know of nothing that is not public.');
    await app.tap('Next');
    await app.tap('Stop contributing');
    await app.tap('OK');
    // The plan offers it no more: it has gone through, and nobody is asked whether to cancel it.
    await app.see('You stopped contributing');
    await app.tap('Done');
    await app.see('Enrol now');

    const stop = { enrollmentStatus: 'SUSPENDED', agreeToTermsAndConditions: true };
    const most = { ...dollars('6000'), keepAtMaximum: true };
    await seeSent(
      app,
      { to: '82/502/joining', body: most, status: 422 },
      { to: '82/502/joining', body: most, status: 200 },
      {
        to: '82/502/terms',
        body: { enrollmentStatus: 'ENROLLED', contribution: dollars('1200') },
        status: 200,
      },
      { to: '82/502/pause', body: stop, status: 200 },
      { to: '82/502/joining', body: dollars('1200.00'), status: 200 },
      { to: '82/502/pause', body: stop, status: undefined },
    );
  },
);

journey(
  'joins an offering with a share of the pay, after a look at the maximum',
  { participant: 'mira' },
  async app => {
    await app.tap('Transactions');
    await app.tapOnCard('Growth Share Plan', 'Enrol now');
    await app.tap('Next');
    await app.tap('Next');
    await app.fill('2500.00');
    await app.tap('Next');
    await app.tap('Always use the maximum');
    await app.tap('Next');
    await app.see('Terms and conditions');
    await app.back();
    await app.back();
    const seeChosen = (name: string) =>
      app.phone.getByRole('radio', { name, checked: true }).waitFor();
    await app.tap('Next');
    await seeChosen('Always use the maximum');
    await app.back();
    await app.fill('2000');
    await app.tap('Next');
    await app.see('Terms and conditions');
    await app.back();
    // Who has turned away from the maximum chooses anew.
    await app.fill('2500');
    await app.tap('Next');
    await seeChosen('Remain at USD$2,500.00');
    await app.back();
    await app.back();
    await app.tap('Using a percentage');
    await app.tap('Next');
    await app.fill('7.5');
    await app.tap('Next');
    await app.tap('I agree to these terms and conditions');
    await app.tap('Next');
    await app.see('7.5%');
    await app.see(
      "If you are eligible for future offerings in this plan, you'll be automatically enrolled with the same contributions",
    );
    await app.tap('Enrol');
    await app.see("You're in!");
    await app.tap('Done');
    await seeSent(app, {
      to: '121/601/joining',
      body: { contributionType: 'PERCENT', contributionAmount: 7.5 },
      status: 200,
    });

    await app.tapOnCard('Growth Share Plan', 'Make changes');
    await app.tap('Change contributions');
    await app.tap('Next');
    await app.fill('2500');
    await app.tap('Next');
    await app.tap('Next');
    // What is on its way cannot be cancelled any more.
    await app.answer({ path: '*/terms', hold: true });
    await app.tap('Apply changes');
    await app.seeNoMore('Cancel');
    await app.back();
    await app.see('Review your changes');
    await app.release();
    await app.tap('Done');
    await app.tapOnCard('Growth Share Plan', 'Make changes');
    await app.seePart('You are contributing USD$2,500.00 per pay period');

    // Also at the same amount the participant can begin to follow the maximum.
    await app.tap('Change contributions');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('Always use the maximum');
    await app.tap('Next');
    await app.see(
      'Your contributions will automatically be maximized for all future offerings unless you opt out',
    );
  },
);

journey(
  'changes a plan to a share of the pay and back, pauses, resumes and leaves it',
  { participant: 'mira' },
  async app => {
    const plan = 'Global Share Plan';
    const change = async (what: string) => {
      await app.tapOnCard(plan, 'Make changes');
      await app.tap(what);
    };
    const send = async (button: string) => {
      await app.tap(button);
      await app.see('Hang on!');
      await app.tap('OK');
      await app.tap(
        'I am not an Employee Insider, or if I am, I have obtained the required clearance',
      );
      await app.tap(button);
      await app.tap('Done');
    };
    await app.tap('Transactions');
    await app.seeTestIds('us423MakeChangesButton');

    await change('Change contributions');
    await app.tap('Next');
    await app.seePart('You can change your contributions 2 more times until');
    await app.tap('Next');
    await app.tap('Using a percentage');
    await app.tap('Next');
    await app.fill('4');
    await app.tap('Next');
    await app.see('Current offering: 4% of your eligible pay (was USD$250.00)');
    await send('Apply changes');
    await app.see('You are contributing 4% of your eligible pay.');

    // What waits for the next offering uses up none of the changes that are left.
    await change('Change contributions');
    await app.tap('After the current offering');
    await app.tap('Next');
    await app.tap('Next');
    await app.fill('300');
    await app.tap('Next');
    await app.see(
      'Current offering: 4% of your eligible pay (unchanged)',
      'Next offering: USD$300.00 per pay period',
    );
    await send('Apply changes');

    // What was asked for the next offering can be taken back.
    await change('Change contributions');
    await app.tap('After the current offering');
    await app.tap('Next');
    await app.tap('Using a percentage');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('Next offering: 4% of your eligible pay');
    await send('Apply changes');

    await change('Pause contributions');
    await app.tap('Refund');
    await app.tap('Next');
    await app.tap('Next');
    await app.seePart('You can pause your contributions 1 more time until');
    await app.tap('Next');
    await app.see(
      'Any previous contributions or cash left over will be refunded to you in an upcoming pay period',
    );
    await send('Pause contributions');

    // At the same amount.
    await change('Resume contributions');
    await app.tap('Next');
    await app.tap('Using a percentage');
    await app.tap('Next');
    await app.tap('Next');
    await send('Apply changes');

    await change('Leave the plan');
    await app.tap('Next');
    await app.tap('After the current offering');
    await app.tap('Next');
    await send('Leave the plan');
    await app.tapOnCard(plan, 'Make changes');
    await app.seePart('You have requested to leave the plan on');

    const percent = { contributionType: 'PERCENT', contributionAmount: 4 };
    const edit = { to: '122/602/terms', status: 200 };
    const enrolled = { enrollmentStatus: 'ENROLLED' };
    await seeSent(
      app,
      { ...edit, body: { ...enrolled, contribution: percent, startTime: 'IMMEDIATE' } },
      {
        ...edit,
        body: { ...enrolled, contribution: dollars('300'), startTime: 'NEXT_OFFERING' },
      },
      { ...edit, body: { ...enrolled, contribution: percent, startTime: 'NEXT_OFFERING' } },
      {
        to: '122/602/pause',
        body: { enrollmentStatus: 'SUSPENDED', startTime: 'IMMEDIATE', cashAction: 'REFUND' },
        status: 200,
      },
      { ...edit, body: { ...enrolled, contribution: percent, startTime: 'IMMEDIATE' } },
      {
        to: '122/602/membership',
        body: {
          enrollmentStatus: 'UNENROLLED',
          startTime: 'NEXT_OFFERING',
          cashAction: 'PURCHASE',
        },
        status: 200,
      },
    );
  },
);

journey('opts out of following the maximum, and back in', { participant: 'mira' }, async app => {
  const change = async (from: string, to: string, whatFollows: string) => {
    await app.tapOnCard('Evergreen Share Plan', 'Change contributions');
    await app.tap('Next');
    // What holds already is no change.
    await app.phone.getByRole('radio', { name: from, checked: true }).waitFor();
    await app.phone.getByRole('button', { name: 'Next', disabled: true }).last().waitFor();
    await app.tap(to);
    await app.tap('Next');
    await app.see(whatFollows);
    await app.tap('Apply changes');
    await app.tap('Done');
  };
  await app.tap('Transactions');
  await change(
    'Always use the maximum',
    'Remain at USD$3,000.00',
    "If you are eligible for future contribution periods in this plan, you'll be automatically enrolled with the same contributions",
  );
  await change(
    'Remain at USD$3,000.00',
    'Always use the maximum',
    'Your contributions will be automatically maximized for all future contribution periods',
  );

  const sent = (keepAtMaximum: boolean) => ({
    to: '127/607/terms',
    body: {
      enrollmentStatus: 'ENROLLED',
      contribution: { ...dollars('3000.00'), keepAtMaximum },
    },
    status: 200,
  });
  await seeSent(app, sent(false), sent(true));
});

journey('lowers a contribution from the page of its period', { participant: 'mira' }, async app => {
  await app.tap('Portfolio');
  await app.tap('Annual Share Plan');
  await app.tap('Current contribution period');
  await app.tap('Change contributions');
  await app.see('At most 7.5%');
  await app.fill('6');
  await app.tap('Next');
  await app.see(
    'You are not allowed to increase your contributions. Please enter a contribution less than 5%',
  );
  await app.fill('3.5');
  await app.tap('Next');

  // Who comes too late reads why, where the service says so.
  const closed = 'Changes are closed until noon.';
  await app.answer({ path: '*/terms', status: 422, body: { message: closed } });
  // Asked for by the review, and once more when the plan is opened anew.
  const withoutLinks = { path: 'rest/participant/v2/savings-plans/*', setNull: ['data.links'] };
  await app.answer(withoutLinks);
  await app.answer(withoutLinks);
  await app.tap('Apply changes');
  await app.see(closed);
  await app.tap('OK');
  await app.seePart("You can't make changes to your plan at this time.");
  await app.tap('Done');

  await app.tap('Change contributions');
  await app.fill('3.5');
  await app.tap('Next');
  await app.answer({ path: 'rest/participant/v2/savings-plans', status: 500 });
  await app.tap('Apply changes');
  await app.tap('Done');
  // Nothing is told of what was contributed before.
  await app.seeNoMore('Change contributions');
  await app.refresh();
  await app.seePart('You are contributing 3.5% of your eligible pay');
});

journey(
  'begins a plan anew that is offered otherwise once it was refused',
  { participant: 'mira' },
  async app => {
    const insider =
      'I am not an Employee Insider, or if I am, I have obtained the required clearance';
    await app.tap('Transactions');
    await app.tapOnCard('Global Share Plan', 'Make changes');
    await app.tap('Change contributions');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('Next');
    await app.fill('300');
    await app.tap('Next');
    await app.tap(insider);
    const reason = 'Changes have to wait for the next offering.';
    await app.answer({ path: '*/terms', status: 422, body: { message: reason } });
    // Asked for by the review, and once more when the plan is opened anew.
    const laterOnly = {
      path: 'rest/participant/v2/savings-plans/*',
      setNull: ['data.immediateChange'],
    };
    await app.answer(laterOnly);
    await app.answer(laterOnly);
    await app.tap('Apply changes');
    await app.see(reason, 'Current offering: USD$300.00 per pay period (was USD$250.00)');
    await app.tap('OK');

    await app.tap('Change contributions');
    await app.tap('Next');
    await app.fill('300');
    await app.tap('Next');
    await app.see('Next offering: USD$300.00 per pay period (was USD$250.00)');
    await app.tap(insider);
    await app.tap('Apply changes');
    await app.see('You changed your contribution level for Global Share Plan.');

    const change = (startTime: string) => ({
      enrollmentStatus: 'ENROLLED',
      contribution: dollars('300'),
      startTime,
    });
    await seeSent(
      app,
      { to: '122/602/terms', body: change('IMMEDIATE'), status: 422 },
      { to: '122/602/terms', body: change('NEXT_OFFERING'), status: 200 },
    );
  },
);

journey(
  'reads of no stop that was refused, also when an earlier answer was lost',
  { participant: 'mira' },
  async app => {
    await app.tap('Transactions');
    await app.tapOnCard('Annual Share Plan', 'Change contributions');
    await app.fill('3.5');
    await app.tap('Next');
    await app.answer({ path: '*/terms', drop: true });
    await app.tap('Apply changes');
    await app.tap('OK');
    await app.tap('Cancel');

    await app.tapOnCard('Annual Share Plan', 'Stop contributing');
    await app.tap('I know of nothing that is not public.');
    await app.tap('Next');
    const reason = 'Nobody can stop in the week before a purchase.';
    await app.answer({ path: '*/pause', status: 422, body: { message: reason } });
    await app.answer({
      path: 'rest/participant/v2/savings-plans/*',
      setNull: ['data.links'],
      times: 2,
    });
    await app.tap('Stop contributing');
    await app.see(reason);
    await app.tap('OK');
    await app.phone
      .getByText(
        /^You are contributing 3\.5% .+\. You can't make changes to your plan at this time\.$/,
      )
      .waitFor();
  },
);

journey('reads amounts as a German types them', { participant: 'dieter' }, async app => {
  const contribute = async (amount: string, shown: string) => {
    await app.tap('Beiträge ändern');
    await app.fill(amount);
    await app.tap('Weiter');
    await app.see(shown);
    await app.tap('Änderungen übernehmen');
    await app.tap('Fertig');
  };
  await app.tap('Transaktionen');
  await contribute('175,50', '175,50 EUR€');
  await contribute('1.500', '1.500,00 EUR€');

  const body = (amount: string) => ({
    enrollmentStatus: 'ENROLLED',
    contribution: {
      contributionType: 'CURRENCY',
      contributionAmount: { amount, currency: 'EUR' },
    },
  });
  await seeSent(
    app,
    { to: '84/504/terms', body: body('175.50'), status: 200 },
    { to: '84/504/terms', body: body('1500'), status: 200 },
  );
});
