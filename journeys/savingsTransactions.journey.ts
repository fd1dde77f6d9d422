/*
 * Changes savings contracts in all the ways a participant can here: applying, amending,
 * withdrawing, pausing, resuming, refunding and cancelling. Journeys run on from one state of the
 * service to the next, so what is expected late in a journey rests on the amounts and terms
 * entered earlier. Time is moved by a control call while the app stays where it is, which lets a
 * form outlive the period it was opened in.
 */
import type { App } from './support/app';
import { journey } from './support/journey';

/**
 * Stops after Continue, so a caller can meet a complaint about the amount or linger before
 * submitting.
 */
const enterAmount = async (app: App, amount: string): Promise<void> => {
  await app.fill(amount, 'Monthly Contribution Amount');
  await app.tap('Continue');
};

/**
 * Needs an amount that will be accepted and a term that is already chosen. It ends with the
 * confirmation closed, back at the transactions.
 */
const apply = async (app: App, amount: string): Promise<void> => {
  await enterAmount(app, amount);
  await app.tap('Submit application');
  await app.see('Application Received');
  await app.tap('Close');
};

/**
 * Moves time for one contract definition of one employee, without touching the screen.
 */
const letDaysPass = (app: App, days: number): Promise<void> =>
  app.control('days', { employeePK: '1031', contractDefinitionPK: '7321', days });

journey(
  'applies for a savings contract, thinks again, and follows it until it starts',
  { participant: 'sally' },
  async app => {
    await app.tap('Transactions');
    // Names the card, because other cards may carry a button with the same words.
    await app.tapOnCard('Sharesave, spring', 'View invitation');
    await app.read('You are invited to save');
    await app.back();

    await app.tapOnCard('Sharesave, spring', 'Apply');
    // Breaks two rules at once: no term is chosen, and 202 leaves 2 when divided by 5. Both
    // complaints must come together in one message.
    await enterAmount(app, '202');
    await app.see(
      'You must select a contract term\nYour monthly contribution amount must be divisible by £5.00',
    );
    await app.tap('OK');
    await app.tap('3 Year');
    await apply(app, '200');

    await app.tap('Change application');
    await app.tap('Continue');
    await app.see('No changes have been entered');
    await app.tap('OK');
    // The term of three years is kept from the application being changed, so only the amount is
    // entered.
    await apply(app, '150');
    await app.see('£150.00');

    await app.tap('Cancel application');
    await app.tap('Confirm');
    await app.see('Contract application has been cancelled');
    await app.tap('OK');
    await app.tapOnCard('Sharesave, spring', 'Apply');
    // After the cancellation the form starts anew, and a term has to be chosen again.
    await app.tap('5 Year');
    await apply(app, '180');

    // Whoever opened it before the window closed is told so.
    await app.tap('Change application');
    await enterAmount(app, '100');
    await letDaysPass(app, 30);
    await app.tap('Submit application');
    await app.see('Applications have closed.');
    await app.tap('Cancel');
    await app.tap('Yes');
    await app.see('Sharesave, five years');
    await app.seeNoMore('Change application');

    await letDaysPass(app, 60);
    await app.tap('Portfolio');
    await app.tap('Sharesave, spring');
    // The contract has the five years last applied for, but £120 of the £180, as the form's note
    // on scaling back tells. The £100 that came too late has left no trace.
    await app.see('£120.00 per month for 5 years');
    await app.tap('View Application Form');
    await app.read('Scaled back to');
  },
);

journey(
  'pauses a contract, goes on with it, and takes the savings of another back',
  { participant: 'sally' },
  async app => {
    await app.tap('Portfolio');
    await app.tap('Sharesave, running');
    // A refusal that decides nothing leaves the page beneath as it is, while it is asked for again.
    const refusal = { errorMessages: ['Not today.'] };
    await app.answer({ path: '*/suspend-contributions/launch', status: 422, body: refusal });
    // Holds the contract when it is asked for again after the refusal. The page must stay drawn
    // meanwhile, or the second tap on Suspend contributions would find nothing.
    await app.answer({ path: 'ov-ptpapi/v1/saye-contracts/*', hold: true });
    await app.tap('Suspend contributions');
    await app.see('Not today.');
    await app.tap('Go back');
    await app.tap('Suspend contributions');
    await app.release();
    await app.see('Cancel');
    // The same words again, this time on the button that confirms. Resuming works in the same way.
    await app.tap('Suspend contributions');
    await app.tap('Close');
    await app.tap('Resume contributions');
    await app.see('Cancel');
    await app.tap('Resume contributions');
    await app.tap('Close');
    await app.see('Suspend contributions');
    await app.back();

    await app.tap('Sharesave, underwater');
    await app.tap('Savings refund');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.see('Ouse Valley Bank');
    await app.tap('Next');
    await app.see('Lapse Date', '£3,643.20');
    await app.tap('Next');
    await app.tap('I give up my options, and know that I cannot have them back.');
    await app.tap('Next');
    await app.write('secret');
    await app.tap('OK');
    await app.see('Savings Refunded');
    await app.tap('Close');
    // The page beneath has to show the refund at once: the state, the event with the £3,643.20
    // announced before, and no offer to refund again.
    await app.see(
      'This contract has been closed and your savings have been returned',
      'You were refunded £3,643.20 from your savings',
    );
    await app.seeNoMore('Savings refund');
  },
);

journey(
  'is asked one thing at a time, however long a finger or face takes to be looked at',
  {
    participant: 'sally',
    start: { rn_startup_prop_login_method: 'FINGERPRINT_AUTH' },
    features: ['transactionVerifyWithBiometrics'],
  },
  async app => {
    await app.tap('Portfolio');
    await app.tap('Sharesave, about to start');
    await app.tap('Cancel contract');
    await app.see('Contract Number');
    // One Next is enough to reach the check of finger or face. The second Next and the Cancel come
    // while it is still open, and must neither ask again nor leave the cancellation.
    for (const button of ['Next', 'Next', 'Cancel']) {
      await app.tap(button);
    }
    await app.press(app.phone.getByRole('button', { name: 'Recognised', exact: true }));
    await app.see('Contract Cancelled');
    await app.tap('Close');
    await app.see('This contract has been cancelled');
  },
);

journey(
  'cancels a contract that has no savings yet without being asked where to send them',
  { participant: 'sally' },
  async app => {
    // Fails the first launch only. After closing the error, the same button must work.
    await app.answer({ path: 'ov-ptpapi/v1/saye-contract-cancels/cancel-launch', status: 500 });
    await app.tap('Portfolio');
    await app.tap('Sharesave, about to start');
    await app.tap('Cancel contract');
    await app.see('An error has occurred');
    await app.tap('Cancel');
    await app.tap('Cancel contract');
    await app.see('Contract Number');
    // One Next leads from the details straight to the password. The refund above asks for a
    // destination in between.
    await app.tap('Next');
    await app.write('secret');
    await app.tap('OK');
    await app.see('Contract Cancelled');
    await app.tap('Close');
    await app.see('This contract has been cancelled', 'Options Cancelled');
  },
);
