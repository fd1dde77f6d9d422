/*
 * Plugs the withdrawal workflow into the general WorkflowScreen. The route brings the pre-mode,
 * which becomes both the start value of the record and the event name; pages, footers, progress
 * and validation are handed over as they are.
 */
import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_WITHDRAWAL_CREATE } from '../../core/navigation/routeNames';
import { WorkflowScreen } from '../framework/WorkflowScreen';
import { withdrawal } from './withdrawal';
import { withdrawalFooters, withdrawalPages } from './withdrawalPages';
import type { WithdrawalPreMode } from './withdrawalRecord';
import { getProgressPercentage } from './withdrawalSteps';
import { validateStep } from './withdrawalValidation';

/**
 * Declaration merging adds this route to the shared RouteProps, which is what gives the props read
 * from the route their type.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_WITHDRAWAL_CREATE]: { readonly withdrawalPreMode: WithdrawalPreMode };
  }
}

export const WithdrawalCreateScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_WITHDRAWAL_CREATE>) => {
  const { withdrawalPreMode } = getPassedNavigationProps(route);
  return (
    <WorkflowScreen
      completeHeader={strings.withdrawal_complete_header}
      confirmation={{
        // Undefined as long as the launch payload is not there.
        passwordType: ({ rpcLaunch }) => rpcLaunch.payload?.companyTransactionPasswordType,
      }}
      eventName={withdrawalPreMode}
      footers={withdrawalFooters}
      getProgress={getProgressPercentage}
      navigation={navigation}
      pages={withdrawalPages}
      start={{ withdrawalPreMode }}
      validateStep={validateStep}
      workflow={withdrawal}
    />
  );
};
