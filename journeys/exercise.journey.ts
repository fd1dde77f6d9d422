/*
 * Plays the exercise of options and rights from the list of transactions to the review and the
 * submission, then checks both what the app shows and what the service was sent. The helpers cover
 * the stretches that several journeys share: a refused step, an order at the market, the agreement
 * with the password. Some journeys replace or hold back an answer of the service, and have to set
 * that up before the tap that triggers the request. The balances shown at the end tell whether a
 * sale really took place.
 */
import assert from 'node:assert/strict';
import { inDays, workday } from '../practice/service/dates';
import { exchangeHoliday } from '../practice/service/transactions/exchange';
import type { App } from './support/app';
import { journey, phone } from './support/journey';

const ISOTS = 'ov-ptpapi/v1/isots';
const DISCLAIMER = 'I have read the plan documents, and know that prices may change.';

/**
 * The input takes its date as year, month and day with hyphens, whatever the language of the
 * phone. The dialog stays open until its own button is tapped, and that button has another name on
 * iOS.
 */
const chooseDate = async (app: App, date: string): Promise<void> => {
  await app.tap('Good Till Date');
  await app.page.locator('input[type=date]').fill(date);
  await app.tap(phone === 'ios' ? 'Done' : 'OK');
};

/**
 * Tries to go on and expects a dialog instead. OK closes it and leaves the caller on the same
 * page, ready to correct the entry and try again.
 */
const isRefused = async (app: App, message: string): Promise<void> => {
  await app.tap('Next');
  await app.see(message);
  await app.tap('OK');
};

/** What the service got, oldest first. */
const sentTo = async (app: App, path: string): Promise<readonly Record<string, unknown>[]> =>
  (await app.requests(path)).map(({ body }) => body as Record<string, unknown>);

/**
 * Returns the body of the one submission. A second one fails the assertion, which is how a sale
 * sent twice is noticed. Without a submission the result is an empty object, so its absence shows
 * in the fields that the caller compares.
 */
const submitted = async (app: App): Promise<Record<string, unknown>> => {
  const [only = {}, ...others] = await sentTo(app, ISOTS);
  assert.equal(others.length, 0);
  return only;
};

/** From the transactions to how the money is paid out. */
const orderAtMarket = async (app: App): Promise<void> => {
  await app.tap('Exercise options');
  await app.tap('Sell all shares');
  await app.tap('Next');
  await app.fill('20', 'Quantity, Leadership Options');
  await app.tap('Next');
  await app.tap('Market Order');
  await app.tap('Next');
};

/** From the review to the password, which still has to be confirmed. */
const agree = async (app: App): Promise<void> => {
  await app.tap('Next');
  await app.tap(DISCLAIMER);
  await app.tap('Next');
  await app.write('secret');
};

