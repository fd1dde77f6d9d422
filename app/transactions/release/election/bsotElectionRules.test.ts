/*
 * Checks the pure rules of the election: how origin keys compare, which steps are known, what is
 * sent and how far the progress bar is. The helpers build a full record with one origin and no
 * method, and a test overrides just the fields it is about. No store or service is involved.
 */
import { getInitialRpcState, type TxRpcState } from '../../framework/txRpcState';
import type { BsotElectable, BsotPostOriginSelectionData } from './bsotElectionRecords';
import {
  type BsotElectionRecord,
  getBsotElectionApiVal,
  getKnownSteps,
  getProgressPercentage,
  sotOriginKeyToString,
} from './bsotElectionRules';

/**
 * Looks like a call that the service has answered with success, which lets a test set a payload
 * without running the call.
 */
const answered = <Payload>(payload: Payload): TxRpcState<Payload> => ({
  ...getInitialRpcState(),
  status: 200,
  payload,
});

const origin = (bsotEventPK: string): BsotElectable => ({
  sotOriginKey: { bsotEventPK, employeeGrantPK: '22' },
});

/**
 * Sets a method together with an answer that offers it, since a method without its option counts
 * as not chosen. The extra fields go into the option, not into the record.
 */
const choice = (method: string, more: object = {}): Partial<BsotElectionRecord> => ({
  method,
  rpcPostOriginSelectionData: answered({ methods: [{ method, sentenceLabel: '', ...more }] }),
});

/**
 * The overrides come last, so they replace whole fields: a test that gives its own launch answer
 * loses the default electable.
 */
const record = (more: Partial<BsotElectionRecord>): BsotElectionRecord => ({
  currentStep: null,
  awaitedCall: null,
  employeePK: '1',
  sotOriginKeys: [],
  selectedSotOriginKeys: [origin('11').sotOriginKey],
  method: null,
  deliverAsAdr: null,
  hasChosen: false,
  deliveryInstructions: {},
  disclaimerChecked: false,
  rpcLaunch: answered({ electables: [origin('11')] }),
  rpcPostOriginSelectionData: getInitialRpcState(),
  rpcDeliveryInstructionsSelectionData: getInitialRpcState(),
  rpcDirectionForm: getInitialRpcState(),
  rpcVerify: getInitialRpcState(),
  rpcSubmit: getInitialRpcState(),
  ...more,
});

// The string always has four places, so a missing first part still leaves its separator: '_22__'
// cannot be mistaken for a key whose first part is 22.
test('an empty part of a key is the same as a missing one', () => {
  const key = { bsotEventPK: '11', employeeGrantPK: '22' };
  expect(sotOriginKeyToString(key)).toBe('11_22__');
  expect(sotOriginKeyToString({ ...key, employeeOfferingPK: '' })).toBe('11_22__');
  expect(sotOriginKeyToString({ employeeGrantPK: '22' })).toBe('_22__');
});

/**
 * These steps are known from the start when there is a single origin: no page is needed to choose
 * it, and the method page follows the call.
 */
const upToMethod = ['RPC_LAUNCH', 'RPC_POST_ORIGIN_SELECTION_DATA', 'STEP_METHOD_CHOOSE'];
const offer = 'RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA';

