import { joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatSentence, formatString } from '../../core/values/formatString';
import { isWithin, isYetToStart } from '../../core/values/periods';
import { isPopulatedArray, isStringPresent } from '../../core/values/valueTests';
import { contributionSentence } from '../contributions/contributionTexts';
import { offersOf } from './us423Flows';
import type { Us423EnrolmentOverview, Us423PeriodicRestriction } from './us423Overview';
import {
  US423_NQ_CHANGE_FLOW,
  US423_NQ_ENROL_FLOW,
  US423_NQ_LEAVE_FLOW,
  US423_NQ_PAUSE_FLOW,
  US423_NQ_RESUME_FLOW,
  US423_NQ_UNSPECIFIED_FLOW,
  type Us423Flow,
  type Us423WorkflowState,
} from './us423Slice';

/** "How much do you want to contribute to …", deducted when, and until when? */
export const endOfContributionQuestion = (
  { currentFlow, contributionStartType }: Us423WorkflowState,
  overview: Us423EnrolmentOverview,
): string => {
  const deducted = (when: string) => strings.us423_change_choose_contributions_standard_part + when;

  if (overview.planEnrollmentLevel === 'OFFERING') {
    if (currentFlow !== US423_NQ_CHANGE_FLOW) {
      return deducted(strings.us423_change_choose_contributions_next_offering);
    }
    const { offering } = overview;
    return deducted(
      isYetToStart(overview.offeringStart || offering?.offeringStart)
        ? strings.us423_change_choose_contributions_in_enrol_window
        : formatSentence(
            strings.us423_change_choose_contributions_in_offering_window,
            formatLongJsonLocalDate(overview.offeringEnd || offering?.offeringEnd),
          ) || strings.us423_change_choose_contributions_during_this_offering,
    );
  }
  if (currentFlow === US423_NQ_ENROL_FLOW) {
    return deducted(strings.us423_change_choose_contributions_next_offering);
  }
  if (contributionStartType !== 'NEXT_OFFERING') {
    return deducted(strings.us423_change_choose_contributions_during_this_offering);
  }
  return offersOf(currentFlow, overview).isNowOffered
    ? strings.us423_change_choose_contributions_effective_after_this_offering
    : deducted(
        formatSentence(
          strings.us423_change_choose_contributions_effective,
          formatLongJsonLocalDate(overview.nextOfferingChange?.changeEffectiveDate),
        ) || strings.us423_change_choose_contributions_next_offering,
      );
};

/** Now or later, in the words of each flow. */
export const startTypeTexts = (flow: Us423Flow) => {
  switch (flow) {
    case US423_NQ_CHANGE_FLOW:
      return {
        title: strings.us423_change_choose_contributions_start_type_title,
        description: strings.us423_change_choose_contributions_start_type_description,
        now: strings.us423_change_choose_contributions_start_type_immediate_description,
        later: strings.us423_change_choose_contributions_start_type_later_description,
      };
    case US423_NQ_RESUME_FLOW:
      return {
        title: strings.us423_resume_choose_contributions_start_type_title,
        description: strings.us423_change_choose_contributions_start_type_description,
        now: strings.us423_resume_choose_contributions_start_type_immediate_description,
        later: strings.us423_resume_choose_contributions_start_type_later_description,
      };
    case US423_NQ_PAUSE_FLOW:
    case US423_NQ_LEAVE_FLOW:
    case US423_NQ_ENROL_FLOW:
    case US423_NQ_UNSPECIFIED_FLOW: {
      const isPause = flow === US423_NQ_PAUSE_FLOW;
      return {
        title: isPause
          ? strings.us423_pause_choose_start_type_title
          : strings.us423_leave_choose_start_type_title,
        description: isPause
          ? strings.us423_pause_choose_start_type_description
          : strings.us423_leave_choose_start_type_description,
        now: strings.us423_pause_choose_start_type_immediate_description,
        later: strings.us423_pause_choose_start_type_later_description,
      };
    }
  }
};

export const getPeriodicRestrictionMessage = ({
  type,
  remainingChanges,
  restrictionEndDate,
}: Us423PeriodicRestriction): string => {
  const end = formatLongJsonLocalDate(restrictionEndDate);
  if (type === 'CONTRIBUTION_CHANGE_LIMIT') {
    return remainingChanges > 1
      ? formatString(
          strings.us423_makeChanges_periodicRestriction_message_multiple,
          remainingChanges,
          end,
        )
      : formatString(strings.us423_makeChanges_periodicRestriction_message_one, end);
  }
  // The names of these two are the wrong way round.
  if (remainingChanges > 1) {
    return formatString(
      strings.us423_pause_periodicRestriction_one_remaining_message,
      remainingChanges,
      end,
    );
  }
  return formatString(
    remainingChanges === 1
      ? strings.us423_pause_periodicRestriction_many_remaining_message
      : strings.us423_pause_periodicRestriction_zero_remaining_message,
    end,
  );
};