journey(
  'sells options at a price of their own, as the review says',
  { participant: 'anna' },
  async app => {
    await app.tap('Portfolio');
    await app.tap('Stock Options');
    await app.tap('Leadership Options');
    await app.see('450');

    await app.tap('Transactions');
    await app.tap('Exercise options');
    await app.tap('Sell all shares');
    await app.tap('Next');
    await isRefused(app, 'Missing Quantity');
    await app.fill('20', 'Quantity, Leadership Options');
    await app.tap('Next');

    await app.tap('Limit order with a good till date');
    await app.fill('62.8', 'Limit Price');
    // The limit equals the grant price of $62.80, the highest value that is still too low, so this
    // tests that the price must be greater and not merely equal.
    await isRefused(app, 'The limit price must be greater than the grant price of $62.80');
    await app.fill('95.5', 'Limit Price');
    await chooseDate(app, exchangeHoliday());
    await isRefused(app, 'Enter a date that is a trading day');
    await chooseDate(app, workday(inDays(80)));

    // Options that end sooner shorten the order.
    await app.tap('Back');
    // Going back keeps the limit, the price and the date that were entered. The second Next
    // therefore checks the old date, 80 days ahead, against the new selection, and is refused
    // until a nearer day is chosen.
    await app.fill('1,000', 'Quantity, Growth Options');
    await app.tap('Next');
    await app.tap('Next');
    await app.seePart('The good till date cannot be after');
    await app.tap('OK');
    const lastDay = workday(inDays(3));
    await chooseDate(app, lastDay);
    await app.tap('Next');

    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('Warning');
    await app.tap('Next');
    // Amounts and their units may be joined by no-break spaces, which would not match the plain
    // spaces in the texts below. The share count there is the sum of both grants: 1,000 + 20 =
    // 1,020.
    const review = (await app.phone.innerText()).replaceAll('\u00a0', ' ');
    for (const told of [
      'Sell all shares',
      'Sell 1,020 shares @ $95.50',
      'Transfer to your bank account',
      'Growth Options',
      'Leadership Options',
    ]) {
      assert.ok(review.includes(told), `The review does not tell "${told}".`);
    }
    await agree(app);
    await app.tap('OK');
    await app.see('Transaction Submitted');

    const { isotCreate, password } = await submitted(app);
    assert.equal(password, 'secret');
    // One request for verification was made, and what it carried is identical to what was
    // submitted, so the participant agreed to the very order that was sent.
    assert.deepEqual([isotCreate], await sentTo(app, `${ISOTS}/create-verify`));
    const { deliveryInstructions, ...sent } = isotCreate as Record<string, unknown>;
    // The whole body is compared, so a field added or dropped fails here. The grants come as 11001
    // and then 11002, although the quantity for Leadership Options was entered first, and the
    // 1,000 typed with a comma is sent as 1000. Delivery is taken out beforehand because only two
    // of its fields are checked.
    assert.deepEqual(sent, {
      employeePK: '1001',
      employeeGrants: [
        { employeeGrantPK: '11001', quantity: '1000' },
        { employeeGrantPK: '11002', quantity: '20' },
      ],
      method: 'CASHLESS_SALE',
      useAdjustedGrantPrice: false,
      orderAttributes: {
        orderSubType: 'LIMIT',
        limitPrice: { amount: '95.5', currency: 'USD' },
        goodTillDate: lastDay,
        stopPrice: null,
      },
      increasedSellToCoverOrderQuantity: null,
      sellToCoverDiscountFactor: '0.05',
      directionFormHtml: null,
      transactionDisclaimerTemplatePK: '7002',
      transactionDisclaimerHtml: `<p>${DISCLAIMER}</p>`,
    });
    const { cashDeliveryMethod, shareDeliveryMethod } = deliveryInstructions as Record<
      string,
      unknown
    >;
    assert.deepEqual([cashDeliveryMethod, shareDeliveryMethod], ['CASH_ACH', null]);

    await app.tap('Close');
    // The balance was 450 and 20 were sold, which leaves 430. The sale itself is listed with the
    // 1,020 options of both grants.
    await app.see('You have 430 options available', '1,020 options');
    // Who has no savings contracts has none to be loaded afresh.
    const contracts = await app.requests(
      'ov-ptpapi/v1/participants/1001/saye-contract-summary-txs',
    );
    assert.equal(contracts.length, 1);
    // The page of the grant was left open.
    await app.tap('Portfolio');
    await app.seeNoMore('450');
  },
);

journey(
  'exercises linked options only together, and is told which grant waits',
  { participant: 'luc' },
  async app => {
    await app.tap('Transactions');
    await app.see("They'll be available when pending transactions are complete.");
    await app.tap('Exercise options');
    await app.tap('(Non-Qualified Options)');
    await app.see('Options can’t be exercised yet');
    await app.tap('Close');
    await app.tap('(Tax-Advantaged Options)');
    await app.tap('Next');
    await app.tap('Pay and keep all shares');
    await app.tap('Next');

    const [all, linked] = ['Quantity, Tax-Advantaged Options', 'Quantity, Non-Qualified Options'];
    // The full 600 opens a page for the linked options, while 599 below leads straight to the
    // delivery of the shares.
    await app.fill('600', all);
    await app.tap('Next');
    await app.fill('50', linked);
    await app.tap('Next');
    await app.see('To your broker');

    // With fewer of the others, these have to wait; what was entered of them is forgotten.
    await app.tap('Back');
    await app.tap('Back');
    await app.fill('599', all);
    await app.tap('Next');
    await app.see('To your broker');
    await app.tap('Back');
    await app.fill('600', all);
    await app.tap('Next');
    // The 50 entered before the detour must not come back, or options could be exercised that the
    // participant no longer sees.
    assert.equal(await app.textIn(linked), '0');
    await app.fill('40', linked);
    await app.tap('Next');

    await app.tap('To your broker');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('Still to be paid');
    await agree(app);
    await app.tap('OK');
    await app.see('Transaction Submitted');
    const { isotCreate } = await submitted(app);
    assert.deepEqual((isotCreate as Record<string, unknown>).employeeGrants, [
      { employeeGrantPK: '18001', quantity: '600' },
      { employeeGrantPK: '18002', quantity: '40' },
    ]);
  },
);

