/*
 * Checks the rules on records that the slice's own begin and reducer have built, so the tests also
 * cover how a launch answer gets into the record. Small builders describe an offer or a replaced
 * application, and the tables vary one thing at a time: the terms, the typed amount, the limits,
 * or whether new applications are allowed. The messages are compared as whole lists, which fixes
 * their order as well.
 */
import { toJsonMoney } from '../../../core/values/money';
import { UnparsedMoney } from '../../../core/values/unparsed';
import { getInitialRpcState, SUCCESS } from '../../framework/txRpcState';
import type { TxWorkflowState } from '../../framework/txWorkflowState';
import {
  type ContributionConstraints,
  getApplication,
  getKnownSteps,
  getSayeContractApplyApiVal,
  type SayeContractApplyLaunch,
  type SayeContractApplyRecord,
  validateStep,
} from './sayeContractApplyRules';
import { sayeContractApplySlice } from './sayeContractApplySlice';

const pounds = (amount: string) => toJsonMoney(amount, 'GBP');

/**
 * max and rawMax differ on purpose: an amount of 255 has to fail against 250, although it lies
 * below 500.
 */
const constraints: ContributionConstraints = {
  currency: 'GBP',
  min: pounds('10'),
  max: pounds('250'),
  rawMax: pounds('500'),
  increment: pounds('5'),
};

/**
 * Without arguments it gives an empty list of terms, which is not the same as an offer that is
 * null.
 */
const offering = (...terms: readonly number[]): SayeContractApplyLaunch => ({
  contributionConstraints: constraints,
  eligibleSayeContract: { terms: terms.map(contractTermInYears => ({ contractTermInYears })) },
});

/**
 * The replaced application runs for 3 years, one of the two terms on offer, so it can be kept as
 * it is.
 */
const replacing = (amount: string): SayeContractApplyLaunch => ({
  ...offering(3, 5),
  initialData: { contractTermInYears: 3, monthlyContributionAmount: pounds(amount) },
});

/** The record once the service has told what can be applied for. */
const launched = (launch: SayeContractApplyLaunch): SayeContractApplyRecord => {
  const { begin, reducer, callActionType } = sayeContractApplySlice;
  // The second argument of begin is the employee, which comes back as employeePK '1' in the
  // request further down.
  const start = {
    contractDefinitionPK: '7',
    replaceContractApplicationPK: launch.initialData ? '8' : null,
  };
  // Request and answer carry the same callId, which ties the answer to the call that is awaited.
  const call = { type: callActionType('RPC_LAUNCH'), callId: 1 };
  const { rawData } = [
    begin(start, '1'),
    { ...call, rpcActionType: 'REQUEST' },
    { ...call, rpcActionType: SUCCESS, status: 200, payload: launch },
  ].reduce<TxWorkflowState<SayeContractApplyRecord>>(reducer, { rawData: null, inFlight: false });
  // Narrows the type for the callers, and makes a broken set-up fail here rather than in some
  // later expectation.
  if (!rawData) {
    throw new Error('Nothing runs');
  }
  return rawData;
};

// With a single term there is nothing to choose, so 5 is there from the start, while 3 and 5 leave
// it null. In the last case the replaced 3 years are no longer offered and the only remaining term
// takes over, but the amount of 50 is kept.
test.each([
  ['one term', offering(5), 5, ''],
  ['several terms', offering(3, 5), null, ''],
  ['no terms', offering(), null, ''],
  ['a change', replacing('1500.50'), 3, '1500.50'],
  ['a change without terms', { ...replacing('50'), eligibleSayeContract: null }, 3, '50'],
  ['a term that is offered no more', { ...replacing('50'), ...offering(5) }, 5, '50'],
])('%s: begins with what needs no choice', (_, launch, term, amount) => {
  const { contractTermInYears, monthlyContributionAmount } = getApplication(launched(launch));
  expect(contractTermInYears).toBe(term);
  expect(monthlyContributionAmount?.rawText).toBe(amount);
});

test('what was entered stays while other things change in the offer', () => {
  const { set, reducer, callActionType } = sayeContractApplySlice;
  // The offer comes again with the same terms and a lower max, so neither of the participant's
  // entries is ruled out by it.
  const payload = {
    ...offering(3, 5),
    contributionConstraints: { ...constraints, max: pounds('90') },
  };
  // The text '35.' is half typed on purpose: it would lose its point if the record held a number
  // instead of what was entered.
  const { rawData } = [
    set('SET_TERM', 5),
    set('SET_MONTHLY_CONTRIBUTION_AMOUNT', new UnparsedMoney('GBP', '35.')),
    { type: callActionType('RPC_LAUNCH'), callId: null, rpcActionType: SUCCESS, payload },
  ].reduce<TxWorkflowState<SayeContractApplyRecord>>(reducer, {
    rawData: { ...launched(offering(3, 5)), awaitedCall: null },
    inFlight: true,
  });
  expect(rawData && getApplication(rawData)).toEqual({
    contractTermInYears: 5,
    monthlyContributionAmount: new UnparsedMoney('GBP', '35.'),
  });
  expect(rawData?.rpcLaunch.payload).toBe(payload);
});

