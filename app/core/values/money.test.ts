/*
 * Pins down how money kept as decimal text is signed, rounded, added, compared and read, along
 * with the currency digits and number helpers beside it. Nearly all inputs are texts, because the
 * rules work on exact decimals and on how a number is written. Rows of each table stand alone,
 * sharing no state. Several expectations compare text to the letter, so a change of format fails
 * here even where the value stays equal.
 */
import Big from 'big.js';
import { getMinimumCurrencyUnit, getPrecisionOfCurrency } from './currencies';
import {
  addJsonMoney,
  areStringifiedNumbersEqual,
  isJsonMoneyEmpty,
  isJsonMoneyEqual,
  isJsonMoneyNegative,
  isJsonMoneyPositive,
  isJsonMoneyString,
  isJsonMoneyZero,
  mapStringToJsonMoney,
  quarrowMoneyToJsonMoney,
  roundJsonMoney,
  roundNumStr,
  toJsonMoney,
} from './money';
import { countDecimals, formatPercentage, getFractionalDigitsInBig } from './numbers';

// The sign comes from the writing, not the value. "0." fits the zero pattern, while ".0" lacks the
// leading zero which that pattern demands and so falls through to positive.
test.each([
  ['0.00', 'zero'],
  ['0.', 'zero'],
  ['.0', 'positive'],
  ['-0', 'negative'],
  ['5', 'positive'],
  ['-5', 'negative'],
])('%s is %s', (amount, sign) => {
  const money = toJsonMoney(amount, 'USD');
  // Exactly one test may hold: for "-0" the list must be [false, false, 'negative'], so two
  // overlapping signs would fail as well.
  expect([
    isJsonMoneyZero(money) && 'zero',
    isJsonMoneyPositive(money) && 'positive',
    isJsonMoneyNegative(money) && 'negative',
  ]).toEqual(['zero', 'positive', 'negative'].map(name => name === sign && name));
});

// Halves move away from zero on both sides, so -2.5 gives -3 where Math.round would give -2. The
// last row carries through twenty nines, more digits than a JavaScript number can hold.
test.each([
  ['2.345', 2, '2.35'],
  ['-2.345', 2, '-2.35'],
  ['-0.125', 2, '-0.13'],
  ['-0.001', 2, '0.00'],
  ['2.5', 0, '3'],
  ['-2.5', 0, '-3'],
  ['1234.5', 0, '1235'],
  ['1', 2, '1.00'],
  ['99999999999999999999.995', 2, '100000000000000000000.00'],
])('%s to %i places is %s', (value, places, rounded) => {
  expect(roundNumStr(value, places)).toBe(rounded);
});

test('nothing stays nothing', () => {
  expect(roundJsonMoney(undefined)).toBeUndefined();
  expect(isJsonMoneyPositive(undefined)).toBe(false);
});

// A zero yields to the other amount together with its currency. When both are zero the first wins,
// because the second is tested first; two different currencies with real amounts are never added.
test.each([
  ['1.50 USD', '1.50 USD', '3 USD'],
  ['0.10 EUR', '0.25 EUR', '0.35 EUR'],
  ['5 USD', '-5.00 USD', '0 USD'],
  ['0 EUR', '5 USD', '5 USD'],
  ['5 USD', '0 EUR', '5 USD'],
  ['0 EUR', '0.0 USD', '0 EUR'],
  ['2 EUR', '5 USD', '2 EUR'],
])('%s and %s make %s', (first, second, sum) => {
  const [a, b] = [mapStringToJsonMoney(first), mapStringToJsonMoney(second)];
  // The sums compare as text: 1.50 and 1.50 must give "3", not "3.00", since the sum is written
  // without trailing zeros.
  expect(a && b && addJsonMoney(a, b)).toEqual(mapStringToJsonMoney(sum));
});

test('equality is that of the numbers, and of the codes to the letter', () => {
  expect(isJsonMoneyEqual(toJsonMoney('1.50', 'USD'), toJsonMoney('1.5', 'USD'))).toBe(true);
  expect(isJsonMoneyEqual(toJsonMoney('1.51', 'USD'), toJsonMoney('1.5', 'USD'))).toBe(false);
  expect(isJsonMoneyEqual(toJsonMoney('1.5', 'usd'), toJsonMoney('1.5', 'USD'))).toBe(false);
  // Missing money is not zero money; only two missing ones are equal.
  expect(isJsonMoneyEqual(undefined, toJsonMoney('0', 'USD'))).toBe(false);
  expect(isJsonMoneyEqual(undefined, null)).toBe(true);
  expect(areStringifiedNumbersEqual('007', '7')).toBe(true);
  expect(areStringifiedNumbersEqual(' ', undefined)).toBe(true);
  expect(areStringifiedNumbersEqual('0', undefined)).toBe(false);
});

// A blank amount counts as missing, but a currency only when null or undefined, so an empty code
// still passes.
test('money is empty without an amount or a currency', () => {
  expect(isJsonMoneyEmpty(undefined)).toBe(true);
  expect(isJsonMoneyEmpty({ amount: '  ', currency: 'USD' })).toBe(true);
  expect(isJsonMoneyEmpty({ amount: '5' })).toBe(true);
  expect(isJsonMoneyEmpty({ amount: '5', currency: '' })).toBe(false);
});

// Outer blanks are trimmed, then single spaces split the text. Two spaces inside leave an empty
// part where the code belongs, so "5  USD" is refused.
test.each([
  ['1234.56 USD', '1234.56'],
  ['  1234.56 USD ', '1234.56'],
  ['5  USD', undefined],
  ['5 usd', undefined],
  ['USD 5', undefined],
  ['5 USD extra', undefined],
  ['Paid in USD', undefined],
  ['in USD', undefined],
  [undefined, undefined],
])('"%s" holds the amount %s', (text, amount) => {
  expect(isJsonMoneyString(text)).toBe(amount !== undefined);
  expect(mapStringToJsonMoney(text)?.amount).toBe(amount);
});

// Looser than the reading above: parts after the second are ignored and the code is not checked.
test('money texts of the service need both parts, whatever the code', () => {
  expect(quarrowMoneyToJsonMoney('5 XYZ extra')).toEqual(toJsonMoney('5', 'XYZ'));
  expect(quarrowMoneyToJsonMoney('5  USD')).toBeUndefined();
});

test.each([
  ['JPY', 0, '1'],
  ['IDR', 0, '1'],
  ['CLP', 2, '0.01'],
  ['BHD', 3, '0.001'],
  ['XYZ', 2, '0.01'],
])('%s has %i digits and the smallest unit %s', (currency, precision, amount) => {
  expect(getPrecisionOfCurrency(currency)).toBe(precision);
  expect(getMinimumCurrencyUnit(currency)).toEqual({ amount, currency });
});

// JavaScript writes 0.0000001 as "1e-7", which shows no decimals to count; Big writes all seven.
// Likewise 0.07 * 100 in plain numbers is 7.000000000000001.
test('numbers count and convert exactly', () => {
  expect([3, 1.25, 0.0000001, NaN, undefined].map(countDecimals)).toEqual([
    0,
    2,
    7,
    undefined,
    undefined,
  ]);
  expect(getFractionalDigitsInBig(new Big('1.1000000'))).toBe(1);
  expect(formatPercentage(0.07).toFixed()).toBe('7');
});
