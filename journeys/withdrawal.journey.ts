/*
 * Walks participants through selling shares, moving shares and taking out cash, in the app as they
 * would use it. A journey picks what to withdraw, gives amounts, chooses a delivery, checks the
 * summary and confirms with a password. The helpers below carry the steps that several journeys
 * share, and they lean on the app being at the right page when called. Reference numbers start
 * again at 30001 in separate journeys and count on within one, so a journey relies on fresh data
 * at its start and on its own earlier withdrawals later.
 */
import { equal, notEqual, ok } from 'node:assert/strict';
import type { App } from './support/app';
import { journey } from './support/journey';

/**
 * Writing names no field and goes wherever the focus is, so the tap has to come first.
 */
const type = async (app: App, field: string, text: string) => {
  await app.tap(field);
  await app.write(text);
};

/**
 * Nothing is tapped before the password is written, so the prompt must take the focus by itself.
 * The transfer journey passes a wrong password first.
 */
const confirm = async (app: App, password = 'secret') => {
  await app.write(password);
  await app.tap('OK');
};

/**
 * Must be called on the disclaimer page with its statement still unticked, since a second tap
 * would untick it. It ends by closing the confirmation, after which callers look at what has
 * changed. Transfers and cash have no such statement and call confirm directly.
 */
const agreeAndSubmit = async (app: App) => {
  await app.tap('I know that the price may change until my shares are sold.');
  await app.tap('Next');
  await confirm(app);
  await app.hear('Request Submitted');
  await app.see('Reference Number');
  await app.seeTestIds(
    'circleWithCheckMarkIcon',
    'circleWithCheckMarkLabel',
    'circleWithCheckMarkMessage',
  );
  await app.tap('Close');
};

journey(
  'sells shares on the exchange, once all that was wrong is mended',
  { participant: 'nora' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Sell shares');
    await app.seeTestIds(
      'withdrawalChooseSavingsPlanFundRow',
      'radioButtonNotSelected',
      'moneySourceLabel',
    );
    await app.tap('TSBY');
    await app.seeTestIds('radioButtonSelected');
    await app.tap('Next');
    await app.phone.getByLabel('Quantity Input Container').waitFor();

    // Without a quantity an alert comes first, and the message beside the field stays once the
    // alert is closed.
    await app.tap('Next');
    await app.see('Error');
    await app.tap('OK');
    await app.see('Enter a quantity');
    // Ten more than the 120 that are available. The Backspace below turns 130 into 13, the
    // quantity that the rest of this journey sells.
    await app.write('130');
    await app.tap('Next');
    await app.see('Hang on!');
    await app.tap('OK');
    await app.see('Enter 120 or fewer');
    await app.page.keyboard.press('Backspace');
    // The message has to go with the edit itself, before Next checks the quantity again.
    await app.seeNoMore('Enter 120 or fewer');
    await app.tap('Next');

    await app.tap('Next');
    await app.see('Select an order type to continue.');
    await app.tap('OK');
    await app.tap('Limit order good till cancel');
    await type(app, 'Limit Price', '6.1');
    await app.tap('Next');
    await app.hear('How would you like your proceeds delivered?');
    await app.tap('Wire transfer');
    await app.tap('Next');
    await app.tap('Next');
    // The limit was written as 6.1 and is shown with two decimals.
    await app.see('Sell 13 shares @ £6.10   Good Till Cancel');
    await app.hear('Verify');
    await app.tap('Next');
    await app.hear('Disclaimer');

    // Going on without agreeing leaves the app on the disclaimer, which is where agreeAndSubmit
    // has to start.
    await app.tap('Next');
    await app.see(
      'To proceed, you must acknowledge the Online Disclaimer and General Conditions for Use of System',
    );
    await app.tap('OK');
    await agreeAndSubmit(app);
    // 120 − 13 = 107: the shares count as gone at once, although the order is a limit order.
    await app.see('Sale: SL-30001', '107 shares of TSBY');
  },
);

