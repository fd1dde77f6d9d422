import type { AppAction } from '../../core/store/types';
import { getNextStep, getPriorStep, isRunningCall } from './steps';
import {
  FAILURE,
  nextRpcState,
  REQUEST,
  SUCCESS,
  type TxRpcAction,
  type TxRpcState,
} from './txRpcState';
import {
  initialTxWorkflowState,
  type TxWorkflowState,
  type WorkflowRecord,
} from './txWorkflowState';

/** What only moves and calls change. */
type RunState = Pick<WorkflowRecord, 'currentStep' | 'awaitedCall' | 'isLeaving' | 'isPerhapsDone'>;

const notBegun: RunState = {
  currentStep: null,
  awaitedCall: null,
  isLeaving: false,
  isPerhapsDone: false,
};

type SetterName = `SET_${string}` | `SELECT_${string}`;

type CallField<RawData> = {
  [Field in keyof RawData]: RawData[Field] extends TxRpcState ? Field : never;
}[keyof RawData];

export interface WorkflowCall<RawData> {
  /** The field of the record that keeps the answer. */
  readonly record: CallField<RawData>;
  /** What its actions are called, where that is not the name of the step. */
  readonly actionName?: `RPC_${string}`;
  /** What the record takes over from a good answer, such as the only choice that there is. */
  readonly takeOver?: (rawData: RawData) => RawData;
}

/** The field that a choice replaces, or how it changes the record. */
type Setter<RawData> = keyof RawData | ((rawData: RawData, ...values: never[]) => RawData);

type SettersOf<RawData> = Readonly<Record<SetterName, Setter<RawData>>>;

type ValuesOf<RawData, OneSetter> = OneSetter extends keyof RawData
  ? [value: RawData[OneSetter]]
  : OneSetter extends (rawData: never, ...values: infer Values) => unknown
    ? Values
    : never;

interface StartAction<Start> extends AppAction {
  readonly start: Start;
  readonly employeePK: string;
}

export interface SetAction extends AppAction {
  readonly values: readonly unknown[];
}

interface WorkflowDescription<
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
  Setters,
> {
  /** What the types of its actions begin with, as "WITHDRAWAL_". */
  readonly prefix: `${string}_`;
  /** The record at the start: what the screen was opened with, and choices that nobody made yet. */
  readonly begin: (start: Start, employeePK: string) => Omit<RawData, keyof RunState>;
  /** The steps as far as they are known, made anew at each use. */
  readonly getKnownSteps: (rawData: RawData) => readonly Step[];
  readonly calls: Readonly<Record<Call, WorkflowCall<RawData>>>;
  readonly setters: Setters;
  /** What becomes of the record when the participant leaves a page, on or back. */
  readonly leavings?: { readonly [Page in Step]?: (rawData: RawData) => RawData };
}

const hasField =
  <Action extends AppAction>(field: keyof Action) =>
  (action: AppAction): action is Action =>
    field in action;

const isCallAction = hasField<TxRpcAction>('rpcActionType');
const isSetAction = hasField<SetAction>('values');

/** The store's side of a guided transaction: reducer and actions, made out of its description. */
export const createWorkflowSlice = <
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
  const Setters extends SettersOf<RawData>,
