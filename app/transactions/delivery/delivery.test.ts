import { getDeliveryMethodChoices } from './deliveryChoices';
import { filterUnusedFields, injectDefaultDeliveryInstructions } from './deliveryDefaults';
import type {
  AllowedDeliveryMethod,
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
} from './deliveryRecords';
import { getDeliveryInstructionsSelectionSteps } from './deliverySteps';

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
const payroll = (code: string): AllowedDeliveryMethod => ({
  deliveryMethod: code,
  label: code,
  enabledForCompanyExecDelivery: true,
});
const address = (city: string, defaultSelection = false) => ({
  address: { city },
  defaultSelection,
});
const bank = (deliveryMethodType: string, bankName: string, defaultSelection = false) => ({
  bankReference: { deliveryMethodType, mainSection: { bankReferenceType: 'US', bankName } },
  defaultSelection,
});

const twoCurrencies = {
  storedAddresses: [address('Oslo')],
  orderedAllowedChequeCurrencies: ['NOK', 'USD'],
};

const choose = (
  offer: DeliveryInstructionsSelectionData,
  held: DeliveryInstructions = {},
  neededFields: NeededDeliveryMethodFields = ['SHARE', 'CASH'],
) => injectDefaultDeliveryInstructions(held, offer, neededFields);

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
  expect(choose(offer, held)).toMatchObject(expected);
});

test('the account fits the method that it is needed for', () => {
  const offer = {
    allowedMethods: [...cash('CASH_WIRE'), payroll('CASH_EUR_TO_COMPANY')],
    storedBankReferences: [bank('CASH_EUR_TO_COMPANY', 'A', true), bank('CASH_WIRE', 'B')],
  };
  expect(choose(offer, {}, ['CASH']).bankReference?.mainSection.bankName).toBe('B');
  expect(choose(offer, {}, ['COMPANY_EXEC']).bankReference?.mainSection.bankName).toBe('A');
  expect(choose(offer, {}, ['COMPANY_EXEC', 'CASH']).bankReference?.mainSection.bankName).toBe('B');
});

