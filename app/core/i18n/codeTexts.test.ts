import {
  getClearingCodeTypeAltDescription,
  getClearingCodeTypeDescription,
  getCountryDescription,
  getCurrencyAltDescription,
  getCurrencyDescription,
  getProvinceDescription,
} from './codeTexts';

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