/**
 * Puts the typed text straight into the launched record. The default offer has one term, so no
 * message about a missing term gets in the way.
 */
const errorsFor = (
  typed: string,
  launch = offering(5),
  more: Partial<ContributionConstraints> = {},
) => {
  const record = launched({ ...launch, contributionConstraints: { ...constraints, ...more } });
  return validateStep('STEP_PARAMETERS', {
    ...record,
    monthlyContributionAmount: new UnparsedMoney('GBP', typed),
  });
};

const INVALID = 'Your monthly contribution amount is not valid';
const NO_CHANGES = 'No changes have been entered';

// An amount can break several rules at once: 7 leaves 2 when divided by 5 and is also below 10, so
// both messages come, the step first. 250 equals the max and passes.
test.each([
  ['', ['You must enter a monthly contribution amount']],
  ['12a', [INVALID]],
  ['-5', [INVALID]],
  ['0.00', [INVALID]],
  ['250', []],
  ['255', ['Your monthly contribution amount cannot be greater than £250.00']],
  [
    '7',
    [
      'Your monthly contribution amount must be divisible by £5.00',
      'Your monthly contribution amount cannot be less than £10.00',
    ],
  ],
])('"%s" each month', (typed, errors) => {
  expect(errorsFor(typed)).toEqual(errors);
});

// Decimal arithmetic matters for 10.3 in steps of 0.1, which leaves a tiny remainder in floating
// point. A step of '1.00' counts as one despite its zeros.
test('steps of one ask for whole numbers, and decimals are exact', () => {
  const whole = 'Your monthly contribution amount must be a whole number';
  expect(errorsFor('10.5', offering(5), { increment: pounds('1.00') })).toEqual([whole]);
  expect(errorsFor('10.3', offering(5), { increment: pounds('0.1') })).toEqual([]);
  // Where any amount will do, it is still one that can be shown and paid.
  expect(errorsFor('25.01', offering(5), { increment: pounds('0') })).toEqual([]);
  // An increment of 0 turns into the smallest unit, 0.01, and 25.005 leaves 0.005.
  expect(errorsFor('25.005', offering(5), { increment: pounds('0') })).toEqual([
    'Your monthly contribution amount must be divisible by £0.01',
  ]);
});

test('all that is missing is told at once', () => {
  expect(errorsFor('', offering(3, 5))).toEqual([
    'You must select a contract term',
    'You must enter a monthly contribution amount',
  ]);
});

// Amounts are compared by value and not as text, so 50 and 50.00 are the same in either direction.
test.each([
  ['50', '50.00', [NO_CHANGES]],
  ['50.00', '50', [NO_CHANGES]],
  ['45', '50.00', []],
])('%s in place of %s', (typed, replaced, errors) => {
  expect(errorsFor(typed, replacing(replaced))).toEqual(errors);
});

// The null has to be in the request as a key of its own. The typed thousands separator is gone
// from the amount that is sent.
test('a new application says that it replaces none', () => {
  const record = {
    ...launched(offering(5)),
    monthlyContributionAmount: new UnparsedMoney('GBP', '1,050.50'),
  };
  expect(getSayeContractApplyApiVal(record)).toEqual({
    replaceContractApplicationPK: null,
    employeePK: '1',
    contractDefinitionPK: '7',
    contractTermInYears: 5,
    monthlyContributionAmount: pounds('1050.50'),
  });
});

// Only an explicit false closes the way, and only for a new application. The empty launch has no
// constraints, which the slice accepts just because that case is closed.
test.each<[string, SayeContractApplyLaunch, boolean | undefined, string]>([
  ['a new one where there is one', offering(5), false, 'STEP_CLOSED_ERROR'],
  ['a new one where nothing more can be saved', {}, false, 'STEP_CLOSED_ERROR'],
  ['a new one where there can be another', offering(5), true, 'STEP_PARAMETERS'],
  ['a new one where nothing is said', offering(5), undefined, 'STEP_PARAMETERS'],
  ['a change', replacing('50'), false, 'STEP_PARAMETERS'],
])('%s begins with its own page', (_, launch, newApplicationsAllowed, page) => {
  const eligibleSayeContract = { ...launch.eligibleSayeContract, newApplicationsAllowed };
  // Index 0 is RPC_LAUNCH, so index 1 is the first page that the participant sees.
  expect(getKnownSteps(launched({ ...launch, eligibleSayeContract }))[1]).toBe(page);
});

test('a refusal ends the road until it is sent again', () => {
  const record = launched(offering(5));
  // A fresh call state with nothing but the status 422 set, as after a submission that was
  // refused.
  const refused = { ...getInitialRpcState(), status: 422 };
  const toSubmission = ['RPC_LAUNCH', 'STEP_PARAMETERS', 'STEP_VERIFY', 'RPC_SUBMIT'];
  expect(getKnownSteps(record)).toEqual([...toSubmission, 'STEP_COMPLETE']);
  expect(getKnownSteps({ ...record, rpcSubmit: refused })).toEqual([
    ...toSubmission,
    'RPC_SUBMIT_VALIDATION_ERROR',
  ]);
});
