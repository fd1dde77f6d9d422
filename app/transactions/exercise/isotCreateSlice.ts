/*
 * Sets up the state of the exercise workflow and what happens to it when an answer arrives, a
 * field is set or a step is left. Each call names the record that keeps its result, and some add a
 * function that fits the user's choices to the new offer. Those functions return new raw data and
 * leave the old untouched. The order of calls comes from the rules: the launch settles the grants,
 * the next call the method, and the order parameters the order. Leaving the quantity entry resets
 * NQ quantities whose CSO grant is not exercised in full.
 */
import { UnparsedMoney, type UnparsedNumber } from '../../core/values/unparsed';
import { deliveryCall } from '../delivery/deliveryDefaults';
import { directionFormCall } from '../framework/directionFormCall';
import { requireOffer, takeOffer } from '../framework/takeOffer';
import { getInitialRpcState } from '../framework/txRpcState';
import { createWorkflowSlice } from '../framework/workflowSlice';
import { adjustOrderParams, getOrderCurrency } from './exerciseOrder';
import { getMethodOption, getOfferedMethods } from './exerciseQuantities';
import { getOfferedGrants, type IsotCreateRawData } from './isotCreateRawData';
import {
  autoSelectAllEmployeeGrantPKs,
  getKnownSteps,
  getNeededDeliveryMethodFields,
} from './isotCreateRules';
import { clearBlockedQuantities } from './linkedGrants';

interface IsotCreateStart {
  /**
   * The grants the workflow is opened for. They are not yet selected, which happens once the
   * launch has arrived.
   */
  readonly employeeGrantPKs: readonly string[];
}

/**
 * Fits the selection to the grants of a fresh launch. If no choice is needed all offered grants
 * are taken, otherwise those that were selected before and are still offered. On a first launch
 * with differing keys nothing is selected, and the user has to choose.
 */
const takeGrants = (rawData: IsotCreateRawData): IsotCreateRawData => {
  const needsNoChoice = autoSelectAllEmployeeGrantPKs(rawData.rpcLaunch.payload);
  const chosen = takeOffer(
    getOfferedGrants(rawData),
    ({ employeeGrantPK }) =>
      needsNoChoice || rawData.selectedEmployeeGrantPKs.includes(employeeGrantPK),
  );
  return {
    ...rawData,
    selectedEmployeeGrantPKs: chosen.map(({ employeeGrantPK }) => employeeGrantPK),
  };
};

/**
 * Selects the method if exactly one is offered. With two or more the earlier value stays, null at
 * the start. The page for the method is shown in either case, then with its single choice already
 * made.
 */
const takeOnlyMethod = (rawData: IsotCreateRawData): IsotCreateRawData => {
  const methods = getOfferedMethods(rawData);
  // A blackout may leave none: the page tells of it.
  if (!rawData.rpcPostGrantSelectionData.payload?.anyMethodsDisallowedByBlackout) {
    requireOffer(methods);
  }
  // For an empty list the first element is undefined, so the first test covers a blackout that
  // leaves no method.
  const [onlyOne, ...others] = methods;
  return onlyOne && others.length === 0 ? { ...rawData, method: onlyOne.method } : rawData;
};

/** An order that was entered before stays as it is, unless its price is that of another fund. */
const takeOrderDefaults = (rawData: IsotCreateRawData): IsotCreateRawData => {
  // A missing payload gives undefined for both, which the checks below treat like an empty answer.
  const { allowedOrderSubTypes, numSharesSold } = rawData.rpcOrderParams.payload ?? {};
  // Without it the review could not show the order.
  if (!numSharesSold && getMethodOption(rawData)?.methodStyle === 'SELL_STYLE') {
    throw new Error('The sale has no quantity');
  }
  const currency = getOrderCurrency(rawData);
  const { orderData } = rawData;
  // An order without a limit price has no currency of its own and counts as matching. A limit in
  // USD is kept while the order is in USD, but once it is in CAD the whole order is replaced by
  // the defaults.
  if (orderData && (orderData.limitPrice.value?.currency ?? currency) === currency) {
    return rawData;
  }
  // A single allowed type is filled in at once. With none or several it stays null, so that the
  // user has to decide.
  const [onlyOne, ...others] = allowedOrderSubTypes ?? [];
  return {
    ...rawData,
    orderData: {
      orderSubType: onlyOne && others.length === 0 ? onlyOne : null,
      limitPrice: new UnparsedMoney(currency),
      goodTillDate: adjustOrderParams(rawData).limitOrderSelectionData?.defaultGoodTillDate,
    },
  };
};

