/*
 * Lists the participant's savings plans as one flat array, with a record for each enrollment and
 * not for each plan. The plan's details are therefore repeated where it has several enrollments,
 * and a plan without any is not listed.
 */
import { contributionRecord, enrollmentLinks } from '../enrolment/enrolmentRecords';
import type { Enrollment, PurchasePlan } from '../holdings';
import { json } from '../routes';
import type { Route } from '../routes';

const savingsPlanRecord = (plan: PurchasePlan, enrollment: Enrollment) => {
  // When an enrollment has no offering, the fields taken from it are undefined and JSON.stringify
  // leaves them out. With one, its start and end are told twice, nested and at the top.
  const { offering } = enrollment;
  return {
    savingsPlanId: plan.savingsPlanId,
    savingsPlanType: plan.type,
    savingsPlanName: plan.name,
    planName: plan.name,
    enrollmentStatus: enrollment.status,
    planEnrollmentLevel: plan.level,
    offering: offering && {
      offeringStart: offering.start,
      offeringEnd: offering.end,
      enrollmentWindowStart: offering.windowStart,
      enrollmentWindowEnd: offering.windowEnd,
    },
    offeringSubscription: offering && { offeringSubscriptionId: offering.subscriptionId },
    offeringStart: offering?.start,
    offeringEnd: offering?.end,
    contributionAmount: contributionRecord(plan, enrollment),
    links: enrollmentLinks(plan, enrollment),
  };
};

export const savingsPlanRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'rest/participant/v2/savings-plans',
    answer: ({ account }) =>
      json({
        data: account.holdings.plans.flatMap(plan =>
          plan.enrollments.map(enrollment => savingsPlanRecord(plan, enrollment)),
        ),
      }),
  },
];
