/*
 * Checks the rows of a quote, the signed change and the exchange message on small records made by
 * hand, with neither network nor rendering. All three are plain functions, so each test compares
 * only what they return.
 */
import { exchangeMessage } from './exchangeState';
import { getQuoteRows, signedChange } from './quoteRows';

const usd = (amount: string) => ({ amount, currency: 'USD' });
const fund = {
  fundPK: '1',
  shortName: 'LRKM',
  longName: 'Larkmoor',
  cash: false,
  unitBased: false,
};

test('a quote tells what it has, its change cut to two digits', () => {
  const rows = getQuoteRows(
    { last: usd('83.125'), change: usd('-1.2'), percentChange: '-1.2399', bid: usd('83') },
    fund,
  );
  expect(rows.map(({ key, value }) => [key, value])).toEqual([
    ['symbol', 'LRKM'],
    ['last', '$83.125'],
    ['change', '$-1.20 (-1.23%)'],
  ]);
});

test('what a quote lacks leaves no signs behind', () => {
  // JSON.parse returns any, which gets money without an amount past the type checker.
  const withoutAmount = JSON.parse('{ "currency": "USD" }');
  const rows = getQuoteRows({ change: usd('1.2'), bid: usd('83'), ask: withoutAmount }, fund);
  expect(rows.map(({ value }) => value)).toEqual(['LRKM', '$1.20']);
});

test('a fair market value has no market', () => {
  // The change given here must not show, and the row for the date goes because there is none.
  const rows = getQuoteRows({ fmv: true, last: usd('12'), change: usd('1') }, fund);
  expect(rows.map(({ key }) => key)).toEqual(['fmv']);
});

test.each([
  ['0.5', '+\u00a0$0.50'],
  ['-0.5', '\u2212\u00a0$0.50'],
  ['0', '$0.00'],
])('a change of %s', (amount, text) => {
  expect(signedChange(usd(amount))).toBe(text);
});

// The number counts the paragraphs of the detail: two for a closed exchange, a third if a limit
// order is allowed. LIMIT_ONE_DAY does not bring the third.
test.each([
  ['OPEN', ['LIMIT'], 0],
  ['LUNCH_BREAK', ['MARKET', 'LIMIT_ONE_DAY'], 2],
  ['AFTER_MARKET_CLOSE', ['MARKET', 'LIMIT_GOOD_TILL_CANCEL'], 3],
])('%s, for %j', (exchangeOpeningState, allowed, paragraphs) => {
  const answer = { isLoading: false, isError: false, answer: { exchangeOpeningState } };
  expect(exchangeMessage(answer, allowed)?.detail?.split('\n\n') ?? []).toHaveLength(paragraphs);
});
