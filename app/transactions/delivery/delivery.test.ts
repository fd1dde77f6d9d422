/*
 * Checks the way of a participant's delivery choices: defaults are filled into what was answered
 * before, pages are derived from the result, and what the chosen methods don't need is stripped
 * before it goes out. In the page cases the same list of needed fields runs through all three
 * calls. Small builders make the offers, in which a code serves as its own label. The last tests
 * look at the rows among which a method is chosen: which are enabled, and what is told of an
 * account.
 */
import { getDeliveryMethodChoices } from './deliveryChoices';
import { filterUnusedFields, injectDefaultDeliveryInstructions } from './deliveryDefaults';
import type {
  AllowedDeliveryMethod,
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
} from './deliveryRecords';
import { getDeliveryInstructionsSelectionSteps, validateDeliveryStep } from './deliverySteps';

/**
 * The flag, not the code, says what a method is offered for, so a case can use short codes such as
 * SHARES_A.
 */
const shares = (...codes: readonly string[]): readonly AllowedDeliveryMethod[] =>
  codes.map(deliveryMethod => ({
    deliveryMethod,
    label: deliveryMethod,
    enabledForShareDelivery: true,
  }));
const cash = (...codes: readonly string[]): readonly AllowedDeliveryMethod[] =>
  codes.map(deliveryMethod => ({
    deliveryMethod,
    label: deliveryMethod,
    enabledForCashDelivery: true,
  }));
/**
 * Answers the needed field COMPANY_EXEC, a choice of its own beside the cash method.
 */
const payroll = (code: string): AllowedDeliveryMethod => ({
  deliveryMethod: code,
  label: code,
  enabledForCompanyExecDelivery: true,
});
/**
 * The same code can be offered for shares and for ADRs as two records, as SHARES_TRUST is in the
 * case on excess cash of ADRs.
 */
const adr = (code: string): AllowedDeliveryMethod => ({
  deliveryMethod: code,
  label: code,
  enabledForAdrDelivery: true,
});
const address = (city: string, defaultSelection = false) => ({
  address: { city },
  defaultSelection,
});
/**
 * Accounts are matched by `deliveryMethodType`. The bank name only tells them apart: with 'A' and
 * 'B' a case shows which one was taken.
 */
const bank = (deliveryMethodType: string, bankName: string, defaultSelection = false) => ({
  bankReference: { deliveryMethodType, mainSection: { bankReferenceType: 'US', bankName } },
  defaultSelection,
});

/**
 * One address but two currencies: the currency is the one thing that a cheque by mail still lacks.
 */
const twoCurrencies = {
  storedAddresses: [address('Oslo')],
  orderedAllowedChequeCurrencies: ['NOK', 'USD'],
};

/**
 * The offer comes first here but second in the function under test. With the defaults nothing is
 * held, and shares and cash are needed even where a case offers only one of them.
 */
const choose = (
  offer: DeliveryInstructionsSelectionData,
  held: DeliveryInstructions = {},
  neededFields: NeededDeliveryMethodFields = ['SHARE', 'CASH'],
) => injectDefaultDeliveryInstructions(held, offer, neededFields);

