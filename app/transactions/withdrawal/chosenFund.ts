import Big from 'big.js';

import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { UnparsedMoney } from '../../core/values/unparsed';
import { isPopulatedArray, type Maybe } from '../../core/values/valueTests';
import type { OrderSubType } from '../orders/orderAttributes';
import type { LimitOrderSelectionData, OrderRawData } from '../orders/orderRawData';
import type { SipQuantityRawData } from './sipAllocation';
import {
  isSipPlanType,
  type LaunchSavingsPlan,
  type LaunchSavingsPlanFund,
  type WithdrawalCreateLaunch,
  type WithdrawalMode,
} from './withdrawalAnswers';
import {
  NO_QUANTITY,
  type QuantityRawData,
  totalQuantity,
  type TrancheSelectionMode,
} from './withdrawalQuantities';
import type { WithdrawalRecord } from './withdrawalRecord';

/** A fund that takes part, with all that was entered for it. */
export interface ChosenFund {
  readonly launch: WithdrawalCreateLaunch;
  readonly plan: LaunchSavingsPlan;
  readonly fund: LaunchSavingsPlanFund;
  readonly simpleFundInfo: SimpleFundInfo;
  readonly withdrawalMode: WithdrawalMode;
  readonly trancheSelectionMode: TrancheSelectionMode;
  readonly quantityRawData: QuantityRawData;
  readonly sipQuantityRawData: SipQuantityRawData;
  readonly orderRawData: OrderRawData;
  readonly orderSubTypes: readonly OrderSubType[];
  readonly orderLimits: LimitOrderSelectionData;
}

/** Of a fund whose quantities are not all told, nobody can say what may be sold. */
const isCounted = ({
  savingsPlanType,
  moneySources,
  sipAllocationBlocks,
}: LaunchSavingsPlanFund): boolean =>
  isPopulatedArray(moneySources) &&
  (isSipPlanType(savingsPlanType)
    ? (sipAllocationBlocks ?? []).every(({ quantity }) => !!quantity)
    : moneySources.every(source => !!source.withdrawableIncludingRestricted));

/** The funds that there is something of; one that the service does not describe is none. */
export const getOfferedFunds = (launch: Maybe<WithdrawalCreateLaunch>) =>
  (launch?.savingsPlans ?? []).flatMap(plan =>
    (plan.funds ?? []).flatMap(fund => {
      const simpleFundInfo = launch?.simpleFundInfos?.find(({ fundPK }) => fundPK === fund.fundPK);
      return simpleFundInfo && isCounted(fund) ? [{ plan, fund, simpleFundInfo }] : [];
    }),
  );

/** The only fund that there is needs no choice. */
export const getAutoSelectedSpfPK = (launch: Maybe<WithdrawalCreateLaunch>): string | null => {
  const [onlyOne, ...others] = getOfferedFunds(launch);
  return onlyOne && others.length === 0 ? onlyOne.fund.savingsPlanFundPK : null;
};

/** What the exchange takes depends on whether there is a fraction of a share to sell. */
const getOrderSubTypes = (
  fund: LaunchSavingsPlanFund,
  quantities: QuantityRawData,
): readonly OrderSubType[] => {
  const total = new Big(totalQuantity(quantities));
  if (!fund.fractionalOrdersAllowed || total.mod(1).eq(0)) {
    return fund.allowedOrderSubTypes ?? [];
  }
  return (
    (total.lt(1)
      ? fund.allowedOrderSubTypesFractionalLessThanOne
      : fund.allowedOrderSubTypesFractionalGreaterThanOne) ?? []
  );
};

/** Only market orders are offered without limits. */
const NO_LIMITS: LimitOrderSelectionData = {
  minGoodTillDate: '',
  maxGoodTillDate: '',
  defaultGoodTillDate: '',
  goodTillDateEditable: false,
};

const getOrder = (
  held: Maybe<OrderRawData>,
  { allowedOrderSubTypes }: LaunchSavingsPlanFund,
  offered: readonly OrderSubType[],
  { defaultGoodTillDate }: LimitOrderSelectionData,
  { currency = 'USD' }: SimpleFundInfo,
): OrderRawData => {
  const onlyOne = allowedOrderSubTypes?.length === 1 ? allowedOrderSubTypes[0] : null;
  const orderSubType = held ? held.orderSubType : onlyOne;
  return {
    limitPrice: new UnparsedMoney(currency),
    goodTillDate: defaultGoodTillDate,
    ...held,
    // A type that the quantity no longer allows counts as not chosen.
    orderSubType: orderSubType && offered.includes(orderSubType) ? orderSubType : null,
  };
};

export const getChosenFund = (rawData: WithdrawalRecord, savingsPlanFundPK: string): ChosenFund => {
  const launch = rawData.rpcLaunch.payload;
  const found = getOfferedFunds(launch).find(
    one => one.fund.savingsPlanFundPK === savingsPlanFundPK,
  );
  const { withdrawalMode } = rawData;
  if (!launch || !found || !withdrawalMode) {
    throw new Error(`Cannot find spf: ${savingsPlanFundPK}`);
  }
  const { plan, fund } = found;
  const quantityRawData = rawData.spfQuantityMap[savingsPlanFundPK] ?? NO_QUANTITY;
  const orderSubTypes = getOrderSubTypes(fund, quantityRawData);
  const orderLimits = fund.limitOrderSelectionData ?? NO_LIMITS;
  // Not every fund names its currency; the steps of its price do.
  const { currency = orderLimits.limitPriceIncrement?.currency } = found.simpleFundInfo;
  const simpleFundInfo = { ...found.simpleFundInfo, currency };
  return {
    launch,
    plan,
    fund,
    simpleFundInfo,
    withdrawalMode,
    trancheSelectionMode: rawData.spfTrancheSelectionModeMap[savingsPlanFundPK] ?? 'EARLIEST_FIRST',
    quantityRawData,
    sipQuantityRawData: rawData.spfSipQuantityMap[savingsPlanFundPK] ?? {
      sipSubType: null,
      sipSpecifiedQuantity: null,
    },
    orderRawData: getOrder(
      rawData.spfOrderMap[savingsPlanFundPK],
      fund,
      orderSubTypes,
      orderLimits,
      simpleFundInfo,
    ),
    orderSubTypes,
    orderLimits,
  };
};

export const getChosenFunds = (rawData: WithdrawalRecord): readonly ChosenFund[] =>
  rawData.selectedSavingsPlanFundPKs.map(key => getChosenFund(rawData, key));

/** The fund that a page is about, by the key behind its "|". */
export const getFundOfStep = (rawData: WithdrawalRecord, step: string): ChosenFund =>
  getChosenFund(rawData, step.slice(step.indexOf('|') + 1));
