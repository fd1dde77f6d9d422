/*
 * Checks the texts of a price change, the header over the quotes and the choice of a higher card.
 * The first two compare finished strings; the last one fakes the size of the phone.
 */
import { Dimensions } from 'react-native';

import { setFormatDialect } from '../../core/values/formatDialect';
import { toJsonMoney } from '../../core/values/money';
import {
  increaseHeightBasedOnCurrencyAndAmount,
  quoteChangeTexts,
  quotesHeader,
} from './quoteTexts';

// Both the dialect and the spy on Dimensions outlive a test and would change the results of the
// next.
afterEach(() => {
  setFormatDialect('en_US');
  jest.restoreAllMocks();
});

// In the fourth row the two signs differ: a loss of one cent keeps its minus although the
// percentage is 0 and reads '+0.00%'.
test.each([
  ['0.567', '2.5', 'en_US', '+$0.57', '+2.50%'],
  ['-0.567', '-1.235', 'en_US', '\u2212$0.57', '\u22121.24%'],
  ['0', '0', 'en_US', '+$0.00', '+0.00%'],
  ['-0.01', '0', 'en_US', '\u2212$0.01', '+0.00%'],
  ['-1.5', '-0.5', 'de', '\u22121,50$', '\u22120,50%'],
])('a change of %s, or %s %%, in %s', (amount, percentage, dialect, money, percentageText) => {
  setFormatDialect(dialect);
  expect(quoteChangeTexts(toJsonMoney(amount, 'USD'), percentage)).toEqual({
    money,
    percentage: percentageText,
  });
});

const price = {
  fundName: 'Larkmoor',
  quoteMoney: toJsonMoney('12345', 'JPY'),
  quoteChangeMoney: toJsonMoney('370', 'JPY'),
  quoteChangePercentage: '1.2',
  quoteDelayMinutes: undefined,
};

// The last row mixes the kinds: one of each already gives the general plural.
test.each([
  ['Fair Market Value', 1, 0],
  ['Fair Market Values', 2, 0],
  ['Quote', 0, 1],
  ['Quotes', 0, 2],
  ['Quotes', 1, 1],
])('"%s" stands over %i values of companies and %i prices', (header, fmvs, prices) => {
  const fmvQuote = { fundName: '', quoteMoney: price.quoteMoney, lastUpdatedDate: '' };
  expect(
    quotesHeader({
      fmvQuotes: Array(fmvs).fill(fmvQuote),
      publicQuotes: Array(prices).fill(price),
    }),
  ).toBe(header);
});

// The price is the same for the three phones, so only the width and the font scale decide. At a
// scale of 1.5 the phone of 390 runs out of room just like the one of 320 at normal size.
test('a long price gets a second line where the phone has no room beside it', () => {
  const phones = [
    { width: 320, fontScale: 1 },
    { width: 390, fontScale: 1 },
    { width: 390, fontScale: 1.5 },
  ];
  const isHigher = phones.map(phone => {
    // Spying again on the same method reuses the spy, and the new value replaces that of the
    // previous phone.
    jest.spyOn(Dimensions, 'get').mockReturnValue({ height: 800, scale: 2, ...phone });
    return increaseHeightBasedOnCurrencyAndAmount({ fmvQuotes: [], publicQuotes: [price] });
  });
  expect(isHigher).toEqual([true, false, true]);
});
