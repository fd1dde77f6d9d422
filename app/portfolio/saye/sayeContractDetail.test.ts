import { Platform } from 'react-native';

import { sayeContractLinks } from './sayeContractLinks';
import type { SayeContract, SayeContractSummary, SayeContractTx } from './sayeContractRecords';
import { sayeContractRows } from './sayeContractRows';
import { offeredSayeContractTransactions } from './sayeContractTransactions';
import { gbp, testContract, testContractSummary, testContractTx } from './testSayeContract';

test.each<[string, Partial<SayeContractSummary>, Partial<SayeContract>, readonly string[]]>([
  [
    'while saving',
    {},
    { totalContributions: gbp('0') },
    [
      'Grant: 500 options at £4.40',
      'Maturity Date: Mar 1, 2029',
      'Lapse Date: Sep 1, 2029',
      'Options Outstanding: 500',
      'Indicative Gain: £1,040.00',
      'Savings Contract: £100.00 per month for 3 years',
      'Savings Applied: £0.00',
      'Missed Payments: None',
    ],
  ],
  [
    'when over',
    {
      optionsExercised: '200',
      optionsCancelledOrExpired: '300',
      optionsOutstanding: '0.00',
      missedContributionsSoFar: 1,
    },
    { feederAccountBalance: gbp('5'), totalBonusAndInterest: gbp('43.2') },
    [
      'Grant: 500 options at £4.40',
      'Maturity Date: Mar 1, 2029',
      'Lapse Date: Sep 1, 2029',
      'Options Exercised: 200',
      'Options Cancelled: 300',
      'Savings Contract: £100.00 per month for 3 years',
      'Savings To Be Applied: £5.00',
      'Bonus and Interest: £43.20',
      'Missed Payments: 1 of 3 allowed',
    ],
  ],
])('the figures %s', (_, summary, contract, rows) => {
  const record = testContract({ summary: testContractSummary(summary), ...contract });
  expect(sayeContractRows(record).map(({ label, value }) => `${label}: ${value}`)).toEqual(rows);
});

test('missed payments are told also without how many are allowed', () => {
  const missed = { missedContributionsSoFar: 2, missedContributionsAllowed: undefined };
  const record = testContract({ summary: testContractSummary(missed) });
  expect(sayeContractRows(record).at(-1)?.value).toBe('2');
});

const DOCUMENTS = ['Option Certificate', 'Maturity Statement'];
const exercise = { eventType: 'EXERCISE', date: '2026-06-01' };

test.each<['ios' | 'android', Partial<SayeContract>, readonly string[]]>([
  ['ios', {}, DOCUMENTS],
  ['ios', { hasOptionCertificate: false }, ['Maturity Statement']],
  ['android', {}, []],
  [
    'android',
    {
      summary: testContractSummary({ contractApplicationPK: '7' }),
      events: [{ ...exercise, bsotPK: '9' }],
    },
    ['View All Events', 'View Application Form', 'View Exercise'],
  ],
  // The first exercise alone is asked for its transaction.
  ['android', { events: [exercise, { ...exercise, isotGroupPK: '8' }] }, ['View All Events']],
])('links on %s with %j', (phone, facts, labels) => {
  jest.replaceProperty(Platform, 'OS', phone);
  expect(sayeContractLinks(testContract(facts)).map(({ label }) => label)).toEqual(labels);
  jest.restoreAllMocks();
});

test('a transaction is offered when it is both allowed and possible', () => {
  const contract = testContract();
  const tx = {
    ...testContractTx,
    isotCreate: { allowed: true, possible: true },
    savingsRefund: { allowed: true, possible: false },
    contractCancel: { allowed: false, possible: true },
    resumeContributions: { allowed: true, possible: true },
  };
  const labels = (offered?: SayeContractTx) =>
    offeredSayeContractTransactions({ ...contract, tx: offered }).map(({ label }) => label);
  expect(labels(tx)).toEqual(['Exercise Options', 'Resume Contributions']);
  expect(labels({ ...tx, isotCreate: undefined })).toEqual(['Resume Contributions']);
  expect(labels(undefined)).toEqual([]);

  const yes = { allowed: true, possible: true };
  expect(
    labels({
      ...tx,
      bsotElection: yes,
      savingsRefund: yes,
      contractCancel: yes,
      suspendContributions: yes,
    }),
  ).toEqual([
    'Exercise Options',
    'Choose',
    'Savings Refund',
    'Cancel Contract',
    'Suspend Contributions',
    'Resume Contributions',
  ]);
});