journey(
  'sees the market as it is after hours away, and the order as it was',
  { participant: 'nora' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Sell shares');
    await app.tap('TSBY');
    await app.tap('Next');
    await app.see('120 shares available');
    await app.fill('13');
    await app.tap('Next');
    await app.tap('Market Order');
    await app.see('Real Time Quote', 'Refresh');
    // Two elements up from the value, so that the comparisons take in the text around the price as
    // well.
    const quote = app.findTestId('extendedQuoteValue').locator('xpath=../..');
    const before = await quote.innerText();
    // Held answers keep a reload visible for as long as the checks need. They are set up before
    // the short absence, so a reload begun by mistake would not be over before anyone looked.
    await app.answer({ path: 'ov-ptpapi/v1/quote/*', hold: true, times: 2 });
    await app.beAway();
    // Nothing blinks or moves for who was away for a moment only.
    equal(await quote.innerText(), before);
    // Long enough for the quote to be out of date: Refresh disappears while the new quote is held
    // back, and returns with a different text after the release.
    await app.beAway(5);
    await app.seeNoMore('Refresh');
    await app.release();
    await app.see('Real Time Quote', 'Refresh');
    notEqual(await quote.innerText(), before);

    await app.control('exchange', { state: 'AFTER_MARKET_CLOSE' });
    await app.beAway(5);
    await app.see('This exchange is currently closed...');
    // Next leads straight on to the delivery without an order type being picked again, which shows
    // that the Market Order outlived both absences.
    await app.tap('Next');
    await app.hear('How would you like your proceeds delivered?');
  },
);

journey(
  'sells shares of three plans together, and has as many less',
  { participant: 'nora' },
  async app => {
    await app.tap('Portfolio');
    await app.tap('QUANTITY');
    // The quantities before the sale, to be compared with those at the end.
    await app.see('50.7', '47', '38');

    await app.tap('Transactions');
    await app.tap('Sell shares');
    await app.tap('Partner: 38 shares available');
    await app.tap('Employee: 44 shares available');
    await app.tap('Dividends: 10.7 shares available');
    await app.tap('Next');
    await app.see('Bulk Sale');
    await app.tap('Next');
    // The plan tapped last is asked about first, so the pages do not follow the order of the taps.
    await type(app, 'Bonus: Shares', '12.5');
    await type(app, 'Dividends: Shares', '3');
    await app.tap('Next');
    await app.tap('Select shares by acquisition date');
    await app.tap('Next');
    // Of the second purchase.
    await app.phone.getByPlaceholder('Shares').nth(1).fill('1.125');
    await app.hear('Total: 1.125');
    // Before a quantity there was nothing to say.
    equal(await app.page.getByText('Total: 0', { exact: true }).count(), 0);
    await app.tap('Next');
    // Takes all 38 shares of the third plan.
    await app.tap('Select all');
    await app.tap('Next');
    await app.tap('To your account at the firm');
    await app.tap('Next');
    await app.see('Bonus Share Plan', 'Quantity: 1.125');
    await app.tap('Next');
    await agreeAndSubmit(app);

    await app.see('Sale: SL-30001', 'Sale: SL-30002', 'Sale: SL-30003');
    await app.tap('Portfolio');
    // 50.7 − 12.5 − 3 = 35.2, then 47 − 1.125 = 45.875, and 38 − 38 = 0.
    await app.see('35.2', '45.875', '0');
  },
);

journey('transfers shares of one plan, and then of three', { participant: 'nora' }, async app => {
  await app.tap('Transactions');
  await app.tap('Transfer shares');
  await app.tap('Dividends: 10.7 shares available');
  await app.tap('Next');
  // A sale takes fractions, a transfer does not. Backspace leaves "10.", which counts as 10, so
  // 0.7 remains available for the second transfer.
  await type(app, 'Dividends: Shares', '10.7');
  await app.tap('Next');
  await app.tap('OK');
  await app.see('Enter a whole number');
  await app.page.keyboard.press('Backspace');
  await app.tap('Next');
  await app.tap('To your broker');
  await app.tap('Next');
  await app.tap('Next');
  await app.see('Shares transferred');
  await app.tap('Next');
  await confirm(app, 'wrong');
  await app.see('Incorrect password');
  // The prompt stays open after a refusal, and has to take the right password without being
  // cleared here.
  await confirm(app);
  await app.see('Request Submitted', 'TR-30001');
  await app.tap('Close');

  await app.tap('Transfer shares');
  await app.tap('Dividends: 0.7 shares available');
  await app.tap('Partner: 38 shares available');
  await app.tap('Employee: 44 shares available');
  await app.tap('Next');
  await type(app, 'Bonus: Shares', '5');
  await app.tap('Next');
  await type(app, 'Company match: Shares', '3');
  await app.tap('Next');
  await type(app, 'Partner: Shares', '8');
  await app.tap('Next');
  await app.tap('To the register of shareholders');
  await app.tap('Next');
  await app.tap('Next');
  await app.tap('Next');
  await confirm(app);
  await app.see('Request Submitted', 'TR-30002, TR-30003, TR-30004');
});

