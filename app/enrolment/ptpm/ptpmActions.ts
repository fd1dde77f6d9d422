import type { AppThunk } from '../../core/store/types';
import { isNumberPresent } from '../../core/values/numbers';
import { isObjectPresent, isPopulatedArray } from '../../core/values/valueTests';
import { contributionToSend, hasContributionLimits } from '../contributions/contributionRules';
import { createEnrolment } from '../contributions/createEnrolment';
import { getEnrolmentOverview } from '../contributions/enrolmentApi';
import type { PtpmEnrolmentRouteProps } from '../enrolmentRoutes';
import type { SavingsPlansAnswer } from '../savingsPlanRecords';
import { getSavingsPlansRequest } from '../savingsPlansApi';
import type { PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';
import {
  beginPtpmWorkflow,
  choosePtpmContribution,
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  ptpmEnrolmentOverviewRequest,
  ptpmSubmissionRequest,
  type PtpmWorkflowState,
} from './ptpmSlice';
import { getPtpmEnrolmentSteps, ptpmLinkRelOf, ptpmStatusOf, settledPtpmStep } from './ptpmSteps';

const bodyOf = (workflow: PtpmWorkflowState, overview: PtpmEnrolmentOverview) => {
  const contribution = () =>
    contributionToSend(overview, overview.contributionConstraints, workflow);
  switch (workflow.workflowType) {
    case PTPM_ENROL_WORKFLOW:
      return contribution();
    case PTPM_CHANGE_WORKFLOW:
      return { enrollmentStatus: 'ENROLLED', contribution: contribution() };
    case PTPM_STOP_WORKFLOW:
      return { enrollmentStatus: 'SUSPENDED', agreeToTermsAndConditions: true };
  }
};

export const ptpmEnrolment = createEnrolment({
  select: ({ ptpm }) => ptpm,
  overviewSlice: ptpmEnrolmentOverviewRequest,
  submissionSlice: ptpmSubmissionRequest,
  choose: choosePtpmContribution,
  request: async (launchData, { opened, workflowType }: PtpmWorkflowState) => {
    if (!isNumberPresent(opened?.offeringSubscriptionId)) {
      throw new Error('No contribution period was chosen');
    }
    const described = await getEnrolmentOverview<PtpmEnrolmentOverview>(launchData, opened);
    const { contributionConstraints: limits } = described;
    if (
      workflowType !== PTPM_STOP_WORKFLOW &&
      !(isObjectPresent(limits) && hasContributionLimits(limits))
    ) {
      throw new Error('The plan does not say what can be contributed');
    }
    if (isPopulatedArray(described.links)) {
      return described;
    }
    // What the plan tells by itself can be shown without it.
    const { data = [] } = await getSavingsPlansRequest(launchData).catch(
      (): SavingsPlansAnswer => ({}),
    );
    const listed = data.find(
      ({ savingsPlanId, offeringSubscription }) =>
        savingsPlanId === opened.savingsPlanId &&
        offeringSubscription?.offeringSubscriptionId === opened.offeringSubscriptionId,
    );
    return { ...described, enrollmentStatus: listed?.enrollmentStatus };
  },
  stepsOf: getPtpmEnrolmentSteps,
  settledStepOf: settledPtpmStep,
  relOf: ptpmLinkRelOf,
  bodyOf,
  statusOf: ptpmStatusOf,
});

/** Loads what the modal is about. */
export const getPtpmEnrolmentOverview =
  (opened: PtpmEnrolmentRouteProps): AppThunk<Promise<PtpmEnrolmentOverview | undefined>> =>
  async dispatch => {
    dispatch(beginPtpmWorkflow(opened));
    return dispatch(ptpmEnrolment.load());
  };
