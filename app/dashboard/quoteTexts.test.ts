/*
 * Checks the signs, the rounding and the dialect of the texts for a price change.
 */
import { setFormatDialect } from '../core/values/formatDialect';
import { toJsonMoney } from '../core/values/money';
import { quoteChangeTexts } from './quoteTexts';

// The dialect outlives a test, so the German row would otherwise leak into later ones.
afterEach(() => setFormatDialect('en_US'));

// The last row has a comma in the money but a full stop in the percentage.
test.each([
  ['0.567', '2.5', 'en_US', '+$0.57', '+2.50%'],
  ['-0.567', '-1.235', 'en_US', '\u2212$0.57', '\u22121.24%'],
  ['0', '0', 'en_US', '+$0.00', '+0.00%'],
  ['-1.5', '-0.5', 'de', '\u22121,50$', '\u22120.50%'],
])('a change of %s, or %s %%, in %s', (amount, percentage, dialect, money, percentageText) => {
  setFormatDialect(dialect);
  expect(quoteChangeTexts(toJsonMoney(amount, 'USD'), percentage)).toEqual({
    money,
    percentage: percentageText,
  });
});
