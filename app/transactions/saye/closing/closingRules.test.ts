/*
 * Checks the rules of closing a contract on hand-made records: which steps are known, what the
 * request holds and how far the progress bar stands. No service or store takes part, since the
 * rules are plain functions of a record. The helpers build a record whose launch has been
 * answered, and a case changes only what it is about.
 */
import { getInitialRpcState, type TxRpcState } from '../../framework/txRpcState';
import {
  type ClosingLaunch,
  type ClosingRecord,
  getClosingApiVal,
  getKnownSteps,
  getProgressPercentage,
} from './closingRules';

/**
 * The status and payload come after the initial state, so that they replace its values.
 */
const answered = <Payload>(payload: Payload): TxRpcState<Payload> => ({
  ...getInitialRpcState(),
  status: 200,
  payload,
});

/**
 * The same reference is both stored with the service and chosen in the record.
 */
const bankReference = {
  deliveryMethodType: 'CASH_BACS',
  mainSection: { bankReferenceType: 'UK' },
};
const bankOnly = {
  allowedMethods: [
    { deliveryMethod: 'CASH_BACS', label: 'Bank account', enabledForCashDelivery: true },
  ],
  storedBankReferences: [{ bankReference }],
};

/**
 * What is passed in `launch` is spread after `bankOnly` and so can replace the selection data, as
 * the case without a bank account does. `more` comes last and can replace whole fields. The share
 * method is filled in so that the request has something to drop.
 */
const record = (
  kind: ClosingRecord['kind'],
  launch: ClosingLaunch,
  more: Partial<ClosingRecord> = {},
): ClosingRecord => ({
  currentStep: null,
  awaitedCall: null,
  kind,
  contractPK: '7',
  deliveryInstructions: {
    cashDeliveryMethod: 'CASH_BACS',
    bankReference,
    shareDeliveryMethod: 'SHARES_SRN',
  },
  disclaimerChecked: false,
  rpcLaunch: answered({ deliveryInstructionsSelectionData: bankOnly, ...launch }),
  rpcVerify: getInitialRpcState(),
  rpcSubmit: getInitialRpcState(),
  ...more,
});

const DELIVERY = ['STEP_DELIVERY_METHOD_CHOOSE_CASH', 'STEP_DELIVERY_BANK_REF_VERIFY_AUTOSELECTED'];
const REVIEW = ['RPC_VERIFY', 'STEP_VERIFY'];

test.each<[string, ClosingRecord, readonly string[]]>([
  ['a cancellation without savings', record('CANCEL', {}), [...REVIEW, 'RPC_SUBMIT']],
  [
    'a cancellation with savings',
    record('CANCEL', { hasOutstandingCash: true }),
    [...DELIVERY, ...REVIEW, 'RPC_SUBMIT'],
  ],
  [
    'a refund, whatever is said of the cash',
    record('REFUND', { hasOutstandingCash: false }),
    [...DELIVERY, ...REVIEW, 'RPC_SUBMIT'],
  ],
  [
    'a disclaimer that is done',
    record(
      'CANCEL',
      { transactionDisclaimerTemplatePK: '3', transactionDisclaimerHtml: 'Terms' },
      { rpcSubmit: answered({}) },
    ),
    [...REVIEW, 'STEP_DISCLAIMER', 'RPC_SUBMIT', 'STEP_COMPLETE'],
  ],
  [
    'a disclaimer without its text',
    record('CANCEL', { transactionDisclaimerTemplatePK: '3', transactionDisclaimerHtml: '' }),
    [...REVIEW, 'RPC_SUBMIT'],
  ],
  [
    'no bank account to pay to',
    record('REFUND', {
      deliveryInstructionsSelectionData: { ...bankOnly, storedBankReferences: [] },
    }),
    ['STEP_DELIVERY_METHOD_CHOOSE_CASH', 'STEP_DELIVERY_BANK_REF_NONE_ERROR'],
  ],
])('steps: %s', (_, rawData, steps) => {
  // The launch heads the list in each case, so the table leaves it out.
  expect(getKnownSteps(rawData)).toEqual(['RPC_LAUNCH', ...steps]);
});

test('only the cash is delivered, and the disclaimer goes back as it came', () => {
  // The text is empty on purpose: it suppresses the disclaimer page, yet the request must still
  // carry it with its key.
  const launch = { transactionDisclaimerTemplatePK: '3', transactionDisclaimerHtml: '' };
  expect(getClosingApiVal(record('REFUND', launch))).toMatchObject({
    ...launch,
    contractPK: '7',
    deliveryInstructions: { cashDeliveryMethod: 'CASH_BACS', shareDeliveryMethod: null },
  });
});

test('the bar is full before the last page of many', () => {
  const pages = ['A', 'B', 'C', 'D', 'E', 'F'].map(page => `STEP_${page}`);
  const steps = ['RPC_LAUNCH', ...pages, 'RPC_SUBMIT'];
  // From 0.40 at the first page the bar climbs by 0.15 a page, so page E reaches 1.00; F and the
  // submission stay there, as the value is not to exceed 1.
  expect(steps.map(step => getProgressPercentage(steps, step).toFixed(2))).toEqual([
    '0.00',
    '0.40',
    '0.55',
    '0.70',
    '0.85',
    '1.00',
    '1.00',
    '1.00',
  ]);
});
