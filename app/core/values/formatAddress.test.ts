import { type Address, formatAddress } from './formatAddress';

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
