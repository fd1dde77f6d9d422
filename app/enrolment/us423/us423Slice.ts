import { combineReducers } from 'redux';

import { RequestReducer } from '../../core/store/requestReducer';
import { ZERO_MONEY } from '../../core/values/money';
import type { ContributionChoice } from '../contributions/contributionRules';
import type { OfferingRouteProps } from '../enrolmentRoutes';
import type { CashAction, Us423EnrolmentOverview } from './us423Overview';

export const US423_NQ_UNSPECIFIED_FLOW = 'UNSPECIFIED';
export const US423_NQ_ENROL_FLOW = 'ENROLLING';
export const US423_NQ_CHANGE_FLOW = 'CHANGING';
export const US423_NQ_RESUME_FLOW = 'RESUMING';
export const US423_NQ_PAUSE_FLOW = 'PAUSING';
export const US423_NQ_LEAVE_FLOW = 'LEAVING';

export type Us423Flow =
  | typeof US423_NQ_UNSPECIFIED_FLOW
  | typeof US423_NQ_ENROL_FLOW
  | typeof US423_NQ_CHANGE_FLOW
  | typeof US423_NQ_RESUME_FLOW
  | typeof US423_NQ_PAUSE_FLOW
  | typeof US423_NQ_LEAVE_FLOW;

export interface Us423WorkflowState extends ContributionChoice {
  readonly opened?: OfferingRouteProps;
  readonly currentFlow: Us423Flow;
  /** False also for who has come back to choose another flow. */
  readonly isUnderWay: boolean;
  /** When a change takes effect. */
  readonly contributionStartType: 'IMMEDIATE' | 'NEXT_OFFERING' | undefined;
  /** What becomes of the money saved so far, for who pauses or leaves. */
  readonly cashAction: CashAction | undefined;
}

export const us423EnrolmentOverviewRequest = new RequestReducer<Us423EnrolmentOverview>(
  'US423_ENROLMENT_OVERVIEW',
);
export const us423SubmissionRequest = new RequestReducer<boolean>('US423_SUBMIT_CONTRIBUTIONS');

const initialUs423State: Us423WorkflowState = {
  currentFlow: US423_NQ_UNSPECIFIED_FLOW,
  isUnderWay: false,
  contributionType: 'CURRENCY',
  contributionAmount: ZERO_MONEY,
  keepAtMaximum: undefined,
  contributionStartType: undefined,
  cashAction: undefined,
};

/** Begins with nothing of what was chosen before. */
export const setUs423Flow = (currentFlow: Us423Flow, choices: Partial<Us423WorkflowState> = {}) =>
  ({
    type: 'SET_US423_FLOW',
    workflow: {
      ...initialUs423State,
      ...choices,
      currentFlow,
      isUnderWay: currentFlow !== US423_NQ_UNSPECIFIED_FLOW,
    },
  }) as const;

export const chooseUs423 = (workflow: Partial<Us423WorkflowState>) =>
  ({ type: 'SET_US423_CHOICE', workflow }) as const;

const us423Reducer = (
  state: Us423WorkflowState = initialUs423State,
  action: ReturnType<typeof setUs423Flow | typeof chooseUs423>,
): Us423WorkflowState => {
  switch (action.type) {
    case 'SET_US423_FLOW':
    case 'SET_US423_CHOICE':
      return { ...state, ...action.workflow };
    default:
      return state;
  }
};

export const us423SliceReducer = combineReducers({
  rawData: combineReducers({
    startEnrolment: us423EnrolmentOverviewRequest.getReducer(),
    submitContributions: us423SubmissionRequest.getReducer(),
  }),
  workflow: us423Reducer,
});
