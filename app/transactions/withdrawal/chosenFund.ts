/*
 * Gathers what the launch data and the workflow record hold about one fund into a single object.
 * Plan and fund come from the offered funds, the entries from maps keyed by savingsPlanFundPK,
 * with a default where nothing was entered. The quantities are settled before the order, because
 * the order types on offer depend on them.
 */
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { type FundOrder, getFundOrder } from './fundOrder';
import { getOfferedFunds } from './offeredFunds';
import { allocateQuantityToMoneySources, type SipQuantityRawData } from './sipAllocation';
import {
  isSipPlanType,
  type LaunchSavingsPlan,
  type LaunchSavingsPlanFund,
  type WithdrawalCreateLaunch,
  type WithdrawalMode,
} from './withdrawalAnswers';
import {
  NO_QUANTITY,
  quantitiesFrom,
  type QuantityRawData,
  type TrancheSelectionMode,
} from './withdrawalQuantities';
import type { WithdrawalRecord } from './withdrawalRecord';

/** A fund that takes part, with all that was entered for it. */
export interface ChosenFund extends FundOrder {
  readonly launch: WithdrawalCreateLaunch;
  readonly plan: LaunchSavingsPlan;
  readonly fund: LaunchSavingsPlanFund;
  /**
   * Its currency can stem from the limit price increment, where the fund info names none.
   */
  readonly simpleFundInfo: SimpleFundInfo;
  readonly withdrawalMode: WithdrawalMode;
  readonly trancheSelectionMode: TrancheSelectionMode;
  /**
   * For an incentive plan this is derived from sipQuantityRawData on each call; an entry in
   * spfQuantityMap is not looked at.
   */
  readonly quantityRawData: QuantityRawData;
  readonly sipQuantityRawData: SipQuantityRawData;
}

export const getChosenFund = (rawData: WithdrawalRecord, savingsPlanFundPK: string): ChosenFund => {
  const launch = rawData.rpcLaunch.payload;
  // Searches the offered funds, not all launched ones, so a key that was selected earlier but is
  // no longer on offer ends in the error below.
  const found = getOfferedFunds(rawData).find(
    one => one.fund.savingsPlanFundPK === savingsPlanFundPK,
  );
  const { withdrawalMode } = rawData;
  // Needs the launch payload and a withdrawal mode as well, so it must not be called before both
  // are set.
  if (!launch || !found || !withdrawalMode) {
    throw new Error(`Cannot find spf: ${savingsPlanFundPK}`);
  }
  const { plan, fund, simpleFundInfo } = found;
  const sipQuantityRawData = rawData.spfSipQuantityMap[savingsPlanFundPK] ?? {
    sipSubType: null,
    sipSpecifiedQuantity: null,
  };
  // A choice of an incentive plan is spread over the money sources that there are now.
  const quantityRawData = isSipPlanType(fund.savingsPlanType)
    ? quantitiesFrom(
        allocateQuantityToMoneySources(withdrawalMode, sipQuantityRawData, launch, fund),
      )
    : (rawData.spfQuantityMap[savingsPlanFundPK] ?? NO_QUANTITY);
  return {
    launch,
    plan,
    fund,
    simpleFundInfo,
    withdrawalMode,
    trancheSelectionMode: rawData.spfTrancheSelectionModeMap[savingsPlanFundPK] ?? 'EARLIEST_FIRST',
    quantityRawData,
    sipQuantityRawData,
    ...getFundOrder(
      fund,
      quantityRawData,
      rawData.spfOrderMap[savingsPlanFundPK],
      simpleFundInfo.currency,
    ),
  };
};

/**
 * Keeps the order of selection. One key without an offered fund makes the whole call throw.
 */
export const getChosenFunds = (rawData: WithdrawalRecord): readonly ChosenFund[] =>
  rawData.selectedSavingsPlanFundPKs.map(key => getChosenFund(rawData, key));

/** The fund that a page is about, by the key behind its "|". */
export const getFundOfStep = (rawData: WithdrawalRecord, step: string): ChosenFund =>
  getChosenFund(rawData, step.slice(step.indexOf('|') + 1));
