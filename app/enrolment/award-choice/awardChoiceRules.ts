import { strings } from '../../core/i18n/strings';
import {
  SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN,
  SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE,
  SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY,
} from '../../core/navigation/routeNames';
import { formatString } from '../../core/values/formatString';
import type { AllowedAward, FlexibleGrantElection } from './flexibleGrantElectionApi';

/** What the participant has chosen so far, for each allowed award. */
export interface AwardPercentage {
  readonly awardTypeId: number;
  readonly percentage: number;
}

/** What the percentages of all awards add up to. */
export const TARGET_TOTAL_PERCENTAGE = 100;

export const calculateTotal = (percentages: readonly AwardPercentage[]): number =>
  percentages.reduce((total, { percentage }) => total + percentage, 0);

export const percentageOf = (
  { awardTypeId }: AllowedAward,
  percentages: readonly AwardPercentage[],
): number => percentages.find(chosen => chosen.awardTypeId === awardTypeId)?.percentage ?? 0;

/** Of two awards the other one takes the rest, also where its own range has no room for it. */
export const withPercentage = (
  percentages: readonly AwardPercentage[],
  awardTypeId: number,
  percentage: number,
): readonly AwardPercentage[] =>
  percentages.map(chosen => {
    if (chosen.awardTypeId === awardTypeId) {
      return { awardTypeId, percentage };
    }
    return percentages.length === 2
      ? { ...chosen, percentage: Math.max(0, TARGET_TOTAL_PERCENTAGE - percentage) }
      : chosen;
  });

/** The least and the most that can be chosen of an award. */
export const rangeOf = ({ minimumValue, maximumValue }: AllowedAward) => ({
  minimum: minimumValue ?? 0,
  maximum: maximumValue ?? TARGET_TOTAL_PERCENTAGE,
});

export const incrementOf = ({ setting }: FlexibleGrantElection): number =>
  setting.sliderIncrement || 1;

/** What is wrong with the percentage of one award. */
export const errorOfPercentage = (
  award: AllowedAward,
  percentage: number,
  increment: number,
): string | undefined => {
  const { minimum, maximum } = rangeOf(award);
  if (percentage < minimum || percentage > maximum) {
    const template = strings.flexible_grant_election_quantity_selection_range_error;
    return formatString(template, minimum, maximum);
  }
  return percentage % increment === 0
    ? undefined
    : formatString(strings.flexible_grant_election_quantity_selection_step_error, increment);
};

export const errorOfTotal = (percentages: readonly AwardPercentage[]): string | undefined => {
  const total = calculateTotal(percentages);
  return total === TARGET_TOTAL_PERCENTAGE
    ? undefined
    : formatString(strings.flexible_grant_election_quantity_submit_error, total);
};

/** The awards as they came, with what was chosen. */
export const chosenAwards = (
  { flexibleEquityMix }: FlexibleGrantElection,
  percentages: readonly AwardPercentage[],
): readonly AllowedAward[] =>
  flexibleEquityMix.allowedAwards.map(award => ({
    ...award,
    percentageSelected: percentageOf(award, percentages),
  }));

/** Where there is only one award, there is nothing to choose. */
export const shouldShowChooseAwardScreen = ({
  flexibleEquityMix,
}: FlexibleGrantElection): boolean => flexibleEquityMix.allowedAwards.length > 1;

/** The steps that the header counts. */
export const countedSteps = (election: FlexibleGrantElection) => [
  SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE,
  ...(shouldShowChooseAwardScreen(election) ? [SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN] : []),
  SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY,
];

/** The first award whose percentage keeps the participant on the page. */
export const findWrongAward = (
  election: FlexibleGrantElection,
  percentages: readonly AwardPercentage[],
): AllowedAward | undefined =>
  election.flexibleEquityMix.allowedAwards.find(award =>
    errorOfPercentage(award, percentageOf(award, percentages), incrementOf(election)),
  );

/** A page of the service, with one slash between its address and the link. */
export const modellingUrl = (baseUrl: string, link: string): string =>
  `${baseUrl.replace(/\/$/, '')}/${link.replace(/^\//, '')}`;
