import {
  SCREEN_PTPM_ENROLMENT_CONTRIBUTION,
  SCREEN_PTPM_ENROLMENT_EVERGREEN_CHOICE,
  SCREEN_PTPM_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE,
  SCREEN_PTPM_ENROLMENT_MESSAGES,
  SCREEN_PTPM_ENROLMENT_REVIEW,
  SCREEN_PTPM_ENROLMENT_STOP_WARNING,
  SCREEN_PTPM_ENROLMENT_SUCCESS,
  SCREEN_PTPM_ENROLMENT_TERMS_CONDITIONS,
} from '../../core/navigation/routeNames';
import { isObjectPresent, isPopulatedArray } from '../../core/values/valueTests';
import { isMaximumInQuestion } from '../contributions/contributionRules';
import { countSteps, stepIf } from '../contributions/enrolmentSteps';
import { hasLink } from '../enrolmentTasks';
import type { PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';
import {
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  type PtpmWorkflowState,
} from './ptpmSlice';

export type PtpmStep =
  | typeof SCREEN_PTPM_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE
  | typeof SCREEN_PTPM_ENROLMENT_MESSAGES
  | typeof SCREEN_PTPM_ENROLMENT_CONTRIBUTION
  | typeof SCREEN_PTPM_ENROLMENT_EVERGREEN_CHOICE
  | typeof SCREEN_PTPM_ENROLMENT_TERMS_CONDITIONS
  | typeof SCREEN_PTPM_ENROLMENT_STOP_WARNING
  | typeof SCREEN_PTPM_ENROLMENT_REVIEW
  | typeof SCREEN_PTPM_ENROLMENT_SUCCESS;

/** Worked out again at every move: the question about the maximum comes and goes with the amount. */
export const getPtpmEnrolmentSteps = (
  workflow: PtpmWorkflowState,
  overview: PtpmEnrolmentOverview,
): readonly PtpmStep[] => {
  if (workflow.workflowType === PTPM_STOP_WORKFLOW) {
    return [
      SCREEN_PTPM_ENROLMENT_STOP_WARNING,
      SCREEN_PTPM_ENROLMENT_REVIEW,
      SCREEN_PTPM_ENROLMENT_SUCCESS,
    ];
  }
  const { purchasePlanEnrolmentTemplate, enrollmentMessages, termsAndConditions } = overview;
  return [
    ...stepIf(
      isObjectPresent(purchasePlanEnrolmentTemplate),
      SCREEN_PTPM_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE,
    ),
    ...stepIf(isPopulatedArray(enrollmentMessages), SCREEN_PTPM_ENROLMENT_MESSAGES),
    SCREEN_PTPM_ENROLMENT_CONTRIBUTION,
    ...stepIf(
      isMaximumInQuestion(overview, overview.contributionConstraints, workflow),
      SCREEN_PTPM_ENROLMENT_EVERGREEN_CHOICE,
    ),
    ...stepIf(isObjectPresent(termsAndConditions), SCREEN_PTPM_ENROLMENT_TERMS_CONDITIONS),
    SCREEN_PTPM_ENROLMENT_REVIEW,
    SCREEN_PTPM_ENROLMENT_SUCCESS,
  ];
};

/** Of the link that the plan offers for it. */
export const ptpmLinkRelOf = ({ workflowType }: PtpmWorkflowState): string =>
  ({
    [PTPM_ENROL_WORKFLOW]: 'enroll',
    [PTPM_CHANGE_WORKFLOW]: 'edit',
    [PTPM_STOP_WORKFLOW]: 'suspend',
  })[workflowType];

/** Such a plan tells it only by what it offers, and where that is nothing, the list of plans does. */
export const ptpmStatusOf = ({ links, enrollmentStatus }: PtpmEnrolmentOverview) => {
  if (hasLink(links, 'edit') || hasLink(links, 'suspend')) {
    return 'ENROLLED';
  }
  return hasLink(links, 'enroll') ? 'SUSPENDED' : enrollmentStatus;
};

export const settledPtpmStep = (
  workflow: PtpmWorkflowState,
  { links }: PtpmEnrolmentOverview,
): PtpmStep | undefined =>
  hasLink(links, ptpmLinkRelOf(workflow)) ? undefined : SCREEN_PTPM_ENROLMENT_SUCCESS;

export const countPtpmSteps = (
  current: PtpmStep,
  workflow: PtpmWorkflowState,
  overview: PtpmEnrolmentOverview,
) =>
  countSteps(getPtpmEnrolmentSteps(workflow, overview), current, [
    SCREEN_PTPM_ENROLMENT_EVERGREEN_CHOICE,
    SCREEN_PTPM_ENROLMENT_SUCCESS,
  ]);
