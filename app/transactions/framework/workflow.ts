import type { WatchedWorkflow } from '../../core/analytics/analyticsMiddleware';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { AppThunk, RootState } from '../../core/store/types';
import { doubt } from '../../core/store/unknownOutcomes';
import { loadUnseen } from '../../core/store/unseenLoads';
import { getNextStep, getPriorStep, isReview } from './steps';
import { askService, txRpcGenericActionCreator } from './txRpcCall';
import {
  type FailedCall,
  passwordFailureIn,
  SUCCESS,
  UNPROCESSABLE_ENTITY,
  type PasswordFailure,
  type TxRpcAction,
  type TxRpcState,
} from './txRpcState';
import type { TxWorkflowState, WorkflowRecord } from './txWorkflowState';
import type { WorkflowSlice } from './workflowSlice';

const SUBMISSION = 'RPC_SUBMIT';

interface WorkflowWork<RawData, Call extends string> {
  readonly select: (state: RootState) => TxWorkflowState<RawData>;
  /** What each call asks, out of the record as it was before the call. */
  readonly requests: Readonly<
    Record<
      Call,
      (
        launchData: OvPtpLaunchData,
        rawData: RawData,
        password: string | null,
        /** Of a submission: whether an earlier one may have gone through. */
        isInDoubt?: boolean,
      ) => Promise<Response>
    >
  >;
  /**
   * Loads afresh what a submission changes. After a refusal of any call, too: the participant may have
   * come too late, and the app would go on offering it.
   */
  readonly loadAfterwards: AppThunk;
  /**
   * True where all was chosen before the last call: with nothing left to ask, its answer leads straight
   * on to the submission.
   */
  readonly submitsAfterCall?: boolean;
  /** What the reports of its steps call it; without a name nothing is reported. */
  readonly transactionType?: (rawData: RawData) => string;
}

