/*
 * Makes the two screens that end a savings contract, one by cancellation and one by refund. A
 * shared factory joins a slice, its workflow and the wordings into a `WorkflowScreen`; the
 * contract key arrives with the route and starts the workflow. The factory runs once for each
 * screen as the module loads, whereas the texts are read only as the screen renders.
 */
import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type {
  SCREEN_SAYE_CONTRACT_CANCEL,
  SCREEN_SAYE_SAVINGS_REFUND,
} from '../../../core/navigation/routeNames';
import { validateCommonStep } from '../../delivery/validateCommonStep';
import { WorkflowScreen } from '../../framework/WorkflowScreen';
import { closingPages, type ClosingTexts } from './closingPages';
import { getProgressPercentage } from './closingRules';
import { sayeContractCancel, sayeSavingsRefund } from './closings';
import {
  type ClosingSlice,
  sayeContractCancelSlice,
  sayeSavingsRefundSlice,
} from './closingSlices';

/**
 * Adds the parameters of both routes to the shared type. They match what `begin` of the slice
 * takes.
 */
declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_SAYE_CONTRACT_CANCEL]: { readonly contractPK: string };
    readonly [SCREEN_SAYE_SAVINGS_REFUND]: { readonly contractPK: string };
  }
}

/**
 * The slice and the workflow must belong together: the pages write through the one and the screen
 * runs the other. Both closings have the same types, so a mixed pair would still compile.
 */
const createClosingScreen = (
  slice: ClosingSlice,
  workflow: typeof sayeContractCancel,
  eventName: string,
  texts: ClosingTexts,
) => {
  // Made outside the component, so that each render passes the same pages.
  const pages = closingPages(slice, texts);
  return ({
    navigation,
    route,
  }: ScreenProps<typeof SCREEN_SAYE_CONTRACT_CANCEL | typeof SCREEN_SAYE_SAVINGS_REFUND>) => (
    <WorkflowScreen
      completeHeader={texts.completed()}
      confirmation={{
        // Known only from the launch answer; undefined before it.
        passwordType: ({ rpcLaunch }) => rpcLaunch.payload?.companyTransactionPasswordType,
      }}
      eventName={eventName}
      getProgress={getProgressPercentage}
      isDoneOnce
      navigation={navigation}
      pages={pages}
      start={getPassedNavigationProps(route)}
      validateStep={validateCommonStep}
      workflow={workflow}
    />
  );
};

export const SayeContractCancelScreen = createClosingScreen(
  sayeContractCancelSlice,
  sayeContractCancel,
  'SAYE Contract Cancel',
  {
    intention: () => strings.sayeContractCancel_cashDeliveryMethodSelectionHeader1,
    question: () => strings.sayeContractCancel_cashDeliveryMethodSelectionHeader2,
    completed: () => strings.sayeContractCancel_complete_header,
  },
);

export const SayeSavingsRefundScreen = createClosingScreen(
  sayeSavingsRefundSlice,
  sayeSavingsRefund,
  'SAYE Savings Refund',
  {
    intention: () => strings.sayeSavingsRefund_cashDeliveryMethodSelectionHeader1,
    question: () => strings.sayeSavingsRefund_cashDeliveryMethodSelectionHeader2,
    completed: () => strings.sayeSavingsRefund_complete_header,
  },
);
