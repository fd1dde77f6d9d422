/*
 * Builds the records that describe a purchase plan and one enrolment in it: limits, contribution,
 * offering dates, texts to read and links. periodOverview and offeringOverview are the two
 * finished forms, put together from the same smaller records. The links carry the rules about what
 * is allowed in which status, and the routes check against these same links before they change
 * anything. Nothing here writes to the holdings.
 */
import { inMonths, today } from '../dates';
import { fileNameOf, MIME_TYPES } from '../documents';
import { EXCHANGE } from '../funds';
import type { Enrollment, PlanTerms, PurchasePlan } from '../holdings';
import { money, moneyText } from '../money';
import { planCurrency } from '../portfolio/purchasePlans';
import { wordsIn } from '../words';

type ServerLink = { readonly rel: string; readonly type: string; readonly uri: string };

/**
 * Both ends of the window count: on the day of windowEnd one can still join. Comparing as text
 * works because the year comes first and months and days have two digits. Without an offering
 * there is no window, so the answer is false.
 */
export const isOpenToJoin = ({ offering }: Enrollment): boolean =>
  !!offering && offering.windowStart <= today() && offering.windowEnd >= today();

/**
 * What the participant may do with an enrolment. The app has to follow these links and not to know
 * them, so they look unlike any other path of the service.
 */
export const enrollmentLinks = (
  { savingsPlanId, type, terms }: PurchasePlan,
  enrollment: Enrollment,
): readonly ServerLink[] => {
  const { status, offering } = enrollment;
  // A block takes away all links, whatever the status, and with them each change that the routes
  // would carry out.
  if (terms?.isBlocked) {
    return [];
  }
  // The routes take this apart again: they strip "plan-" and read "whole" as no particular
  // offering. Plan 12 without a subscription gives /v5/plan-12/whole. Both sides must change
  // together.
  const place = `/v5/plan-${savingsPlanId}/${offering?.subscriptionId ?? 'whole'}`;
  const enroll = { rel: 'enroll', type: 'PUT', uri: `${place}/joining` };
  const edit = { rel: 'edit', type: 'PATCH', uri: `${place}/terms` };
  const suspend = { rel: 'suspend', type: 'POST', uri: `${place}/pause` };
  const unenroll = { rel: 'unenroll', type: 'DELETE', uri: `${place}/membership` };
  // A PTPM plan offers no way to leave, only to suspend.
  const leave = type === 'PTPM' ? [] : [unenroll];
  switch (status) {
    case 'ELIGIBLE':
      return [enroll];
    case 'ENROLLED':
      return [edit, suspend, ...leave];
    case 'SUSPENDED':
      // Other plans are resumed with an edit, which sets the status back to ENROLLED when it takes
      // effect at once. A suspended PTPM enrolment has to be joined again, and only while its
      // window is open.
      if (type !== 'PTPM') {
        return [edit, ...leave];
      }
      return isOpenToJoin(enrollment) ? [enroll] : [];
    case 'UNENROLLED':
    case 'PENDING':
    case 'PENDING_DOCS':
      return [];
  }
};

/**
 * The amount has two forms, told apart by contributionType: money in the currency of the plan, or
 * a bare number. Five percent is sent as 5 here, whereas limitsRecord sends its limits as
 * fractions.
 */
export const contributionRecord = (plan: PurchasePlan, { contribution }: Enrollment) => {
  if (!contribution) {
    return undefined;
  }
  return {
    contributionType: contribution.type,
    contributionAmount:
      contribution.type === 'CURRENCY'
        ? moneyText(money(contribution.value, planCurrency(plan)))
        : contribution.value,
    keepAtMaximum: contribution.keepsAtMaximum ?? false,
  };
};

/**
 * Applies to a plan without terms. As it has no cash limits, such a plan accepts percentages from
 * 1 to 15 and no amounts of money.
 */
const USUAL: PlanTerms = { percent: { minimum: 1, maximum: 15 } };

/**
 * The default replaces missing terms as a whole. Terms that are there but lack percent are not
 * filled up, so that plan takes no percentages.
 */
export const termsOf = ({ terms = USUAL }: PurchasePlan): PlanTerms => terms;

