import type { App } from './support/app';
import { journey } from './support/journey';

const openTransaction = async (app: App, reference: string): Promise<void> => {
  await app.scrollTo(reference);
  await app.tap(reference);
};

const openList = async (app: App): Promise<void> => {
  await app.tap('Transactions');
  await app.see('Partner Share Plan');
};

/** Opens a row of the transaction, and comes back to it. */
const lookInto = async (app: App, row: string, ...texts: readonly string[]): Promise<void> => {
  await app.tap(row);
  await app.see(...texts);
  await app.back();
};

journey(
  'follows exercises down to their fills, forms and certificate',
  { participant: 'anna' },
  async app => {
    await app.answer({ path: 'ov-ptpapi/v1/isots/88107', status: 500 });
    await openList(app);
    await openTransaction(app, 'EX-20417');
    await app.see("We're sorry.");
    await app.refresh();
    await app.see('Sell all shares', '$66,500.00', '− $7,326.00', 'Growth Options', '$83.125');
    await lookInto(app, 'Order', 'Good Till', 'O-EX-20417', '9:47 AM ET', '500 shares @ $83.20');
    await lookInto(app, 'Proceeds Delivery', 'First Harbor Bank', 'xxxxxx2731');
    await app.tap('Disclaimer');
    const page = app.phone.frameLocator('iframe');
    await page
      .getByText('Prices can change until your order is filled.', { exact: true })
      .waitFor();
    await app.back();
    await app.back();

    await openTransaction(app, 'EX-20988');
    await app.tap('Second Direction Form');
    await page.getByRole('link', { name: 'About the agent' }).waitFor();
    await app.back();
    await app.back();

    await openTransaction(app, 'EX-18800');
    await lookInto(app, '2 grants', 'EX-18800-2', 'Welcome Options', '$22.15');
    await app.back();

    await openTransaction(app, 'EX-17020');
    await lookInto(app, '1 disposition', 'Disposition Price', '$78.15');
    await app.tap('LRK-001204');
    await app.see('Class B Shares', 'Exercise (EX-17020)');
  },
);

journey(
  'opens a release, an election and each kind of withdrawal',
  { participant: 'anna' },
  async app => {
    await openList(app);
    await openTransaction(app, 'RL-5102');
    await app.see('Withheld', 'Release Price', 'Price Used to Calculate Remaining Shares');
    await lookInto(app, 'Share Delivery', 'Tidewater Brokerage', 'TW-774120');
    await app.back();

    await openTransaction(app, 'RE-0712');
    await app.see('Sell enough shares to pay the taxes', 'Price at Time of Grant', '$71.30');
    await app.back();

    await openTransaction(app, 'OR-1180');
    await app.see('LRKM:NYSE', '-18', '$1,342.66');
    await lookInto(app, 'Sell 18 shares @ market', 'Settlement Date', 'O-OR-1180');
    await app.back();

    await openTransaction(app, 'SL-9920');
    await app.see('TOTAL SHARES REQUESTED');
    await app.seePart('Sell 20 shares @ $86.50');
    await app.back();

    await openTransaction(app, 'SL-9395');
    await app.see('10% (Employee, 6.2 Shares)', '$481.60');
    await app.back();

    await openTransaction(app, 'CW-0333');
    await app.see('$26.40 (Dividends)');
  },
);

journey(
  'comes to a transaction from the certificate that it issued',
  { participant: 'anna' },
  async app => {
    await app.tap('Portfolio');
    await app.see('Total Value');
    await app.tap('Stock certificates');
    await app.tap('LRK-001204');
    await app.tap('Issue Reason');
    await app.see('Pay and keep all shares');
    await lookInto(app, '1 disposition', 'Disposition Date');
    await app.tap('LRK-001204');
    await lookInto(app, 'Share Delivery', 'DELIVERY ADDRESS');
  },
);

journey(
  'comes to a refund and an exercise from the events of savings contracts',
  { participant: 'emma' },
  async app => {
    await app.tap('Portfolio');
    await app.see('QUOTES');
    await app.tap('Sharesave');
    await app.tap('Sharesave, exercise pending');
    await app.tap('View Exercise');
    await app.see('SX-3301', 'Pending share issuance', '£6.52');
    await app.back();
    await app.back();

    await app.tap('Show Expired Contracts');
    await app.tap('Sharesave, savings returned');
    await app.tap('You were refunded £3,600.00 from your savings');
    await app.see('SR-7011', 'Transaction Type');
  },
);
