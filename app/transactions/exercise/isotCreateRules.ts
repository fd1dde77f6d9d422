/*
 * Derives everything the exercise of grants needs from its raw data: the list of steps, the errors
 * that hold a step back, the progress shown and the values sent at the end. The chosen method's
 * option steers most of it, as its style and flags decide which orders, delivery questions and
 * forms come up. The functions keep no state and change nothing, so going back and choosing
 * another method simply gives another list. Steps and sent values draw on the same helpers, which
 * keeps what is asked in line with what is sent.
 */
import { strings } from '../../core/i18n/strings';
import { isStringNullOrEmpty, type Maybe } from '../../core/values/valueTests';
import { filterUnusedFields } from '../delivery/deliveryDefaults';
import type { NeededDeliveryMethodFields } from '../delivery/deliveryRecords';
import { getDeliveryInstructionsSelectionSteps } from '../delivery/deliverySteps';
import { validateCommonStep } from '../delivery/validateCommonStep';
import { getFinalSteps } from '../framework/finalSteps';
import type { ValidateStep } from '../framework/pageErrors';
import { callSteps, progressWithFixedSteps, stepsOf } from '../framework/steps';
import {
  adjustOrderParams,
  getGrantPriceChoice,
  getIncreasedQuantityToSend,
  getOrderToSend,
  shouldPromptForCashSarThresholdPricing,
  shouldPromptForSellToCoverOrderDetail,
  shouldPromptForSellToCoverOrderQuantity,
  validateOrderEntry,
  validateSellToCoverOrderQuantity,
} from './exerciseOrder';
import {
  getGrantQuantities,
  getMethodOption,
  getUnblockedNqGrants,
  validateQuantityEntry,
} from './exerciseQuantities';
import type { IsotCreateRawData } from './isotCreateRawData';
import type { IsotCreateLaunch } from './isotCreateRecords';
import { getUnblockedNqGrantPks, isNqGrantUnderCsoRestriction } from './linkedGrants';

/** Grants that can all be exercised together need no choice. */
export const autoSelectAllEmployeeGrantPKs = (launch: Maybe<IsotCreateLaunch>): boolean => {
  // A launch that has not arrived counts as one without grants. The set is then empty, its size is
  // 0 and the answer is false.
  const grants = launch?.employeeGrants ?? [];
  // Two grants with the keys A and A give a set of size 1 and need no choice, while A and B give 2
  // and do. A single restricted NQ grant forces the choice even among equal keys, because it must
  // not be selected along with the rest.
  return (
    new Set(grants.map(({ multiSelectKey }) => multiSelectKey)).size === 1 &&
    !grants.some(isNqGrantUnderCsoRestriction)
  );
};

/**
 * Turns the flags of the chosen method into the list of delivery questions. Both the delivery
 * steps and the filter on the sent instructions use this list, so a new flag added here reaches
 * both. Without a chosen method the list is empty.
 */
export const getNeededDeliveryMethodFields = (
  rawData: IsotCreateRawData,
): NeededDeliveryMethodFields => {
  const option = getMethodOption(rawData);
  return [
    ...(option?.shareDeliveryMethodRequired ? (['SHARE'] as const) : []),
    ...(option?.cashDeliveryMethodRequired ? (['CASH'] as const) : []),
    ...(option?.companyExecDeliveryMethodRequired ? (['COMPANY_EXEC'] as const) : []),
    ...(option?.askForDonateResidualToCharity ? (['DONATE_RESIDUAL_TO_CHARITY'] as const) : []),
  ];
};

/**
 * The raw data has an employeeGrantPKs of its own, which holds the grants the workflow was begun
 * with. Here that name carries the selected ones instead, so the raw data cannot be passed on in
 * place of this result.
 */
export const getSelectedBaseParams = ({
  employeePK,
  selectedEmployeeGrantPKs,
}: IsotCreateRawData) => ({ employeePK, employeeGrantPKs: selectedEmployeeGrantPKs });

