import { SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN } from '../../core/navigation/routeNames';
import { emptyRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { contributionToSend, hasContributionLimits } from '../contributions/contributionRules';
import { createEnrolment } from '../contributions/createEnrolment';
import { getEnrolmentOverview } from '../contributions/enrolmentApi';
import type { OfferingRouteProps } from '../enrolmentRoutes';
import { firstChoices, linkRelOf } from './us423Flows';
import type { Us423EnrolmentOverview } from './us423Overview';
import {
  chooseUs423,
  setUs423Flow,
  US423_NQ_CHANGE_FLOW,
  US423_NQ_ENROL_FLOW,
  US423_NQ_LEAVE_FLOW,
  US423_NQ_PAUSE_FLOW,
  US423_NQ_RESUME_FLOW,
  US423_NQ_UNSPECIFIED_FLOW,
  us423EnrolmentOverviewRequest,
  us423SubmissionRequest,
  type Us423Flow,
  type Us423WorkflowState,
} from './us423Slice';
import { getUs423Steps, settledUs423Step } from './us423Steps';

const bodyOf = (workflow: Us423WorkflowState, overview: Us423EnrolmentOverview) => {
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

export const us423Enrolment = createEnrolment({
  select: ({ us423 }) => us423,
  overviewSlice: us423EnrolmentOverviewRequest,
  submissionSlice: us423SubmissionRequest,
  choose: chooseUs423,
  request: async (launchData, { currentFlow, opened }: Us423WorkflowState) => {
    const described = await getEnrolmentOverview<Us423EnrolmentOverview>(launchData, opened);
    if (currentFlow === US423_NQ_ENROL_FLOW && !hasContributionLimits(described)) {
      throw new Error('The plan does not say what can be contributed');
    }
    return described;
  },
  stepsOf: getUs423Steps,
  settledStepOf: settledUs423Step,
  relOf: ({ currentFlow }) => linkRelOf(currentFlow),
  bodyOf,
  statusOf: ({ enrollmentStatus }) => enrollmentStatus,
});

/** Loads what a modal is about. Nothing of another plan stays, nor comes in later. */
export const getUs423EnrolmentOverview =
  (
    flow: typeof US423_NQ_ENROL_FLOW | typeof US423_NQ_UNSPECIFIED_FLOW,
    opened: OfferingRouteProps,
  ): AppThunk<Promise<Us423EnrolmentOverview | undefined>> =>
  async dispatch => {
    dispatch(setUs423Flow(flow, { opened }));
    return dispatch(us423Enrolment.load());
  };

/** One of the changes that the participant can choose between. */
export const startUs423Flow =
  (flow: Us423Flow, overview: Us423EnrolmentOverview): AppThunk =>
  dispatch => {
    dispatch(emptyRequest(us423SubmissionRequest));
    dispatch(setUs423Flow(flow, firstChoices(flow, overview)));
    dispatch(us423Enrolment.next(SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN));
  };
