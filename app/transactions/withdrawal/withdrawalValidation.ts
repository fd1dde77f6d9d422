/*
 * Tells what keeps the participant from leaving a page of the withdrawal; an empty list lets them
 * go on. validateStep picks the rule by the name of the step, and for pages that belong to a fund
 * it looks up that fund by the key in the step. Rules for quantities, orders and the common pages
 * come from other modules, while those for incentive plans and the pre-clearance box are put
 * together here. Nothing is changed in the record.
 */
import Big from 'big.js';

import { sanitizeStepName } from '../../core/analytics/steps';
import { strings } from '../../core/i18n/strings';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { validateCommonStep } from '../delivery/validateCommonStep';
import type { PageErrors, ValidateStep } from '../framework/pageErrors';
import { getOrderErrors } from '../orders/orderErrors';
import { type ChosenFund, getFundOfStep } from './chosenFund';
import { getSipError, validateSpfQuantity, validateSpfQuantityByTranche } from './quantityRules';
import { allocateQuantityToMoneySources, getSipChoices } from './sipAllocation';
import type { WithdrawalRecord } from './withdrawalRecord';
import type { getKnownSteps } from './withdrawalSteps';

/**
 * Stops at the first error. The order goes from whether there is a usable number at all to how it
 * compares with what is available.
 */
const validateSpfSipQuantity = (chosen: ChosenFund): PageErrors => {
  const { withdrawalMode, sipQuantityRawData, launch, fund } = chosen;
  const { sipSubType, sipSpecifiedQuantity } = sipQuantityRawData;
  // The choice is looked up among those on offer now, so a kind chosen earlier that the present
  // mode no longer offers counts as missing.
  const choice = getSipChoices(withdrawalMode, launch, fund).find(
    one => one.sipSubType === sipSubType,
  );
  if (!choice) {
    return [strings.txWorkflow_errorMessage_missingQuantity];
  }
  if (sipSubType !== 'SPECIFIED_QUANTITY') {
    return [];
  }
  // An absent quantity passes here and becomes 0 below, where it is reported as missing and not as
  // invalid.
  if (sipSpecifiedQuantity && !sipSpecifiedQuantity.isValid) {
    return [strings.txWorkflow_errorMessage_invalidQuantity];
  }
  const quantity = new Big(sipSpecifiedQuantity?.value ?? 0);
  if (quantity.eq(0)) {
    return [strings.txWorkflow_errorMessage_missingQuantity];
  }
  if (quantity.lt(0)) {
    return [strings.txWorkflow_errorMessage_negativeQuantity];
  }
  // No allocation means that the money sources cannot cover the quantity, such as 25.6 where they
  // hold 25.5.
  if (!allocateQuantityToMoneySources(withdrawalMode, sipQuantityRawData, launch, fund)) {
    return [strings.txWorkflow_errorMessage_quantityGreaterThanAvailable];
  }
  // toFixed writes plain decimals, where toString would turn 0.0000005 into 5e-7.
  const error = getSipError(quantity.toFixed(), choice.maxQuantity, chosen);
  return error ? [error] : [];
};

/** The list of order types has no place to tell that none is chosen. */
const validateSpfOrder = ({ orderRawData, orderLimits }: ChosenFund): PageErrors =>
  getOrderErrors(orderRawData, orderLimits).map(({ errorType, errorMessage }) => ({
    message: errorMessage,
    field: errorType === 'missingOrderSubTypeError' ? undefined : errorType,
  }));

/** Asked only on the pages that show its box. */
const validateMinimalPreclearanceDisclaimer = ({
  rpcLaunch,
  minimalPreClearanceDisclaimerChecked,
}: WithdrawalRecord): PageErrors =>
  minimalPreClearanceDisclaimerChecked ||
  isStringNullOrEmpty(rpcLaunch.payload?.minimalPreclearanceDisclaimerHtml)
    ? []
    : [strings.txWorkflow_disclaimer_cannotProceedBecauseMinimalPreClearanceDisclaimerNotChecked];

/**
 * The cases compare the bare step name, but getFundOfStep needs the full step with its key.
 */
export const validateStep: ValidateStep<typeof getKnownSteps> = (step, rawData) => {
  switch (sanitizeStepName(step)) {
    case 'STEP_MINIMAL_PRE_CLEARANCE':
      return validateMinimalPreclearanceDisclaimer(rawData);
    case 'STEP_SPF_CHOOSE':
      return rawData.selectedSavingsPlanFundPKs.length > 0
        ? []
        : [strings.txWorkflow_errorMessage_mustSelectOneItem];
    case 'STEP_SPF_TRANCHE_SELECTION_MODE': {
      const chosen = getFundOfStep(rawData, step);
      // With SPECIFIED the quantities are entered on the next page and checked there; otherwise
      // this page is the one that takes them.
      return chosen.trancheSelectionMode === 'SPECIFIED' ? [] : validateSpfQuantity(chosen);
    }
    case 'STEP_SPF_QUANTITY_ENTRY_SIMPLE':
    case 'STEP_SPF_QUANTITY_ENTRY_CASH':
      return validateSpfQuantity(getFundOfStep(rawData, step));
    case 'STEP_SPF_QUANTITY_ENTRY_TRANCHE_SELECTION':
      return validateSpfQuantityByTranche(getFundOfStep(rawData, step));
    case 'STEP_SPF_QUANTITY_ENTRY_SIP': {
      // The clearance is asked for only once the quantity is right, so the two kinds of error do
      // not appear together.
      const errors = validateSpfSipQuantity(getFundOfStep(rawData, step));
      return errors.length > 0 ? errors : validateMinimalPreclearanceDisclaimer(rawData);
    }
    case 'STEP_SPF_ORDER_ENTRY':
      return validateSpfOrder(getFundOfStep(rawData, step));
    default:
      return validateCommonStep(step, rawData);
  }
};