// Columns are name, offer, what was held and the part of the result that counts. A sole usable
// method is taken, but one with an open question is not: a cheque in NOK or USD goes back to null
// until a currency is held that is on offer. Among addresses the first marked one wins, so Bergen
// is taken before Moss, which is marked too, and before Oslo, which stands first.
test.each<[string, DeliveryInstructionsSelectionData, DeliveryInstructions, DeliveryInstructions]>([
  [
    'the only method that can be used is taken',
    { allowedMethods: shares('SHARES_SRN', 'SHARES_TRUST') },
    {},
    { shareDeliveryMethod: 'SHARES_TRUST' },
  ],
  [
    'two that can be used are asked for',
    { allowedMethods: shares('SHARES_TRUST', 'SHARES_NOMINEE') },
    {},
    { shareDeliveryMethod: null },
  ],
  [
    'a method that is not offered any more counts as not chosen',
    { allowedMethods: shares('SHARES_TRUST', 'SHARES_NOMINEE') },
    { shareDeliveryMethod: 'SHARES_SRN' },
    { shareDeliveryMethod: null },
  ],
  [
    'of several addresses the usual one is taken',
    {
      allowedMethods: cash('CASH_MAIL_TO_PARTICIPANT'),
      storedAddresses: [address('Oslo'), address('Bergen', true), address('Moss', true)],
      orderedAllowedChequeCurrencies: ['NOK'],
    },
    {},
    { address: { city: 'Bergen' }, chequeCurrency: 'NOK' },
  ],
  [
    'an account that does not fit the method is replaced by one that does',
    {
      allowedMethods: cash('CASH_ACH'),
      storedBankReferences: [bank('CASH_WIRE', 'A'), bank('CASH_ACH', 'B')],
    },
    { cashDeliveryMethod: 'CASH_ACH', bankReference: bank('CASH_WIRE', 'A').bankReference },
    { bankReference: bank('CASH_ACH', 'B').bankReference },
  ],
  [
    'the transfer agent is told account and address',
    {
      allowedMethods: shares('SHARES_DRS'),
      drsReference: { drsAccountNumber: '7' },
      storedAddresses: [address('Oslo')],
    },
    {},
    { drsReference: { drsAccountNumber: '7' }, address: { city: 'Oslo' } },
  ],
  [
    'a cheque is asked for while it can be drawn in two currencies',
    { ...twoCurrencies, allowedMethods: cash('CASH_MAIL_TO_PARTICIPANT') },
    { cashDeliveryMethod: 'CASH_MAIL_TO_PARTICIPANT', chequeCurrency: 'SEK' },
    { cashDeliveryMethod: null, chequeCurrency: null },
  ],
  [
    'a cheque in a currency that is not offered any more counts as not chosen',
    {
      allowedMethods: cash('CASH_MAIL_TO_PARTICIPANT', 'CASH_XFER_TO_ESPP'),
      storedAddresses: [address('Oslo')],
      orderedAllowedChequeCurrencies: ['NOK'],
    },
    { cashDeliveryMethod: 'CASH_MAIL_TO_PARTICIPANT', chequeCurrency: 'USD' },
    { cashDeliveryMethod: null },
  ],
  [
    'another way of paying is not taken in its place',
    { ...twoCurrencies, allowedMethods: cash('CASH_MAIL_TO_PARTICIPANT', 'CASH_XFER_TO_ESPP') },
    {},
    { cashDeliveryMethod: null },
  ],
  [
    'whoever comes back finds what was answered',
    { ...twoCurrencies, allowedMethods: cash('CASH_MAIL_TO_PARTICIPANT') },
    {
      cashDeliveryMethod: 'CASH_MAIL_TO_PARTICIPANT',
      chequeCurrency: 'USD',
      donateResidual: true,
    },
    {
      cashDeliveryMethod: 'CASH_MAIL_TO_PARTICIPANT',
      chequeCurrency: 'USD',
      donateResidual: true,
    },
  ],
])('%s', (_, offer, held, expected) => {
  // Only the keys named in a case are compared. A null there must be met by null; a missing key
  // would fail.
  expect(choose(offer, held)).toMatchObject(expected);
});

test('the account fits the method that it is needed for', () => {
  // Each method has one account that fits. The one for the company is marked as the usual one,
  // which must not make it serve the wire.
  const offer = {
    allowedMethods: [...cash('CASH_WIRE'), payroll('CASH_EUR_TO_COMPANY')],
    storedBankReferences: [bank('CASH_EUR_TO_COMPANY', 'A', true), bank('CASH_WIRE', 'B')],
  };
  // B is taken though A is marked: fitting the method goes before the mark.
  expect(choose(offer, {}, ['CASH']).bankReference?.mainSection.bankName).toBe('B');
  expect(choose(offer, {}, ['COMPANY_EXEC']).bankReference?.mainSection.bankName).toBe('A');
  // There is one `bankReference` for both needs. The cash method decides it, even with
  // COMPANY_EXEC first in the list.
  expect(choose(offer, {}, ['COMPANY_EXEC', 'CASH']).bankReference?.mainSection.bankName).toBe('B');
});

test('what earlier choices left behind is not sent, and what was never asked is left out', () => {
  const { address: home } = address('Oslo');
  // A wire needs the account alone. Address and cheque currency stand here as an earlier cheque
  // would leave them, and `donateResidual` was never set.
  const held = {
    cashDeliveryMethod: 'CASH_WIRE',
    address: home,
    chequeCurrency: 'USD',
    bankReference: bank('CASH_WIRE', 'A').bankReference,
    currencyControlPK: '7',
  };
  const sent = filterUnusedFields(held, ['SHARE', 'CASH'], null);
  // The round trip through JSON drops undefined keys, as sending would. Unused fields must be
  // there as null, while `donateResidual` must be absent altogether.
  expect(JSON.parse(JSON.stringify(sent))).toEqual({
    adrDeliveryMethod: null,
    cashDeliveryMethod: 'CASH_WIRE',
    companyExecDeliveryMethod: null,
    chequeCurrency: null,
    address: null,
    bankReference: held.bankReference,
    brokerageReference: null,
    srnReference: null,
    drsReference: null,
    currencyControlPK: '7',
  });
});

