/*
 * Derives from the record which pages and calls a withdrawal goes through, and in what order. The
 * list is not stored: getKnownSteps works it out from the selected funds, the modes and the
 * answers received so far. Each chosen fund adds its own pages, which carry its key so that
 * validation can find the fund again. The predicates for delivery, direction form and warnings are
 * exported, and decide here whether the matching steps appear.
 */
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import type { NeededDeliveryMethodFields } from '../delivery/deliveryRecords';
import { getDeliveryInstructionsSelectionSteps } from '../delivery/deliverySteps';
import { callSteps, progressWithFixedSteps, stepsOf } from '../framework/steps';
import { type ChosenFund, getChosenFunds } from './chosenFund';
import { getAutoSelectedSpfPK } from './offeredFunds';
import { isSipPlanType, type WithdrawalCreateVerify } from './withdrawalAnswers';
import type { WithdrawalRecord } from './withdrawalRecord';

/** Pages that each fund has, with its key behind a "|". */
type FundPage =
  | 'STEP_SPF_TRANCHE_SELECTION_MODE'
  | 'STEP_SPF_QUANTITY_ENTRY_SIMPLE'
  | 'STEP_SPF_QUANTITY_ENTRY_CASH'
  | 'STEP_SPF_QUANTITY_ENTRY_TRANCHE_SELECTION'
  | 'STEP_SPF_QUANTITY_ENTRY_SIP'
  | 'STEP_SPF_ORDER_ENTRY';

/** Of shares that are moved out, fractions may be paid in cash. */
export const getNeededDeliveryMethodFields = ({
  withdrawalMode,
  rpcDeliveryInstructionsSelectionData,
}: WithdrawalRecord): NeededDeliveryMethodFields => {
  // Sales and cash transfers both end in money, so how shares are delivered is not asked.
  if (withdrawalMode !== 'TRANSFER_SHARES') {
    return ['CASH'];
  }
  // Until the selection data has arrived, the payload is missing and shares alone are needed.
  return rpcDeliveryInstructionsSelectionData.payload?.bothDeliveryMethodsEnabledForWithdrawal
    ? ['SHARE', 'CASH']
    : ['SHARE'];
};

/** What the company wants signed, unless the cash goes to itself. */
export const hasDirectionForm = ({
  rpcLaunch,
  rpcDeliveryInstructionsSelectionData,
}: WithdrawalRecord): boolean =>
  !!rpcLaunch.payload?.directionFormEnabled &&
  !rpcDeliveryInstructionsSelectionData.payload?.cashToCompany;

/**
 * One warning is enough, be it a general one or one of a single fund; missing and empty lists
 * count as none.
 */
export const hasWarningMessages = ({
  globalWarningMessages,
  savingsPlanFunds,
}: WithdrawalCreateVerify): boolean =>
  !!globalWarningMessages?.length ||
  !!savingsPlanFunds?.some(({ warningMessages }) => warningMessages?.length);

/**
 * Typed as unknown so that includes accepts whatever tranche type a fund carries, even none.
 */
const TRANCHE_TYPES: readonly unknown[] = [
  'TRANCHE_BASED_PLAN',
  'ALLOW_PURCHASE_TRANCHE_SELECTION',
];

/**
 * The order of the tests matters: an incentive plan gets its own page even if it also has a
 * tranche type, and cash is never asked for by acquisition.
 */
const quantityPages = ({
  fund,
  simpleFundInfo,
  trancheSelectionMode,
}: ChosenFund): readonly FundPage[] => {
  if (isSipPlanType(fund.savingsPlanType)) {
    return ['STEP_SPF_QUANTITY_ENTRY_SIP'];
  }
  if (simpleFundInfo.cash) {
    return ['STEP_SPF_QUANTITY_ENTRY_CASH'];
  }
  if (!TRANCHE_TYPES.includes(fund.trancheType)) {
    return ['STEP_SPF_QUANTITY_ENTRY_SIMPLE'];
  }
  // Unless acquisitions are specified, no quantity page follows, which is why validateStep checks
  // the quantity on the mode page itself.
  return trancheSelectionMode === 'SPECIFIED'
    ? ['STEP_SPF_TRANCHE_SELECTION_MODE', 'STEP_SPF_QUANTITY_ENTRY_TRANCHE_SELECTION']
    : ['STEP_SPF_TRANCHE_SELECTION_MODE'];
};

