/*
 * Holds the whole election flow as a stack of its own inside a modal: loading, preamble, choice,
 * summary and success. The screens share the election through the store, and the header reads it
 * there as well to tell which step is showing. Leaving is guarded here for the flow as a whole,
 * depending on whether the choice is saved or the loading has failed.
 */
import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import {
  SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN,
  type SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL,
  SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE,
  SCREEN_FLEXIBLE_GRANT_ELECTION_START,
  SCREEN_FLEXIBLE_GRANT_ELECTION_SUCCESS,
  SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY,
} from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import { cancelButton } from '../../ui/navigation/headerCancelButtons';
import { MultilineHeader } from '../../ui/navigation/MultilineHeader';
import {
  OvNativeStackNavigator,
  type ScreenOptionsInput,
} from '../../ui/navigation/OvNativeStackNavigator';
import { route } from '../../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../../ui/navigation/stackAppearance';
import { useWayOut } from '../../ui/navigation/useWayOut';
import { countedSteps } from './awardChoiceRules';
import { FlexibleGrantElectionChooseAwardScreen } from './FlexibleGrantElectionChooseAwardScreen';
import { FlexibleGrantElectionPreambleScreen } from './FlexibleGrantElectionPreambleScreen';
import {
  selectElection,
  selectElectionRequest,
  selectSubmission,
} from './flexibleGrantElectionSlice';
import { FlexibleGrantElectionStartScreen } from './FlexibleGrantElectionStartScreen';
import { FlexibleGrantElectionSuccessScreen } from './FlexibleGrantElectionSuccessScreen';
import { FlexibleGrantElectionSummaryScreen } from './FlexibleGrantElectionSummaryScreen';

/**
 * Counts the step from the place of the route name in countedSteps, so the numbers follow the
 * election. If the list holds three names and this one is second, indexOf gives 1 and the header
 * is given 2 and 3.
 */
const StepHeader = ({ step }: { readonly step: string }) => {
  const election = useAppSelector(selectElection);
  // Until the election is loaded there are no steps to count, and the title stays empty.
  if (!election) {
    return null;
  }
  // Typed as plain strings so that indexOf accepts any route name. A name outside the list would
  // give -1 and so be shown as step 0; a screen that isn't counted needs a header without
  // StepHeader.
  const steps: readonly string[] = countedSteps(election);

  return (
    <MultilineHeader
      subtitle={formatString(
        strings.ptpm_enrolment_step_message,
        steps.indexOf(step) + 1,
        steps.length,
      )}
      testID="flexibleGrantElection"
      title={strings.task_item_flexible_grant_election_title}
    />
  );
};

const CancelButton = cancelButton('flexibleGrantElectionHeaderCancelButton');

/**
 * Shared by the screens with a visible header. The title is rendered as a component, so it reads
 * the store itself and redraws when the election arrives, without new options being set.
 */
const stepHeader = ({ route: { name }, navigation }: ScreenOptionsInput) => ({
  title: strings.task_item_flexible_grant_election_title,
  headerTitle: () => <StepHeader step={name} />,
  headerRight: () => <CancelButton navigation={navigation} />,
});

/**
 * The start screen spreads the shared header and then blanks headerTitle, which must come after
 * the spread to win; its cancel button remains. The preamble has no animation, as it takes the
 * place of the loading screen. The success screen has no header at all and therefore no cancel
 * button.
 */
export const routes = [
  route(
    SCREEN_FLEXIBLE_GRANT_ELECTION_START,
    () => FlexibleGrantElectionStartScreen,
    input => ({
      ...stepHeader(input),
      headerTitle: '',
    }),
  ),
  route(
    SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE,
    () => FlexibleGrantElectionPreambleScreen,
    input => ({
      ...stepHeader(input),
      animation: 'none',
    }),
  ),
  route(
    SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN,
    () => FlexibleGrantElectionChooseAwardScreen,
    stepHeader,
  ),
  route(
    SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY,
    () => FlexibleGrantElectionSummaryScreen,
    stepHeader,
  ),
  route(SCREEN_FLEXIBLE_GRANT_ELECTION_SUCCESS, () => FlexibleGrantElectionSuccessScreen, {
    headerShown: false,
  }),
];

/** The participant divides a coming grant among kinds of award. */
export const FlexibleGrantElectionModal = ({
  navigation,
  route: opened,
}: ScreenProps<typeof SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL>) => {
  // A failed load leaves nothing to lose, so it opens the way out just as a saved choice does.
  const hasFailedToLoad = useAppSelector(selectElectionRequest).error;
  const isSaved = useAppSelector(selectSubmission).data;

  // In all other states, loading included, the participant is asked to confirm before leaving.
  useWayOut(navigation, isSaved || hasFailedToLoad ? 'OPEN' : 'ASK', {
    title: '',
    message: strings.flexible_grant_election_cancel_message,
    yes: strings.flexible_grant_election_cancel_confirm,
  });

  // The props this modal was opened with are handed down to the stack; the start screen reads
  // employeePreGrantId from its own passed props.
  return (
    <OvNativeStackNavigator
      initialParams={{ props: getPassedNavigationProps(opened) }}
      routes={routes}
      screenOptions={defaultStackNavigatorConfig}
    />
  );
};
