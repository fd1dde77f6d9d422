/*
 * Plays three journeys of the participant jisoo through the phone app, to check that numbers come
 * out exactly as they went in. Fractional shares, a price in Arabic digits, a quantity with a
 * leading zero and a cash amount with cents are entered or chosen on one page and looked for again
 * on a later one. The order of the steps matters, because a tap acts on the page that the steps
 * before it have opened.
 */
import { journey } from './support/journey';

const CERTAIN = 'I know that the price may change until my shares are sold.';

journey(
  'sells one acquisition as a whole, at a price that the exchange takes',
  { participant: 'jisoo' },
  async app => {
    await app.tap('Transactions');
    await app.see('18.6234567');
    await app.tap('Sell shares');
    await app.tap('Real Time Sale');
    await app.tap('Next');
    await app.tap('Select shares by acquisition date');
    await app.tap('Next');
    await app.press(app.phone.getByRole('switch').first());
    await app.hear('Total: 12.1234567');
    await app.tap('Next');

    await app.tap('Limit order with a good till date');
    // The comma is accepted as typed, but the amount is not: 965 × 100 is 96,500, which leaves 50
    // over. The next try is 096500 in Arabic digits, a multiple of 100 with a zero in front, and
    // it gets through.
    await app.type('Limit Price', '96,550');
    await app.tap('Next');
    await app.see('The limit price must be a multiple of ₩100');
    await app.tap('OK');
    // On a phone that is set to Arabic.
    await app.phone.getByLabel('Limit Price').fill('٠٩٦٥٠٠');
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('Shares Sold', '12.1234567', 'Quantity: 12.1234567');
    await app.tap('Next');
    await app.tap(CERTAIN);
    await app.tap('Next');
    await app.write('secret');
    await app.tap('OK');
    await app.see('Request Submitted');
    await app.tap('Close');
    // What is left of the holding: 18.6234567 − 12.1234567 = 6.5, without a rounding error or
    // trailing zeros.
    await app.see('6.5');
  },
);

journey(
  'can only sell at the market on the last day of some options',
  { participant: 'jisoo' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Exercise options');
    await app.tap('Sell all shares');
    await app.tap('Next');
    // The leading zero must not survive: the review at the end speaks of 30 shares.
    await app.type('Quantity, Lens Options', '030');
    await app.tap('Next');
    await app.phone.getByText(/^Only market orders are available at this time/).waitFor();
    await app.seeNoMore('One day Limit Order');
    await app.tap('Market Order');
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.tap('Next');
    // Past the warning that these options end soon.
    await app.tap('Next');
    await app.see('Sell 30 shares @ market');
  },
);

journey(
  'changes an order for a day that is over, and takes out cash to the last cent',
  { participant: 'jisoo' },
  async app => {
    await app.tap('Transactions');
    await app.tap('Sale: SL-5101');
    await app.tap('Change');
    await app.tap('Change order');
    await app.phone.getByLabel('Limit Price').fill('97000');
    await app.tap('Continue');
    // The review shows the old price beside the new one, so both have to be found before the
    // change is requested.
    await app.see('₩96,000', '₩97,000');
    await app.tap('Request change');
    await app.see('Change request submitted');
    await app.tap('Close');
    await app.back();

    await app.tap('Transfer cash');
    await app.tap('Select all');
    await app.tap('Next');
    await app.tap('Transfer to your bank account');
    await app.tap('Next');
    await app.tap('Next');
    await app.see('€80.20');
  },
);
