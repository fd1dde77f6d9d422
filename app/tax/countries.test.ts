/*
 * Pins down the country and province lists, their order and the forgiving search. The counts come
 * from the keys of the text tables, so adding or removing a name there changes them.
 */
import {
  getAllCountries,
  getProvincesForCountry,
  searchCountries,
  sortProvinces,
} from './countries';

test('offers every country, the most frequent ones first', () => {
  const countries = getAllCountries();
  expect(countries).toHaveLength(252);
  expect(countries.slice(0, 6)).toEqual(['CA', 'US', 'GB', 'AU', 'AD', 'AE']);
});

test.each([
  ['CA', 13],
  ['US', 54],
  ['AU', 8],
  ['DE', 16],
  ['CH', 26],
  ['IT', 20],
  ['GB', 0],
  ['', 0],
  [undefined, 0],
])('%p has %i provinces', (country, count) => {
  expect(getProvincesForCountry(country)).toHaveLength(count);
});

test('sorts provinces by name', () => {
  const provinces = sortProvinces(getProvincesForCountry('US'));
  const texas = provinces.indexOf('US_TX');
  // By code, "US_AA" would stand near the front. Its place between Texas and Utah proves that the
  // name decides.
  expect(provinces.slice(texas, texas + 5)).toEqual(['US_TX', 'US_AA', 'US_AE', 'US_AP', 'US_UT']);
});

test('a blank text leaves the list as it is', () => {
  expect(searchCountries(['FR', 'CA'], '  ')).toEqual(['FR', 'CA']);
});

test.each([
  ['UK', 'GB'],
  ['swizerland', 'CH'],
  ['Kong', 'HK'],
  ['guinea', 'GN'],
  ['qqqq', undefined],
])('"%s" finds %p first', (searchText, country) => {
  // "swizerland" lacks one letter of ten and scores 0.1, within the limit of 0.25. No match leaves
  // an empty list, hence undefined.
  expect(searchCountries(getAllCountries(), searchText)[0]).toBe(country);
});
