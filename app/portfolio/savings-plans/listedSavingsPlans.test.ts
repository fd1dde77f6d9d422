/*
 * Checks which savings plans are listed and in what order. PTPM plans depend on the time, so those
 * cases pass their own clock; US_423 and NQ_OFRN plans depend on enrolment status and
 * contribution. The last test covers the sorting of both groups together.
 */
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import {
  listedSavingsPlans,
  shouldDisplayPtpmPlan,
  shouldDisplayUs423NQPlan,
} from './listedSavingsPlans';

const offering = {
  offeringStart: '2024-05-10',
  offeringEnd: '2024-05-31T12:00:00',
  enrollmentWindowStart: '2024-05-01',
  enrollmentWindowEnd: '2024-05-09',
};
const plan: SavingsPlan = {
  savingsPlanId: 1,
  savingsPlanType: 'PTPM',
  planName: 'Plan',
  enrollmentStatus: 'ENROLLED',
  planEnrollmentLevel: 'OFFERING',
  offeringSubscription: { offeringSubscriptionId: 1 },
  offering,
};
/**
 * An end without a time covers the whole day, unlike the noon end above.
 */
const lastDay = { ...offering, offeringEnd: '2024-05-31' };

// Months count from zero, so 4 is May. The plan is already listed on 1 May, when enrolment opens,
// nine days before the offering starts.
test.each<[boolean, string, Partial<SavingsPlan>, Date]>([
  [true, 'at its first moment', {}, new Date(2024, 4, 1)],
  [true, 'at its end', {}, new Date(2024, 4, 31, 12)],
  [false, 'just after its end', {}, new Date(2024, 4, 31, 12, 0, 0, 1)],
  [true, 'late on its last day', { offering: lastDay }, new Date(2024, 4, 31, 23)],
  [false, 'on the day after', { offering: lastDay }, new Date(2024, 5, 1)],
  [false, 'when suspended', { enrollmentStatus: 'SUSPENDED' }, new Date(2024, 4, 2)],
  [false, 'of another type', { savingsPlanType: 'US_423' }, new Date(2024, 4, 2)],
  [false, 'without an offering', { offering: undefined }, new Date(2024, 4, 2)],
])('%s for a plan %s', (isListed, _, changes, now) => {
  expect(shouldDisplayPtpmPlan({ ...plan, ...changes }, now)).toBe(isListed);
});

const contributionAmount = {
  contributionType: 'PERCENT',
  contributionAmount: 5,
  keepAtMaximum: false,
} as const;

// An enrolled plan needs a real contribution: neither {} nor undefined will do. A suspended one is
// listed without any.
test.each<[boolean, string, SavingsPlan['enrollmentStatus'], object | undefined]>([
  [true, 'US_423', 'ENROLLED', contributionAmount],
  [false, 'US_423', 'ENROLLED', {}],
  [false, 'NQ_OFRN', 'ENROLLED', undefined],
  [true, 'NQ_OFRN', 'SUSPENDED', undefined],
  [false, 'US_423', 'ELIGIBLE', contributionAmount],
  [false, 'PTPM', 'ENROLLED', contributionAmount],
])('%s for %s, %s, contributing %j', (isListed, savingsPlanType, enrollmentStatus, amount) => {
  const given = { ...plan, savingsPlanType, enrollmentStatus, contributionAmount: amount };
  expect(shouldDisplayUs423NQPlan(given as SavingsPlan)).toBe(isListed);
});

test('the newest offering comes first, and PTPM plans before all others', () => {
  const starting = (savingsPlanType: string, offeringStart: string): SavingsPlan => ({
    ...plan,
    savingsPlanType,
    contributionAmount,
    offering: { ...offering, offeringStart },
  });
  // The two PTPM starts look alike but lie a day apart: +14:00 is 9 May 10:00 UTC, -10:00 is 10
  // May 10:00 UTC.
  const plans = [
    { ...plan, savingsPlanType: 'US_423', contributionAmount, offering: undefined },
    starting('US_423', '2024-01-01'),
    starting('NQ_OFRN', '2024-07-01'),
    starting('PTPM', '2024-05-10T00:00:00+14:00'),
    starting('PTPM', '2024-05-10T00:00:00-10:00'),
  ];
  // The later PTPM start leads, although the NQ_OFRN offering in July is newer than both. The plan
  // without an offering comes last.
  expect(listedSavingsPlans(plans, new Date(2024, 4, 15))).toEqual([
    plans[4],
    plans[3],
    plans[2],
    plans[1],
    plans[0],
  ]);
});
