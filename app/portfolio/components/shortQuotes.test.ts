import { quoteChange, quoteDelayNote, quotesWithFunds } from './shortQuotes';
import { testFund } from '../testPortfolio';

test.each([
  ['-3.456', '\u2212 3.45%'],
  ['123.4', '+123.40%'],
  ['99.999', '+ 99.99%'],
  ['0', '+ 0.00%'],
  [undefined, ''],
])('a change of %s reads "%s"', (percentChange, text) => {
  expect(quoteChange(percentChange).text).toBe(text);
});

test('a quote without its fund is left out, and each delay is told once', () => {
  const quotes = quotesWithFunds(
    [
      { fundPK: '1', quoteDelayMinutes: 15 },
      { fundPK: 'unknown', quoteDelayMinutes: 5 },
      { fundPK: '2', quoteDelayMinutes: 15 },
      { fundPK: '3', quoteDelayMinutes: 20 },
      { fundPK: '4', quoteDelayMinutes: 0 },
    ],
    ['1', '2', '3', '4'].map(fundPK => testFund(fundPK)),
  );
  expect(quotes.map(({ fund }) => fund.shortName)).toEqual(['F1', 'F2', 'F3', 'F4']);
  expect(quoteDelayNote(quotes)).toBe('(delayed by 15, 20 minutes)');
  expect(quoteDelayNote(quotes.slice(3))).toBe('');
});
