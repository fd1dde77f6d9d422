import { useEffect } from 'react';
import { View } from 'react-native';

import { isCompleteState } from '../../core/analytics/steps';
import {
  exitFromTransactionWorkflow,
  type NavigationHandle,
  popScreen,
} from '../../core/navigation/navigation';
import { strings } from '../../core/i18n/strings';
import { useAppSelector } from '../../core/store/hooks';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvOuterMultiStepView } from '../../ui/pages/OvOuterMultiStepView';
import { ScrolledNote } from '../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { PageTitle } from '../../ui/pages/PageTitle';
import { useLookInDoubt } from '../../ui/pages/useLookInDoubt';
import { useWayOut, type WayOut } from '../../ui/navigation/useWayOut';
import { getProgressPercentage, isBackEnabled, isReview, isRunningCall } from './steps';
import { TxStyles } from './TxStyles';
import type { WorkflowRecord } from './txWorkflowState';
import { useWorkflow, type WorkflowRules } from './useWorkflow';
import type { Workflow } from './workflow';
import {
  pageNameOf,
  type PagesByName,
  WorkflowPage,
  type WorkflowPages,
  WorkflowSpinner,
} from './WorkflowPage';

type WorkflowScreenProps<
  Start,
  RawData extends WorkflowRecord,
  Step extends string,
  Call extends `RPC_${string}`,
> = WorkflowRules<RawData, Step> & {
  readonly navigation: NavigationHandle;
  readonly workflow: Workflow<Start, RawData, Step, Call>;
  /** What the run begins with; left out where the screen beneath has begun it. */
  readonly start?: Start;
  readonly pages: WorkflowPages<RawData, Step>;
  readonly footers?: PagesByName<RawData>;
  /** Said of a success also when its page cannot be drawn. */
  readonly completeHeader: string;
  readonly getProgress?: (steps: readonly string[], step: string | null) => number;
  /** False when the pages bring their own buttons in place of the bar below. */
  readonly hasStepBar?: boolean;
  /**
   * False where "Cancel" would be taken for cancelling something else. The way back then does what Go
   * Back does.
   */
  readonly hasCancel?: boolean;
  /**
   * True for what cannot be done again once it has gone through. Where nobody knows whether it has, the way
   * back leads out, to where it stands.
   */
  readonly isDoneOnce?: boolean;
};

/** Web views scroll by themselves. */
const isScrollable = (step: string): boolean => step !== 'STEP_DIRECTION_FORM';

const LookInDoubt = ({ load }: { readonly load: () => void }) => {
  useLookInDoubt(load);
  return null;
};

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
  footers = {},
  completeHeader,
  getProgress = getProgressPercentage,
  hasStepBar = true,
  hasCancel = true,
  isDoneOnce = false,
  ...rules
}: WorkflowScreenProps<Start, RawData, Step, Call>) => {
  const { rawData, steps, canGoOn, setIsUndrawable, leaving, ...operations } = useWorkflow(
    workflow,
    start,
    rules,
  );
  const isInDoubt = useAppSelector(workflow.selectIsInDoubt);
  const step = rawData?.currentStep ?? null;

  const isLaterScreen = start === undefined;
  const leadsToScreenBeneath = isLaterScreen && step === steps[0];
  // After an outage the way back begins with the first call once more, and keeps what was entered.
  const canTryAgain = hasStepBar && rawData?.isPerhapsDone && step?.endsWith('ERROR');
  const canGoBack = isBackEnabled(steps, step) || canTryAgain === true;

  const wayOut = (): WayOut => {
    if (step === null || leadsToScreenBeneath) {
      return 'OPEN';
    }
    // Once sent, a transaction cannot be cancelled any more: its outcome is waited for.
    if (step === 'RPC_SUBMIT') {
      return 'CLOSED';
    }
    // Nobody can take back what may have gone through.
    const isPerhapsDone = hasCancel && rawData?.isPerhapsDone;
    if (isCompleteState(step) || isPerhapsDone || (step.endsWith('ERROR') && !canGoBack)) {
      return isLaterScreen ? 'OUT' : 'OPEN';
    }
    if (hasCancel) {
      return 'ASK';
    }
    return canGoBack ? operations.handleBack : 'OPEN';
  };
  useWayOut(navigation, wayOut(), leaving);
  // Where the pages bring a way out of their own, there is none while the service is waited for.
  const isWaiting = step === null || isRunningCall(step);
  const showCancelButton =
    (hasCancel || isWaiting) && step !== 'RPC_SUBMIT' && !isCompleteState(step ?? '');
  useEffect(() => navigation.setParams({ showCancelButton }), [navigation, showCancelButton]);

  if (!rawData || step === null) {
    return <WorkflowSpinner />;
  }

  const exitWorkflow = () => exitFromTransactionWorkflow(navigation);
  // Back from the first page, or from a start that failed, is out.
  const leaveFirstPage = leadsToScreenBeneath ? () => popScreen(navigation) : exitWorkflow;
  const leadsOut = isDoneOnce && workflow.getFailedCall(rawData, step)?.isOutcomeUnknown;
  const pageProps = {
    ...operations,
    exitWorkflow,
    handleBack: canGoBack && !leadsOut ? operations.handleBack : leaveFirstPage,
    rawData,
    step,
  };
  // Whoever has not looked would do the same a second time, so this stands first.
  const reminder = isReview(step) && isInDoubt && (
    <View style={TxStyles.infoMessage}>
      <PageTitle style={TxStyles.infoMessageText}>
        {strings.txWorkflow_outcomeUnknown_earlier}
      </PageTitle>
    </View>
  );
  const page = (
    <>
      <LookInDoubt key={step} load={operations.lookAgain} />
      <WorkflowPage
        {...pageProps}
        completeHeader={completeHeader}
        getFailedCall={workflow.getFailedCall}
        isInDoubt={isInDoubt}
        hasStepBar={hasStepBar}
        setIsUndrawable={setIsUndrawable}
        pages={pages}
      />
    </>
  );
  if (!hasStepBar || isCompleteState(step)) {
    return <ScrolledNote value={reminder}>{page}</ScrolledNote>;
  }
  if (step === 'RPC_SUBMIT') {
    return <OvOuterScrollView>{page}</OvOuterScrollView>;
  }
  const Footer = footers[pageNameOf(step)];
  return (
    <OvOuterMultiStepView
      backEnabled={canGoBack || leadsToScreenBeneath}
      backFn={pageProps.handleBack}
      footer={Footer && <Footer {...pageProps} />}
      isScrollable={isScrollable(step)}
      // Every page starts at its top.
      key={step}
      nextEnabled={canGoOn}
      nextFn={pageProps.handleNext}
      progress={getProgress(steps, step)}
    >
      {reminder}
      {page}
    </OvOuterMultiStepView>
  );
};
