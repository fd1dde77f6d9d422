import { joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatSentence, formatString } from '../../core/values/formatString';
import { isWithin, isYetToStart } from '../../core/values/periods';
import { isObjectPresent } from '../../core/values/valueTests';
import {
  contributionToSend,
  isEvergreen,
  type ContributionType,
} from '../contributions/contributionRules';
import {
  formatContributionAmount,
  formerContribution,
  getFormattedContributionAmount,
} from '../contributions/contributionTexts';
import { agreed, warning, type ReviewItem, type ReviewLine } from '../contributions/reviewItems';
import { offersOf } from './us423Flows';
import type { Us423EnrolmentOverview } from './us423Overview';
import {
  US423_NQ_CHANGE_FLOW,
  US423_NQ_ENROL_FLOW,
  US423_NQ_LEAVE_FLOW,
  US423_NQ_PAUSE_FLOW,
  US423_NQ_RESUME_FLOW,
  US423_NQ_UNSPECIFIED_FLOW,
  type Us423WorkflowState,
} from './us423Slice';

type Contents = readonly [workflow: Us423WorkflowState, overview: Us423EnrolmentOverview];

const datesOf = (overview: Us423EnrolmentOverview) => {
  const dates = isObjectPresent(overview.offering) ? overview.offering : overview;
  return {
    start: formatLongJsonLocalDate(dates.offeringStart),
    end: formatLongJsonLocalDate(dates.offeringEnd),
    windowEnd: formatLongJsonLocalDate(dates.enrollmentWindowEnd),
    isYetToStart: isYetToStart(dates.offeringStart),
    isUnderWay: isWithin(dates.offeringStart, dates.offeringEnd),
    canBeJoined: isWithin(dates.enrollmentWindowStart, dates.enrollmentWindowEnd),
  };
};

/** "{0} per pay period" */
const amountOf = (type: ContributionType | undefined): string =>
  type === 'CURRENCY'
    ? strings.us423_enrol_review_savingsLevel_cash_enrolment_value
    : strings.us423_enrol_review_percent_enrolment_value;

/** "(was $250.00)" */
const insteadOf = (...[{ contributionAmount }, { currentContribution }]: Contents): string =>
  formatSentence(
    strings.us423_makeChanges_review_oldAmount,
    formerContribution(currentContribution, contributionAmount),
  );

const planContributionLines = (...[workflow, overview]: Contents): readonly ReviewLine[] => {
  const { currentFlow, contributionType, contributionAmount, contributionStartType } = workflow;
  const { currentContribution } = overview;
  const { isNowOffered, isNextOffered } = offersOf(currentFlow, overview);
  const current = strings.us423_enrol_review_savingsLevel_current;
  const next = strings.us423_enrol_review_savingsLevel_cash_enrolment_next.trimEnd();
  const value = amountOf(contributionType);
  const newAmount = formatContributionAmount(contributionAmount);
  const oldAmount = getFormattedContributionAmount(currentContribution);

  if (isNowOffered && isNextOffered && contributionStartType === 'NEXT_OFFERING') {
    const nextLine: ReviewLine = [joinPhrases(next, value), newAmount];
    if (currentFlow === US423_NQ_RESUME_FLOW) {
      return [[strings.us423_resume_review_current_unchanged], nextLine];
    }
    const unchanged = joinPhrases(
      current,
      amountOf(currentContribution?.contributionType),
      strings.us423_enrol_review_savingsLevel_cash_enrolment_unchanged,
    );
    return oldAmount ? [[unchanged, oldAmount], nextLine] : [nextLine];
  }
  return [
    [joinPhrases(isNowOffered ? current : next, value, insteadOf(workflow, overview)), newAmount],
  ];
};

/** Without dates the amount stands alone. */
const periodOf = (overview: Us423EnrolmentOverview): string => {
  const { start, end, isYetToStart: isNext } = datesOf(overview);
  if (!start || !end) {
    return '';
  }
  return isNext
    ? formatString(strings.us423_offering_level_change_in_enrol_window_review, start, end)
    : formatString(strings.us423_offering_level_change_in_offer_window_review, end);
};

const offeringContributionLine = (...[workflow, overview]: Contents): ReviewLine => {
  const { currentFlow, contributionType, contributionAmount } = workflow;
  return [
    joinPhrases(
      periodOf(overview),
      amountOf(contributionType),
      currentFlow === US423_NQ_CHANGE_FLOW ? insteadOf(workflow, overview) : '',
    ),
    formatContributionAmount(contributionAmount),
  ];
};

const whatFollows = (...[workflow, overview]: Contents): string => {
  if (overview.planEnrollmentLevel !== 'SAVINGS_PLAN' && !isEvergreen(overview)) {
    return strings.us423_enrol_review_evergreen_warning_manual_reenrolment;
  }
  return workflow.keepAtMaximum
    ? strings.us423_enrol_review_evergreen_warning_auto_max_contributions
    : strings.us423_enrol_review_evergreen_warning_auto_same_contributions;
};

