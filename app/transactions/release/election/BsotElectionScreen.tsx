/*
 * Connects the release election to the general workflow screen. The origins passed with the route
 * start the workflow; the rules supply validation and progress, and the pages draw the steps. No
 * state is kept here, since the pages and the password settings read the workflow's record.
 */
import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_BSOT_ELECTION } from '../../../core/navigation/routeNames';
import { WorkflowScreen } from '../../framework/WorkflowScreen';
import { bsotElection } from './bsotElection';
import { bsotElectionPages } from './bsotElectionPages';
import type { SotOriginKey } from './bsotElectionRecords';
import { getProgressPercentage, validateStep } from './bsotElectionRules';

/**
 * Declaration merging adds this route's parameters to the shared `RouteProps`, which lets the
 * route be typed by its name.
 */
declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_BSOT_ELECTION]: { readonly sotOriginKeys: readonly SotOriginKey[] };
  }
}

export const BsotElectionScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_BSOT_ELECTION>) => (
  <WorkflowScreen
    completeHeader={strings.bsotElection_complete_header}
    confirmation={{
      passwordType: ({ rpcLaunch }) => rpcLaunch.payload?.companyTransactionPasswordType,
      // The need for a password is known after the origins are chosen, later than its type.
      // Without an answer it counts as not needed.
      needsPassword: ({ rpcPostOriginSelectionData }) =>
        !!rpcPostOriginSelectionData.payload?.passwordRequired,
    }}
    eventName="Release"
    getProgress={getProgressPercentage}
    navigation={navigation}
    pages={bsotElectionPages}
    start={getPassedNavigationProps(route)}
    validateStep={validateStep}
    workflow={bsotElection}
  />
);
