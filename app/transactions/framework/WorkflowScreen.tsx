import { useEffect } from 'react';

import { isCompleteState } from '../../core/analytics/steps';
import {
  exitFromTransactionWorkflow,
  type NavigationHandle,
} from '../../core/navigation/navigation';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvOuterMultiStepView } from '../../ui/pages/OvOuterMultiStepView';
import { useWayOut, type WayOut } from '../../ui/navigation/useWayOut';
import { getProgressPercentage, isBackEnabled, isNextEnabled } from './steps';
import type { WorkflowRecord } from './txWorkflowState';
import { useWorkflow, type WorkflowRules } from './useWorkflow';
import type { Workflow } from './workflow';
import { WorkflowPage, type WorkflowPages, WorkflowSpinner } from './WorkflowPage';

type WorkflowScreenProps<
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
> = WorkflowRules<RawData> & {
  readonly navigation: NavigationHandle;
  readonly workflow: Workflow<Start, RawData, Step, Call>;
  /** What the run begins with. */
  readonly start: Start;
  readonly pages: WorkflowPages<RawData, Step>;
  /** Said of a success also when its page cannot be drawn. */
  readonly completeHeader: string;
  readonly getProgress?: (steps: readonly string[], step: string | null) => number;
  /** False when the pages bring their own buttons in place of the bar below. */
  readonly hasStepBar?: boolean;
};

/** Once sent, a transaction cannot be cancelled any more: its outcome is waited for. */
const wayOutAt = (step: string | null): WayOut => {
  if (step === 'RPC_SUBMIT') {
    return 'CLOSED';
  }
  return step === null || isCompleteState(step) ? 'OPEN' : 'ASK';
};

/** Web views scroll by themselves. */
const isScrollable = (step: string): boolean => step !== 'STEP_DIRECTION_FORM';

/** The screen of any guided transaction. */
export const WorkflowScreen = <
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
>({
  navigation,
  workflow,
  start,
  pages,
  completeHeader,
  getProgress = getProgressPercentage,
  hasStepBar = true,
  ...rules
}: WorkflowScreenProps<Start, RawData, Step, Call>) => {
  const { rawData, ...operations } = useWorkflow(workflow, start, rules);
  const { handleNext, handleBack } = operations;
  const step = rawData?.currentStep ?? null;

  const wayOut = wayOutAt(step);
  useWayOut(navigation, wayOut);
  const showCancelButton = wayOut === 'ASK' || step === null;
  useEffect(() => navigation.setParams({ showCancelButton }), [navigation, showCancelButton]);

  if (!rawData || step === null) {
    return <WorkflowSpinner />;
  }

  const page = (
    <WorkflowPage
      {...operations}
      completeHeader={completeHeader}
      exitWorkflow={() => exitFromTransactionWorkflow(navigation)}
      getRefusal={workflow.getRefusal}
      hasStepBar={hasStepBar}
      pages={pages}
      rawData={rawData}
      step={step}
    />
  );
  if (!hasStepBar || isCompleteState(step)) {
    return page;
  }
  if (step === 'RPC_SUBMIT') {
    return <OvOuterScrollView>{page}</OvOuterScrollView>;
  }
  const steps = workflow.getKnownSteps(rawData);
  return (
    <OvOuterMultiStepView
      backEnabled={isBackEnabled(steps, step)}
      backFn={handleBack}
      isScrollable={isScrollable(step)}
      // Every page starts at its top.
      key={step}
      nextEnabled={isNextEnabled(steps, step)}
      nextFn={handleNext}
      progress={getProgress(steps, step)}
    >
      {page}
    </OvOuterMultiStepView>
  );
};