const limitsRecord = (plan: PurchasePlan) => {
  // Percentages leave as fractions: a maximum of 15 becomes 0.15. The ceiling is sent as the
  // highest amount where there is no cash maximum.
  const { cash, percent, ceiling, hasFractions = false, mayNot } = termsOf(plan);
  const currency = planCurrency(plan);
  // A limit that is not set stays undefined instead of becoming an amount.
  const inMoney = (limit: number | undefined) => limit && moneyText(money(limit, currency));
  return {
    contributionCurrency: currency,
    minimumEmployeeContribution: inMoney(cash?.minimum),
    maximumEmployeeContribution: inMoney(cash?.maximum ?? ceiling),
    minimumEmployeeContributionPercentage: percent?.minimum && percent.minimum / 100,
    maximumEmployeeContributionPercentage: percent && percent.maximum / 100,
    fractionalContributionAllowed: hasFractions,
    contributionLevelRestrictions: mayNot ? `CANNOT_${mayNot}` : 'NO_RESTRICTIONS',
  };
};

/**
 * Undefined without an offering. offeringOverview relies on this: it spreads the result, and
 * spreading undefined adds no fields.
 */
const offeringRecord = ({ offering }: Enrollment) =>
  offering && {
    offeringStart: offering.start,
    offeringEnd: offering.end,
    enrollmentWindowStart: offering.windowStart,
    enrollmentWindowEnd: offering.windowEnd,
  };

/**
 * Used both for the text inside the overview and for the PDF that the file route serves, so the
 * two say the same.
 */
export const termsDocument = ({ name }: PurchasePlan) => ({
  title: 'Plan Terms',
  paragraphs: [
    `These are the terms of the ${name}.`,
    'Your contributions are taken from each pay and buy shares at the end of the period.',
  ],
});

/**
 * PAGE and TERMS are independent of each other: a plan may ask for either, both or neither.
 */
const readingRecord = (plan: PurchasePlan) => {
  const { reading = [] } = termsOf(plan);
  const { title, paragraphs } = termsDocument(plan);
  const text = paragraphs.map(paragraph => `<p>${paragraph}</p>`).join('');
  const page = reading.includes('PAGE')
    ? {
        templateName: 'About the plan',
        templateData: { contents: `<h2>${plan.name}</h2>${text}` },
      }
    : undefined;
  if (!reading.includes('TERMS')) {
    return { purchasePlanEnrolmentTemplate: page };
  }
  // The terms come in one of two shapes. A plan at the level OFFERING gets a link to a PDF, any
  // other level gets the same paragraphs as HTML.
  return plan.level === 'OFFERING'
    ? {
        purchasePlanEnrolmentTemplate: page,
        termsAndConditions: {
          templateId: plan.savingsPlanId,
          fileName: fileNameOf(title, 'PDF'),
          fileFormat: 'PDF',
          mimeType: MIME_TYPES.PDF,
          link: { rel: 'document', type: 'GET', uri: `/v5/files/plans/${plan.savingsPlanId}` },
        },
      }
    : { purchasePlanEnrolmentTemplate: page, termsAndConditionsHtmlTemplate: text };
};

/**
 * The routes divide a PTPM amount by 12 to get its monthly part, so that number and this one
 * belong together.
 */
const PAYS_A_YEAR = 12;

/**
 * The two marks between ### are sent as they stand; nothing here puts dates in their place.
 */
const CEASE_WARNING =
  '<p>You stop contributing for the period from <b>###OFFERING_START_DATE###</b> to <b>###OFFERING_END_DATE###</b>.</p><p>What you have saved so far buys shares at the end of the period.</p>';

const dictionaryOf = (dialect: string) => [
  { key: 'ENROLLMENT_TITLE', value: wordsIn(dialect).joinPlan },
  { key: 'PTPM_CEASE_WARNING', value: CEASE_WARNING },
  { key: 'PTPM_CEASE_TERMS_OF_SERVICE', value: '<p>I know of nothing that is not public.</p>' },
];

