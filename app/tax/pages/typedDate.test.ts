import { partAfterTyping, readTypedDate } from './typedDate';

const thisYear = String(new Date().getFullYear());

test.each([
  ['1', '5', '1984', '1984-01-05'],
  ['02', '29', '2000', '2000-02-29'],
  ['2', '29', '1900', undefined],
  ['4', '31', '1984', undefined],
  ['13', '1', '1984', undefined],
  ['0', '1', '1984', undefined],
  ['1', '', '1984', undefined],
  ['1', '1x', '1984', undefined],
  ['1', '1', '0999', undefined],
  ['1', '1', '84', undefined],
  ['12', '31', thisYear, `${thisYear}-12-31`],
  ['1', '1', String(Number(thisYear) + 1), undefined],
])('month "%s", day "%s" and year "%s" are %p', (month, day, year, date) => {
  expect(readTypedDate({ month, day, year })).toBe(date);
});

test.each([
  ['month', '1', undefined],
  ['month', '2', 'day'],
  ['month', '12', 'day'],
  ['day', '3', undefined],
  ['day', '4', 'year'],
  ['year', '1984', undefined],
] as const)('%s "%s" goes on in %p', (part, text, next) => {
  expect(partAfterTyping(part, text)).toBe(next);
});
