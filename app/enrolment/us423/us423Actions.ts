import { SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN } from '../../core/navigation/routeNames';
import { loadAfter } from '../../core/store/loadAfter';
import { loadOffer } from '../../core/store/loadOffer';
import { emptyRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { contributionToSend, hasContributionLimits } from '../contributions/contributionRules';
import { getEnrolmentOverview } from '../contributions/enrolmentApi';
import { createNextStep } from '../contributions/nextStep';
import { type EnrolmentRefusal, submitEnrolment } from '../contributions/submitEnrolment';
import type { OfferingRouteProps } from '../enrolmentRoutes';
import { firstChoices, linkRelOf } from './us423Flows';
import type { Us423EnrolmentOverview } from './us423Overview';
import {
  selectUs423Overview,
  selectUs423Workflow,
  setUs423Flow,
  US423_NQ_CHANGE_FLOW,
  US423_NQ_ENROL_FLOW,
  US423_NQ_LEAVE_FLOW,
  US423_NQ_PAUSE_FLOW,
  US423_NQ_RESUME_FLOW,
  US423_NQ_UNSPECIFIED_FLOW,
  us423EnrolmentOverviewReducer,
  us423SubmitContributionsReducer,
  type Us423Flow,
  type Us423WorkflowState,
} from './us423Slice';
import { getUs423Steps, settledUs423Step } from './us423Steps';

const loadOverview = (
  flow: Us423Flow,
  opened: OfferingRouteProps,
): AppThunk<Promise<Us423EnrolmentOverview | undefined>> =>
  loadOffer(
    us423EnrolmentOverviewReducer,
    async launchData => {
      const described = await getEnrolmentOverview<Us423EnrolmentOverview>(launchData, opened);
      if (flow === US423_NQ_ENROL_FLOW && !hasContributionLimits(described)) {
        throw new Error('The plan does not say what can be contributed');
      }
      return described;
    },
    loadAfter('ENROLMENT'),
  );

/** Loads what a modal is about. Nothing of another plan stays, nor comes in later. */
export const getUs423EnrolmentOverview =
  (
    flow: typeof US423_NQ_ENROL_FLOW | typeof US423_NQ_UNSPECIFIED_FLOW,
    opened: OfferingRouteProps,
  ): AppThunk<Promise<Us423EnrolmentOverview | undefined>> =>
  async dispatch => {
    dispatch(setUs423Flow(flow, { opened }));
    return dispatch(loadOverview(flow, opened));
  };

export const nextUs423EnrolmentStep = createNextStep({
  selectOverview: selectUs423Overview,
  selectWorkflow: selectUs423Workflow,
  stepsOf: getUs423Steps,
  settledStepOf: settledUs423Step,
  submission: us423SubmitContributionsReducer,
});

/** One of the changes that the participant can choose between. */
export const startUs423Flow =
  (flow: Us423Flow, overview: Us423EnrolmentOverview): AppThunk =>
  dispatch => {
    dispatch(emptyRequest(us423SubmitContributionsReducer));
    dispatch(setUs423Flow(flow, firstChoices(flow, overview)));
    dispatch(nextUs423EnrolmentStep(SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN));
  };

const bodyOf = (workflow: Us423WorkflowState, overview: Us423EnrolmentOverview): object => {
  const { currentFlow, contributionStartType: startTime, cashAction } = workflow;
  const contribution = contributionToSend(overview, overview, workflow);
  switch (currentFlow) {
    case US423_NQ_ENROL_FLOW:
      return contribution;
    case US423_NQ_CHANGE_FLOW:
    case US423_NQ_RESUME_FLOW:
      return { enrollmentStatus: 'ENROLLED', contribution, startTime };
    case US423_NQ_PAUSE_FLOW:
      return { enrollmentStatus: 'SUSPENDED', startTime, cashAction };
    case US423_NQ_LEAVE_FLOW:
      return { enrollmentStatus: 'UNENROLLED', startTime, cashAction };
    case US423_NQ_UNSPECIFIED_FLOW:
      throw new Error('Nothing was chosen to be changed');
  }
};

export const submitUs423Contributions =
  (overview: Us423EnrolmentOverview): AppThunk<Promise<EnrolmentRefusal | undefined>> =>
  async (dispatch, getState) => {
    const workflow = selectUs423Workflow(getState());
    return dispatch(
      submitEnrolment(
        us423SubmitContributionsReducer,
        overview,
        linkRelOf(workflow.currentFlow),
        bodyOf(workflow, overview),
        workflow.opened,
      ),
    );
  };
