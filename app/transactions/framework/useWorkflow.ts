import { useEffect, useEffectEvent, useState } from 'react';

import {
  analyticsTrackDetailedEvent,
  analyticsTrackEvent,
  CATEGORY_TRANSACTIONS,
} from '../../core/analytics/analytics';
import { isCompleteState, sanitizeStepName } from '../../core/analytics/steps';
import { isViewSeen, viewHasChanged } from '../../core/navigation/tapsAndDialogs';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppThunk, RootState } from '../../core/store/types';
import type { Maybe } from '../../core/values/valueTests';
import {
  handlePasswordFailure,
  showFinalConfirmationPrompt,
} from './confirmation/finalConfirmation';
import type { PageErrors } from './pageErrors';
import { getNextStep, isNextEnabled } from './steps';
import type { PasswordFailure } from './txRpcState';
import type { WorkflowRecord } from './txWorkflowState';
import { usePageErrors } from './usePageErrors';
import type { Workflow } from './workflow';
import type { SetAction } from './workflowSlice';

export interface WorkflowRules<RawData, Step extends string> {
  /** What keeps the participant on a page. */
  readonly validateStep?: (step: Step, rawData: RawData) => PageErrors;
  /** Without one, Next submits at once. */
  readonly confirmation?: {
    /** The password that the company asks for. */
    readonly passwordType: (rawData: RawData) => Maybe<string>;
    readonly needsPassword?: (rawData: RawData) => boolean;
  };
  /** The reports' name of it, as in "Release Started". */
  readonly eventName?: string;
}

/**
 * Begins a run when its first screen opens, and ends it when that goes. Without `start` the screen is a
 * later one of the run.
 */
export const useWorkflowRun = <
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
>(
  workflow: Workflow<Start, RawData, Step, Call>,
  start: Start | undefined,
  eventName?: string,
): void => {
  const dispatch = useAppDispatch();
  const begin = useEffectEvent(() => {
    if (start === undefined) {
      return;
    }
    if (eventName) {
      analyticsTrackEvent(CATEGORY_TRANSACTIONS, `${eventName} Started`);
    }
    void dispatch(workflow.start(start));
  });
  const leave: AppThunk = (_dispatch, getState) => {
    const leftAt = sanitizeStepName(workflow.selectRawData(getState())?.currentStep);
    if (eventName && leftAt && !isCompleteState(leftAt)) {
      analyticsTrackDetailedEvent(CATEGORY_TRANSACTIONS, `${eventName} Abandoned`, leftAt);
    }
    dispatch(workflow.end());
  };
  const end = useEffectEvent(() => {
    if (start !== undefined) {
      dispatch(leave);
    }
  });
  useEffect(() => {
    begin();
    return () => end();
  }, []);
};

/** Leads on and back through the pages of a run. */
export const useWorkflow = <
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
>(
  workflow: Workflow<Start, RawData, Step, Call>,
  start: Start | undefined,
  { validateStep = () => [], confirmation, eventName }: WorkflowRules<RawData, Step>,
) => {
  useWorkflowRun(workflow, start, eventName);
  const dispatch = useAppDispatch();
  const rawData = useAppSelector(workflow.selectRawData);
  const step = rawData?.currentStep;
  const validate = (record: RawData | null): PageErrors => {
    const page = record && workflow.getKnownSteps(record).find(known => known === step);
    return page ? validateStep(page, record) : [];
  };
  const { errors, isErrorFocused, forgetErrors, refuse, update } = usePageErrors(step, () =>
    validate(rawData),
  );
  const [isUndrawable, setIsUndrawable] = useState(false);
  useEffect(viewHasChanged, [step]);

  const confirmAndSubmit: AppThunk = (_dispatch, getState) => {
    const { launchData } = getState().launch;
    const current = workflow.selectRawData(getState());
    if (!current || !launchData) {
      return;
    }
    if (!confirmation) {
      // The door shuts with the next drawing, and Cancel may be pressed before.
      viewHasChanged();
      void dispatch(workflow.submit());
      return;
    }
    const { needsPassword = () => true } = confirmation;
    const passwordType = confirmation.passwordType(current);
    const submit = (password: string | null): void => {
      const onPasswordFailure = (failure: PasswordFailure) =>
        handlePasswordFailure(passwordType, submit, failure);
      void dispatch(workflow.submit(password, onPasswordFailure));
    };
    showFinalConfirmationPrompt(launchData, needsPassword(current) ? passwordType : 'NONE', submit);
  };

  /** As it is now: a second tap may come before the next page is drawn. */
  const recordOfPage = (state: RootState) => {
    const current = workflow.selectRawData(state);
    return current?.currentStep === step ? current : null;
  };

  /** The record, for who has seen the page and leaves it. */
  const recordToLeave = (state: RootState) => (isViewSeen() ? recordOfPage(state) : null);

  /** What was chosen on a page that has just been left would take away the step that has followed. */
  const choose =
    (action: SetAction): AppThunk =>
    (_dispatch, getState) => {
      if (recordOfPage(getState())) {
        dispatch(action);
      }
    };

  const goOn: AppThunk = (_dispatch, getState) => {
    const current = recordToLeave(getState());
    // What could not be shown has not been agreed to.
    if (!current || !step || isUndrawable) {
      return;
    }
    const found = validate(current);
    if (found.length > 0) {
      refuse(found);
      return;
    }
    // Who goes on is not asked any more whether to leave, even if the phone took the question away.
    dispatch(workflow.stay());
    const next: string | null = getNextStep(workflow.getKnownSteps(current), step);
    if (next === 'RPC_SUBMIT') {
      dispatch(confirmAndSubmit);
      return;
    }
    dispatch(workflow.leavePage());
    if (workflow.isCall(next)) {
      void dispatch(workflow.runCall(next));
    } else if (next) {
      dispatch(workflow.moveToNextStep());
    }
  };

  const goBack: AppThunk = (_dispatch, getState) => {
    if (recordToLeave(getState())) {
      forgetErrors();
      dispatch(workflow.leavePage());
      dispatch(workflow.goBack());
    }
  };

  const check: AppThunk = (_dispatch, getState) => {
    const current = recordOfPage(getState());
    if (current) {
      update(validate(current));
    }
  };

  const steps = rawData ? workflow.getKnownSteps(rawData) : [];
  return {
    rawData,
    steps,
    canGoOn: isNextEnabled(steps, step ?? null) && !isUndrawable,
    setIsUndrawable,
    errors,
    isErrorFocused,
    checkPage: () => dispatch(check),
    change: (action: SetAction) => dispatch(choose(action)),
    leaving: {
      onAsk: () => {
        dispatch(workflow.beginToLeave());
      },
      onNo: () => dispatch(workflow.stay()),
      onYes: () => {
        dispatch(workflow.stop());
      },
    },
    handleNext: () => dispatch(goOn),
    handleBack: () => dispatch(goBack),
    lookAgain: () => void dispatch(workflow.lookAgain()),
  };
};
