/*
 * Runs one table of typed texts through the checks for numbers and for money.
 */
import { UnparsedMoney, UnparsedNumber } from '../../core/values/unparsed';
import { isMoneyWrong, isNumberWrong } from './amountErrors';

/**
 * Returns true, meaning wrong, for a text with a point.
 */
const whole = ({ rawText }: UnparsedNumber | UnparsedMoney) => rawText.includes('.');

// 1.1234567 is too fine for a number unless it is the maximum itself, while trailing zeros don't
// count. 9007199254740993 would round to its maximum as a JavaScript number, so that row needs a
// decimal comparison.
test.each([
  ['', { disallowZero: true, validator: () => true }, false, false],
  ['abc', {}, true, true],
  ['1.1234567', {}, true, false],
  ['1.1234567', { maxValue: '1.1234567' }, false, false],
  ['1.1000000', {}, false, false],
  ['-1', {}, false, false],
  ['-1', { disallowNegative: true }, true, true],
  ['0', {}, false, false],
  ['0.00', { disallowZero: true }, true, true],
  ['.', { disallowZero: true }, true, true],
  ['100.00', { maxValue: '100' }, false, false],
  ['100.01', { maxValue: 100 }, true, true],
  ['9007199254740993', { maxValue: '9007199254740992' }, true, true],
  ['1.5', { maxValue: '5', validator: whole }, true, true],
  ['2', { maxValue: '5', validator: whole }, false, false],
])('"%s" under %p: wrong as number %p, as money %p', (text, rules, asNumber, asMoney) => {
  expect(isNumberWrong(new UnparsedNumber(text), rules)).toBe(asNumber);
  expect(isMoneyWrong(new UnparsedMoney('USD', text), rules)).toBe(asMoney);
});