test('what earlier choices left behind is not sent, and what was never asked is left out', () => {
  const { address: home } = address('Oslo');
  const held = {
    cashDeliveryMethod: 'CASH_WIRE',
    address: home,
    chequeCurrency: 'USD',
    bankReference: bank('CASH_WIRE', 'A').bankReference,
    currencyControlPK: '7',
  };
  const sent = filterUnusedFields(held, ['SHARE', 'CASH'], null);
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

test.each<[string, DeliveryInstructions, NeededDeliveryMethodFields, DeliveryInstructions]>([
  [
    'a way of paying without its account',
    { cashDeliveryMethod: 'CASH_WIRE' },
    ['CASH'],
    { cashDeliveryMethod: null, bankReference: null },
  ],
  [
    'the same under currency control, which needs none',
    { cashDeliveryMethod: 'CASH_WIRE', currencyControlPK: '7' },
    ['CASH'],
    { cashDeliveryMethod: 'CASH_WIRE' },
  ],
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

test.each<
  [string, DeliveryInstructionsSelectionData, NeededDeliveryMethodFields, readonly string[]]
>([
  [
    'cash for the company',
    { cashToCompany: true, allowedMethods: cash('CASH_ACH', 'CASH_WIRE') },
    ['CASH', 'DONATE_RESIDUAL_TO_CHARITY'],
    [],
  ],
  [
    'the only method, whose address is missing',
    { allowedMethods: [...shares('SHARES_MAIL_TO_PARTICIPANT'), ...cash('CASH_ACH')] },
    ['SHARE', 'CASH'],
    ['ADDRESS_NONE_ERROR'],
  ],
  [
    'the only method, whose address lacks its record',
    {
      allowedMethods: shares('SHARES_MAIL_TO_PARTICIPANT'),
      storedAddresses: [{ address: null, defaultSelection: true }],
    },
    ['SHARE'],
    ['ADDRESS_NONE_ERROR'],
  ],
  [
    'methods that are still to be chosen',
    { allowedMethods: [...shares('SHARES_A', 'SHARES_B'), ...cash('CASH_A', 'CASH_B')] },
    ['SHARE', 'CASH', 'DONATE_RESIDUAL_TO_CHARITY'],
    ['METHOD_CHOOSE_SHARES', 'METHOD_CHOOSE_CASH'],
  ],
  [
    'the only method, whose account lacks its number and name',
    {
      allowedMethods: cash('CASH_WIRE'),
      storedBankReferences: [
        { bankReference: JSON.parse('{ "deliveryMethodType": "CASH_WIRE", "mainSection": null }') },
      ],
    },
    ['CASH'],
    ['METHOD_CHOOSE_CASH'],
  ],
  [
    'two accounts that fit the only method',
    {
      allowedMethods: cash('CASH_WIRE'),
      storedBankReferences: [bank('CASH_WIRE', 'A'), bank('CASH_ACH', 'B'), bank('CASH_WIRE', 'C')],
    },
    ['CASH'],
    ['METHOD_CHOOSE_CASH', 'BANK_REF_CHOOSE_FROM_MULTIPLE', 'BANK_REF_VERIFY_SELECTED'],
  ],
  [
    'the account for what the payroll pays',
    {
      allowedMethods: [payroll('CASH_EUR_TO_COMPANY')],
      storedBankReferences: [bank('CASH_EUR_TO_COMPANY', 'A')],
    },
    ['COMPANY_EXEC'],
    ['BANK_REF_VERIFY_AUTOSELECTED'],
  ],
  [
    'currency control in place of the account',
    {
      allowedMethods: cash('CASH_WIRE'),
      storedBankReferences: [bank('CASH_WIRE', 'A')],
      currencyControlPK: '7',
    },
    ['CASH'],
    ['CURRENCY_CONTROL_MESSAGE'],
  ],
  [
    'a cheque in one of two currencies, under currency control',
    { ...twoCurrencies, allowedMethods: cash('CASH_MAIL_TO_PARTICIPANT'), currencyControlPK: '7' },
    ['CASH'],
    ['METHOD_CHOOSE_CASH'],
  ],
  [
    'excess cash of shares that go to a broker',
    {
      allowedMethods: shares('SHARES_BBS_TO_BROKER'),
      storedBrokerageReferences: [{ brokerageReference: { brokerageName: 'A' } }],
      storedAddresses: [address('Oslo')],
      excessProceedsFromRoundingPossible: true,
      hasExcessProceedsIfShareDeliveryMethodDoesntSupportFractionals: true,
    },
    ['SHARE'],
    ['ADDRESS_VERIFY_AUTOSELECTED_EXCESS', 'BROKERAGE_REF_VERIFY_AUTOSELECTED'],
  ],
  [
    'one message for all vests and for the cash',
    {
      allowedMethods: cash('CASH_WIRE'),
      storedBankReferences: [bank('CASH_WIRE', 'A')],
      currencyControlPK: '7',
      currencyControlMessagesForTrancheElections: ['Controlled'],
    },
    ['CASH', 'DONATE_RESIDUAL_TO_CHARITY'],
    ['CURRENCY_CONTROL_MESSAGE', 'DONATE_RESIDUAL_TO_CHARITY'],
  ],
])('pages for %s', (_, offer, neededFields, expected) => {
  const steps = getDeliveryInstructionsSelectionSteps(
    choose(offer, {}, neededFields),
    offer,
    neededFields,
  );
  expect(steps).toEqual(expected.map(step => `STEP_DELIVERY_${step}`));
});

test.each([
  [{ branchNumber: '440', accountNumber: '123456' }, 'Account Number: 440123456'],
  [{ branchNumber: '440' }, ''],
])('of the account %j is told %j', (zbBrokerageAccount, details) => {
  const methods = shares('SHARES_ZB_BROKERAGE_ACNT');
  expect(getDeliveryMethodChoices({ zbBrokerageAccount }, methods)).toMatchObject([{ details }]);
});
