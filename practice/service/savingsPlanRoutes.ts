/*
 * Lists a participant's purchase plans with one record per enrolment, including the links to the
 * actions open to it. The links depend on the plan's type and the enrolment's status, so the app
 * can offer just what it is sent. Contributions are formatted by their type, as money or as a bare
 * value.
 */
import type { Enrollment, PurchasePlan } from './holdings';
import { money, moneyText } from './money';
import { planCurrency } from './purchasePlans';
import { json } from './routes';
import type { Route } from './routes';

/**
 * What the participant may do with an enrolment. The app has to follow these links and not to know
 * them, so they look unlike any other path of the service.
 */
export const enrollmentLinks = (
  { savingsPlanId, type }: PurchasePlan,
  { status, offering }: Enrollment,
) => {
  // Plan 12 without an offering gives /v5/plan-12/whole; with one, its subscription id takes the
  // last place. That keeps the links of two offerings in one plan apart.
  const place = `/v5/plan-${savingsPlanId}/${offering?.subscriptionId ?? 'whole'}`;
  const enroll = { rel: 'enroll', type: 'PUT', uri: `${place}/joining` };
  const edit = { rel: 'edit', type: 'PATCH', uri: `${place}/terms` };
  const suspend = { rel: 'suspend', type: 'POST', uri: `${place}/pause` };
  const unenroll = { rel: 'unenroll', type: 'DELETE', uri: `${place}/membership` };
  // A PTPM plan gets no link for leaving, whatever the status.
  const leave = type === 'PTPM' ? [] : [unenroll];
  switch (status) {
    case 'ELIGIBLE':
      return [enroll];
    case 'ENROLLED':
      return [edit, suspend, ...leave];
    // A suspended PTPM enrolment is taken up again through enroll, while other types get edit and
    // unenroll instead.
    case 'SUSPENDED':
      return type === 'PTPM' ? [enroll] : [edit, ...leave];
    // These statuses get an empty list, not a missing one, so the app can go through the links
    // without a check.
    case 'UNENROLLED':
    case 'PENDING':
    case 'PENDING_DOCS':
      return [];
  }
};

/**
 * Only a CURRENCY contribution is written as money in the plan's currency; other types pass their
 * value on unchanged. With no contribution the result is undefined, which JSON leaves out.
 */
const contributionRecord = (plan: PurchasePlan, { contribution }: Enrollment) => {
  if (!contribution) {
    return undefined;
  }
  return {
    contributionType: contribution.type,
    contributionAmount:
      contribution.type === 'CURRENCY'
        ? moneyText(money(contribution.value, planCurrency(plan)))
        : contribution.value,
    keepAtMaximum: false,
  };
};

/**
 * The offering's start and end are sent both inside the offering and at the top level. Without an
 * offering these fields are undefined and drop out of the JSON.
 */
const savingsPlanRecord = (plan: PurchasePlan, enrollment: Enrollment) => {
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
    // A plan with two enrolments yields two records that share the plan's fields, and a plan with
    // none does not appear.
    answer: ({ account }) =>
      json({
        data: account.holdings.plans.flatMap(plan =>
          plan.enrollments.map(enrollment => savingsPlanRecord(plan, enrollment)),
        ),
      }),
  },
];
