import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import type { ContributionChoice } from './contributionRules';
import { formatContributionAmount } from './contributionTexts';
import { ChoicePage } from './ChoicePage';

type KeepAtMaximumPageProps = {
  readonly choice: ContributionChoice;
  readonly onNext: (keepAtMaximum: boolean) => void;
};

/** Whether a contribution at the plan's maximum follows it when it rises. */
export const KeepAtMaximumPage = ({
  choice: { contributionAmount, keepAtMaximum },
  onNext,
}: KeepAtMaximumPageProps) => (
  <ChoicePage
    choices={[
      {
        key: 'CURRENT_CONTRIBUTION',
        title: formatString(
          strings.ptpm_enrolment_keep_at_max_remain_at_current_contribution_label,
          formatContributionAmount(contributionAmount),
        ),
        details: strings.ptpm_enrolment_keep_at_max_remain_at_current_contribution_details,
      },
      {
        key: 'KEEP_AT_MAX',
        title: strings.ptpm_enrolment_keep_at_max_contribution_label,
        details: strings.ptpm_enrolment_keep_at_max_contribution_details,
      },
    ]}
    description={strings.ptpm_enrolment_keep_at_max_description}
    firstChoice={keepAtMaximum ? 'KEEP_AT_MAX' : 'CURRENT_CONTRIBUTION'}
    onNext={chosen => onNext(chosen === 'KEEP_AT_MAX')}
    title={strings.ptpm_enrolment_keep_at_max_title}
  />
);
