import {
  SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN,
  SCREEN_US423_CHANGE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN,
  SCREEN_US423_CHANGE_CONTRIBUTIONS_SUCCESS,
  SCREEN_US423_CHOOSE_CONTRIBUTION_START_TYPE,
  SCREEN_US423_CHOOSE_CONTRIBUTION_TYPE,
  SCREEN_US423_CHOOSE_LEAVE_START_TYPE,
  SCREEN_US423_CHOOSE_PAUSE_START_TYPE,
  SCREEN_US423_ENROLMENT_CONTRIBUTION,
  SCREEN_US423_ENROLMENT_EVERGREEN,
  SCREEN_US423_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE,
  SCREEN_US423_ENROLMENT_REVIEW,
  SCREEN_US423_ENROLMENT_SUCCESS,
  SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_HTML_TEMPLATE,
  SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_TEMPLATE,
  SCREEN_US423_LEAVE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN,
  SCREEN_US423_LEAVE_PLAN_CONFIRMATION,
  SCREEN_US423_LEAVE_REVIEW,
  SCREEN_US423_PAUSE_CONTRIBUTIONS_CONFIRMATION,
  SCREEN_US423_PAUSE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN,
  SCREEN_US423_PAUSE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN,
  SCREEN_US423_PAUSE_REVIEW,
} from '../../core/navigation/routeNames';
import { isWithin } from '../../core/values/periods';
import { isObjectPresent, isStringPresent } from '../../core/values/valueTests';
import {
  isCashBasedPlan,
  isMaximumInQuestion,
  isPercentBasedPlan,
} from '../contributions/contributionRules';
import { countSteps, stepIf } from '../contributions/enrolmentSteps';
import { hasLink } from '../enrolmentTasks';
import { cashActionsOf, linkRelOf, offersOf, periodicRestrictionOf } from './us423Flows';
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

/** When no more than these are left, the participant is told. */
const FEW_CHANGES = 3;

export type Us423Step =
  | typeof SCREEN_US423_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE
  | typeof SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN
  | typeof SCREEN_US423_CHOOSE_CONTRIBUTION_START_TYPE
  | typeof SCREEN_US423_CHANGE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN
  | typeof SCREEN_US423_CHOOSE_CONTRIBUTION_TYPE
  | typeof SCREEN_US423_ENROLMENT_CONTRIBUTION
  | typeof SCREEN_US423_ENROLMENT_EVERGREEN
  | typeof SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_TEMPLATE
  | typeof SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_HTML_TEMPLATE
  | typeof SCREEN_US423_ENROLMENT_REVIEW
  | typeof SCREEN_US423_ENROLMENT_SUCCESS
  | typeof SCREEN_US423_CHANGE_CONTRIBUTIONS_SUCCESS
  | typeof SCREEN_US423_PAUSE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN
  | typeof SCREEN_US423_CHOOSE_PAUSE_START_TYPE
  | typeof SCREEN_US423_PAUSE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN
  | typeof SCREEN_US423_PAUSE_REVIEW
  | typeof SCREEN_US423_PAUSE_CONTRIBUTIONS_CONFIRMATION
  | typeof SCREEN_US423_LEAVE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN
  | typeof SCREEN_US423_CHOOSE_LEAVE_START_TYPE
  | typeof SCREEN_US423_LEAVE_REVIEW
  | typeof SCREEN_US423_LEAVE_PLAN_CONFIRMATION;

/**
 * Only what takes effect at once uses up one of the changes left, and is worth a warning when few are.
 * While an offering can be joined, its contributions can be changed freely.
 */
export const isPeriodicRestrictionApplicable = (
  { currentFlow, contributionStartType }: Us423WorkflowState,
  overview: Us423EnrolmentOverview,
): boolean => {
  const restriction = periodicRestrictionOf(currentFlow, overview);
  const { planEnrollmentLevel, offering } = overview;
  return (
    restriction !== undefined &&
    restriction.remainingChanges <= FEW_CHANGES &&
    contributionStartType === 'IMMEDIATE' &&
    (planEnrollmentLevel !== 'OFFERING' ||
      !isWithin(offering?.enrollmentWindowStart, offering?.enrollmentWindowEnd))
  );
};