/** Of a plan with contribution periods. */
export const periodOverview = (plan: PurchasePlan, enrollment: Enrollment, dialect: string) => {
  // Cash terms decide the type: a plan that has them is shown with CURRENCY, even if it has
  // percentage limits as well.
  const { cash, isEvergreen = false, reading = [] } = termsOf(plan);
  // Takes the first match in the order of the list, so the enrolments must be sorted by start for
  // this to be the nearest one. An offering that starts on the very day this one ends counts; one
  // that overlaps does not.
  const next = plan.enrollments.find(
    ({ offering }) => offering && enrollment.offering && offering.start >= enrollment.offering.end,
  );
  return {
    planName: plan.name,
    planEnrollmentLevel: plan.level,
    offering: offeringRecord(enrollment),
    offeringSubscription: { evergreen: isEvergreen, payPeriodsInOffering: PAYS_A_YEAR },
    contributionConstraints: {
      contributionType: cash ? 'CURRENCY' : 'PERCENT',
      ...limitsRecord(plan),
    },
    currentContribution: contributionRecord(plan, enrollment),
    nextOffering: next && {
      status: next.status,
      enrollmentStart: next.offering?.windowStart,
      enrollmentEnd: next.offering?.windowEnd,
    },
    exchangeName: EXCHANGE,
    dictionary: dictionaryOf(dialect),
    enrollmentMessages: reading.includes('MESSAGES')
      ? [
          '<p>You can change your contributions <b>until the enrolment window closes</b>.</p>',
          '<p>Contributions are taken after tax.</p>',
        ]
      : [],
    ...readingRecord(plan),
    links: enrollmentLinks(plan, enrollment),
  };
};

/** How often something can still be done until the year is over. */
const limitRecord = (type: string, remainingChanges: number | undefined) =>
  remainingChanges === undefined
    ? []
    : [{ type, remainingChanges, restrictionEndDate: inMonths(5) }];

/** Of a plan with offerings, or one that is joined as a whole. */
export const offeringOverview = (plan: PurchasePlan, enrollment: Enrollment, dialect: string) => {
  // In these terms a count of 0 differs from none at all: changesLeft of 0 is sent as a
  // restriction with nothing left, while undefined sends no restriction.
  const terms = termsOf(plan);
  const links = enrollmentLinks(plan, enrollment);
  const dates = offeringRecord(enrollment);
  const now = { startTime: 'IMMEDIATE' };
  // Only a plan that is joined as a whole and has offering dates can put a change off to the next
  // offering. Keeping the test in a constant also lets the compiler know that dates is set where
  // offeringEnd is read below.
  const isAsAWhole = plan.level === 'SAVINGS_PLAN' && dates !== undefined;
  const later = isAsAWhole ? { changeEffectiveDate: dates.offeringEnd } : undefined;
  // The block has to be asked first. A blocked plan has no links, so the search alone would give
  // undefined and the block would not show.
  const gate = (rel: string) => {
    if (terms.isBlocked) {
      return 'TEMPORARY_BLOCK';
    }
    return links.some(link => link.rel === rel) ? 'ALLOWED' : undefined;
  };
  // Gives a date only for the kind of end that was put off, so at most one of the two future dates
  // is set. endsAs comes from a suspension or departure sent with NEXT_OFFERING.
  const future = (status: Enrollment['endsAs']) =>
    enrollment.endsAs === status ? dates?.offeringEnd : undefined;
  return {
    planName: plan.name,
    planEnrollmentLevel: plan.level,
    enrollmentStatus: enrollment.status,
    ...dates,
    offering: dates,
    offeringSubscription: { evergreen: terms.isEvergreen ?? false },
    ...limitsRecord(plan),
    currentContribution: contributionRecord(plan, enrollment),
    immediateChange: now,
    nextOfferingChange: later,
    immediateSuspension: now,
    nextOfferingSuspension: later,
    immediateUnenroll: now,
    nextOfferingUnenroll: later,
    suspendCashActions: terms.cashActions,
    unenrollCashActions: terms.cashActions,
    periodicRestrictions: [
      ...limitRecord('CONTRIBUTION_CHANGE_LIMIT', terms.changesLeft),
      ...limitRecord('SUSPENSION_LIMIT', terms.pausesLeft),
    ],
    dictionary: dictionaryOf(dialect),
    ...readingRecord(plan),
    showInsiderAcknowledgement: terms.asksInsiders ?? false,
    changeContribution: gate('edit'),
    suspendContribution: gate('suspend'),
    unenrollContribution: gate('unenroll'),
    futureSuspensionStartDate: future('SUSPENDED'),
    futureUnenrollStartDate: future('UNENROLLED'),
    links,
  };
};
