/*
 * Keeps the state of the workflow beside the requests for the overview, the submission and the
 * offering events. Opening the workflow resets the choice and records the route it was opened
 * with; the pages then add their answers piece by piece. Both actions run through the same merge
 * in the reducer, so what they replace depends on the fields they carry.
 */
import { combineReducers } from 'redux';

import { RequestReducer } from '../../core/store/requestReducer';
import { ZERO_MONEY } from '../../core/values/money';
import type { ContributionChoice } from '../contributions/contributionRules';
import type { PtpmEnrolmentRouteProps } from '../enrolmentRoutes';
import { offeringEventsRequest } from './offeringEventsSlice';
import type { PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';

export const PTPM_ENROL_WORKFLOW = 'PTPM_ENROL_WORKFLOW';
export const PTPM_CHANGE_WORKFLOW = 'PTPM_CHANGE_WORKFLOW';
export const PTPM_STOP_WORKFLOW = 'PTPM_STOP_WORKFLOW';

export type PtpmWorkflow =
  | typeof PTPM_ENROL_WORKFLOW
  | typeof PTPM_CHANGE_WORKFLOW
  | typeof PTPM_STOP_WORKFLOW;

export interface PtpmWorkflowState extends ContributionChoice {
  readonly workflowType: PtpmWorkflow;
  /**
   * Absent until a workflow has begun.
   */
  readonly opened?: PtpmEnrolmentRouteProps;
}

export const ptpmEnrolmentOverviewRequest = new RequestReducer<PtpmEnrolmentOverview>(
  'PTPM_ENROLMENT_OVERVIEW',
);
export const ptpmSubmissionRequest = new RequestReducer<boolean>('PTPM_SUBMIT_CONTRIBUTIONS');

/**
 * Every field of the choice has to be listed, even keepAtMaximum as undefined. Beginning merges
 * this object over the old state, and a key left out would let the former answer survive.
 * Undefined also differs from false, which is an answer.
 */
const initialPtpmState: PtpmWorkflowState = {
  workflowType: PTPM_ENROL_WORKFLOW,
  contributionType: 'CURRENCY',
  contributionAmount: ZERO_MONEY,
  keepAtMaximum: undefined,
};

/** Begins with nothing of what was chosen before. */
export const beginPtpmWorkflow = (opened: PtpmEnrolmentRouteProps) =>
  ({
    type: 'SET_PTPM_WORKFLOW',
    workflow: { ...initialPtpmState, workflowType: opened.workflow, opened },
  }) as const;

/**
 * Takes a part of the choice, so answering about the maximum leaves the amount alone.
 */
export const choosePtpmContribution = (workflow: Partial<ContributionChoice>) =>
  ({ type: 'SET_PTPM_CONTRIBUTION', workflow }) as const;

const ptpmReducer = (
  state: PtpmWorkflowState = initialPtpmState,
  action: ReturnType<typeof beginPtpmWorkflow | typeof choosePtpmContribution>,
): PtpmWorkflowState => {
  switch (action.type) {
    case 'SET_PTPM_WORKFLOW':
    case 'SET_PTPM_CONTRIBUTION':
      return { ...state, ...action.workflow };
    // Returning the same object tells Redux that nothing changed.
    default:
      return state;
  }
};

export const ptpmSliceReducer = combineReducers({
  rawData: combineReducers({
    startEnrolment: ptpmEnrolmentOverviewRequest.getReducer(),
    submitContributions: ptpmSubmissionRequest.getReducer(),
    events: offeringEventsRequest.getReducer(),
  }),
  workflow: ptpmReducer,
});