journey(
  'sells more than the costs ask for, once the service agrees',
  { participant: 'luc' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Exercise options');
    await app.tap('(Merger Options)');
    await app.tap('Next');
    await app.tap('Adjusted grant price');
    await app.tap('Next');
    await app.tap('Sell enough shares to cover the costs');
    await app.tap('Next');
    await app.fill('100', 'Quantity, Merger Options');
    await app.tap('Next');
    await app.tap('To your broker');
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('Next');
    await app.tap('Market Order');
    await app.tap('Next');
    await app.tap(
      'Increase the number of shares to be sold, which will increase the amount of cash proceeds',
    );
    // Too many on purpose: only 100 options are exercised, so no more than 100 shares can be sold.
    // The refusal is a page to go back from, not a dialog to close.
    await app.fill('500', 'Shares to sell');
    await app.tap('Next');
    await app.see('You may sell between 78 and 100 shares.');
    await app.tap('Back');
    await app.fill('90', 'Shares to sell');
    await app.tap('Next');
    await app.see('Adjusted grant price', 'Share Delivery', 'Proceeds Delivery');
    // The first verification is skipped, and the second has to be the one with the corrected 90.
    const [, sent] = await sentTo(app, `${ISOTS}/create-verify`);
    assert.equal(sent?.increasedSellToCoverOrderQuantity, '90');
    assert.equal(sent?.useAdjustedGrantPrice, true);
  },
);

journey('has rights settled in cash, without a password', { participant: 'luc' }, async app => {
  await app.tap('Transactions');
  await app.tap('Exercise rights');
  await isRefused(
    app,
    'To proceed, you must certify the Pre-Clearance statement by checking the box.',
  );
  await app.tap('I know of nothing about the company that the public does not know.');
  await app.tap('Next');
  await app.tap('Next');
  await app.fill('400', 'Quantity, Signal Rights');
  await app.tap('Next');
  await app.tap('Exercise when the closing price meets or exceeds the following price:');
  await app.fill('60', 'Threshold Price');
  // Nobody agrees to a review that cannot be shown.
  await app.answer({
    path: `${ISOTS}/create-verify`,
    status: 200,
    body: { estimatedBreakdown: { blocks: 'none' } },
  });
  await app.tap('Next');
  await app.see('An error has occurred');
  // Without a review the way on has to be hidden. Going back and on again asks the service afresh,
  // and this time its own answer is shown.
  await app.seeTestIds('nextButtonHidden');
  await app.tap('Back');
  await app.tap('Next');
  await app.see('Threshold Price', '$60.00', 'Threshold Good Till Date');
  await app.tap('Next');
  await app.tap(DISCLAIMER);
  await app.tap('Next');
  await app.tap('OK');
  await app.see('Transaction Submitted');
  // No password was asked for, so the field is sent as null rather than as an empty text or left
  // out.
  assert.equal((await submitted(app)).password, null);
  await app.tap('Close');
  await app.see('Exercise options');
  await app.seeNoMore('Exercise rights');
});

journey(
  'keeps the shares of a savings contract, then sells them all, and sees it change without an answer',
  { participant: 'emma' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Exercise options');
    await app.tap('Pay and keep all shares');
    await app.tap('Next');
    await app.tap('To your broker');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('Would you like to donate any leftover savings to charity?');
    await app.tap('Yes');
    // Back to where the service is asked again, and on.
    for (const button of ['Back', 'Back', 'Back', 'Next', 'Next', 'Next', 'Next']) {
      await app.tap(button);
    }
    await app.see('Donate Leftover Cash to Charity', 'Yes');
    // One step more than before, since this starts from the review. It ends at the choice of
    // method, which is then changed to a sale.
    for (const button of ['Back', 'Back', 'Back', 'Back']) {
      await app.tap(button);
    }
    await app.tap('Sell all shares');
    await app.tap('Next');
    await app.tap('Market Order');
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('CONTRACT', 'Sell 818 shares @ market');
    await agree(app);
    // Sold, but the line breaks before the app hears of it.
    await app.answer({ path: ISOTS, drop: true });
    await app.tap('OK');
    const toldNothing =
      'This may have gone through, so look at your transactions before you try again.';
    await app.see(toldNothing);
    // Losing the answer must not make the app send the order again by itself.
    await submitted(app);
    // There is nothing left to be sold again, and nothing to be cancelled.
    await app.tap('Back');
    await app.see(toldNothing);
    await app.tap('Cancel');
    // The service did carry out the sale, so it is listed although its answer never arrived.
    await app.see('818 options');
  },
);

