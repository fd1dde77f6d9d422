/*
 * Checks which segments are cut from the totals, in what order and under which labels, for listed
 * and private companies.
 */
import { toJsonMoney } from '../core/values/money';
import { portfolioSegmentsOf } from './portfolioSegmentsSlice';

const usd = (amount: string) => toJsonMoney(amount, 'USD');

test.each([
  ['an exchange-listed company', false, ['In Progress', 'Available', 'Unavailable']],
  ['a private company', true, ['In Progress', 'Vested', 'Unvested']],
])('the parts of the total at %s', (_, isCompanyPrivate, labels) => {
  // The keys stand in the order of the expected segments, because their values are compared with
  // `Object.values(totals)`.
  const totals = {
    inProgressValue: usd('1'),
    availableValue: usd('0.01'),
    unavailableValue: usd('3'),
  };
  const segments = portfolioSegmentsOf(totals, isCompanyPrivate);
  expect(segments.map(({ label }) => label)).toEqual(labels);
  expect(segments.map(({ value }) => value)).toEqual(Object.values(totals));
});

test('only what is worth something is a part', () => {
  // Zero and negative amounts are dropped: of 0.00, 100 and -5, only 100 is left.
  const totals = {
    inProgressValue: usd('0.00'),
    availableValue: usd('100'),
    unavailableValue: usd('-5'),
  };
  expect(portfolioSegmentsOf(totals, false)).toMatchObject([{ value: usd('100') }]);
  expect(portfolioSegmentsOf({}, false)).toEqual([]);
  expect(portfolioSegmentsOf(undefined, false)).toEqual([]);
});
