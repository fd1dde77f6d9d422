import { pushScreen, resetStackToScreen } from '../../core/navigation/navigation';
import { loadAfter } from '../../core/store/loadAfter';
import { loadOffer } from '../../core/store/loadOffer';
import { emptyRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { isNumberPresent } from '../../core/values/numbers';
import { isObjectPresent } from '../../core/values/valueTests';
import {
  choiceInForce,
  contributionToSend,
  hasContributionLimits,
} from '../contributions/contributionRules';
import { getEnrolmentOverview } from '../contributions/enrolmentApi';
import { stepAfter } from '../contributions/enrolmentSteps';
import { submitEnrolment } from '../contributions/submitEnrolment';
import type { PtpmEnrolmentRouteProps } from '../enrolmentRoutes';
import type { PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';
import {
  beginPtpmWorkflow,
  choosePtpmContribution,
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  ptpmEnrolmentOverviewReducer,
  ptpmSubmitContributionsReducer,
  selectPtpmOverview,
  selectPtpmWorkflow,
  type PtpmWorkflowState,
} from './ptpmSlice';
import { getPtpmEnrolmentSteps, type PtpmStep } from './ptpmSteps';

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

/** Loads what the modal is about, and begins with the contribution that is in force. */
export const getPtpmEnrolmentOverview =
  (opened: PtpmEnrolmentRouteProps): AppThunk<Promise<PtpmEnrolmentOverview | undefined>> =>
  async dispatch => {
    dispatch(emptyRequest(ptpmSubmitContributionsReducer));
    dispatch(beginPtpmWorkflow(opened));
    const overview = await dispatch(loadOverview(opened));
    dispatch(choosePtpmContribution(choiceInForce(overview?.currentContribution) ?? {}));
    return overview;
  };

export const loadPtpmOverviewAgain = (): AppThunk => (dispatch, getState) => {
  const { opened } = selectPtpmWorkflow(getState());
  if (opened) {
    void dispatch(loadOverview(opened));
  }
};

/** Goes on from this step, or to the first one. */
export const nextPtpmEnrolmentStep =
  (current?: PtpmStep): AppThunk =>
  (_, getState) => {
    const state = getState();
    const overview = selectPtpmOverview(state);
    const next =
      overview && stepAfter(getPtpmEnrolmentSteps(selectPtpmWorkflow(state), overview), current);
    if (next) {
      (next.isAlone ? resetStackToScreen : pushScreen)(next.step, {});
    }
  };

const submissionOf = (workflow: PtpmWorkflowState, overview: PtpmEnrolmentOverview) => {
  const contribution = () =>
    contributionToSend(overview, overview.contributionConstraints, workflow);
  switch (workflow.workflowType) {
    case PTPM_ENROL_WORKFLOW:
      return { rel: 'enroll', body: contribution() };
    case PTPM_CHANGE_WORKFLOW:
      return { rel: 'edit', body: { enrollmentStatus: 'ENROLLED', contribution: contribution() } };
    case PTPM_STOP_WORKFLOW:
      return {
        rel: 'suspend',
        body: { enrollmentStatus: 'SUSPENDED', agreeToTermsAndConditions: true },
      };
  }
};

/** Gives what to tell the participant when it was not taken. */
export const submitPtpmContributions =
  (overview: PtpmEnrolmentOverview): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { rel, body } = submissionOf(selectPtpmWorkflow(getState()), overview);
    return dispatch(submitEnrolment(ptpmSubmitContributionsReducer, overview.links, rel, body));
  };
