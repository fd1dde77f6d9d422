/*
 * Pins down how account numbers are masked and which rows a bank section shows for four schemes.
 * One bank record serves all the schemes, so a difference in the rows comes from the scheme alone.
 */
import { strings } from '../../core/i18n/strings';
import { bankSectionRows } from './bankReferenceRows';
import { getAccountNumberString, maskAccountNumber } from './maskAccountNumber';
import type { BankReferenceSection } from './referenceRecords';

// The last four characters stay readable and separators count as characters: '12-34 5678' has ten,
// so six are masked. A number of four characters or fewer is masked entirely.
test.each([
  ['123456789', 'xxxxx6789'],
  ['12-34 5678', 'xxxxxx5678'],
  ['12345', 'x2345'],
  ['1234', 'xxxx'],
  ['12', 'xx'],
  ['', ''],
  [undefined, ''],
])('the number %s is masked as %s', (accountNumber, masked) => {
  expect(maskAccountNumber(accountNumber)).toBe(masked);
  expect(getAccountNumberString(accountNumber, true)).toBe(accountNumber ?? '');
});

const bank: BankReferenceSection = {
  bankReferenceType: '',
  domiciledCountry: 'DE',
  accountNumber: '00112233',
  intlBankIbanNumber: 'DE89370400440532013000',
  swiftBicNumber: '',
  nationalIdentifier: 'SBIN0001',
};

test.each([
  ['US', ['Account Holder Name: Anna', 'Account Number: xxxx2233']],
  ['IN', ['Bank IFSC code: SBIN0001', 'Account Number: xxxx2233']],
  [
    'EUR',
    [
      'SWIFT/BIC Code: ',
      'Account Number/IBAN: xxxxxxxxxxxxxxxxxx3000',
      'Account Holder Name: Anna',
    ],
  ],
  ['PH', []],
])('what an account of the scheme %s has', (bankReferenceType, rows) => {
  const shown = bankSectionRows({ ...bank, bankReferenceType }, 'Anna').map(
    ([labelKey, value]) => `${strings[labelKey]}: ${value}`,
  );
  // The first two rows are cut off here because the list of expected rows starts at the third.
  expect(shown.slice(2)).toEqual(rows);
  expect(shown[1]).toBe('Account is Domiciled in: Germany');
});
