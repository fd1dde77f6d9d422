/*
 * Decides from type, status and period whether a savings plan is listed. The two exported rules
 * cover different plan types, so at most one of them can accept a given plan.
 */
import moment from 'moment';

import { isObjectPresent } from '../core/values/valueTests';

/** What decides whether a savings plan is listed under its fund. */
interface SavingsPlanStanding {
  readonly savingsPlanType: string;
  readonly enrollmentStatus: string;
  readonly contributionAmount?: object | null;
  readonly offeringSubscription?: object | null;
  readonly offering?: {
    readonly enrollmentWindowStart?: string;
    readonly offeringEnd?: string;
  } | null;
}

/** A date alone stands for its whole day. */
const endOf = (date: string | undefined) =>
  moment(date, moment.ISO_8601).endOf(date?.includes('T') ? 'millisecond' : 'day');

/**
 * The period runs from the start of the enrollment window to the end of the offering, with both
 * ends included by '[]'. An end of "2024-05-31" lasts until the last millisecond of that day, one
 * of "2024-05-31T12:00:00" only until noon.
 */
export const shouldDisplayPtpmPlan = (plan: SavingsPlanStanding, now: Date): boolean =>
  plan.savingsPlanType === 'PTPM' &&
  plan.enrollmentStatus === 'ENROLLED' &&
  isObjectPresent(plan.offeringSubscription) &&
  isObjectPresent(plan.offering) &&
  moment(now).isBetween(
    moment(plan.offering.enrollmentWindowStart, moment.ISO_8601),
    endOf(plan.offering.offeringEnd),
    undefined,
    '[]',
  );

/**
 * An enrolled plan must have a contribution. Any other status except ELIGIBLE is enough by itself.
 */
export const shouldDisplayUs423NQPlan = (plan: SavingsPlanStanding): boolean => {
  if (plan.savingsPlanType !== 'US_423' && plan.savingsPlanType !== 'NQ_OFRN') {
    return false;
  }
  return plan.enrollmentStatus === 'ENROLLED'
    ? isObjectPresent(plan.contributionAmount)
    : plan.enrollmentStatus !== 'ELIGIBLE';
};
