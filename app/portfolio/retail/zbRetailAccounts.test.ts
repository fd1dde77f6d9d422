/*
 * Runs accounts as the firm sends them through zbRetailAccountsOf and then zbAccountTexts, and
 * compares the texts that are left for each row. Every case changes the same base account.
 */
import { zbAccountTexts, zbRetailAccountsOf, type ZBApiRetailAccount } from './zbRetailAccounts';

const account: ZBApiRetailAccount = {
  holdingsType: 'ZBPW',
  accountNumber: '440',
  accountState: 'OPENED',
  accountType: 'Individual',
  category: 'Investments',
  balance: '1234.5 USD',
};

// The expected texts run in the order title, subtitle, balance. Named accounts have no title, so
// their list is shorter.
test.each<[string, Partial<ZBApiRetailAccount>, readonly string[]]>([
  ['an account', {}, ['Investments', 'Individual #440', '$1,234.50']],
  ['one that was named', { accountLabel: 'Rainy day' }, ['Rainy day', '$1,234.50']],
  ['a blank name', { accountLabel: ' ' }, ['Investments', 'Individual #440', '$1,234.50']],
  [
    'neither category, type nor balance',
    { category: '', accountType: '', balance: '' },
    ['Wealth Management Accounts', '#440', 'Balance unavailable'],
  ],
  ['no number yet', { accountNumber: null }, ['Investments', 'Individual #', '$1,234.50']],
  [
    'a pending wealth account',
    { accountState: 'PENDING', accountLabel: 'Rainy day' },
    ['Pending Account', 'Pending'],
  ],
  [
    'a pending brokerage account',
    { accountState: 'PENDING', accountLabel: 'Rainy day', holdingsType: 'VENTREL' },
    ['Rainy day', 'Pending'],
  ],
])('%s', (_, more, expected) => {
  // The first account has an undefined number and must be dropped, so one row is expected in every
  // case, whereas a null number keeps its row.
  const accounts = zbRetailAccountsOf({
    data: {
      accounts: [
        { ...account, accountNumber: undefined },
        { ...account, ...more },
      ],
    },
  });
  expect(
    accounts
      .map(zbAccountTexts)
      .map(({ title, accountNumberSubtitle, accountBalance }) =>
        [title, accountNumberSubtitle, accountBalance].filter(text => text),
      ),
  ).toEqual([expected]);
});