/** The work of a guided transaction: its calls, one after the other, and what follows from each. */
export const createWorkflow = <
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
>(
  slice: WorkflowSlice<Start, RawData, Step, Call>,
  {
    select,
    requests,
    loadAfterwards,
    submitsAfterCall = false,
    transactionType,
  }: WorkflowWork<RawData, Call>,
) => {
  const selectRawData = (state: RootState) => select(state).rawData;

  /** This kind of transaction, in the account in view. */
  const kindIn = ({ ptp }: RootState): string => slice.prefix + ptp.employeePK;

  /** Whether one may have gone through in this session without an answer. */
  const selectIsInDoubt = (state: RootState) => state.doubts.includes(kindIn(state));

  const isCall = (step: string | null | undefined): step is Call =>
    typeof step === 'string' && Object.hasOwn(requests, step);

  const callState = (rawData: RawData, call: Call): TxRpcState =>
    // `record` names only fields that hold the state of a call.
    rawData[slice.calls[call].record] as TxRpcState;

  /** Whether the answer to a call has led to the submission, with nothing left to ask. */
  const isReadyToSubmit = (rawData: RawData): boolean => {
    const { currentStep } = rawData;
    return (
      submitsAfterCall &&
      isCall(currentStep) &&
      !callState(rawData, currentStep).isLoading &&
      getNextStep<string>(slice.getKnownSteps(rawData), currentStep) === SUBMISSION
    );
  };

  /** Runs the call, takes the step after it, and runs what waits there if that is a call too. */
  const runCall =
    (call: Call): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { launchData } = getState().launch;
      const rawData = selectRawData(getState());
      if (!launchData || !rawData) {
        return;
      }
      const { callId, isRefusal } = await txRpcGenericActionCreator(dispatch, {
        actionType: slice.callActionType(call),
        request: () => requests[call](launchData, rawData, null),
      });
      if (isRefusal) {
        // Nothing was decided yet, so all pages stay as they are until they know better.
        loadUnseen(() => dispatch(loadAfterwards));
      }
      const answered = selectRawData(getState());
      if (answered?.awaitedCall !== callId) {
        return;
      }
      if (isReadyToSubmit(answered)) {
        await dispatch(submit());
        return;
      }
      dispatch(slice.moveToNextStep());
      const next = selectRawData(getState())?.currentStep;
      if (next !== call && next !== SUBMISSION && isCall(next)) {
        void dispatch(runCall(next));
      }
    };

  const runFirstCall: AppThunk<Promise<void>> = async (dispatch, getState) => {
    const rawData = selectRawData(getState());
    const [firstStep] = rawData ? slice.getKnownSteps(rawData) : [];
    if (isCall(firstStep)) {
      await dispatch(runCall(firstStep));
    }
  };

  /**
   * Takes over what a call brings by now, if it is something else, while the participant stays on the page.
   * What they have entered there stays as long as the offer does.
   */
  const askAgain =
    (call: Call): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { launchData } = getState().launch;
      const before = selectRawData(getState());
      if (!launchData || !before) {
        return;
      }
      const shown = callState(before, call);
      const outcome = await askService({ request: () => requests[call](launchData, before, null) });
      const current = selectRawData(getState());
      if (
        outcome.rpcActionType !== SUCCESS ||
        JSON.stringify(outcome.payload) === JSON.stringify(shown.payload) ||
        current?.currentStep !== before.currentStep ||
        callState(current, call) !== shown
      ) {
        return;
      }
      dispatch<TxRpcAction>({ type: slice.callActionType(call), callId: null, ...outcome });
      const taken = selectRawData(getState());
      if (taken && !slice.getKnownSteps(taken).some(step => step === taken.currentStep)) {
        // The page has nothing to offer any more: the way goes on from the call.
        void dispatch(runCall(call));
      }
    };

  /**
   * On the first page the participant sees what there is by now. Beneath a later one nothing changes: it
   * builds on what was chosen before, and what is gone by then the service refuses. Nor does it beneath a
   * review, even if that comes first: it is agreed to as it stands.
   */
  const lookAgain = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const rawData = selectRawData(getState());
    const steps: readonly string[] = rawData ? slice.getKnownSteps(rawData) : [];
    const place = steps.findIndex(step => step.startsWith('STEP'));
    const firstPage = steps[place];
    if (!firstPage || isReview(firstPage)) {
      return;
    }
    // One after the other: each asks about what the one before still has.
    for (const call of steps.slice(0, place).filter(isCall)) {
      if (selectRawData(getState())?.currentStep === firstPage) {
        await dispatch(askAgain(call));
      }
    }
  };

  /** Sends what the participant has confirmed. A refused password is told to the given function. */
  const submit =
    (
      password: string | null = null,
      onPasswordFailure?: (failure: PasswordFailure) => void,
    ): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { launchData } = getState().launch;
      const rawData = selectRawData(getState());
      // Whoever is asked whether to leave answers first.
      const isReady =
        rawData &&
        !rawData.isLeaving &&
        getNextStep<string>(slice.getKnownSteps(rawData), rawData.currentStep) === SUBMISSION;
      if (!launchData || !isReady || !isCall(SUBMISSION)) {
        return;
      }
      const outcome = await txRpcGenericActionCreator(dispatch, {
        actionType: slice.callActionType(SUBMISSION),
        request: () =>
          requests[SUBMISSION](launchData, rawData, password, selectIsInDoubt(getState())),
        isSubmission: true,
      });
      const isStillShown = selectRawData(getState())?.awaitedCall === outcome.callId;
      const passwordFailure =
        outcome.rpcActionType === UNPROCESSABLE_ENTITY
          ? passwordFailureIn(outcome.payload)
          : undefined;
      if (isStillShown && onPasswordFailure && passwordFailure) {
        dispatch(slice.moveToPriorStepDueToPasswordFailure());
        onPasswordFailure(passwordFailure);
        return;
      }
      if (isStillShown) {
        dispatch(slice.moveToNextStep());
      }
      if (outcome.isOutcomeUnknown) {
        dispatch(doubt(loadAfterwards, kindIn(getState())));
      } else if (outcome.rpcActionType === SUCCESS || outcome.isRefusal) {
        dispatch(loadAfterwards);
      }
    };

  /** What has become of the call that has led to this step, where it tells of an error. */
  const getFailedCall = (rawData: RawData, step: string): FailedCall | null => {
    const call = step.replace(/(_VALIDATION)?_ERROR$/, '');
    if (!isCall(call)) {
      return null;
    }
    const { unprocessablePayload } = callState(rawData, call);
    return { unprocessablePayload, isOutcomeUnknown: !!rawData.isPerhapsDone };
  };

  /**
   * To the page before. Where nobody knows what has come of a submission, to the first one: it asks anew
   * what there is, and keeps what was chosen. The page before would send the same again. After a refusal,
   * too, the first page tells what there is by now.
   */
  const goBack = (): AppThunk => (dispatch, getState) => {
    const rawData = selectRawData(getState());
    dispatch(slice.moveToPriorStep());
    if (rawData?.currentStep && getFailedCall(rawData, rawData.currentStep)?.isOutcomeUnknown) {
      void dispatch(runFirstCall);
    } else if (getState().doubts.length === 0) {
      // In doubt, every page does so itself.
      void dispatch(lookAgain());
    }
  };

  /** For who was asked whether to leave, and does not. */
  const stay = (): AppThunk => (dispatch, getState) => {
    dispatch(slice.stay());
    const rawData = selectRawData(getState());
    if (rawData && isReadyToSubmit(rawData)) {
      void dispatch(submit());
    }
  };

  const watched: WatchedWorkflow = {
    prefix: slice.prefix,
    getStepMove: (state, isForward) => {
      const rawData = selectRawData(state);
      if (!rawData || !transactionType) {
        return null;
      }
      const { currentStep } = rawData;
      const steps = slice.getKnownSteps(rawData);
      const targetStep = (isForward ? getNextStep : getPriorStep)(steps, currentStep);
      return { transactionType: transactionType(rawData), currentStep, targetStep };
    },
  };

  /** Begins a run, in place of any earlier one, with its first call. */
  const start =
    (values: Start): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      dispatch(slice.begin(values, getState().ptp.employeePK));
      await dispatch(runFirstCall);
    };

  return {
    ...slice,
    selectRawData,
    selectIsInDoubt,
    isCall,
    getFailedCall,
    start,
    askAgain,
    lookAgain,
    runCall,
    submit,
    goBack,
    stay,
    watched,
  };
};

export type Workflow<
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
> = ReturnType<typeof createWorkflow<Start, RawData, Step, Call>>;
