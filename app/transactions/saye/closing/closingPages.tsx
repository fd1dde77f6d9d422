/*
 * Builds the pages of the workflow that ends a savings contract, for a cancellation and a refund
 * alike. The caller supplies the slice and the wordings; the pages read the launch and submission
 * answers from the workflow's record. Input goes back through the slice's `set`, whose result is
 * handed to `change`, so no page keeps a state of its own here.
 */
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import { withoutBreaks } from '../../../core/values/formatString';
import type { Maybe } from '../../../core/values/valueTests';
import { formatStringWithEmphasis } from '../../../ui/theme/styledTemplates';
import { DeliveryPage } from '../../delivery/pages/DeliveryPage';
import { TxCompleteComponent } from '../../framework/pages/TxCompleteComponent';
import { TxDisclaimerComponent } from '../../framework/pages/TxDisclaimerComponent';
import type { PagesOf } from '../../framework/WorkflowPage';
import { type ClosingSummary, DELIVERED } from './closingRules';
import type { ClosingSlice } from './closingSlices';
import { ClosingVerifyPage } from './ClosingVerifyPage';

export interface ClosingTexts {
  /** What is about to happen to the contract. */
  readonly intention: () => string;
  /** How the savings are to be paid back. */
  readonly question: () => string;
  readonly completed: () => string;
}

type CashHeaderProps = Pick<ClosingTexts, 'intention' | 'question'> & {
  readonly summary: Maybe<ClosingSummary>;
};

/**
 * Without a summary the first paragraph is left out and the question stands alone. The three
 * values fill the text by position, so their order here must agree with that of the wording. The
 * blank line is an explicit string because JSX drops line breaks between elements.
 */
const CashHeader = ({ intention, question, summary }: CashHeaderProps) => (
  <>
    {summary && (
      <>
        {formatStringWithEmphasis(
          intention(),
          summary.contractNumber,
          summary.contractTermInYears,
          withoutBreaks(formatJsonLocalDate(summary.contractStartDate)),
        )}
        {'\n\n'}
      </>
    )}
    {question()}
  </>
);

/**
 * Taking `completed` out leaves in `questions` just the two texts that `CashHeader` needs.
 */
export const closingPages = (
  { set }: ClosingSlice,
  { completed, ...questions }: ClosingTexts,
): PagesOf<ClosingSlice> => ({
  // One page serves the several delivery steps, such as STEP_DELIVERY_METHOD_CHOOSE_CASH, and
  // learns from `step` which of them is current.
  STEP_DELIVERY: ({ rawData: { deliveryInstructions, rpcLaunch }, step, change }) => (
    <DeliveryPage
      cashHeaderOverride={<CashHeader {...questions} summary={rpcLaunch.payload?.summary} />}
      deliveryInstructions={deliveryInstructions}
      neededFields={DELIVERED}
      onChange={instructions => change(set('SET_DELIVERY_INSTRUCTIONS', instructions))}
      selectionData={rpcLaunch.payload?.deliveryInstructionsSelectionData ?? {}}
      step={step}
    />
  ),
  STEP_VERIFY: ClosingVerifyPage,
  // This page is reached only if the launch brought both a template key and a text, see
  // `getKnownSteps`.
  STEP_DISCLAIMER: ({ rawData, change }) => (
    <TxDisclaimerComponent
      isChecked={rawData.disclaimerChecked}
      onChange={isChecked => change(set('SET_DISCLAIMER_CHECKED', isChecked))}
      txDisclaimerHtml={rawData.rpcLaunch.payload?.transactionDisclaimerHtml}
    />
  ),
  STEP_COMPLETE: ({ rawData: { rpcSubmit }, exitWorkflow }) => (
    <TxCompleteComponent
      completionHtml={rpcSubmit.payload?.completionHtml}
      exitWorkflow={exitWorkflow}
      header={completed()}
      referenceNumber={rpcSubmit.payload?.referenceNumber}
    />
  ),
});