journey(
  'still has all cards when nobody can tell which grants wait',
  { participant: 'luc' },
  async app => {
    // Has to be set before the tab is opened, as that is when the service is asked. With no answer
    // both cards are offered; the refresh then gets a real one, and the card of the waiting grant
    // gives way to the notice.
    await app.answer({ path: `${ISOTS}/create-launch`, status: 500 });
    await app.tap('Transactions');
    await app.see('Exercise options', 'Exercise non-qualified options');
    await app.refresh();
    await app.see("They'll be available when pending transactions are complete.");
    await app.seeNoMore('Exercise non-qualified options');
  },
);

journey(
  'sells as was chosen, also when the exchange closes on the way',
  { participant: 'vera', features: ['-documentsSection'] },
  async app => {
    await app.tap('You have a new grant');
    await app.tap('View grant agreement');
    await app.tap('Back');
    // The same sentence stands under several parts of the page, so the position tells them apart:
    // 0 is confirmed first, then 1 after Plan Rules and 2 after Tax Guide.
    const confirm = (index: number) =>
      app.press(app.phone.getByText('I have read and understood the above').nth(index));
    await confirm(0);
    for (const [index, document] of ['Plan Rules', 'Tax Guide'].entries()) {
      // The document cannot be loaded, yet once the dialog is closed its confirmation can still be
      // given.
      await app.answer({ path: 'rest/participant/v4/files/*', status: 503 });
      await app.tap(document);
      await app.tap('OK');
      await confirm(index + 1);
    }
    // Since one answer was lost, pages are looked at again while they are in view.
    await app.answer({ path: '*/decision', drop: true });
    await app.tap('Accept');
    await app.tap('OK');

    await app.tap('Transactions');
    await orderAtMarket(app);
    await app.see('Transfer to your bank account');
    // Options so close to their price are sold at a limit alone from now on.
    await app.control('exchange', { state: 'AFTER_MARKET_CLOSE' });
    // Leaving the app and returning gives it occasion to notice that the exchange has closed. The
    // order chosen before must still be a market order in the review and in what is sent.
    await app.beAway();
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('Sell 20 shares @ market');
    await agree(app);
    await app.tap('OK');
    await app.see('Transaction Submitted');
    const { isotCreate } = await submitted(app);
    assert.deepEqual((isotCreate as Record<string, unknown>).orderAttributes, {
      orderSubType: 'MARKET',
      limitPrice: null,
      goodTillDate: null,
      stopPrice: null,
    });
  },
);

journey(
  'is reminded of a sale without an answer by the review of the next one',
  { participant: 'anna' },
  async app => {
    // Stops at the review without submitting, so it can be run twice while only the first run is
    // agreed to.
    const sell = async () => {
      await orderAtMarket(app);
      await app.tap('Transfer to your bank account');
      await app.tap('Next');
      await app.tap('Next');
      await app.see('Sell 20 shares @ market');
    };
    const reminder =
      'An earlier request may have gone through, so look at your transactions before you go on.';
    await app.tap('Transactions');
    await sell();
    assert.equal(await app.find(reminder).count(), 0);
    await agree(app);
    // The request is held back and its answer is lost, so the app gives up before the service has
    // done anything. The sale only happens at the release below, when the second review is already
    // open.
    await app.answer({ path: ISOTS, drop: true, late: true, hold: true });
    await app.tap('OK');
    await app.see('This may have gone through, so look at your transactions before you try again.');
    await app.tap('Cancel');
    // They begin anew, and the service does the first one meanwhile.
    await sell();
    await app.release();
    await app.see(reminder);
    await app.hear(reminder);
    await app.tap('Cancel');
    await app.tap('Yes');
    // Both grants together hold 1,000 + 450 options. Only the first sale of 20 counted, hence
    // 1,430; the second was cancelled at its review.
    await app.see('You have 1,430 options available');
  },
);
