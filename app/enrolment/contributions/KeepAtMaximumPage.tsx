import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import type { SavingsPlanContribution } from '../savingsPlanRecords';
import {
  isAtMaximum,
  type ContributionChoice,
  type ContributionConstraints,
} from './contributionRules';
import { formatContributionAmount, getFormattedContributionAmount } from './contributionTexts';
import { ChoicePage } from './ChoicePage';

type KeepAtMaximumPageProps = {
  readonly choice: ContributionChoice;
  readonly limits: ContributionConstraints;
  readonly contributionInForce: SavingsPlanContribution | undefined;
  /** Where only another contribution makes sense: the one that it has to differ from. */
  readonly contributionToChange: SavingsPlanContribution | undefined;
  readonly onNext: (keepAtMaximum: boolean) => void;
};

const answer = (keepAtMaximum: boolean) => (keepAtMaximum ? 'KEEP_AT_MAX' : 'CURRENT_CONTRIBUTION');

/** Whether a contribution at the plan's maximum follows it when it rises. */
export const KeepAtMaximumPage = ({
  choice,
  limits,
  contributionInForce,
  contributionToChange,
  onNext,
}: KeepAtMaximumPageProps) => {
  const amount = formatContributionAmount(choice.contributionAmount);
  const isMaximum = isAtMaximum(limits, choice);
  // To follow one that has risen would be an increase.
  const canFollow = isMaximum || limits.contributionLevelRestrictions !== 'CANNOT_INCREASE';
  const isSameAmount = getFormattedContributionAmount(contributionToChange) === amount;

  return (
    <ChoicePage
      choiceInForce={isSameAmount ? answer(!!contributionToChange?.keepAtMaximum) : undefined}
      choices={[
        {
          key: answer(false),
          title: formatString(
            strings.ptpm_enrolment_keep_at_max_remain_at_current_contribution_label,
            amount,
          ),
          details: strings.ptpm_enrolment_keep_at_max_remain_at_current_contribution_details,
        },
        {
          key: answer(true),
          title: strings.ptpm_enrolment_keep_at_max_contribution_label,
          details: strings.ptpm_enrolment_keep_at_max_contribution_details,
        },
      ].filter(({ key }) => canFollow || key === answer(false))}
      // It says that the amount is the maximum.
      description={isMaximum && strings.ptpm_enrolment_keep_at_max_description}
      firstChoice={answer(
        canFollow && (choice.keepAtMaximum ?? contributionInForce?.keepAtMaximum ?? false),
      )}
      onNext={chosen => onNext(chosen === answer(true))}
      title={strings.ptpm_enrolment_keep_at_max_title}
    />
  );
};
