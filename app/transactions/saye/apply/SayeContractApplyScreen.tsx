import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT_APPLY } from '../../../core/navigation/routeNames';
import { useAppSelector } from '../../../core/store/hooks';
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
}: ScreenProps<typeof SCREEN_SAYE_CONTRACT_APPLY>) => {
  const start = getPassedNavigationProps(route);
  const step = useAppSelector(state => sayeContractApply.selectRawData(state)?.currentStep);
  return (
    <WorkflowScreen
      completeHeader={strings.sayeContract_apply_completeHeader}
      // That page says until when the application can be cancelled.
      hasCancel={step !== 'STEP_CLOSED_ERROR'}
      hasStepBar={false}
      // What has taken the place of an application cannot do so again.
      isDoneOnce={start.replaceContractApplicationPK !== null}
      navigation={navigation}
      pages={sayeContractApplyPages}
      start={start}
      validateStep={validateStep}
      workflow={sayeContractApply}
    />
  );
};
