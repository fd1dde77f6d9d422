import assert from 'node:assert/strict';
import type { OrderChangeRequest } from '../app/transactions/order-change/orderChangeRequest';
import type { App } from './support/app';
import { journey, phone } from './support/journey';

const ORDER = 'ov-ptpapi/v1/isots/88109';
const REQUEST = `${ORDER}/order-change-request`;

const openOrder = async (app: App): Promise<void> => {
  await app.tap('Transactions');
  await app.scrollTo('EX-21004');
  await app.tap('EX-21004');
};

const decide = (app: App, decision: 'APPROVED' | 'REJECTED'): Promise<void> =>
  app.control('decide', { employeePK: '1001', key: '88109', decision });

const expectSent = async (app: App, count: number): Promise<void> => {
  const sent = await app.requests(REQUEST);
  if (sent.length !== count) {
    throw new Error(`The order was asked to change ${sent.length} times, not ${count}.`);
  }
};

const enterPrice = async (app: App, price: string): Promise<void> => {
  await app.fill(price, 'Limit Price');
  await app.tap('Continue');
};

journey(
  'lowers the price of an open order, then cancels it',
  { participant: 'anna' },
  async app => {
    await openOrder(app);
    await app.tap('Change');
    await app.tap('Change order');
    await app.see('Continue');
    await app.tapTogether('Continue', 'Continue');
    await app.see('You must change at least one field');
    await app.tap('OK');
    await enterPrice(app, '83.90');
    await app.see('$84.50', '$83.90');
    // The way back leads to the page before, which has kept the price.
    await app.back();
    await app.tap('Continue');
    await app.tap('Request change');
    await app.see('Change request submitted');
    await app.tap('Close');
    await app.seePart('The following change has been requested:');

    await decide(app, 'APPROVED');
    await app.refresh();
    await app.see('Sell 150 shares @ $83.90');
    await app.seePart('The following change has been accepted:');

    await app.tap('Change');
    await app.tap('Cancel order');
    await app.answer({
      path: REQUEST,
      status: 422,
      body: { errorMessages: ['Try again at noon.'] },
    });
    await app.tap('Request cancellation');
    await app.see('Try again at noon.');
    await app.tap('Go back');
    await app.tap('Request cancellation');
    await app.see('Cancel request submitted');
    await app.tap('Close');
    await app.see('Cancellation has been requested');

    // 40 of the 150 shares were sold before.
    await decide(app, 'APPROVED');
    await app.refresh();
    await app.see('Cancellation has been accepted', 'Sell 40 shares @ $83.90');
    await app.seeNoMore('Change');
    // The history tells no other story than the page of the order.
    await app.back();
    await app.seePart('40 shares sold');
    await app.seeNoMore('Cancellation has been requested');
  },
);

journey('asks for nothing when somebody leaves on the way', { participant: 'anna' }, async app => {
  await app.answer({ path: `${ORDER}/order-change-selection-data`, hold: true });
  await openOrder(app);
  await app.tap('Change');
  await app.tap('Change order');
  // There is no page yet whose buttons would lead out.
  await (phone === 'ios' ? app.tap('Cancel') : app.back());
  await app.see('Proceeds Delivery');
  await app.release();

  await app.tap('Change');
  for (const field of ['limitOrderSelectionData', 'allowedOrderSubTypes']) {
    await app.answer({ path: `${ORDER}/order-change-selection-data`, setNull: [field] });
    await app.tapTogether('Change order', 'Cancel order');
    await app.see('An error has occurred');
    await app.tap('Go back');
  }
  await app.tap('Cancel order');
  // What is on its way to the service is waited for.
  await app.answer({ path: REQUEST, hold: true });
  await app.tap('Request cancellation');
  await app.seeNoMore('Request cancellation');
  await app.back();
  await app.release();
  await app.see('Cancel request submitted');
  await expectSent(app, 1);
});

journey(
  'comes too late to cancel an order, and finds it filled',
  { participant: 'anna' },
  async app => {
    await openOrder(app);
    await app.tap('Change');
    await app.tap('Cancel order');
    await app.control('fill', { employeePK: '1001', key: '88109', quantity: 110 });
    await app.tap('Request cancellation');
    await app.see('This order is no longer open.');
    for (const page of ['Confirm cancellation request', 'Cancel order', 'Proceeds Delivery']) {
      await app.tap('Go back');
      await app.see(page);
    }
    await app.seeNoMore('Open limit order: 40 of 150 shares sold');
  },
);

journey(
  'asks for the price that was entered, whatever happens to the order meanwhile',
  { participant: 'anna', hasLargeTexts: true, width: 320 },
  async app => {
    await openOrder(app);
    await app.tap('Change');
    await app.tap('Change order');
    await enterPrice(app, '83.90');
    await app.answer({ path: REQUEST, status: 502, body: '<p>Bad gateway</p>' });
    await app.tap('Request change');
    await app.see('This may have gone through, so look at your transactions before you try again.');
    await app.tap('Go back');
    await app.tap('Change order');
    await app.tap('Continue');
    await app.see(
      'An earlier request may have gone through, so look at your transactions before you go on.',
      '$83.90',
    );
    // The reminder leaves room for what is confirmed, above the keyboard too.
    const phoneNumber = app.phone.getByRole('textbox').filter({ visible: true }).last();
    await app.press(phoneNumber);
    await phoneNumber.click({ trial: true });
    await app.control('fill', { employeePK: '1001', key: '88109', quantity: 5 });
    await app.beAway();
    await app.tap('Request change');
    await app.see('Change request submitted');
    const price = { amount: '83.90', currency: 'USD' };
    for (const { body } of await app.requests(REQUEST)) {
      assert.deepEqual((body as OrderChangeRequest).orderAttributes?.limitPrice, price);
    }
  },
);
