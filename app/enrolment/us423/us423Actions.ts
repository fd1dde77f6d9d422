import { pushScreen, resetStackToScreen } from '../../core/navigation/navigation';
import { SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN } from '../../core/navigation/routeNames';
import { loadAfter } from '../../core/store/loadAfter';
import { loadOffer } from '../../core/store/loadOffer';
import { emptyRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { contributionToSend, hasContributionLimits } from '../contributions/contributionRules';
import { getEnrolmentOverview } from '../contributions/enrolmentApi';
import { stepAfter } from '../contributions/enrolmentSteps';
import { submitEnrolment } from '../contributions/submitEnrolment';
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
import { getUs423Steps, type Us423Step } from './us423Steps';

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
    dispatch(emptyRequest(us423SubmitContributionsReducer));
    dispatch(setUs423Flow(flow, { opened }));
    return dispatch(loadOverview(flow, opened));
  };

export const loadUs423OverviewAgain = (): AppThunk => (dispatch, getState) => {
  const { currentFlow, opened } = selectUs423Workflow(getState());
  if (opened) {
    void dispatch(loadOverview(currentFlow, opened));
  }
};

/** Goes on from this step, or to the first one. */
export const nextUs423EnrolmentStep =
  (current?: Us423Step): AppThunk =>
  (_, getState) => {
    const state = getState();
    const overview = selectUs423Overview(state);
    const next =
      overview && stepAfter(getUs423Steps(selectUs423Workflow(state), overview), current);
    if (next) {
      (next.isAlone ? resetStackToScreen : pushScreen)(next.step, {});
    }
  };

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

/** Gives what to tell the participant when it was not taken. */
export const submitUs423Contributions =
  (overview: Us423EnrolmentOverview): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const workflow = selectUs423Workflow(getState());
    return dispatch(
      submitEnrolment(
        us423SubmitContributionsReducer,
        overview.links,
        linkRelOf(workflow.currentFlow),
        bodyOf(workflow, overview),
      ),
    );
  };
