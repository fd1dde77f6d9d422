import { appUsesFeature, US_423_ENROLMENT } from '../core/brand/featureFlags';
import { mapIntact } from '../core/values/mapIntact';
import { isObjectPresent } from '../core/values/valueTests';
import { isActionablePtpmEnrolment } from './enrolmentTasks';
import type { SavingsPlan } from './savingsPlanRecords';

const isUsPlan = ({ savingsPlanType }: SavingsPlan): boolean =>
  savingsPlanType === 'US_423' || savingsPlanType === 'NQ_OFRN';

/** What can still be joined is a task, and not listed here once more. */
const isActionableSavingsPlan = (plan: SavingsPlan): boolean => {
  const { enrollmentStatus, contributionAmount } = plan;
  if (enrollmentStatus === 'ELIGIBLE') {
    return false;
  }
  return isUsPlan(plan)
    ? enrollmentStatus !== 'ENROLLED' || isObjectPresent(contributionAmount)
    : isActionablePtpmEnrolment(plan);
};

/** The plans in which the participant takes part, and can change how. */
export const filterSavingsPlansForTransactionsTab = (
  plans: readonly SavingsPlan[],
): readonly SavingsPlan[] =>
  mapIntact(plans, plan =>
    (plan.savingsPlanType === 'PTPM' || (isUsPlan(plan) && appUsesFeature(US_423_ENROLMENT))) &&
    isActionableSavingsPlan(plan)
      ? [plan]
      : [],
  ).flat();