journey('takes out cash of one currency, and then of three', { participant: 'nora' }, async app => {
  await app.tap('Transactions');
  await app.tap('Transfer cash');
  await app.tap('JPY');
  await app.tap('Next');
  await app.write('100.5');
  await app.tap('Next');
  await app.tap('OK');
  await app.see('Enter a whole number');
  // Two strokes, for the 5 and for the point: 100.5 becomes 100.
  await app.page.keyboard.press('Backspace');
  await app.page.keyboard.press('Backspace');
  await app.tap('Next');
  await app.tap('Transfer to your bank account');
  await app.tap('Next');
  await app.tap('Next');
  await app.see('¥100');
  await app.tap('Next');
  await confirm(app);
  await app.see('CW-30001');
  await app.tap('Close');
  await app.see('¥12,400');

  await app.tap('Transfer cash');
  await app.tap('USD');
  await app.tap('EUR');
  await app.tap('JPY');
  await app.tap('Next');
  // One page for each currency, in turn. The yen come last and get a whole number, as they take no
  // decimals.
  for (const amount of ['40.55', '80.2', '400']) {
    await app.write(amount);
    await app.tap('Next');
  }
  await app.tap('Transfer to your bank account');
  await app.tap('Next');
  await app.tap('Next');
  await app.see('Part of this is still restricted. Taking it out now may cost taxes.');
  await app.tap('Next');
  await app.tap('Next');
  await confirm(app);
  await app.see('CW-30002, CW-30003, CW-30004');
  await app.tap('Close');
  // 12,400 − 400 = 12,000 yen, after the 100 of the first withdrawal.
  await app.see('$200.00', '¥12,000');
});

journey(
  'sells under currency control, without a bank account',
  { participant: 'uma' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Sell shares');
    await type(app, 'Employee: Shares', '20');
    await app.tap('Next');
    await app.tap('Market Order');
    await app.tap('Next');
    // This page stands where others are asked about the delivery, so no method is tapped, and the
    // wire transfer is only read.
    await app.hear('Currency Control');
    await app.see(
      'Your country controls foreign currency. Your company’s bank there pays you, in local currency.',
    );
    await app.tap('Next');
    await app.see('Wire transfer');
    await app.tap('Next');
    await agreeAndSubmit(app);
    await app.see('You have 25 shares of LRKM available');
  },
);

journey(
  'sells of an incentive plan what is free of tax, unless it has just been sold',
  { participant: 'ravi' },
  async app => {
    const cleared = 'I know of nothing about the company that the public does not know.';
    await app.tap('Transactions');
    await app.tap('Sell shares');
    await app.tap(cleared);
    await app.tap('Next');
    await app.see('There are shares which are unavailable due to plan setup');
    await app.tap('Sell all shares not subject to tax');
    // Cleared once is not enough.
    await app.tap('Next');
    await app.see('To proceed, you must certify the Pre-Clearance statement by checking the box.');
    await app.tap('OK');
    await app.tap(cleared);
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');

    const tooLate = 'You hold fewer shares or less cash than you asked for.';
    const refusal = { failureType: 'VALIDATION_ERRORS', errorMessages: [tooLate] };
    // Refuses one request only: after Back, the same Next is answered normally and the order is as
    // it was.
    await app.answer({ path: '*/create-verify', status: 422, body: refusal });
    await app.tap('Next');
    await app.tap('Next');
    await app.see(tooLate);
    await app.tap('Back');
    await app.tap('Next');
    await app.see('Selected Shares'.toUpperCase(), '310.5', '155');
    await app.tap('Next');
    await agreeAndSubmit(app);
    // The sum of the two lots above: 310.5 + 155 = 465.5.
    await app.see('465.5 Shares to Sell');
  },
);

journey(
  'finds both buttons of the bar whole, where long words and large texts leave little room',
  { participant: 'nora', dialect: 'fi', hasLargeTexts: true, width: 320 },
  async app => {
    await app.tap('Tapahtumat');
    await app.tap('Myy osakkeita');
    await app.tap('TSBY');
    await app.tap('Seuraava');
    await app.see('Takaisin', 'Seuraava');
    const endOf = async (testId: string) => {
      // An element without a box gives NaN, and a comparison with NaN is false, so a missing
      // button fails the check instead of passing it.
      const { x, width } = (await app.findTestId(testId).boundingBox()) ?? { x: NaN, width: NaN };
      return x + width;
    };
    // Text that is cut off can still count as seen, so the right edges are compared too.
    ok((await endOf('nextButton')) <= (await endOf('navigationProgressBarContainer')));
  },
);