/**
 * A real-time sale also needs an order for each fund, after its quantity. For a simple fund with
 * the key 1 this gives STEP_SPF_QUANTITY_ENTRY_SIMPLE|1 and then STEP_SPF_ORDER_ENTRY|1.
 */
const fundSteps = (chosen: ChosenFund): readonly `${FundPage}|${string}`[] => {
  const pages: readonly FundPage[] =
    chosen.withdrawalMode === 'SELL_SHARES_REALTIME'
      ? [...quantityPages(chosen), 'STEP_SPF_ORDER_ENTRY']
      : quantityPages(chosen);
  return pages.map(page => `${page}|${chosen.fund.savingsPlanFundPK}` as const);
};

export const getKnownSteps = (rawData: WithdrawalRecord) => {
  const { withdrawalPreMode, rpcLaunch, rpcVerify, rpcSubmit } = rawData;
  const launch = rpcLaunch.payload;
  const offer = rawData.rpcDeliveryInstructionsSelectionData;
  const verifyData = rpcVerify.payload;
  const isSaleOfShares = withdrawalPreMode === 'SELL_SHARES';
  // The sequence follows the dependencies: funds need the launch answer, fund pages need the
  // selection and its mode, and the delivery fields depend on that mode. The direction form comes
  // after delivery because cash that goes to the company makes it unnecessary.
  return stepsOf(
    () => callSteps('RPC_LAUNCH', rpcLaunch),
    () =>
      launch &&
      (isSaleOfShares && !isStringNullOrEmpty(launch.minimalPreclearanceDisclaimerHtml)
        ? ['STEP_MINIMAL_PRE_CLEARANCE']
        : []),
    () => (getAutoSelectedSpfPK(rawData) ? [] : ['STEP_SPF_CHOOSE']),
    () => {
      // An empty selection gives null, not an empty list: what comes next is still open, whereas
      // [] means that no page is needed here.
      if (rawData.selectedSavingsPlanFundPKs.length === 0) {
        return null;
      }
      return isSaleOfShares && rawData.needToPromptForSaleType
        ? ['STEP_SELL_SHARES_CHOOSE_TYPE']
        : [];
    },
    () => getChosenFunds(rawData).flatMap(fundSteps),
    () => callSteps('RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA', offer),
    () =>
      getDeliveryInstructionsSelectionSteps(
        rawData.deliveryInstructions,
        offer.payload,
        getNeededDeliveryMethodFields(rawData),
      ),
    () =>
      hasDirectionForm(rawData) ? callSteps('RPC_DIRECTION_FORM', rawData.rpcDirectionForm) : [],
    () => (hasDirectionForm(rawData) ? ['STEP_DIRECTION_FORM'] : []),
    () => callSteps('RPC_VERIFY', rpcVerify),
    () => (verifyData && hasWarningMessages(verifyData) ? ['STEP_VERIFY_WARNINGS_MESSAGES'] : []),
    () => ['STEP_VERIFY'],
    () => (isStringNullOrEmpty(verifyData?.transactionDisclaimerHtml) ? [] : ['STEP_DISCLAIMER']),
    () => callSteps('RPC_SUBMIT', rpcSubmit),
    () => rpcSubmit.payload && ['STEP_COMPLETE'],
  );
};

/**
 * The steps with a fixed value come before the fund pages, whose number varies with the selection.
 */
export const getProgressPercentage = progressWithFixedSteps(
  {
    RPC_LAUNCH: 0,
    STEP_MINIMAL_PRE_CLEARANCE: 0.05,
    STEP_SPF_CHOOSE: 0.1,
    STEP_SELL_SHARES_CHOOSE_TYPE: 0.25,
  },
  0.25,
  0.75,
);
