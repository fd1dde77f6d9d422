/*
 * Picks the savings plan entries to list and puts them in order. PTPM entries have to be enrolled
 * and lie between the start of their enrollment window and the end of their offering, while US_423
 * and NQ_OFRN entries are judged by status and contribution. Each group is filtered and sorted by
 * itself before the two are joined. One `now` serves both the window test and the PTPM sort.
 */
import moment from 'moment';

import { isWithin } from '../../core/values/periods';
import { isObjectPresent } from '../../core/values/valueTests';
import { compareSavingsPlansByOfferingStartDatesDescending } from '../../enrolment/savingsPlanOrder';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';

export const shouldDisplayPtpmPlan = (plan: SavingsPlan, now: Date): boolean =>
  plan.savingsPlanType === 'PTPM' &&
  plan.enrollmentStatus === 'ENROLLED' &&
  isObjectPresent(plan.offeringSubscription) &&
  isObjectPresent(plan.offering) &&
  isWithin(plan.offering.enrollmentWindowStart, plan.offering.offeringEnd, now);

export const shouldDisplayUs423NQPlan = (plan: SavingsPlan): boolean => {
  if (plan.savingsPlanType !== 'US_423' && plan.savingsPlanType !== 'NQ_OFRN') {
    return false;
  }
  // A missing contribution hides an enrolled plan; of the other statuses, ELIGIBLE alone is
  // hidden.
  return plan.enrollmentStatus === 'ENROLLED'
    ? isObjectPresent(plan.contributionAmount)
    : plan.enrollmentStatus !== 'ELIGIBLE';
};

const sortByNewestOffering = (plans: readonly SavingsPlan[], now: Date): readonly SavingsPlan[] => {
  // An entry without a start date counts as starting now, so it sorts after future offerings and
  // before past ones.
  const startOf = ({ offering }: SavingsPlan): number =>
    offering?.offeringStart
      ? moment(offering.offeringStart, moment.ISO_8601).valueOf()
      : now.getTime();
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
