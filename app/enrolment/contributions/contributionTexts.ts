import { endSentence, joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import {
  DISPLAY_CURRENCY_FULL,
  formatJsonMoney,
  formatJsonNumber,
} from '../../core/values/formatNumbers';
import { formatSentence } from '../../core/values/formatString';
import { numberToJsonNumber, type JsonMoney } from '../../core/values/money';
import { isYetToStart } from '../../core/values/periods';
import { isPopulatedArray, isStringNullOrEmpty } from '../../core/values/valueTests';
import type { SavingsPlan, SavingsPlanContribution } from '../savingsPlanRecords';
import { choiceInForce } from './contributionRules';

export const formatContributionAmount = (amount: JsonMoney | number): string =>
  typeof amount === 'number'
    ? `${formatJsonNumber(numberToJsonNumber(amount))}%`
    : formatJsonMoney(amount, undefined, DISPLAY_CURRENCY_FULL);

export const getFormattedContributionAmount = (
  contribution: SavingsPlanContribution | undefined,
): string => {
  const choice = choiceInForce(contribution);
  return choice ? formatContributionAmount(choice.contributionAmount) : '';
};

/** What was contributed until now, where this is another amount. */
export const formerContribution = (
  contribution: SavingsPlanContribution | undefined,
  amount: JsonMoney | number,
): string => {
  const former = getFormattedContributionAmount(contribution);
  return former === formatContributionAmount(amount) ? '' : former;
};

/** A sentence about what is contributed, in its words for money or for a share of the pay. */
export const contributionSentence = (
  contribution: SavingsPlanContribution | undefined,
  inMoney: string,
  inPercent: string,
  ...dates: readonly string[]
): string =>
  formatSentence(
    contribution?.contributionType === 'CURRENCY' ? inMoney : inPercent,
    getFormattedContributionAmount(contribution),
    ...dates,
  );

/** What the participant contributes, and when: "You are contributing 8% … until June 30, 2024." */
export const getContributionDescription = (
  isNextPeriod: boolean,
  offeringStart: string | undefined,
  offeringEnd: string | undefined,
  contribution: SavingsPlanContribution | undefined,
  planType: string,
  enrollmentStatus: SavingsPlan['enrollmentStatus'],
): string => {
  if (enrollmentStatus === 'SUSPENDED') {
    return strings.us423_makeChanges_description_paused;
  }
  if (isStringNullOrEmpty(offeringStart)) {
    return contributionSentence(
      contribution,
      strings.us423_makeChanges_description_savingsLevel_cash_contribution_enrolment_period,
      strings.us423_makeChanges_description_savingsLevel_percent_contribution_enrolment_period,
    );
  }
  const contributing = contributionSentence(
    contribution,
    strings.tx_task_item_contributing_enrolled_currency_description,
    strings.tx_task_item_contributing_enrolled_percent_description,
  );
  if (!contributing) {
    return '';
  }
  const each =
    contribution?.contributionType === 'CURRENCY' && planType !== 'PTPM'
      ? strings.us423_offering_level_enrolment_window_portfolio_per_pay_period
      : '';
  const end = formatLongJsonLocalDate(offeringEnd);
  return isNextPeriod
    ? joinPhrases(contributing, each) +
        // Begins with its own comma.
        formatSentence(
          strings.tx_task_item_contributing_enrolled_future_description,
          formatLongJsonLocalDate(offeringStart),
          end,
        )
    : joinPhrases(
        contributing,
        each,
        formatSentence(strings.tx_task_item_contributing_enrolled_current_description, end),
      );
};

interface Standing {
  readonly offering?: Partial<NonNullable<SavingsPlan['offering']>>;
  readonly currentContribution?: SavingsPlanContribution;
  readonly links?: SavingsPlan['links'];
}

/** How the participant takes part, for who came for what the plan no longer offers. */
export const describeStanding = (
  { offering, currentContribution, links }: Standing,
  planType: string,
  enrollmentStatus: SavingsPlan['enrollmentStatus'] | undefined,
): string => {
  const description =
    enrollmentStatus === 'ENROLLED' || enrollmentStatus === 'SUSPENDED'
      ? getContributionDescription(
          isYetToStart(offering?.offeringStart),
          offering?.offeringStart,
          offering?.offeringEnd,
          currentContribution,
          planType,
          enrollmentStatus,
        )
      : '';
  return description && isPopulatedArray(links)
    ? description
    : joinPhrases(
        description && endSentence(description),
        strings.us423_makeChanges_description_paused_no_action,
      );
};
