/*
 * Covers savings contracts from the portfolio and from the transactions, which have to agree about
 * them. The first two journeys read contracts, their events and their papers; the other two
 * exercise options or decide what happens at maturity, and then look for the result on the
 * screens. What one step submits the next depends on, so the taps cannot be reordered.
 */
import type { App } from './support/app';
import { journey, phone } from './support/journey';

const openContracts = async (app: App): Promise<void> => {
  await app.tap('Portfolio');
  // Waits for a heading of the portfolio, so that the tap lands there and not on the tab being
  // left.
  await app.see('QUOTES');
  await app.tap('Sharesave');
};

journey(
  'follows a savings contract to its events and papers, in one currency and another',
  { participant: 'emma' },
  async app => {
    await openContracts(app);
    await app.see('£10,208.64', 'This contract is currently migrating');
    await app.tap('Show Expired Contracts');
    await app.see('EXPIRED CONTRACTS', 'This contract is now closed and all options have lapsed');
    // A refresh folds the expired contracts away again, so the button to show them is back.
    await app.refresh();
    await app.see('£10,208.64', 'Show Expired Contracts');

    await app.tap('Sharesave, suspended');
    await app.see('£100.00 per month for 3 years', '2 of 12 allowed', 'Missed Contribution');
    await app.tap('View All Events');
    await app.see('UPCOMING EVENTS', 'Your options are expected to mature', 'Grant');
    await app.back();
    await app.tap('View Application Form');
    await app.read('Application to save');
    await app.back();

    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    await app.tap('Euros');
    await app.tap('Portfolio');
    // The option price stays in the contract's pounds, while the value follows the chosen
    // currency.
    await app.see('818 options at £4.40', '€2,212.66');
    await app.tap('Resume contributions');
    await app.see('Resume Contributions', 'Cancel');
  },
);

journey('comes from an event to its transaction', { participant: 'emma' }, async app => {
  await openContracts(app);
  await app.tap('Sharesave, exercise pending');
  await app.see('View Exercise');
  // Only the iOS edition offers the statement; on the other its absence is checked.
  if (phone === 'ios') {
    await app.tap('Maturity Statement');
    await app.read('Options lapse on');
    await app.back();
  } else {
    await app.seeNoMore('Maturity Statement');
  }
  // The amounts belong together: 818 options at £4.40 make £3,599.20.
  await app.tap(
    'You exercised 818 options, which used £3,599.20 of savings. You received 818 shares',
  );
  // Asks for the heading, since the tab bears the same word on other screens too.
  await app.phone.getByRole('heading', { name: 'Transactions' }).waitFor();
  await app.see('SX-3301', 'Pending share issuance');
});

journey(
  'takes the exercise of a contract back, and finds its options on offer again',
  { participant: 'emma' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Exercise options');
    await app.tap('Pay and keep all shares');
    await app.tap('Next');
    await app.tap('To your broker');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('No');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('I have read the plan documents, and know that prices may change.');
    await app.tap('Next');
    await app.write('secret');
    await app.tap('OK');
    await app.tap('Close');
    // A contract with an exercise under way is not offered for another. The button returns at the
    // end, once the exercise is cancelled.
    await app.seeNoMore('Exercise options');

    // It waits for its payment, so nothing has been exercised yet.
    await app.tap('Portfolio');
    await app.tap('Sharesave');
    await app.tap('Sharesave, matured');
    await app.see('This contract has matured and there is a pending exercise for the options');
    await app.see('Your options matured');
    // Text is matched in part here, so an event with any number of options would be found. Waiting
    // for hidden is also satisfied when there is no such element.
    await app.phone.getByText('You exercised').first().waitFor({ state: 'hidden' });
    await app.tap('Transactions');
    // Takes the first row whose test id ends in transactionRow, so the exercise just sent has to
    // head the list.
    await app.press(app.phone.getByTestId(/transactionRow$/).first());
    await app.tap('Cancel');
    await app.tap('Confirm');
    await app.see('Cancel successful');
    await app.tap('OK');
    await app.tap('Exercise options');
    await app.see('Sell all shares');
  },
);

journey(
  'chooses what the maturity of a contract is to bring',
  { participant: 'emma' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Choose what happens at maturity');
    await app.see('Contract Term:');
    await app.tap('Sell all shares');
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    // The first Next leads past the bank's details to the summary, where the cost of the options
    // is listed before anything is sent.
    await app.tap('Next');
    await app.see('Cost of options');
    await app.tap('Next');
    await app.tap('You can change your choice until the day before the vesting.');
    await app.tap('Next');
    await app.write('secret');
    await app.tap('OK');
    await app.see('Election Submitted');
    await app.tap('Close');
    await app.see('Elected: 818');
  },
);