const contributionItems = (...[workflow, overview]: Contents): readonly ReviewItem[] => {
  const contents: Contents = [
    { ...workflow, ...contributionToSend(overview, overview, workflow) },
    overview,
  ];
  const lines =
    overview.planEnrollmentLevel === 'SAVINGS_PLAN'
      ? planContributionLines(...contents)
      : [offeringContributionLine(...contents)];
  return [
    agreed([strings.ptpm_enrolment_review_contributions_clause_prompt], ...lines),
    warning([whatFollows(...contents)]),
  ];
};

/** Where a plan says nothing about the money saved, nothing is said. */
const cashItems = ({ cashAction }: Us423WorkflowState): readonly ReviewItem[] => {
  switch (cashAction) {
    case 'PURCHASE':
      return [agreed([strings.us423_pause_review_purchase])];
    case 'REFUND':
      return [agreed([strings.us423_pause_review_refund])];
    case undefined:
      return [];
  }
};

/** The first of them that has all its dates. */
const withItsDates = (...lines: readonly ReviewLine[]): ReviewLine =>
  lines.find(line => line.every(text => text)) ?? [''];

const pauseItems = (...[workflow, overview]: Contents): readonly ReviewItem[] => {
  const { start, end, windowEnd, canBeJoined } = datesOf(overview);
  const { contributionStartType } = workflow;

  if (overview.planEnrollmentLevel === 'OFFERING') {
    return [
      agreed(
        withItsDates(
          canBeJoined
            ? [strings.us423_pause_review_offeringLevel_insideEnrolmentWindow, start, end]
            : [strings.us423_pause_review_offeringLevel_outsideEnrolmentWindow, end],
          [strings.us423_pause_review_savingsLevel_immedate],
        ),
      ),
      ...cashItems(workflow),
      warning(
        canBeJoined
          ? [strings.us423_pause_review_offeringLevel_insideEnrolmentWindow_resume, windowEnd]
          : [strings.us423_pause_review_offeringLevel_ousideEnrolmentWindow_resume],
      ),
    ];
  }
  return [
    agreed([
      contributionStartType === 'IMMEDIATE'
        ? strings.us423_pause_review_savingsLevel_immedate
        : strings.us423_pause_review_savingsLevel_next,
    ]),
    ...cashItems(workflow),
    warning(
      canBeJoined && contributionStartType === 'NEXT_OFFERING'
        ? [strings.us423_pause_review_savingsLevel_insideEnrolmentWindow_resume, windowEnd]
        : [strings.us423_pause_review_savingsLevel_outsideEnrolmentWindow_resume_noDate],
    ),
  ];
};

const leaveItems = (...[workflow, overview]: Contents): readonly ReviewItem[] => {
  const { start, end, windowEnd, isUnderWay, canBeJoined } = datesOf(overview);
  const isOffering = overview.planEnrollmentLevel === 'OFFERING';
  const wayBack = isOffering
    ? strings.us423_leave_review_offeringLevel_insideEnrolmentWindow_reEnrol
    : strings.us423_leave_review_savingsLevel_insideEnrolmentWindow_reEnrol;

  const leaving = (): ReviewLine => {
    if (isOffering) {
      // The names of these two are the wrong way round.
      return withItsDates(
        isUnderWay
          ? [strings.us423_leave_review_offeringLevel_outsideOffering, end]
          : [strings.us423_leave_review_offeringLevel_insideOffering, start, end],
        [strings.us423_leave_review_offeringLevel_withoutDates],
      );
    }
    return [
      workflow.contributionStartType === 'IMMEDIATE'
        ? strings.us423_leave_review_savingsLevel_immediate
        : strings.us423_leave_review_savingsLevel_next,
    ];
  };

  return [
    agreed(leaving()),
    ...cashItems(workflow),
    warning(
      canBeJoined
        ? [wayBack, windowEnd]
        : [strings.us423_leave_review_outsideEnrolmentWindow_reEnrol_noDate],
    ),
  ];
};

export const us423ReviewItems = (...contents: Contents): readonly ReviewItem[] => {
  const [{ currentFlow }, { planName }] = contents;
  switch (currentFlow) {
    case US423_NQ_ENROL_FLOW:
      return [
        agreed([strings.ptpm_enrolment_review_plan_name_clause, planName]),
        ...contributionItems(...contents),
      ];
    case US423_NQ_PAUSE_FLOW:
      return pauseItems(...contents);
    case US423_NQ_LEAVE_FLOW:
      return leaveItems(...contents);
    case US423_NQ_CHANGE_FLOW:
    case US423_NQ_RESUME_FLOW:
    case US423_NQ_UNSPECIFIED_FLOW:
      return contributionItems(...contents);
  }
};
