import { strings } from '../../core/i18n/strings';
import { bankSectionRows } from './bankReferenceRows';
import { formatAddress } from './formatAddress';
import { getAccountNumberString, maskAccountNumber } from './maskAccountNumber';
import type { Address, BankReferenceSection } from './referenceRecords';

test.each<[string, Address | undefined, string]>([
  [
    'a whole address',
    {
      addressLine1: '12 Mill Lane',
      addressLine2: '',
      addressLine3: 'Unit 4',
      city: 'Guelph',
      province: 'CA_ON',
      postalCode: 'N1H 2T1',
      country: 'CA',
    },
    '12 Mill Lane\nUnit 4\nGuelph ON\u00a0\u00a0N1H 2T1\nCanada',
  ],
  [
    'a territory without postal code',
    { city: 'Ponce', province: 'PR', postalCode: 'N/a' },
    'Ponce PR',
  ],
  ['no city', { province: 'US_NY', postalCode: '10001', country: 'XX' }, 'XX'],
  ['empty fields', { addressLine1: '', city: '', country: '' }, ''],
  ['nothing', undefined, ''],
])('%s', (_, address, text) => {
  expect(formatAddress(address)).toBe(text);
});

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
  expect(shown.slice(2)).toEqual(rows);
  expect(shown[1]).toBe('Account is Domiciled in: Germany');
});
