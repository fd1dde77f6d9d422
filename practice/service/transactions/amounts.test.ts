/** @jest-environment node */
import Big from 'big.js';
import { amountsFrom, soldByExercise, usedByRelease } from './amounts';

const price = Big(84.12);
const quantity = Big(250);

test('just enough shares are sold to pay for all that is due', () => {
  const cost = quantity.times(41.5);
  const netOf = (sold: Big, options: Big) =>
    amountsFrom({
      gross: price.times(sold),
      cost: options,
      income: price.times(quantity).minus(options),
    }).net;
  // Due are 10375 for the options and 3159.21 of taxes. After fees 161 shares still leave 18.39
  // unpaid, so 162 are sold.
  const covering = soldByExercise('SELL_TO_COVER', { quantity, price, cost });
  const released = usedByRelease('SELL_FOR_TXS', { quantity, price }).sold;
  for (const [sold, options] of [
    [covering, cost],
    [released, Big(0)],
  ] as const) {
    expect(netOf(sold, options).gte(0)).toBe(true);
    // One share fewer must leave a debt, which proves the number to be the smallest.
    expect(netOf(sold.minus(1), options).lt(0)).toBe(true);
  }
});
