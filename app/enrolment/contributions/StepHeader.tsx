import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import { MultilineHeader } from '../../ui/navigation/MultilineHeader';

type StepHeaderProps = {
  readonly title: string;
  readonly step: { readonly number: number; readonly total: number };
};

/** What the participant joins, and how far they are. */
export const StepHeader = ({ title, step: { number, total } }: StepHeaderProps) => (
  <MultilineHeader
    subtitle={formatString(strings.ptpm_enrolment_step_message, number, total)}
    title={title}
  />
);