const contributionSteps = (
  workflow: Us423WorkflowState,
  overview: Us423EnrolmentOverview,
): readonly Us423Step[] => [
  ...stepIf(
    isCashBasedPlan(overview) && isPercentBasedPlan(overview),
    SCREEN_US423_CHOOSE_CONTRIBUTION_TYPE,
  ),
  SCREEN_US423_ENROLMENT_CONTRIBUTION,
  ...stepIf(isMaximumInQuestion(overview, overview, workflow), SCREEN_US423_ENROLMENT_EVERGREEN),
];

const termsSteps = ({
  planEnrollmentLevel,
  termsAndConditions,
  termsAndConditionsHtmlTemplate,
}: Us423EnrolmentOverview): readonly Us423Step[] => [
  ...stepIf(
    planEnrollmentLevel === 'OFFERING' && isObjectPresent(termsAndConditions),
    SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_TEMPLATE,
  ),
  ...stepIf(
    planEnrollmentLevel === 'SAVINGS_PLAN' && isStringPresent(termsAndConditionsHtmlTemplate),
    SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_HTML_TEMPLATE,
  ),
];

const enrolmentSteps = (
  workflow: Us423WorkflowState,
  overview: Us423EnrolmentOverview,
): readonly Us423Step[] => [
  ...stepIf(
    isObjectPresent(overview.purchasePlanEnrolmentTemplate),
    SCREEN_US423_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE,
  ),
  ...contributionSteps(workflow, overview),
  ...termsSteps(overview),
  SCREEN_US423_ENROLMENT_REVIEW,
  SCREEN_US423_ENROLMENT_SUCCESS,
];

/** Worked out again at every move, since each choice may bring or spare others. */
export const getUs423Steps = (
  workflow: Us423WorkflowState,
  overview: Us423EnrolmentOverview,
): readonly Us423Step[] => {
  const { currentFlow } = workflow;
  const { isNowOffered, isNextOffered } = offersOf(currentFlow, overview);
  const hasToChooseStart = isNowOffered && isNextOffered;
  const hasToChooseCashAction = new Set(cashActionsOf(currentFlow, overview)).size > 1;
  const isWarned = isPeriodicRestrictionApplicable(workflow, overview);

  switch (currentFlow) {
    case US423_NQ_ENROL_FLOW:
      return enrolmentSteps(workflow, overview);
    case US423_NQ_UNSPECIFIED_FLOW:
      return [SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN];
    case US423_NQ_CHANGE_FLOW:
    case US423_NQ_RESUME_FLOW:
      return [
        SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN,
        ...stepIf(hasToChooseStart, SCREEN_US423_CHOOSE_CONTRIBUTION_START_TYPE),
        ...stepIf(isWarned, SCREEN_US423_CHANGE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN),
        ...contributionSteps(workflow, overview),
        SCREEN_US423_ENROLMENT_REVIEW,
        SCREEN_US423_CHANGE_CONTRIBUTIONS_SUCCESS,
      ];
    case US423_NQ_PAUSE_FLOW:
      return [
        SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN,
        ...stepIf(hasToChooseCashAction, SCREEN_US423_PAUSE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN),
        ...stepIf(hasToChooseStart, SCREEN_US423_CHOOSE_PAUSE_START_TYPE),
        ...stepIf(isWarned, SCREEN_US423_PAUSE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN),
        SCREEN_US423_PAUSE_REVIEW,
        SCREEN_US423_PAUSE_CONTRIBUTIONS_CONFIRMATION,
      ];
    case US423_NQ_LEAVE_FLOW:
      return [
        SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN,
        ...stepIf(hasToChooseCashAction, SCREEN_US423_LEAVE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN),
        ...stepIf(hasToChooseStart, SCREEN_US423_CHOOSE_LEAVE_START_TYPE),
        SCREEN_US423_LEAVE_REVIEW,
        SCREEN_US423_LEAVE_PLAN_CONFIRMATION,
      ];
  }
};

/** Whoever came to change how they take part is told so where they choose what to change. */
export const settledUs423Step = (
  { currentFlow }: Us423WorkflowState,
  { links }: Us423EnrolmentOverview,
): Us423Step | undefined =>
  currentFlow === US423_NQ_ENROL_FLOW && !hasLink(links, linkRelOf(currentFlow))
    ? SCREEN_US423_ENROLMENT_SUCCESS
    : undefined;

export const countUs423Steps = (
  current: Us423Step,
  workflow: Us423WorkflowState,
  overview: Us423EnrolmentOverview,
) =>
  countSteps(enrolmentSteps(workflow, overview), current, [
    SCREEN_US423_ENROLMENT_EVERGREEN,
    SCREEN_US423_ENROLMENT_SUCCESS,
  ]);