// A donation no longer asked for becomes false, not null. It differs from one that was never
// answered, which the test above expects to be absent.
test.each<[string, DeliveryInstructions, NeededDeliveryMethodFields, DeliveryInstructions]>([
  [
    'a donation',
    { donateResidual: true },
    ['DONATE_RESIDUAL_TO_CHARITY'],
    { donateResidual: true },
  ],
  [
    'a donation that the method chosen since does not ask for',
    { donateResidual: true },
    ['SHARE'],
    { donateResidual: false },
  ],
])('sent: %s', (_, held, neededFields, expected) => {
  expect(filterUnusedFields(held, neededFields, {})).toMatchObject(expected);
});

/**
 * One broker on file, so there is nothing to choose and the account is taken by itself.
 */
const broker = { storedBrokerageReferences: [{ brokerageReference: { brokerageName: 'A' } }] };
const wireAccount = { storedBankReferences: [bank('CASH_WIRE', 'A')] };
/**
 * With both set, shares and ADRs need an address for the excess cash, even for a method such as
 * SHARES_TRUST. Cash alone doesn't, as the last case of the table shows.
 */
const excess = {
  excessProceedsFromRoundingPossible: true,
  hasExcessProceedsIfShareDeliveryMethodDoesntSupportFractionals: true,
};
/**
 * Fits only CASH_EUR_TO_COMPANY. Under currency control it still gets its page, since the control
 * covers the cash and not what the company pays.
 */
const companyAccount = { storedBankReferences: [bank('CASH_EUR_TO_COMPANY', 'B')] };

/** Null where nothing goes out: a page is still to be answered, or tells what is not on file. */
test.each<
  [
    string,
    DeliveryInstructionsSelectionData,
    NeededDeliveryMethodFields,
    readonly string[],
    DeliveryInstructions | null,
  ]
