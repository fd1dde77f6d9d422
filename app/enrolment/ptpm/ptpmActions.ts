import { loadAfter } from '../../core/store/loadAfter';
import { loadOffer } from '../../core/store/loadOffer';
import type { AppThunk } from '../../core/store/types';
import { isNumberPresent } from '../../core/values/numbers';
import { isObjectPresent } from '../../core/values/valueTests';
import { contributionToSend, hasContributionLimits } from '../contributions/contributionRules';
import { getEnrolmentOverview } from '../contributions/enrolmentApi';
import { createNextStep } from '../contributions/nextStep';
import { type EnrolmentRefusal, submitEnrolment } from '../contributions/submitEnrolment';
import type { PtpmEnrolmentRouteProps } from '../enrolmentRoutes';
import type { PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';
import {
  beginPtpmWorkflow,
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  ptpmEnrolmentOverviewReducer,
  ptpmSubmitContributionsReducer,
  selectPtpmOverview,
  selectPtpmWorkflow,
  type PtpmWorkflowState,
} from './ptpmSlice';
import { getPtpmEnrolmentSteps, ptpmLinkRelOf, settledPtpmStep } from './ptpmSteps';

const loadOverview = (
  opened: PtpmEnrolmentRouteProps,
): AppThunk<Promise<PtpmEnrolmentOverview | undefined>> =>
  loadOffer(
    ptpmEnrolmentOverviewReducer,
    async launchData => {
      if (!isNumberPresent(opened.offeringSubscriptionId)) {
        throw new Error('No contribution period was chosen');
      }
      const described = await getEnrolmentOverview<PtpmEnrolmentOverview>(launchData, opened);
      if (
        opened.workflow !== PTPM_STOP_WORKFLOW &&
        !(
          isObjectPresent(described.contributionConstraints) &&
          hasContributionLimits(described.contributionConstraints)
        )
      ) {
        throw new Error('The plan does not say what can be contributed');
      }
      return described;
    },
    loadAfter('ENROLMENT'),
  );

/** Loads what the modal is about. */
export const getPtpmEnrolmentOverview =
  (opened: PtpmEnrolmentRouteProps): AppThunk<Promise<PtpmEnrolmentOverview | undefined>> =>
  async dispatch => {
    dispatch(beginPtpmWorkflow(opened));
    return dispatch(loadOverview(opened));
  };

export const nextPtpmEnrolmentStep = createNextStep({
  selectOverview: selectPtpmOverview,
  selectWorkflow: selectPtpmWorkflow,
  stepsOf: getPtpmEnrolmentSteps,
  settledStepOf: settledPtpmStep,
  submission: ptpmSubmitContributionsReducer,
});

const bodyOf = (workflow: PtpmWorkflowState, overview: PtpmEnrolmentOverview): object => {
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

export const submitPtpmContributions =
  (overview: PtpmEnrolmentOverview): AppThunk<Promise<EnrolmentRefusal | undefined>> =>
  async (dispatch, getState) => {
    const workflow = selectPtpmWorkflow(getState());
    return dispatch(
      submitEnrolment(
        ptpmSubmitContributionsReducer,
        overview,
        ptpmLinkRelOf(workflow),
        bodyOf(workflow, overview),
        workflow.opened,
      ),
    );
  };
