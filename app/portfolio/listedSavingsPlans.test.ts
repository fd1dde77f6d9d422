/*
 * Checks which savings plans are listed, with one table for each of the two rules. Both start from
 * the same enrolled plan and override single fields, so a case shows the effect of just what it
 * changes.
 */
import type { SavingsPlan, SavingsPlanContribution } from '../enrolment/savingsPlanRecords';
import { shouldDisplayPtpmPlan, shouldDisplayUs423NQPlan } from './listedSavingsPlans';

const contributionAmount: SavingsPlanContribution = {
  contributionType: 'PERCENT',
  contributionAmount: 5,
  keepAtMaximum: false,
};
/**
 * Has no contributionAmount on purpose: the cases of the second table add it where it matters.
 */
const plan: SavingsPlan = {
  savingsPlanId: 81,
  savingsPlanType: 'PTPM',
  planName: 'Share plan',
  enrollmentStatus: 'ENROLLED',
  planEnrollmentLevel: 'OFFERING',
  offeringSubscription: { offeringSubscriptionId: 501 },
  offering: {
    offeringStart: '2024-05-10',
    offeringEnd: '2024-05-31T12:00:00',
    enrollmentWindowStart: '2024-05-01',
    enrollmentWindowEnd: '2024-05-08',
  },
};

// Both ends of the period belong to it: noon on May 31 is still in, one millisecond later is out.
// Months of a Date count from 0, so 4 is May.
test.each<[boolean, string, Partial<SavingsPlan>, Date]>([
  [true, 'at its first moment', {}, new Date(2024, 4, 1)],
  [true, 'at its end', {}, new Date(2024, 4, 31, 12)],
  [false, 'just after its end', {}, new Date(2024, 4, 31, 12, 0, 0, 1)],
  [false, 'when suspended', { enrollmentStatus: 'SUSPENDED' }, new Date(2024, 4, 2)],
  [false, 'of another type', { savingsPlanType: 'US_423' }, new Date(2024, 4, 2)],
  [false, 'without an offering', { offering: undefined }, new Date(2024, 4, 2)],
])('%s for a plan with periods %s', (isListed, _, changes, now) => {
  expect(shouldDisplayPtpmPlan({ ...plan, ...changes }, now)).toBe(isListed);
});

// An enrolled plan needs a contribution, a suspended one is listed without it, and an eligible one
// is not listed even with it.
test.each<[boolean, string, Partial<SavingsPlan>]>([
  [true, 'US_423', { contributionAmount }],
  [false, 'US_423', {}],
  [true, 'NQ_OFRN', { enrollmentStatus: 'SUSPENDED' }],
  [false, 'US_423', { contributionAmount, enrollmentStatus: 'ELIGIBLE' }],
  [false, 'PTPM', { contributionAmount }],
])('%s for a plan of type %s with %j', (isListed, savingsPlanType, changes) => {
  expect(shouldDisplayUs423NQPlan({ ...plan, savingsPlanType, ...changes })).toBe(isListed);
});
