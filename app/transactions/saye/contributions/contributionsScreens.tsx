/*
 * Makes the screens for suspending and for resuming contributions. A factory turns a workflow and
 * its texts into a `WorkflowScreen`, started with the contract key of the route. The texts for the
 * confirmation are composed from the launch answer, and a sentence whose figure is absent is
 * dropped. They are functions, so the strings are looked up at rendering and not when the module
 * loads.
 */
import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type {
  SCREEN_SAYE_RESUME_CONTRIBUTIONS,
  SCREEN_SAYE_SUSPEND_CONTRIBUTIONS,
} from '../../../core/navigation/routeNames';
import { formatJsonMoney } from '../../../core/values/formatNumbers';
import { isNumberPresent } from '../../../core/values/numbers';
import { formatStringWithEmphasis } from '../../../ui/theme/styledTemplates';
import { WorkflowScreen } from '../../framework/WorkflowScreen';
import { sayeResumeContributions, sayeSuspendContributions } from './contributions';
import { contributionsPages, type ContributionsTexts } from './contributionsPages';
import type { SayeContributionsLaunch } from './contributionsSlices';

/**
 * Both routes need the contract key, which `begin` of the slice takes from the passed properties.
 */
declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_SAYE_SUSPEND_CONTRIBUTIONS]: { readonly contractPK: string };
    readonly [SCREEN_SAYE_RESUME_CONTRIBUTIONS]: { readonly contractPK: string };
  }
}

const createContributionsScreen = (
  workflow: typeof sayeSuspendContributions,
  texts: ContributionsTexts,
) => {
  // Made once per screen, outside the component. Were the map made at each render, a page used as
  // a component would be a new type each time, and React would mount it afresh.
  const pages = contributionsPages(texts);
  return ({
    navigation,
    route,
  }: ScreenProps<
    typeof SCREEN_SAYE_SUSPEND_CONTRIBUTIONS | typeof SCREEN_SAYE_RESUME_CONTRIBUTIONS
  >) => (
    <WorkflowScreen
      completeHeader={texts.action()}
      hasStepBar={false}
      isDoneOnce
      navigation={navigation}
      pages={pages}
      start={getPassedNavigationProps(route)}
      workflow={workflow}
    />
  );
};

/**
 * Written as a string of no-break spaces, since JSX would drop the line break between the two
 * sentences.
 */
const SPACE_BETWEEN_SENTENCES = '\u00a0\u00a0';

/**
 * Puts the allowance and the months missed so far in one paragraph. With 12 allowed and 3 missed,
 * both numbers are emphasised; with 0 missed, or no number given, the second sentence is the fixed
 * one that none were missed.
 */
const MissedContributions = ({
  missedContributionsAllowed,
  missedContributionsSoFar,
}: SayeContributionsLaunch) => (
  <>
    {formatStringWithEmphasis(
      strings.sayeContract_suspendContributions_maxMissedContributions,
      missedContributionsAllowed,
    )}
    {SPACE_BETWEEN_SENTENCES}
    {missedContributionsSoFar
      ? formatStringWithEmphasis(
          strings.sayeContract_suspendContributions_alreadyMissedContributions,
          missedContributionsSoFar,
        )
      : strings.sayeContract_suspendContributions_noMissedContributions}
  </>
);

export const SayeSuspendContributionsScreen = createContributionsScreen(sayeSuspendContributions, {
  action: () => strings.sayeContract_action_suspendContributions,
  // The amount may be tested by its truth, as it is an object or absent. The allowance may not: 0
  // is falsy, and a plain test would drop the paragraph for a contract that allows no missed
  // months. `isNumberPresent` is asked instead.
  describe: launch => [
    launch.monthlyContributionAmount &&
      formatStringWithEmphasis(
        strings.sayeContract_suspendContributions_verifyMessage1,
        formatJsonMoney(launch.monthlyContributionAmount),
      ),
    strings.sayeContract_suspendContributions_verifyMessage2,
    isNumberPresent(launch.missedContributionsAllowed) && (
      <MissedContributions key="missed" {...launch} />
    ),
  ],
  received: () => strings.sayeContract_suspendContributions_successMessage,
});

export const SayeResumeContributionsScreen = createContributionsScreen(sayeResumeContributions, {
  action: () => strings.sayeContract_action_resumeContributions,
  // Has no paragraph on missed months, because the launch gives those numbers only for a
  // suspension.
  describe: ({ monthlyContributionAmount }) => [
    monthlyContributionAmount &&
      formatStringWithEmphasis(
        strings.sayeContract_resumeContributions_verifyMessage1,
        formatJsonMoney(monthlyContributionAmount),
      ),
    strings.sayeContract_resumeContributions_verifyMessage2,
  ],
  received: () => strings.sayeContract_resumeContributions_successMessage,
});