// The list ends where a decision or an answer is missing. With no origin chosen it stops at the
// origin page, with a withdrawn method at the method page, and with a failed form at the error
// step.
test.each<[string, Partial<BsotElectionRecord>, readonly string[]]>([
  ['one origin, no method yet', {}, upToMethod],
  [
    'two origins, none chosen',
    { selectedSotOriginKeys: [], rpcLaunch: answered({ electables: [origin('1'), origin('2')] }) },
    ['RPC_LAUNCH', 'STEP_SOT_ORIGIN_CHOOSE'],
  ],
  ['a method that is no longer offered', { ...choice('SELL_ALL'), method: 'PAYROLL' }, upToMethod],
  [
    'a direction form that failed',
    {
      ...choice('TRANSACT_LATER', { directionFormEnabled: true }),
      rpcDirectionForm: { ...getInitialRpcState(), isError: true },
    },
    [...upToMethod, offer, 'RPC_DIRECTION_FORM', 'RPC_DIRECTION_FORM_ERROR'],
  ],
  [
    'all the way, with warnings and a disclaimer',
    {
      ...choice('TRANSACT_LATER'),
      rpcLaunch: answered({
        electables: [origin('11')],
        transactionDisclaimerTemplatePK: '7',
        transactionDisclaimerHtml: 'Terms',
      }),
      rpcVerify: answered({ globalWarningMessageHtmls: ['Careful'] }),
      rpcSubmit: answered({}),
    },
    [
      ...upToMethod,
      offer,
      'RPC_VERIFY',
      'STEP_VERIFY_WARNINGS_MESSAGES',
      'STEP_VERIFY',
      'STEP_DISCLAIMER',
      'RPC_SUBMIT',
      'STEP_COMPLETE',
    ],
  ],
])('steps: %s', (_, more, steps) => {
  expect(getKnownSteps(record(more))).toEqual(steps);
});

// The record holds leftovers of another method on purpose: ADRs, a share and a cash delivery
// method, and a form. None of them may reach the service with TRANSACT_LATER.
test('what is put off has nothing to deliver, and a form that is not asked for is not sent', () => {
  const sent = getBsotElectionApiVal(
    record({
      ...choice('TRANSACT_LATER'),
      deliverAsAdr: true,
      deliveryInstructions: { shareDeliveryMethod: 'SHARES_SRN', cashDeliveryMethod: 'CASH_ACH' },
      rpcDirectionForm: answered({ directionFormHtml: 'Form' }),
    }),
  );
  expect(sent).toMatchObject({
    deliverAsAdr: false,
    directionFormHtml: null,
    deliveryInstructions: { shareDeliveryMethod: 'NOT_APPLICABLE', cashDeliveryMethod: null },
  });
});

// The participant chose ADRs in all three cases. That choice counts while `allowAdr` is true;
// otherwise the default of the service does, and without a default the result is null.
test.each<[string, BsotPostOriginSelectionData, boolean | null]>([
  ['are still chosen', { allowAdr: true }, true],
  ['are not offered for these origins', { allowAdr: false }, null],
  ['are what the service has decided on', { allowAdr: false, defaultDeliverAsAdr: true }, true],
])('ADRs that were chosen before %s', (_, offer, deliverAsAdr) => {
  const methods = [{ method: 'NO_TXS_WH', sentenceLabel: '' }];
  const sent = getBsotElectionApiVal(
    record({
      method: 'NO_TXS_WH',
      deliverAsAdr: true,
      deliveryInstructions: { shareDeliveryMethod: 'SHARES', adrDeliveryMethod: 'ADRS' },
      rpcPostOriginSelectionData: answered({ ...offer, methods }),
    }),
  );
  // The share type also decides which delivery field survives: with ADRs the share method is
  // nulled, with ordinary shares the ADR method.
  expect(sent).toMatchObject({
    deliverAsAdr,
    deliveryInstructions: deliverAsAdr
      ? { shareDeliveryMethod: null, adrDeliveryMethod: 'ADRS' }
      : { shareDeliveryMethod: 'SHARES', adrDeliveryMethod: null },
  });
});

// The launch stands at 0 and the steps after it at 0.25, delivery and verification call included.
// The verify page, last in this list, reaches 1.
test('the bar moves on although the pages to come are not known yet', () => {
  const steps = [...upToMethod, offer, 'STEP_DELIVERY_X', 'RPC_VERIFY', 'STEP_VERIFY'];
  expect(steps.map(step => getProgressPercentage(steps, step))).toEqual([
    0, 0.25, 0.25, 0.25, 0.25, 0.25, 1,
  ]);
});
