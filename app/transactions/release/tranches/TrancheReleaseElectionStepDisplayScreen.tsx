import { strings } from '../../../core/i18n/strings';
import type { ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY } from '../../../core/navigation/routeNames';
import { WorkflowScreen } from '../../framework/WorkflowScreen';
import { trancheElection } from './trancheElection';
import { trancheElectionPages } from './trancheElectionPages';
import { getProgressPercentage, validateStep } from './trancheElectionRules';

/** Begun by the list of vests, which lies beneath. */
export const TrancheReleaseElectionStepDisplayScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY>) => (
  <WorkflowScreen
    completeHeader={strings.trancheReleaseElections_methodChosen}
    getProgress={getProgressPercentage}
    navigation={navigation}
    pages={trancheElectionPages}
    validateStep={validateStep}
    workflow={trancheElection}
  />
);
