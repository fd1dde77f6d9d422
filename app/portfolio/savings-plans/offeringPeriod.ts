import { strings } from '../../core/i18n/strings';
import { isObjectPresent } from '../../core/values/valueTests';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';

/** Whether a plan is joined for one period at a time. */
export const hasPeriods = ({ savingsPlanType, planEnrollmentLevel }: SavingsPlan): boolean =>
  savingsPlanType === 'PTPM' || planEnrollmentLevel === 'OFFERING';

/** When an offering runs; a plan without offerings has dates of its own, or none. */
export const offeringDates = (plan: SavingsPlan) => {
  const { offeringStart, offeringEnd } = isObjectPresent(plan.offering) ? plan.offering : plan;
  return { offeringStartDate: offeringStart, offeringEndDate: offeringEnd };
};

export const offeringHeading = (savingsPlanType: string, isNext: boolean): string => {
  if (savingsPlanType === 'PTPM') {
    return isNext
      ? strings.tx_task_item_next_period_title
      : strings.tx_task_item_current_period_title;
  }
  return isNext ? strings.us423_next_offering : strings.us423_current_offering;
};