const requestedChange = ({
  futureSuspensionStartDate,
  futureUnenrollStartDate,
}: Us423EnrolmentOverview): string => {
  if (isStringPresent(futureSuspensionStartDate)) {
    return formatString(
      strings.us423_makeChanges_description_savingsLevel_future_pause,
      formatLongJsonLocalDate(futureSuspensionStartDate),
    );
  }
  return isStringPresent(futureUnenrollStartDate)
    ? formatString(
        strings.us423_makeChanges_description_savingsLevel_future_leave,
        formatLongJsonLocalDate(futureUnenrollStartDate),
      )
    : '';
};

const describePlanContribution = (overview: Us423EnrolmentOverview): string => {
  const { currentContribution, enrollmentWindowEnd } = overview;
  return joinPhrases(
    isStringPresent(enrollmentWindowEnd)
      ? contributionSentence(
          currentContribution,
          strings.us423_makeChanges_description_savingsLevel_cash_contribution_enrolment_period,
          strings.us423_makeChanges_description_savingsLevel_percent_contribution_enrolment_period,
        )
      : contributionSentence(
          currentContribution,
          strings.us423_makeChanges_description_savingsLevel_cash_contribution_offering_period,
          strings.us423_makeChanges_description_savingsLevel_percent_contribution_offering_period,
        ),
    requestedChange(overview),
    strings.us423_makeChanges_description_makeChanges,
  );
};

const describeOfferingContribution = (overview: Us423EnrolmentOverview): string => {
  const { currentContribution, offering } = overview;
  const end = formatLongJsonLocalDate(offering?.offeringEnd);
  const description = isWithin(offering?.enrollmentWindowStart, offering?.enrollmentWindowEnd)
    ? contributionSentence(
        currentContribution,
        strings.us423_makeChanges_description_cash_enrolment_period,
        strings.us423_makeChanges_description_percent_enrolment_period,
        formatLongJsonLocalDate(offering?.offeringStart),
        end,
      )
    : contributionSentence(
        currentContribution,
        strings.us423_makeChanges_description_cash_offering_period,
        strings.us423_makeChanges_description_percent_offering_period,
        end,
      );
  // Without its dates it is described as a plan is.
  return description || describePlanContribution(overview);
};

/** How the participant takes part now, and whether they can change it. */
export const describeEnrolment = (overview: Us423EnrolmentOverview): string => {
  const { enrollmentStatus, planEnrollmentLevel, links, changeContribution } = overview;
  const canChange = isPopulatedArray(links);

  if (enrollmentStatus === 'ENROLLED' && canChange) {
    return planEnrollmentLevel === 'SAVINGS_PLAN'
      ? describePlanContribution(overview)
      : describeOfferingContribution(overview);
  }
  if (enrollmentStatus === 'SUSPENDED' && (canChange || changeContribution === 'TEMPORARY_BLOCK')) {
    return joinPhrases(
      strings.us423_makeChanges_description_paused,
      canChange ? strings.us423_makeChanges_description_makeChanges : '',
    );
  }
  if (enrollmentStatus === 'ELIGIBLE' || enrollmentStatus === 'UNENROLLED') {
    return planEnrollmentLevel === 'OFFERING'
      ? strings.us423_leave_offeringLevel_confirmation_message
      : strings.us423_leave_immediate_savingsLevel_confirmation_message;
  }
  return strings.us423_makeChanges_description_paused_no_action;
};

/** Nothing is promised that was not asked for. */
const whatBecomesOfCash = ({ cashAction }: Us423WorkflowState): string => {
  switch (cashAction) {
    case 'PURCHASE':
      return strings.us423_pause_cashAction_purchase_confirmation_message;
    case 'REFUND':
      return strings.us423_pause_cashAction_refund_confirmation_message;
    case undefined:
      return '';
  }
};

export const pauseConfirmation = (
  workflow: Us423WorkflowState,
  { planEnrollmentLevel }: Us423EnrolmentOverview,
): string => {
  const ofPlan =
    workflow.contributionStartType === 'IMMEDIATE'
      ? strings.us423_pause_immediate_savingsLevel_contribution_confirmation_message
      : strings.us423_pause_delayed_savingsLevel_contribution_confirmation_message;
  const paused =
    planEnrollmentLevel === 'OFFERING'
      ? strings.us423_pause_offeringLevel_contribution_confirmation_message
      : ofPlan;
  return joinPhrases(paused, whatBecomesOfCash(workflow));
};

export const leaveConfirmation = (
  workflow: Us423WorkflowState,
  { planEnrollmentLevel }: Us423EnrolmentOverview,
): string => {
  const thePlan =
    workflow.contributionStartType === 'IMMEDIATE'
      ? strings.us423_leave_immediate_savingsLevel_confirmation_message
      : strings.us423_leave_delayed_savingsLevel_confirmation_message;
  const left =
    planEnrollmentLevel === 'OFFERING'
      ? strings.us423_leave_offeringLevel_confirmation_message
      : thePlan;
  return joinPhrases(left, whatBecomesOfCash(workflow));
};
