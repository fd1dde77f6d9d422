/*
 * Keeps the record of one withdrawal and says how it changes with what the participant enters and
 * with what the calls answer. The setter functions here take the record and give back a new one,
 * leaving the old one untouched, while setters given as a field name stand for that field. Entries
 * that belong to a fund lie in maps under the fund's key. The answer to the launch passes through
 * takeFunds, which uses selectFunds, the same function that serves the participant's own
 * selection. The pages follow from the record through getKnownSteps, so a changed entry can add or
 * remove later ones.
 */
import type { UnparsedNumber } from '../../core/values/unparsed';
import { deliveryCall } from '../delivery/deliveryDefaults';
import { directionFormCall } from '../framework/directionFormCall';
import { takeOffer } from '../framework/takeOffer';
import { getInitialRpcState } from '../framework/txRpcState';
import type { WithdrawalPreMode, WithdrawalRecord } from './withdrawalRecord';
import { createWorkflowSlice } from '../framework/workflowSlice';
import type { OrderRawData } from '../orders/orderRawData';
import { getChosenFund } from './chosenFund';
import { getOfferedFunds } from './offeredFunds';
import type { SipQuantityRawData } from './sipAllocation';
import type { LaunchTranche } from './withdrawalAnswers';
import {
  NO_QUANTITY,
  quantitiesLeft,
  type QuantityRawData,
  type TrancheSelectionMode,
  withTrancheQuantity,
} from './withdrawalQuantities';
import { getKnownSteps, getNeededDeliveryMethodFields } from './withdrawalSteps';

interface WithdrawalStart {
  readonly withdrawalPreMode: WithdrawalPreMode;
}

/** The funds decide anew how they are sold; where they leave a choice, the participant is asked. */
const selectFunds = (
  rawData: WithdrawalRecord,
  selectedSavingsPlanFundPKs: readonly string[],
): WithdrawalRecord => {
  // A transfer has had its mode since begin, so a new selection changes nothing but the list of
  // keys.
  const selected = { ...rawData, selectedSavingsPlanFundPKs };
  if (rawData.withdrawalPreMode !== 'SELL_SHARES') {
    return selected;
  }
  // Eligibility is read from the offered funds, not from the keys alone: a key that is not on
  // offer has no say in the mode, though it stays in the list.
  const funds = getOfferedFunds(rawData)
    .map(({ fund }) => fund)
    .filter(({ savingsPlanFundPK }) => selectedSavingsPlanFundPKs.includes(savingsPlanFundPK));
  const isRealtime = funds.some(fund => fund.eligibleToSellSharesRealtime);
  const isBulk = funds.some(fund => fund.eligibleToSellSharesBulk);
  // If one fund sells in real time only and another in bulk only, both flags are true: the mode is
  // provisionally bulk and the participant is asked. Real time alone gives SELL_SHARES_REALTIME
  // without a question. With neither, as for an empty selection, the flags are equal too, but
  // getKnownSteps stops at the empty selection before it looks at the prompt.
  return {
    ...selected,
    withdrawalMode: isRealtime && !isBulk ? 'SELL_SHARES_REALTIME' : 'SELL_SHARES_BULK',
    needToPromptForSaleType: isRealtime === isBulk,
  };
};

/** Who asks anew finds what they entered, as far as there still is something of it. */
const takeFunds = (rawData: WithdrawalRecord): WithdrawalRecord => {
  const { selectedSavingsPlanFundPKs: selected, spfQuantityMap, withdrawalMode } = rawData;
  const funds = getOfferedFunds(rawData).map(({ fund }) => fund);
  // A fund that is alone on offer counts as chosen even if its key was not selected before.
  const chosen = takeOffer(
    funds,
    ({ savingsPlanFundPK: key }) => funds.length === 1 || selected.includes(key),
  );
  // The mode has to be worked out from the new offer, as eligibility may differ from that of the
  // earlier one.
  const taken = selectFunds(
    rawData,
    chosen.map(({ savingsPlanFundPK }) => savingsPlanFundPK),
  );
  // An earlier mode outlives the new offer only while there is still a choice to make: a former
  // SELL_SHARES_REALTIME stays if both ways remain, and gives way if the funds now sell in bulk
  // only. The quantities are rebuilt from the offered funds, so entries of funds no longer offered
  // drop out. The maps for incentive plans and orders are carried over as they are.
  return {
    ...taken,
    withdrawalMode: (taken.needToPromptForSaleType && withdrawalMode) || taken.withdrawalMode,
    spfQuantityMap: Object.fromEntries(
      funds.map(fund => [
        fund.savingsPlanFundPK,
        quantitiesLeft(fund, spfQuantityMap[fund.savingsPlanFundPK]),
      ]),
    ),
  };
};

