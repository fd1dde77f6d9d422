/*
 * Checks which options a search finds and in which order, including blank, misspelt and hopeless
 * input.
 */
import { searchOptions } from './searchOptions';

const options = [
  { key: 'AU', description: 'Australia' },
  { key: 'AT', description: 'Austria' },
  { key: 'CI', description: "Côte d'Ivoire" },
  { key: 'RU', description: 'Russia' },
  { key: 'US', description: 'United States' },
  { key: 'EUR', description: 'Euro', countryCode: 'EU' },
];

// For 'us' the key US costs 0; Australia, Austria and Russia hold it one letter in, 1/128 each,
// and keep their order. 'cote' has one wrong letter in four, 0.25, just within the limit.
test.each([
  ['  ', ['AU', 'AT', 'CI', 'RU', 'US', 'EUR']],
  ['us', ['US', 'AU', 'AT', 'RU']],
  ['austra', ['AU', 'AT']],
  ['cote', ['CI']],
  ['STATES', ['US']],
  ['xyz', []],
])('“%s” finds %j', (wanted, keys) => {
  expect(searchOptions(options, wanted).map(({ key }) => key)).toEqual(keys);
});

test('finds a currency by its country', () => {
  const found = (keys?: readonly 'countryCode'[]) =>
    searchOptions([{ key: 'CHF', description: 'Franc', countryCode: 'LI' }], 'li', keys).length;
  expect([found(), found(['countryCode'])]).toEqual([0, 1]);
});