>({
  prefix,
  begin,
  getKnownSteps,
  calls,
  setters,
  leavings = {},
}: WorkflowDescription<Start, RawData, Step, Call, Setters>) => {
  const isStartAction = hasField<StartAction<Start>>('start');
  const callActionType = (call: Call): string => prefix + (calls[call].actionName ?? call);
  const callNames = Object.keys(calls) as Call[];

  const afterCall = (rawData: RawData, action: TxRpcAction): RawData => {
    const call = callNames.find(name => callActionType(name) === action.type);
    if (!call) {
      return rawData;
    }
    const { record, takeOver } = calls[call];
    if (action.rpcActionType === REQUEST) {
      const run: RunState = { currentStep: call, awaitedCall: action.callId };
      return { ...rawData, ...run, [record]: nextRpcState(action) };
    }
    if (rawData.awaitedCall !== action.callId) {
      return rawData;
    }
    const answered = { ...rawData, [record]: nextRpcState(action) };
    if (action.rpcActionType === FAILURE && action.isOutcomeUnknown) {
      return { ...answered, isPerhapsDone: true };
    }
    const step: string = call;
    // Whatever the answer to a submission lacks, it was a success.
    if (action.rpcActionType !== SUCCESS || step === 'RPC_SUBMIT') {
      return answered;
    }
    try {
      const taken = takeOver?.(answered) ?? answered;
      // Fails where the answer lacks what the way on depends on.
      getKnownSteps(taken);
      return taken;
    } catch (failure) {
      const errorText = failure instanceof Error ? failure.message : '';
      return {
        ...rawData,
        [record]: nextRpcState({ ...action, rpcActionType: FAILURE, errorText }),
      };
    }
  };

  const afterChoice = (rawData: RawData, { type, values }: SetAction): RawData => {
    const setter = setters[type.slice(prefix.length) as SetterName];
    if (typeof setter === 'function') {
      return setter(rawData, ...(values as readonly never[]));
    }
    return setter === undefined ? rawData : { ...rawData, [setter]: values[0] };
  };

  const moveTo = (rawData: RawData, step: string | null): RawData => ({
    ...rawData,
    currentStep: step ?? rawData.currentStep,
    awaitedCall: null,
  });

  const leavePage = (rawData: RawData): RawData => {
    const page = getKnownSteps(rawData).find(step => step === rawData.currentStep);
    return (page && leavings[page]?.(rawData)) ?? rawData;
  };

  const moveBack = (rawData: RawData): RawData =>
    moveTo(rawData, getPriorStep(getKnownSteps(rawData), rawData.currentStep));

  const change = (rawData: RawData, action: AppAction): RawData => {
    if (isCallAction(action)) {
      return afterCall(rawData, action);
    }
    if (isSetAction(action)) {
      return afterChoice(rawData, action);
    }
    switch (action.type) {
      case `${prefix}LEAVE_PAGE`:
        return leavePage(rawData);
      case `${prefix}STOP`:
        return { ...rawData, awaitedCall: null };
      case `${prefix}BEGIN_TO_LEAVE`:
        return { ...rawData, isLeaving: true };
      case `${prefix}STAY`:
        return { ...rawData, isLeaving: false };
      case `${prefix}MOVE_TO_NEXT_STEP`:
        return moveTo(rawData, getNextStep(getKnownSteps(rawData), rawData.currentStep));
      case `${prefix}MOVE_TO_PRIOR_STEP`:
        return { ...moveBack(rawData), disclaimerChecked: false };
      case `${prefix}MOVE_TO_PRIOR_STEP_DUE_TO_PASSWORD_FAILURE`:
        return moveBack(rawData);
      default:
        return rawData;
    }
  };

  const reducer = (
    state: TxWorkflowState<RawData> = initialTxWorkflowState,
    action: AppAction,
  ): TxWorkflowState<RawData> => {
    if (!action.type.startsWith(prefix)) {
      return state;
    }
    if (action.type === `${prefix}START` && isStartAction(action)) {
      const rawData = { ...begin(action.start, action.employeePK), ...notBegun } as RawData;
      const [firstStep = null] = getKnownSteps(rawData);
      // A call becomes the step once it is sent.
      const currentStep = firstStep && isRunningCall(firstStep) ? null : firstStep;
      return { rawData: { ...rawData, currentStep }, inFlight: true };
    }
    if (action.type === `${prefix}END`) {
      return initialTxWorkflowState;
    }
    return state.rawData ? { ...state, rawData: change(state.rawData, action) } : state;
  };

  const action = (name: string) => (): AppAction => ({ type: prefix + name });

  return {
    prefix,
    calls,
    getKnownSteps,
    callActionType,
    reducer,
    /** Puts a choice of the participant into the record. */
    set: <Name extends keyof Setters & string>(
      name: Name,
      ...values: ValuesOf<RawData, Setters[Name]>
    ): SetAction => ({ type: prefix + name, values }),
    begin: (start: Start, employeePK: string): StartAction<Start> => ({
      type: `${prefix}START`,
      start,
      employeePK,
    }),
    end: action('END'),
    leavePage: action('LEAVE_PAGE'),
    /** Whatever is on its way will change nothing any more. */
    stop: action('STOP'),
    beginToLeave: action('BEGIN_TO_LEAVE'),
    stay: action('STAY'),
    moveToNextStep: action('MOVE_TO_NEXT_STEP'),
    moveToPriorStep: action('MOVE_TO_PRIOR_STEP'),
    moveToPriorStepDueToPasswordFailure: action('MOVE_TO_PRIOR_STEP_DUE_TO_PASSWORD_FAILURE'),
  };
};

/** What runs a guided transaction needs to know of its slice. */
export type WorkflowSlice<
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
> = Omit<
  ReturnType<typeof createWorkflowSlice<Start, RawData, Step, Call, SettersOf<RawData>>>,
  'set'
>;
