import assert from 'node:assert/strict';
import type { App } from './support/app';
import { journey } from './support/journey';

const ISOTS = 'ov-ptpapi/v1/isots';

const fill = (app: App, text: string) =>
  app.phone.getByRole('textbox').filter({ visible: true }).last().fill(text);

/** From the first page of an exercise to the order, without the confirmation. */
const prepareSale = async (app: App, quantity: string): Promise<void> => {
  await app.tap('Sell all shares');
  await app.tap('Next');
  await app.phone.getByRole('textbox', { name: 'Quantity, Leadership Options' }).fill(quantity);
  await app.tap('Next');
  await app.tap('Market Order');
  await app.tap('Next');
  await app.tap('Transfer to your bank account');
  await app.tap('Next');
  await app.tap('Next');
  await app.tap('Next');
  await app.tap('I have read the plan documents, and know that prices may change.');
  await app.tap('Next');
  await app.page.keyboard.type('secret');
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
    await app.tap('Dashboard');
    await app.tap('Transactions');
    await app.see('You have 1,430 options available', '20 options');
    assert.equal((await app.requests(ISOTS)).length, 1);
  },
);