>([
  [
    'cash for the company',
    { cashToCompany: true, allowedMethods: cash('CASH_ACH', 'CASH_WIRE') },
    ['CASH', 'DONATE_RESIDUAL_TO_CHARITY'],
    [],
    {},
  ],
  [
    'methods that are still to be chosen',
    { allowedMethods: [...shares('SHARES_A', 'SHARES_B'), ...cash('CASH_A', 'CASH_B')] },
    ['SHARE', 'CASH', 'DONATE_RESIDUAL_TO_CHARITY'],
    ['METHOD_CHOOSE_SHARES', 'METHOD_CHOOSE_CASH'],
    null,
  ],

  [
    'a bank account on file',
    { ...wireAccount, allowedMethods: cash('CASH_WIRE') },
    ['CASH'],
    ['METHOD_CHOOSE_CASH', 'BANK_REF_VERIFY_AUTOSELECTED'],
    { cashDeliveryMethod: 'CASH_WIRE', bankReference: bank('CASH_WIRE', 'A').bankReference },
  ],
  [
    'no bank account',
    { allowedMethods: cash('CASH_WIRE') },
    ['CASH'],
    ['METHOD_CHOOSE_CASH'],
    null,
  ],
  [
    'a bank account that lacks its number and name',
    {
      allowedMethods: cash('CASH_WIRE'),
      storedBankReferences: [
        { bankReference: JSON.parse('{ "deliveryMethodType": "CASH_WIRE", "mainSection": null }') },
      ],
    },
    ['CASH'],
    ['METHOD_CHOOSE_CASH'],
    null,
  ],
  [
    'two bank accounts that fit the method',
    {
      allowedMethods: cash('CASH_WIRE'),
      storedBankReferences: [bank('CASH_WIRE', 'A'), bank('CASH_ACH', 'B'), bank('CASH_WIRE', 'C')],
    },
    ['CASH'],
    ['METHOD_CHOOSE_CASH', 'BANK_REF_CHOOSE_FROM_MULTIPLE', 'BANK_REF_VERIFY_SELECTED'],
    null,
  ],

  [
    'currency control and a bank account',
    { ...wireAccount, allowedMethods: cash('CASH_WIRE'), currencyControlPK: '7' },
    ['CASH'],
    ['CURRENCY_CONTROL_MESSAGE'],
    { cashDeliveryMethod: 'CASH_WIRE', bankReference: bank('CASH_WIRE', 'A').bankReference },
  ],
  [
    'currency control and no bank account',
    { allowedMethods: cash('CASH_WIRE'), currencyControlPK: '7' },
    ['CASH'],
    ['CURRENCY_CONTROL_MESSAGE'],
    { cashDeliveryMethod: 'CASH_WIRE', bankReference: null, currencyControlPK: '7' },
  ],
  [
    'currency control and two methods',
    { allowedMethods: cash('CASH_WIRE', 'CASH_ACH'), currencyControlPK: '7' },
    ['CASH'],
    ['METHOD_CHOOSE_CASH'],
    null,
  ],
  [
    'currency control and a cheque without an address',
    { allowedMethods: cash('CASH_MAIL_TO_PARTICIPANT'), currencyControlPK: '7' },
    ['CASH'],
    ['ADDRESS_NONE_ERROR'],
    null,
  ],
  [
    'currency control and a cheque in one of two currencies',
    { ...twoCurrencies, allowedMethods: cash('CASH_MAIL_TO_PARTICIPANT'), currencyControlPK: '7' },
    ['CASH'],
    ['METHOD_CHOOSE_CASH'],
    null,
  ],
  [
    'currency control of the cash, but not of what the company pays',
    {
      ...companyAccount,
      allowedMethods: [...cash('CASH_WIRE'), payroll('CASH_EUR_TO_COMPANY')],
      currencyControlPK: '7',
    },
    ['CASH', 'COMPANY_EXEC'],
    ['CURRENCY_CONTROL_MESSAGE', 'BANK_REF_VERIFY_AUTOSELECTED'],
    { bankReference: bank('CASH_EUR_TO_COMPANY', 'B').bankReference },
  ],
  [
    'one message for all vests and for the cash',
    {
      ...wireAccount,
      allowedMethods: cash('CASH_WIRE'),
      currencyControlPK: '7',
      currencyControlMessagesForTrancheElections: ['Controlled'],
    },
    ['CASH', 'DONATE_RESIDUAL_TO_CHARITY'],
    ['CURRENCY_CONTROL_MESSAGE', 'DONATE_RESIDUAL_TO_CHARITY'],
    { donateResidual: false },
  ],

  [
    'payment through payroll alone',
    { ...wireAccount, allowedMethods: cash('CASH_WIRE'), payrollDisbursementOnly: true },
    ['CASH'],
    ['PAYROLL_DISBURSEMENT_ONLY_MESSAGE', 'BANK_REF_VERIFY_AUTOSELECTED'],
    { bankReference: bank('CASH_WIRE', 'A').bankReference },
  ],
  [
    'payment through payroll alone, and no bank account',
    { allowedMethods: cash('CASH_WIRE'), payrollDisbursementOnly: true },
    ['CASH'],
    ['BANK_REF_NONE_ERROR'],
    null,
  ],
  [
    'what the company pays',
    { ...companyAccount, allowedMethods: [payroll('CASH_EUR_TO_COMPANY')] },
    ['COMPANY_EXEC'],
    ['BANK_REF_VERIFY_AUTOSELECTED'],
    { companyExecDeliveryMethod: 'CASH_EUR_TO_COMPANY' },
  ],
  [
    'what the company pays, without its account, and shares for a broker',
    {
      ...broker,
      allowedMethods: [...shares('SHARES_BBS_TO_BROKER'), payroll('CASH_EUR_TO_COMPANY')],
    },
    ['SHARE', 'COMPANY_EXEC'],
    ['BANK_REF_NONE_ERROR'],
    null,
  ],

  [
    'shares by mail to an address that lacks its record',
    {
      allowedMethods: [...shares('SHARES_MAIL_TO_PARTICIPANT'), ...cash('CASH_ACH')],
      storedAddresses: [{ address: null, defaultSelection: true }],
    },
    ['SHARE', 'CASH'],
    ['ADDRESS_NONE_ERROR'],
    null,
  ],
  [
    'shares for an account at the firm that nobody has',
    { allowedMethods: shares('SHARES_ZB_BROKERAGE_ACNT') },
    ['SHARE'],
    ['BROKERAGE_REF_NONE_ERROR'],
    null,
  ],
  [
    'shares for an account of which the offer tells no number',
    { allowedMethods: shares('SHARES_VENTREL_BROKERAGE_ACNT') },
    ['SHARE'],
    [],
    { shareDeliveryMethod: 'SHARES_VENTREL_BROKERAGE_ACNT' },
  ],
  [
    'ADRs for a broker',
    { ...broker, allowedMethods: [adr('SHARES_BBS_TO_BROKER')] },
    ['ADR'],
    ['BROKERAGE_REF_VERIFY_AUTOSELECTED'],
    { adrDeliveryMethod: 'SHARES_BBS_TO_BROKER', brokerageReference: { brokerageName: 'A' } },
  ],
  [
    'ADRs for a broker who is not on file',
    { allowedMethods: [adr('SHARES_BBS_TO_BROKER')] },
    ['ADR'],
    ['BROKERAGE_REF_NONE_ERROR'],
    null,
  ],
  [
    'excess cash of shares that go to a broker',
    {
      ...broker,
      allowedMethods: shares('SHARES_BBS_TO_BROKER'),
      storedAddresses: [address('Oslo')],
      ...excess,
    },
    ['SHARE'],
    ['ADDRESS_VERIFY_AUTOSELECTED_EXCESS', 'BROKERAGE_REF_VERIFY_AUTOSELECTED'],
    { address: { city: 'Oslo' }, brokerageReference: { brokerageName: 'A' } },
  ],
  [
    'excess cash of ADRs',
    {
      ...excess,
      allowedMethods: [...shares('SHARES_TRUST'), adr('SHARES_TRUST')],
      storedAddresses: [address('Oslo')],
    },
    ['ADR'],
    ['ADDRESS_VERIFY_AUTOSELECTED_EXCESS'],
    { address: { city: 'Oslo' } },
  ],
  [
    'cash alone, without an address for the excess cash of shares',
    { ...excess, allowedMethods: [...shares('SHARES_TRUST'), ...cash('CASH_XFER_TO_ESPP')] },
    ['CASH'],
    ['METHOD_CHOOSE_CASH'],
    { cashDeliveryMethod: 'CASH_XFER_TO_ESPP', address: null },
  ],
])('pages, and what goes out: %s', (_, offer, neededFields, pages, sent) => {
  const chosen = choose(offer, {}, neededFields);
  // Pages follow from the choices made so far. Under currency control a single wire method leads
  // to the message alone, with no page for the account; with two methods METHOD_CHOOSE_CASH comes
  // first and the message doesn't show yet.
  const steps = getDeliveryInstructionsSelectionSteps(chosen, offer, neededFields);
  expect(steps).toEqual(pages.map(page => `STEP_DELIVERY_${page}`));

  // A case goes out if no page is an error and none has an open answer. With an empty list `every`
  // is true, so shares for SHARES_VENTREL_BROKERAGE_ACNT go out without a page.
  const goesOut = steps.every(
    step => !step.endsWith('ERROR') && validateDeliveryStep(step, chosen).length === 0,
  );
  expect(goesOut).toBe(sent !== null);
  // Where nothing goes out, the comparison is with {}, which any object matches; the call then
  // only has to succeed.
  expect(filterUnusedFields(chosen, neededFields, offer)).toMatchObject(sent ?? {});
});