export const isotCreateSlice = createWorkflowSlice({
  prefix: 'ISOT_CREATE_',
  // The state before any call. The order stays null until its parameters arrive, which is how the
  // takeover tells a first visit from a return.
  begin: ({ employeeGrantPKs }: IsotCreateStart, employeePK) => ({
    employeePK,
    employeeGrantPKs,
    selectedEmployeeGrantPKs: [],
    useAdjustedGrantPrice: null,
    method: null,
    employeeGrantMap: {},
    orderData: null,
    deliveryInstructions: {},
    increasedSellToCoverOrderQuantity: null,
    disclaimerChecked: false,
    minimalPreClearanceDisclaimerChecked: false,
    rpcLaunch: getInitialRpcState(),
    rpcPostGrantSelectionData: getInitialRpcState(),
    rpcOrderParams: getInitialRpcState(),
    rpcSellToCoverStyleQuantityParams: getInitialRpcState(),
    rpcDeliveryInstructionsSelectionData: getInitialRpcState(),
    rpcDirectionForm: getInitialRpcState(),
    rpcVerify: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
  }),
  getKnownSteps,
  calls: {
    RPC_LAUNCH: { record: 'rpcLaunch', takeOver: takeGrants },
    RPC_POST_GRANT_SELECTION_DATA: {
      record: 'rpcPostGrantSelectionData',
      takeOver: takeOnlyMethod,
    },
    RPC_ORDER_PARAMS: { record: 'rpcOrderParams', takeOver: takeOrderDefaults },
    RPC_SELL_TO_COVER_STYLE_QUANTITY_PARAMS: { record: 'rpcSellToCoverStyleQuantityParams' },
    RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA: deliveryCall(getNeededDeliveryMethodFields),
    RPC_DIRECTION_FORM: directionFormCall,
    RPC_VERIFY: { record: 'rpcVerify' },
    RPC_SUBMIT: { record: 'rpcSubmit' },
  },
  setters: {
    SET_SELECTED_EMPLOYEE_GRANT_PKS: 'selectedEmployeeGrantPKs',
    SET_USE_ADJUSTED_GRANT_PRICE: 'useAdjustedGrantPrice',
    SET_METHOD: 'method',
    // The other setters name a field that is replaced as a whole. This one changes a single grant
    // in the map and copies the rest, so the quantities of the other grants survive.
    SET_EMPLOYEE_GRANT_RAW_DATA: (
      rawData: IsotCreateRawData,
      employeeGrantPK: string,
      quantity: UnparsedNumber,
    ) => ({
      ...rawData,
      employeeGrantMap: { ...rawData.employeeGrantMap, [employeeGrantPK]: quantity },
    }),
    SET_ORDER_DATA: 'orderData',
    SET_INCREASED_SELL_TO_COVER_ORDER_QUANTITY: 'increasedSellToCoverOrderQuantity',
    SET_DELIVERY_INSTRUCTIONS: 'deliveryInstructions',
    SET_DISCLAIMER_CHECKED: 'disclaimerChecked',
    SET_MINIMAL_PRECLEARANCE_DISCLAIMER_CHECKED: 'minimalPreClearanceDisclaimerChecked',
  },
  leavings: { STEP_QUANTITY_ENTRY: clearBlockedQuantities },
});
