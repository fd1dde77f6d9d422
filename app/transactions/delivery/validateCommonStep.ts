import { strings } from '../../core/i18n/strings';
import type { DeliveryInstructions } from './deliveryRecords';
import { validateDeliveryStep } from './deliverySteps';

interface CommonChoices {
  readonly deliveryInstructions: DeliveryInstructions;
  readonly disclaimerChecked: boolean;
}

/** What is lacking on the pages that many transactions have: those of the delivery, and the disclaimer. */
export const validateCommonStep = (
  step: string,
  { deliveryInstructions, disclaimerChecked }: CommonChoices,
): readonly string[] =>
  step === 'STEP_DISCLAIMER' && !disclaimerChecked
    ? [strings.txWorkflow_disclaimer_cannotProceedBecauseNotChecked]
    : validateDeliveryStep(step, deliveryInstructions);