/** The exercise as it is sent. The review shows nothing else. */
export const getIsotCreateApiVal = (rawData: IsotCreateRawData) => {
  const { employeePK, rpcLaunch, rpcPostGrantSelectionData, rpcDirectionForm } = rawData;
  const option = getMethodOption(rawData);
  // The form counts only while the chosen method asks for one. Otherwise this is false or
  // undefined, which becomes null below, as does an empty form.
  const directionFormHtml =
    option?.directionFormEnabled && rpcDirectionForm.payload?.directionFormHtml;
  // Choices that were never put to the user get a definite value: an unanswered grant price is
  // sent as false, a missing method or discount factor as null. The delivery instructions are
  // narrowed to the fields the chosen method needs.
  return {
    employeePK,
    employeeGrants: getGrantQuantities(rawData).map(({ grant, quantity }) => ({
      employeeGrantPK: grant.employeeGrantPK,
      quantity,
    })),
    method: option?.method ?? null,
    useAdjustedGrantPrice: getGrantPriceChoice(rawData) ?? false,
    orderAttributes: getOrderToSend(rawData),
    deliveryInstructions: filterUnusedFields(
      rawData.deliveryInstructions,
      getNeededDeliveryMethodFields(rawData),
      rawData.rpcDeliveryInstructionsSelectionData.payload,
    ),
    increasedSellToCoverOrderQuantity: getIncreasedQuantityToSend(rawData),
    sellToCoverDiscountFactor:
      rpcPostGrantSelectionData.payload?.defaultSellToCoverDiscountFactor ?? null,
    directionFormHtml: directionFormHtml || null,
    transactionDisclaimerTemplatePK: rpcLaunch.payload?.transactionDisclaimerTemplatePK,
    transactionDisclaimerHtml: rpcLaunch.payload?.transactionDisclaimerHtml,
  };
};

/**
 * Null, a launch that has not arrived and empty text all mean that there is nothing to confirm, so
 * the step is left out.
 */
const needsPreclearance = (launch: Maybe<IsotCreateLaunch>): boolean =>
  !isStringNullOrEmpty(launch?.minimalPreclearanceDisclaimerHtml);

/** Without any order that the grants permit, the exercise cannot go on. */
const hasNoOrder = (rawData: IsotCreateRawData): boolean =>
  !!rawData.rpcOrderParams.payload && adjustOrderParams(rawData).obstacle !== undefined;

/**
 * Before the order parameters have arrived no obstacle is known, so this gives the ordinary order
 * entry. It therefore has to stand after the call that loads them.
 */
const orderSteps = (rawData: IsotCreateRawData) =>
  hasNoOrder(rawData)
    ? (['STEP_ORDER_ENTRY_IMPOSSIBLE_BECAUSE_UNDERWATER'] as const)
    : (['STEP_ORDER_ENTRY'] as const);

/**
 * Works out the steps anew from the raw data each time, in the order in which they are listed. An
 * entry gives an empty list where its step does not apply, and null or undefined where the
 * workflow cannot get past that point, such as when no grant is selected or no method is chosen.
 */
export const getKnownSteps = (rawData: IsotCreateRawData) => {
  const { rpcLaunch, rpcPostGrantSelectionData, rpcOrderParams } = rawData;
  const launch = rpcLaunch.payload;
  const offer = rpcPostGrantSelectionData.payload;
  const delivery = rawData.rpcDeliveryInstructionsSelectionData;
  const option = getMethodOption(rawData);
  // Sell-to-cover loads the order parameters only after the delivery questions, and does so even
  // if no order is asked for, since the loading depends on this style alone.
  const isSellToCover = option?.methodStyle === 'SELL_TO_COVER_STYLE';
  // For these methods the order comes before delivery. The same call and the same order steps
  // stand in the list twice, and these conditions decide which place is used.
  const asksForOrderFirst =
    option?.methodStyle === 'SELL_STYLE' || shouldPromptForCashSarThresholdPricing(rawData);
  const asksForOrderLater = shouldPromptForSellToCoverOrderDetail(rawData);
  const asksForMoreShares = shouldPromptForSellToCoverOrderQuantity(rawData);

  // The order matters, because later entries read what earlier calls and choices have filled in. A
  // launch with one unrestricted grant and no disclaimer skips both steps before the second call,
  // which then runs for the grant that was selected automatically. A SAYE offer skips both
  // quantity steps. After an impossible order the null that follows it ends the way, so that page
  // is the last one.
  return stepsOf(
    () => callSteps('RPC_LAUNCH', rpcLaunch),
    () => launch && (needsPreclearance(launch) ? ['STEP_MINIMAL_PRE_CLEARANCE'] : []),
    () => (autoSelectAllEmployeeGrantPKs(launch) ? [] : ['STEP_EMPLOYEE_GRANT_CHOOSE']),
    () =>
      rawData.selectedEmployeeGrantPKs.length > 0
        ? callSteps('RPC_POST_GRANT_SELECTION_DATA', rpcPostGrantSelectionData)
        : null,
    () =>
      offer &&
      (offer.adjustedGrantPriceAllowed && !offer.adjustedGrantPriceForced
        ? ['STEP_ADJUSTED_GRANT_PRICE_CHOOSE']
        : []),
    () => ['STEP_METHOD_CHOOSE'],
    () => option && (offer?.saye ? [] : ['STEP_QUANTITY_ENTRY']),
    () =>
      !offer?.saye && getUnblockedNqGrantPks(rawData).length > 0 ? ['STEP_NQ_QUANTITY_ENTRY'] : [],

    () => (asksForOrderFirst ? callSteps('RPC_ORDER_PARAMS', rpcOrderParams) : []),
    () => (asksForOrderFirst ? orderSteps(rawData) : []),
    () => (asksForOrderFirst && hasNoOrder(rawData) ? null : []),

    () => callSteps('RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA', delivery),
    () =>
      getDeliveryInstructionsSelectionSteps(
        rawData.deliveryInstructions,
        delivery.payload,
        getNeededDeliveryMethodFields(rawData),
      ),

    () => (isSellToCover ? callSteps('RPC_ORDER_PARAMS', rpcOrderParams) : []),
    () => (asksForOrderLater ? orderSteps(rawData) : []),
    () => (asksForOrderLater && hasNoOrder(rawData) ? null : []),
    () =>
      asksForMoreShares
        ? callSteps(
            'RPC_SELL_TO_COVER_STYLE_QUANTITY_PARAMS',
            rawData.rpcSellToCoverStyleQuantityParams,
          )
        : [],
    () => (asksForMoreShares ? ['STEP_SELL_TO_COVER_ORDER_QUANTITY_ENTRY'] : []),

    () => getFinalSteps(rawData, option?.directionFormEnabled),
  );
};

