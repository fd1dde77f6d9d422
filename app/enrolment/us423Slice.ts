import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';
import { ZERO_MONEY, type JsonMoney } from '../core/values/money';

export const US423_NQ_UNSPECIFIED_FLOW = 'UNSPECIFIED';
export const US423_NQ_ENROL_FLOW = 'ENROLLING';
export const US423_NQ_CHANGE_FLOW = 'CHANGING';
export const US423_NQ_RESUME_FLOW = 'RESUMING';
export const US423_NQ_PAUSE_FLOW = 'PAUSING';
export const US423_NQ_LEAVE_FLOW = 'LEAVING';

type Us423Flow =
  | typeof US423_NQ_UNSPECIFIED_FLOW
  | typeof US423_NQ_ENROL_FLOW
  | typeof US423_NQ_CHANGE_FLOW
  | typeof US423_NQ_RESUME_FLOW
  | typeof US423_NQ_PAUSE_FLOW
  | typeof US423_NQ_LEAVE_FLOW;

type CashAction = 'REFUND' | 'PURCHASE';

interface Us423WorkflowState {
  readonly currentFlow: Us423Flow;
  readonly contributionType: 'CURRENCY' | 'PERCENT';
  readonly contributionAmount: JsonMoney | number;
  readonly keepAtMaximum: boolean;
  readonly currentTemplateId: string | undefined;
  readonly contributionStartType: 'IMMEDIATE' | 'NEXT_OFFERING' | undefined;
  readonly pauseCashAction: CashAction | undefined;
  readonly leaveCashAction: CashAction | undefined;
}

export interface Us423State {
  readonly rawData: {
    readonly startEnrolment: RequestReducerState<unknown>;
    readonly submitContributions: RequestReducerState<unknown>;
  };
  readonly workflow: Us423WorkflowState;
}

export const us423EnrolmentOverviewReducer = new RequestReducer('US423_ENROLMENT_OVERVIEW');
export const us423SubmitContributionsReducer = new RequestReducer('US423_SUBMIT_CONTRIBUTIONS');

export const initialUs423State: Us423WorkflowState = {
  currentFlow: US423_NQ_UNSPECIFIED_FLOW,
  contributionType: 'CURRENCY',
  contributionAmount: ZERO_MONEY,
  keepAtMaximum: false,
  currentTemplateId: undefined,
  contributionStartType: undefined,
  pauseCashAction: undefined,
  leaveCashAction: undefined,
};

export const setUs423Flow = (flow: Us423Flow) => ({ type: 'SET_US423_FLOW', flow }) as const;

export const resetUs423Flow = () => ({ type: 'RESET_US423_FLOW' }) as const;

export const us423Reducer = (
  state: Us423WorkflowState = initialUs423State,
  action: ReturnType<typeof setUs423Flow | typeof resetUs423Flow>,
): Us423WorkflowState => {
  switch (action.type) {
    case 'SET_US423_FLOW':
      return { ...state, currentFlow: action.flow };
    case 'RESET_US423_FLOW':
      return initialUs423State;
    default:
      return state;
  }
};

export const us423SliceReducer = combineSlices<Us423State>({
  rawData: combineSlices<Us423State['rawData']>({
    startEnrolment: us423EnrolmentOverviewReducer.getReducer(),
    submitContributions: us423SubmitContributionsReducer.getReducer(),
  }),
  workflow: us423Reducer,
});
