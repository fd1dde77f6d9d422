import moment from 'moment';

import { isObjectPresent } from '../../core/values/valueTests';
import { compareSavingsPlansByOfferingStartDatesDescending } from '../../enrolment/savingsPlanOrder';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';

/** A date alone is the start of that day, here and on the other side of a comparison. */
const instantOf = (date: string): moment.Moment => moment(date, moment.ISO_8601);

export const shouldDisplayPtpmPlan = (plan: SavingsPlan, now: Date): boolean =>
  plan.savingsPlanType === 'PTPM' &&
  plan.enrollmentStatus === 'ENROLLED' &&
  isObjectPresent(plan.offeringSubscription) &&
  isObjectPresent(plan.offering) &&
  moment(now).isBetween(
    instantOf(plan.offering.enrollmentWindowStart),
    instantOf(plan.offering.offeringEnd),
    undefined,
    '[]',
  );

export const shouldDisplayUs423NQPlan = (plan: SavingsPlan): boolean => {
  if (plan.savingsPlanType !== 'US_423' && plan.savingsPlanType !== 'NQ_OFRN') {
    return false;
  }
  return plan.enrollmentStatus === 'ENROLLED'
    ? isObjectPresent(plan.contributionAmount)
    : plan.enrollmentStatus !== 'ELIGIBLE';
};

const sortByNewestOffering = (plans: readonly SavingsPlan[], now: Date): readonly SavingsPlan[] => {
  const startOf = ({ offering }: SavingsPlan): number =>
    offering?.offeringStart ? instantOf(offering.offeringStart).valueOf() : now.getTime();
  return [...plans].sort((a, b) => startOf(b) - startOf(a));
};

/** The entries of a plan that its fund lists, newest offering first: PTPM plans before the others. */
export const listedSavingsPlans = (
  plans: readonly SavingsPlan[],
  now = new Date(),
): readonly SavingsPlan[] => [
  ...sortByNewestOffering(
    plans.filter(plan => shouldDisplayPtpmPlan(plan, now)),
    now,
  ),
  ...plans.filter(shouldDisplayUs423NQPlan).sort(compareSavingsPlansByOfferingStartDatesDescending),
];