/**
 * Replaces the whole entry of one fund. Whoever wants to change a part of it must pass the rest
 * along, as setTrancheQuantity does.
 */
const setQuantities = (
  rawData: WithdrawalRecord,
  fundKey: string,
  quantityRawData: QuantityRawData,
): WithdrawalRecord => ({
  ...rawData,
  spfQuantityMap: { ...rawData.spfQuantityMap, [fundKey]: quantityRawData },
});

const setTrancheQuantity = (
  rawData: WithdrawalRecord,
  fundKey: string,
  moneySource: string,
  tranche: LaunchTranche,
  quantity: UnparsedNumber,
): WithdrawalRecord => {
  // The present entry is read first, so that the other acquisitions of the fund keep their
  // quantities.
  const { quantityRawData } = getChosenFund(rawData, fundKey);
  return setQuantities(
    rawData,
    fundKey,
    withTrancheQuantity(quantityRawData, moneySource, tranche, quantity),
  );
};

/** Quantities by money source and by acquisition do not fit each other: the others are dropped. */
const setTrancheSelectionMode = (
  rawData: WithdrawalRecord,
  fundKey: string,
  trancheSelectionMode: TrancheSelectionMode,
): WithdrawalRecord =>
  getChosenFund(rawData, fundKey).trancheSelectionMode === trancheSelectionMode
    ? rawData
    : {
        ...setQuantities(rawData, fundKey, NO_QUANTITY),
        spfTrancheSelectionModeMap: {
          ...rawData.spfTrancheSelectionModeMap,
          [fundKey]: trancheSelectionMode,
        },
      };

const setSipQuantity = (
  rawData: WithdrawalRecord,
  fundKey: string,
  sipQuantityRawData: SipQuantityRawData,
): WithdrawalRecord => ({
  ...rawData,
  spfSipQuantityMap: { ...rawData.spfSipQuantityMap, [fundKey]: sipQuantityRawData },
});

const setOrder = (
  rawData: WithdrawalRecord,
  fundKey: string,
  orderRawData: OrderRawData,
): WithdrawalRecord => ({
  ...rawData,
  spfOrderMap: { ...rawData.spfOrderMap, [fundKey]: orderRawData },
});

export const withdrawalSlice = createWorkflowSlice({
  prefix: 'WITHDRAWAL_',
  // A sale starts without a mode, because selectFunds can decide it only once funds are known; a
  // transfer takes over its mode at once.
  begin: ({ withdrawalPreMode }: WithdrawalStart, employeePK) => ({
    employeePK,
    withdrawalPreMode,
    withdrawalMode: withdrawalPreMode === 'SELL_SHARES' ? null : withdrawalPreMode,
    needToPromptForSaleType: false,
    selectedSavingsPlanFundPKs: [],
    spfTrancheSelectionModeMap: {},
    spfQuantityMap: {},
    spfSipQuantityMap: {},
    spfOrderMap: {},
    deliveryInstructions: {},
    disclaimerChecked: false,
    minimalPreClearanceDisclaimerChecked: false,
    rpcLaunch: getInitialRpcState(),
    rpcDeliveryInstructionsSelectionData: getInitialRpcState(),
    rpcDirectionForm: getInitialRpcState(),
    rpcVerify: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
  }),
  getKnownSteps,
  calls: {
    RPC_LAUNCH: { record: 'rpcLaunch', takeOver: takeFunds },
    RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA: deliveryCall(getNeededDeliveryMethodFields),
    RPC_DIRECTION_FORM: directionFormCall,
    RPC_VERIFY: { record: 'rpcVerify' },
    RPC_SUBMIT: { record: 'rpcSubmit' },
  },
  setters: {
    SET_SELECTED_SPFS: selectFunds,
    SET_WITHDRAWAL_MODE: 'withdrawalMode',
    SET_TRANCHE_SELECTION_MODE: setTrancheSelectionMode,
    SET_QUANTITY_DATA: setQuantities,
    SET_TRANCHE_QUANTITY: setTrancheQuantity,
    SET_SIP_QUANTITY_DATA: setSipQuantity,
    SET_ORDER_DATA: setOrder,
    SET_DELIVERY_INSTRUCTIONS: 'deliveryInstructions',
    SET_DISCLAIMER_CHECKED: 'disclaimerChecked',
    SET_MINIMAL_PRECLEARANCE_DISCLAIMER_CHECKED: 'minimalPreClearanceDisclaimerChecked',
  },
});
