import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';
import { ZERO_MONEY, type JsonMoney } from '../core/values/money';
import {
  offeringEventsReducer,
  type OfferingEventsState,
} from '../portfolio/savings-plans/offeringEventsSlice';

export const PTPM_ENROL_WORKFLOW = 'PTPM_ENROL_WORKFLOW';
export const PTPM_CHANGE_WORKFLOW = 'PTPM_CHANGE_WORKFLOW';
export const PTPM_STOP_WORKFLOW = 'PTPM_STOP_WORKFLOW';

export type PtpmWorkflow =
  | typeof PTPM_ENROL_WORKFLOW
  | typeof PTPM_CHANGE_WORKFLOW
  | typeof PTPM_STOP_WORKFLOW;

interface PtpmWorkflowState {
  readonly workflowType: PtpmWorkflow;
  readonly savingsPlanId: number | undefined;
  readonly offeringSubscriptionId: number | undefined;
  readonly contributionType: 'CURRENCY' | 'PERCENT';
  readonly contributionAmount: JsonMoney | number;
  readonly keepAtMaximum: boolean;
  readonly currentTemplateId: string | undefined;
}

export interface PtpmState {
  readonly rawData: {
    readonly startEnrolment: RequestReducerState<unknown>;
    readonly submitContributions: RequestReducerState<unknown>;
    readonly events: OfferingEventsState;
  };
  readonly workflow: PtpmWorkflowState;
}

export const ptpmEnrolmentOverviewReducer = new RequestReducer('PTPM_ENROLMENT_OVERVIEW');
export const ptpmSubmitContributionsReducer = new RequestReducer('PTPM_SUBMIT_CONTRIBUTIONS');

export const initialPtpmState: PtpmWorkflowState = {
  workflowType: PTPM_ENROL_WORKFLOW,
  savingsPlanId: undefined,
  offeringSubscriptionId: undefined,
  contributionType: 'CURRENCY',
  contributionAmount: ZERO_MONEY,
  keepAtMaximum: false,
  currentTemplateId: undefined,
};

export const ptpmSliceReducer = combineSlices<PtpmState>({
  rawData: combineSlices<PtpmState['rawData']>({
    startEnrolment: ptpmEnrolmentOverviewReducer.getReducer(),
    submitContributions: ptpmSubmitContributionsReducer.getReducer(),
    events: offeringEventsReducer.getReducer(),
  }),
  workflow: (state = initialPtpmState) => state,
});
