/*
 * Holds pieOf to whole-unit texts that stay apart at font scales 1 and 2. Amounts of 900 and
 * 1234.5 beside 980000 give two thin slices at the start of the ring, where their texts would
 * otherwise meet.
 */
import { toJsonMoney } from '../../core/values/money';
import { portfolioSegmentsOf } from '../../portfolio/portfolioSegmentsSlice';
import { pieOf } from './pie';

const usd = (amount: string) => toJsonMoney(amount, 'USD');

test.each([1, 2])('the values of small slices stand apart, in whole units, texts × %d', scale => {
  const totals = {
    inProgressValue: usd('900'),
    availableValue: usd('1234.5'),
    unavailableValue: usd('980000'),
  };
  const { slices, textSize } = pieOf(portfolioSegmentsOf(totals, false), scale);
  const [first, second, third] = slices;
  expect([first?.text, second?.text, third?.text]).toEqual(['$900', '$1,235', '$980,000']);
  expect(first!.textPosition.y - second!.textPosition.y).toBeGreaterThan(textSize);
});
