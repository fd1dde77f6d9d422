import { strings } from '../../../core/i18n/strings';
import { getPassedRouteProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_BSOT_ELECTION } from '../../../core/navigation/routeNames';
import { WorkflowScreen } from '../../framework/WorkflowScreen';
import { bsotElection } from './bsotElection';
import { bsotElectionPages } from './bsotElectionPages';
import { getProgressPercentage, validateStep } from './bsotElectionRules';

export const BsotElectionScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_BSOT_ELECTION>) => (
  <WorkflowScreen
    completeHeader={strings.bsotElection_complete_header}
    confirmation={{
      passwordType: ({ rpcLaunch }) => rpcLaunch.payload?.companyTransactionPasswordType,
      needsPassword: ({ rpcPostOriginSelectionData }) =>
        !!rpcPostOriginSelectionData.payload?.passwordRequired,
    }}
    eventName="Release"
    getProgress={getProgressPercentage}
    navigation={navigation}
    pages={bsotElectionPages}
    start={getPassedRouteProps(route)}
    validateStep={validateStep}
    workflow={bsotElection}
  />
);
