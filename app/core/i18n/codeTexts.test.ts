/*
 * Checks how codes become texts, mainly where a code has no text of its own. The dialect is state
 * of the `strings` module, so the test that changes it sets US English again.
 */
import {
  getClearingCodeTypeAltDescription,
  getClearingCodeTypeDescription,
  getCountryAltDescription,
  getCountryDescription,
  getCurrencyAltDescription,
  getCurrencyDescription,
  getProvinceDescription,
} from './codeTexts';
import { setStringsDialect } from './strings';

// The code is looked up as it stands: "US_DC" finds its province, while "DC" alone comes back
// unchanged. A missing code gives an empty text, not "null".
test.each([
  [getCurrencyDescription, 'USD', 'US Dollars'],
  [getCurrencyAltDescription, 'USD', 'US Dollar'],
  [getClearingCodeTypeDescription, 'DTC', 'DTC - US'],
  [getClearingCodeTypeAltDescription, 'DTC', 'DTC'],
  [getProvinceDescription, 'US_DC', 'District of Columbia'],
  [getProvinceDescription, 'DC', 'DC'],
  [getProvinceDescription, 'PR', 'Puerto Rico'],
  [getCountryDescription, 'YU', 'YU'],
  [getCountryDescription, null, ''],
])('%p of %s is "%s"', (describeCode, code, text) => {
  expect(describeCode(code)).toBe(text);
});

test('Japanese has one name for a country, also where others keep the English one', () => {
  setStringsDialect('ja');
  expect([getCountryDescription('GB'), getCountryAltDescription('GB')]).toEqual(['英国', '英国']);
  setStringsDialect('en_US');
});
