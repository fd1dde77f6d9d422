import { useEffect, useEffectEvent, type ComponentType, type ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { isCompleteState, sanitizeStepName } from '../../core/analytics/steps';
import { type StringCatalogueTable, strings } from '../../core/i18n/strings';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { UnseenPageTitle } from '../../ui/pages/PageTitle';
import { TxCompleteComponent } from './pages/TxCompleteComponent';
import {
  TxErrorPageComponent,
  TxErrorPageWithGoBackButtonComponent,
} from './pages/TxErrorPageComponent';
import type { PageError } from './pageErrors';
import { isRunningCall, STEP_PREFIX } from './steps';
import type { FailedCall } from './txRpcState';
import { TxStyles } from './TxStyles';
import type { SetAction } from './workflowSlice';

/** What every page of a guided transaction is given. */
export interface WorkflowPageProps<RawData> {
  readonly rawData: RawData;
  /** With the key of its fund, on the pages that each fund has. */
  readonly step: string;
  /** Takes over what the participant has chosen or typed. */
  readonly change: (action: SetAction) => void;
  /** What is wrong at the fields of the page, as last checked. */
  readonly errors: readonly PageError[];
  /** Checks what was entered: for a field that is left, or a switch that has filled it. */
  readonly checkPage: () => void;
  /** For a moment, when the participant has read that something is wrong. */
  readonly isErrorFocused: boolean;
  readonly handleNext: () => void;
  readonly handleBack: () => void;
  readonly exitWorkflow: () => void;
}

/** The page of a step: one for all steps of the delivery, none for calls, which look alike everywhere. */
type PageOf<Step extends string> = Step extends `RPC_${string}`
  ? never
  : Step extends `${typeof STEP_PREFIX}_${string}`
    ? typeof STEP_PREFIX
    : Step extends `${infer Page}|${string}`
      ? Page
      : Step;

export type WorkflowPages<RawData, Step extends string> = {
  readonly [Page in PageOf<Step>]: ComponentType<WorkflowPageProps<RawData>>;
};

/** Every page that the steps of a guided transaction can lead to. */
export type PagesOf<Slice> = Slice extends {
  readonly getKnownSteps: (rawData: infer RawData) => readonly (infer Step extends string)[];
}
  ? WorkflowPages<RawData, Step>
  : never;

/** What stays in view below pages that scroll, such as the sum of their fields. */
export type FootersOf<Slice> = Partial<PagesOf<Slice>>;

/** Pages by the names of their steps: one for all of the delivery, one for all funds. */
export type PagesByName<RawData> = Readonly<
  Partial<Record<string, ComponentType<WorkflowPageProps<RawData>>>>
>;

export const pageNameOf = (step: string): string =>
  step.startsWith(STEP_PREFIX) ? STEP_PREFIX : sanitizeStepName(step);

/** Of the pages that go without a heading. */
const UNSEEN_TITLES: Readonly<Partial<Record<string, keyof StringCatalogueTable>>> = {
  STEP_DIRECTION_FORM: 'txWorkflow_stepTitle_directionForm',
  STEP_DISCLAIMER: 'txWorkflow_stepTitle_disclaimer',
  STEP_MINIMAL_PRE_CLEARANCE: 'txWorkflow_stepTitle_disclaimer',
  STEP_VERIFY: 'txWorkflow_stepTitle_verify',
};

type WorkflowPageComponentProps<RawData> = WorkflowPageProps<RawData> & {
  readonly pages: PagesByName<RawData>;
  /** Said of a success also when its page cannot be drawn. */
  readonly completeHeader: string;
  readonly getFailedCall: (rawData: RawData, step: string) => FailedCall | null;
  /** Whether an earlier one may have gone through. */
  readonly isInDoubt: boolean;
  /** Without a bar below, the page itself has to lead back from an error. */
  readonly hasStepBar: boolean;
  readonly setIsUndrawable: (isUndrawable: boolean) => void;
};

type UndrawablePageProps = Pick<WorkflowPageComponentProps<never>, 'setIsUndrawable'> & {
  readonly children: ReactNode;
};

/** Stands in for a page that cannot be drawn, and tells so while it does. */
const UndrawablePage = ({ setIsUndrawable, children }: UndrawablePageProps) => {
  const tell = useEffectEvent(setIsUndrawable);
  useEffect(() => {
    tell(true);
    return () => tell(false);
  }, []);
  return children;
};

export const WorkflowSpinner = () => (
  <View style={TxStyles.rpcLoading}>
    <ActivityIndicator size="small" />
  </View>
);

export const WorkflowPage = <RawData,>({
  pages,
  completeHeader,
  getFailedCall,
  isInDoubt,
  hasStepBar,
  setIsUndrawable,
  ...pageProps
}: WorkflowPageComponentProps<RawData>) => {
  const { rawData, step, handleBack, exitWorkflow } = pageProps;
  if (isRunningCall(step)) {
    return <WorkflowSpinner />;
  }

  const failedCall = getFailedCall(rawData, step);
  const error = failedCall?.unprocessablePayload
    ? { unprocessablePayload: failedCall.unprocessablePayload }
    : {
        isOutcomeUnknown: failedCall?.isOutcomeUnknown,
        headerText: strings.general_errorOccurred,
        errorMessages: [
          // It may have taken what there was to begin with.
          ...(isInDoubt ? [strings.txWorkflow_outcomeUnknown_earlier] : []),
          strings.general_tryLaterOrContactServiceTeam,
        ],
      };
  const errorPage = hasStepBar ? (
    <TxErrorPageComponent {...error} />
  ) : (
    <TxErrorPageWithGoBackButtonComponent {...error} handleBack={handleBack} />
  );
  if (step.startsWith('RPC')) {
    return errorPage;
  }

  const Page = pages[pageNameOf(step)];
  if (!Page) {
    throw new Error(`Unknown step: ${step}`);
  }
  const unseenTitle = UNSEEN_TITLES[pageNameOf(step)];
  const fallback = isCompleteState(step) ? (
    <TxCompleteComponent exitWorkflow={exitWorkflow} header={completeHeader} />
  ) : (
    <UndrawablePage setIsUndrawable={setIsUndrawable}>{errorPage}</UndrawablePage>
  );
  return (
    <DrawingGuard fallback={fallback} key={step}>
      {unseenTitle && <UnseenPageTitle text={strings[unseenTitle]} />}
      <Page {...pageProps} />
    </DrawingGuard>
  );
};
