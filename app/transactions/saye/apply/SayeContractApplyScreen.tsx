import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT_APPLY } from '../../../core/navigation/routeNames';
import { WorkflowScreen } from '../../framework/WorkflowScreen';
import { sayeContractApply } from './sayeContractApply';
import { sayeContractApplyPages } from './sayeContractApplyPages';
import { validateStep } from './sayeContractApplyRules';

declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_SAYE_CONTRACT_APPLY]: {
      readonly contractDefinitionPK: string;
      /** The application that the new one takes the place of. */
      readonly replaceContractApplicationPK: string | null;
    };
  }
}

export const SayeContractApplyScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_SAYE_CONTRACT_APPLY>) => (
  <WorkflowScreen
    completeHeader={strings.sayeContract_apply_completeHeader}
    hasStepBar={false}
    navigation={navigation}
    pages={sayeContractApplyPages}
    start={getPassedNavigationProps(route)}
    validateStep={validateStep}
    workflow={sayeContractApply}
  />
);