// Columns are name, offer and the codes that stay enabled. Currency control enables both methods
// without any account, in line with the page cases, where cash goes out with `bankReference` null.
test.each<[string, DeliveryInstructionsSelectionData, readonly string[]]>([
  ['a bank account for one of them', wireAccount, ['CASH_WIRE']],
  ['no bank account', {}, []],
  ['currency control', { currencyControlPK: '7' }, ['CASH_ACH', 'CASH_WIRE']],
])('of two bank methods can be chosen, with %s: %j', (_, offer, expected) => {
  const allowedMethods = cash('CASH_ACH', 'CASH_WIRE');
  const rows = getDeliveryMethodChoices({ ...offer, allowedMethods }, 'CASH');
  // A disabled row is mapped to [], which flatMap drops, so the enabled keys remain in the order
  // of the rows.
  expect(rows.flatMap(({ key, isDisabled }) => (isDisabled ? [] : key))).toEqual(expected);
});

// Branch and account number are joined with nothing between them: 440 and 123456 give 440123456.
// If the account number is missing, the details are empty rather than half a number.
test.each([
  [{ branchNumber: '440', accountNumber: '123456' }, 'Account Number: 440123456'],
  [{ branchNumber: '440' }, ''],
])('of the account %j is told %j', (zbBrokerageAccount, details) => {
  const offer = { zbBrokerageAccount, allowedMethods: shares('SHARES_ZB_BROKERAGE_ACNT') };
  // For arrays toMatchObject also compares the length, so exactly one row must come back.
  expect(getDeliveryMethodChoices(offer, 'SHARE')).toMatchObject([{ details }]);
});
