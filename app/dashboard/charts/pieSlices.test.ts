/*
 * Checks that pieSlices writes values in whole units, 1234.5 as $1,235, and keeps the texts of two
 * small neighbouring slices at least 16 units of height apart; the first stands lower, its y being
 * greater.
 */
import { toJsonMoney } from '../../core/values/money';
import { portfolioSegmentsOf } from '../../portfolio/portfolioSegmentsSlice';
import { pieSlices } from './pieSlices';

const usd = (amount: string) => toJsonMoney(amount, 'USD');

test('the values of small slices stand apart, in whole units', () => {
  const totals = {
    inProgressValue: usd('900'),
    availableValue: usd('1234.5'),
    unavailableValue: usd('980000'),
  };
  const [first, second, third] = pieSlices(portfolioSegmentsOf(totals, false));
  expect([first?.text, second?.text, third?.text]).toEqual(['$900', '$1,235', '$980,000']);
  expect(first!.textPosition.y - second!.textPosition.y).toBeGreaterThanOrEqual(16);
});