/**
 * The fixed values rise in the order of the steps above, from 0 at the launch to 0.25 at the
 * choice of the method. A step added among them needs a value between those of its neighbours, or
 * the progress would jump back.
 */
export const getProgressPercentage = progressWithFixedSteps(
  {
    RPC_LAUNCH: 0,
    STEP_MINIMAL_PRE_CLEARANCE: 0.05,
    STEP_EMPLOYEE_GRANT_CHOOSE: 0.1,
    STEP_ADJUSTED_GRANT_PRICE_CHOOSE: 0.15,
    STEP_METHOD_CHOOSE: 0.25,
  },
  0.25,
  0.75,
);

/**
 * An empty list stands for no error, so a step that is done adds nothing.
 */
const unless = (isDone: boolean, message: string): readonly string[] => (isDone ? [] : [message]);

/**
 * Gives the messages that keep the user on a step. Each case judges one page by its own input and
 * relies on the earlier steps for the rest.
 */
export const validateStep: ValidateStep<typeof getKnownSteps> = (step, rawData) => {
  switch (step) {
    case 'STEP_MINIMAL_PRE_CLEARANCE':
      return unless(
        rawData.minimalPreClearanceDisclaimerChecked,
        strings.txWorkflow_disclaimer_cannotProceedBecauseMinimalPreClearanceDisclaimerNotChecked,
      );
    case 'STEP_EMPLOYEE_GRANT_CHOOSE':
      return unless(
        rawData.selectedEmployeeGrantPKs.length > 0,
        strings.isotCreate_errorMessage_mustSelectOneGrant,
      );
    case 'STEP_ADJUSTED_GRANT_PRICE_CHOOSE':
      // Compares with null because false is a proper answer here: it means that the grant price is
      // not to be adjusted.
      return unless(
        getGrantPriceChoice(rawData) !== null,
        strings.isotCreate_errorMessage_mustSelectGrantPrice,
      );
    case 'STEP_METHOD_CHOOSE':
      // Looks for the option itself and not just a stored method name, since the later steps read
      // their flags from the option.
      return unless(
        getMethodOption(rawData) !== undefined,
        strings.isotCreate_errorMessage_mustSelectMethod,
      );
    case 'STEP_QUANTITY_ENTRY':
      return validateQuantityEntry(rawData);
    // With the messages for a missing and for an unreadable quantity, only the second remains: NQ
    // grants may be left empty, but not filled in wrongly.
    case 'STEP_NQ_QUANTITY_ENTRY':
      // What cannot be read would be left out unseen; only nothing at all may be.
      return validateQuantityEntry(rawData, getUnblockedNqGrants(rawData)).filter(
        message => message !== strings.txWorkflow_errorMessage_missingQuantity,
      );
    case 'STEP_ORDER_ENTRY':
      return validateOrderEntry(rawData);
    case 'STEP_SELL_TO_COVER_ORDER_QUANTITY_ENTRY':
      return validateSellToCoverOrderQuantity(rawData);
    default:
      // Delivery steps, the final steps and the page for an impossible order end up here, as they
      // have no case of their own.
      return validateCommonStep(step, rawData);
  }
};
