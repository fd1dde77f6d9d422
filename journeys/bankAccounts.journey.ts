import type { Script } from '../practice/service/scripts';
import type { App } from './support/app';
import { journey } from './support/journey';

const FORMS = 'rest/participant/v2/payment-instructions/forms';

const openBankAccounts = async (app: App) => {
  await app.tap('Settings');
  await app.tap('Bank Accounts');
};

const fillInBank = async (app: App, code: string) => {
  await app.fill(code, 'ABA routing number');
  await app.fill('55512348', 'Account number');
  await app.fill('55512348', 'Repeat the number');
  await app.tap('Next');
};

const expectOnce = async (app: App, text: string) => {
  await app.see(text);
  const found = await app.phone.getByText(text, { exact: true }).count();
  if (found !== 1) {
    throw new Error(`"${text}" shows ${found} times.`);
  }
};

/** Whoever has proved who they are already finds the bank accounts open. */
const verified = { rn_startup_prop_is_mfa_done: true };

const start = { participant: 'ben', features: ['addBankAccounts'], start: verified };

journey('adds a bank account after a mistake on each page', start, async app => {
  await openBankAccounts(app);
  await app.tap('Add a bank account');

  await app.tap('Search for a country');
  await app.write('cuba');
  await app.tap('🇨🇺 Cuba');
  await app.tap('Next');
  await app.see('No payments to this country');
  await app.tap('Choose another');
  await app.tap('It is where I live');

  await fillInBank(app, '000200365');
  await app.see('No bank has this number.');
  await app.fill('011200365', 'ABA routing number');
  await app.tap('Next');

  // What the service found out on this page is sent along with the rest.
  await app.tap('Look for more');
  await app.tap('Wire transfer');
  await app.fill('a/b', 'Text on your statements');
  await app.tap('Add account');
  await app.see('Up to 18 letters and digits.');
  await app.fill('Shares', 'Text on your statements');
  await app.tap('Add account');
  await app.hear('You added a bank account!');
  await app.tap('Done');

  await app.see('Wire transfer');
  await expectOnce(app, '•••• 2348');
});

journey('adds an account once, whoever does not wait for the answer', start, async app => {
  const addAccount = async (answer: Script) => {
    await app.tap('It is where I live');
    await fillInBank(app, '011200365');
    await app.see('How do you want to be paid?');
    await app.answer({ path: `${FORMS}/pay`, ...answer });
    await app.tap('Add account');
  };
  await openBankAccounts(app);
  await app.tap('Add a bank account');
  await addAccount({ hold: true });
  await app.back();
  await app.see('Your bank (United States)');
  await app.release();
  await app.see('You added a bank account!');
  await app.tap('Done');
  await expectOnce(app, '•••• 2348');

  // The list learns of it, too, when the form was closed meanwhile.
  await app.tap('Add');
  await addAccount({ hold: true });
  await app.tap('Cancel');
  await app.tap('OK');
  await app.see('Bank Accounts');
  await app.release();
  await app.see('Change default payment method');

  // Who has gone back is told too; and what may have been added is not asked to be cancelled.
  await app.tap('Add');
  await addAccount({ drop: true, hold: true });
  await app.back();
  await app.release();
  await app.see('This may have gone through, so check whether it has before you try again.');
  await app.tap('OK');
  await app.see('Change default payment method');
});

journey(
  'adds an account in spite of a warning, as far as the service lets it',
  start,
  async app => {
    await openBankAccounts(app);
    await app.tap('Add a bank account');
    await app.tap('It is where I live');
    await fillInBank(app, '011200365');
    const warning = {
      errorType: 'WARNING',
      title: 'Is this account yours?',
      actions: [{ actionType: 'NEXT_SECTION', label: 'Add anyway' }],
    };
    const sections = [{ sectionId: 'pay', sectionErrors: [warning] }];
    await app.answer({ path: `${FORMS}/pay`, body: { data: { sections, formComplete: false } } });
    await app.tap('Add account');
    await app.tap('Add anyway');
    await app.see('Add a bank account');
  },
);

journey(
  'changes where money is sent, and deletes an account',
  { ...start, participant: 'olga' },
  async app => {
    await openBankAccounts(app);
    await app.tap('First Harbor Bank');
    await app.tap('Show');
    await app.see('4410092731');
    await app.tap('Delete this bank account');
    await app.tap('Delete account');
    await app.see('Choose another default payment method before you delete this account.');
    await app.tap('OK');
    await app.tap('Back');

    await app.tap('Change default payment method');
    await app.tap('Ouse Valley Bank');
    await app.answer({ path: '*/payment-instructions/*', drop: true, times: 2 });
    await app.tap('Apply');
    // Only the list tells where money goes, and which accounts there are.
    await app.tap('OK');
    await app.seeNoMore('Apply');
    await app.tap('First Harbor Bank');
    await app.tap('Delete this bank account');
    await app.tap('Delete account');
    await app.tap('OK');
    await app.see('Ouse Valley Bank');
    await app.seeNoMore('First Harbor Bank');
  },
);
