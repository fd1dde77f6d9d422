/*
 * Builds savings contract records for tests: a summary, the transactions and the full contract
 * around both. Callers pass only the fields that matter to them, and these override the defaults.
 */
import type { SayeContract, SayeContractSummary, SayeContractTx } from './sayeContractRecords';

export const gbp = (amount: string) => ({ amount, currency: 'GBP' });
/**
 * Both flags are off, so every transaction that uses this object counts as unavailable.
 */
const no = { allowed: false, possible: false };

/** A contract in its second year, for tests to change. */
export const testContractSummary = (
  changes: Partial<SayeContractSummary> = {},
): SayeContractSummary => ({
  contractPK: '71',
  employeeGrantPK: '151',
  contractDefName: 'Sharesave 2026',
  contractNumber: 'SS-1',
  contractStatus: 'ACTIVE',
  matured: false,
  contributionsSuspended: false,
  expired: false,
  optionsGranted: '500',
  optionsExercised: '0',
  optionsCancelledOrExpired: '0',
  optionsOutstanding: '500',
  optionsPendingExercise: '0',
  grantPriceInFundCurrency: gbp('4.4'),
  maturityDate: '2029-03-01',
  expiryDate: '2029-09-01',
  monthlyContributionAmount: gbp('100'),
  contractTermInYears: 3,
  missedContributionsSoFar: 0,
  missedContributionsAllowed: 3,
  hasPositiveEstimatedGain: true,
  ...changes,
});

/** Nothing can be started. */
export const testContractTx: SayeContractTx = {
  isotCreate: no,
  isotCreateLabel: 'Exercise Options',
  bsotElection: no,
  bsotElectionLabel: 'Choose',
  bsotEventPK: '88',
  savingsRefund: no,
  contractCancel: no,
  suspendContributions: no,
  resumeContributions: no,
};

/**
 * The merge is shallow: a `summary` in the changes replaces the whole default summary. To vary one
 * field of it, pass `testContractSummary({ matured: true })` as the summary.
 */
export const testContract = (changes: Partial<SayeContract> = {}): SayeContract => ({
  summary: testContractSummary(),
  tx: testContractTx,
  outstandingEstimatedGain: gbp('1040'),
  hasOptionCertificate: true,
  hasMaturityStatement: true,
  ...changes,
});
