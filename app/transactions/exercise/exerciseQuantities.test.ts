import {
  getAvailableQuantity,
  validateQuantityEntry,
  validateQuantityRules,
} from './exerciseQuantities';
import type { IsotEmployeeGrant, IsotMethod } from './isotCreateRecords';
import { SALE, testExercise, testGrant } from './testExercise';

const early = { realTimeEarlyExercisable: true, availableQuantityUnvested: '5.5' };
const rights = { ...early, cashSarPrimary: true, cashSarAvailableQuantity: '7' };

test.each<[string, Partial<IsotEmployeeGrant>, string | null, string]>([
  ['vested', early, null, '100'],
  ['also unvested, when held', early, 'HOLD', '105.5'],
  ['rights, when settled in cash', { cashSarAvailableQuantity: '7' }, 'CASH_SETTLED_SAR', '7'],
  ['rights, whatever the method', rights, 'HOLD', '7'],
  ['not told', { availableQuantityVested: null }, 'HOLD', '0'],
])('available: %s', (_, more, method, available) => {
  expect(getAvailableQuantity(testGrant('1', more), method)).toBe(available);
});

const WHOLE = 'Quantity must be a whole number';
const TOO_MANY = 'Quantity greater than available';
const ALL = 'You must transact the full amount from the selected grants';

test.each<[string, Partial<IsotMethod>, readonly string[], available?: string]>([
  ['10.5', {}, [WHOLE]],
  ['100.5', { quantityForcedToAll: true }, [TOO_MANY, ALL, WHOLE]],
  ['100.0', { quantityForcedToAll: true }, []],
  ['1.234', { quantityStep: '0.01' }, ['Quantity can not have more than 2 fractional digits']],
  ['12', { quantityStep: '5' }, ['Quantity must be divisible by 5']],
  ['1.234', { quantityStep: '0' }, []],
  ['1.234', { quantityStep: undefined }, []],
  ['1.1234567', { quantityStep: undefined }, ['Enter a value with 6 decimal places, or fewer']],
  ['8.1234567', { quantityStep: '0.01' }, [], '8.1234567'],
  ['8.5', { quantityForcedToAll: true }, [], '8.5'],
  ['8.5', {}, [WHOLE], '8.5'],
])('%s of 100, with %j', (quantity, more, messages, available = '100') => {
  expect(validateQuantityRules(quantity, available, { ...SALE, ...more })).toEqual(messages);
});

test.each<[readonly [string, string], readonly string[]]>([
  [['', '10'], []],
  [['0', ''], ['Missing Quantity']],
  [
    ['1..2', '10.5'],
    [WHOLE, 'Invalid Quantity'],
  ],
  [['-5', '10'], ['Negative Quantity']],
  [['101', '102'], [TOO_MANY]],
])('%j entered', ([first, second], messages) => {
  const rawData = testExercise({
    grants: [testGrant('1'), testGrant('2')],
    quantities: { '1': first, '2': second },
  });
  expect(validateQuantityEntry(rawData)).toEqual(messages);
});
