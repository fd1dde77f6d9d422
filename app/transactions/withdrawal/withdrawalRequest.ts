/*
 * Turns the record of a withdrawal into the body of its request. getWithdrawalCreateApiVal takes
 * the chosen funds, and fundEntry, moneySourceEntries and trancheEntry work down from fund to
 * source to acquisition. On the way, entries that are empty, zero or no longer held are left out,
 * and answers that do not apply to the kind of withdrawal or plan become null. The record may
 * therefore keep more than is sent.
 */
import { isJsonNumberZero, type JsonMoney } from '../../core/values/money';
import type { UnparsedNumber } from '../../core/values/unparsed';
import type { Maybe } from '../../core/values/valueTests';
import { filterUnusedFields } from '../delivery/deliveryDefaults';
import { getOrderAttributes } from '../orders/orderRawData';
import { type ChosenFund, getChosenFunds } from './chosenFund';
import {
  isSipPlanType,
  type LaunchMoneySource,
  type LaunchTranche,
  type WithdrawalMode,
} from './withdrawalAnswers';
import {
  type MoneySourceQuantity,
  type SpecifiedTranche,
  trancheMatches,
} from './withdrawalQuantities';
import type { WithdrawalRecord } from './withdrawalRecord';
import { getNeededDeliveryMethodFields, hasDirectionForm } from './withdrawalSteps';

/**
 * A cash transfer goes out under the same method as a bulk sale. The satisfies clause makes a mode
 * without a method a compile error, yet keeps the literal types.
 */
const WITHDRAWAL_METHODS = {
  SELL_SHARES_REALTIME: 'REALTIME_SALE',
  SELL_SHARES_BULK: 'BULK_SALE',
  TRANSFER_SHARES: 'SPECIE',
  TRANSFER_CASH: 'BULK_SALE',
} as const satisfies Readonly<Record<WithdrawalMode, string>>;

/**
 * Text that gives no number counts as not entered, and so does zero.
 */
const isEntered = ({ quantity }: { readonly quantity: UnparsedNumber }): boolean =>
  !!quantity.value && !isJsonNumberZero(quantity.value);

/** The service counts this one amount as floating point does: divided first, then multiplied. */
const costOfPart = (
  quantity: Maybe<string>,
  tranche: LaunchTranche | undefined,
): JsonMoney | null =>
  tranche?.costBasis
    ? {
        amount: (
          (Number(quantity) / Number(tranche.quantity)) *
          Number(tranche.costBasis.amount)
        ).toFixed(6),
        currency: tranche.costBasis.currency,
      }
    : null;

/**
 * The cost is not part of the entry, so it is looked up in the source by identity. It is null when
 * the acquisition is not found or has no cost basis.
 */
const trancheEntry = (
  { quantity, ...fields }: SpecifiedTranche,
  { sortedTranches }: LaunchMoneySource,
) => ({
  ...fields,
  quantity: quantity.value,
  costBasis: costOfPart(
    quantity.value,
    sortedTranches?.find(tranche => trancheMatches(tranche, fields)),
  ),
});

const moneySourceEntries = (
  { fund, trancheSelectionMode }: ChosenFund,
  entry: MoneySourceQuantity,
) => {
  const { moneySource, quantity, specifiedTranches } = entry;
  const source = fund.moneySources?.find(one => one.moneySource === moneySource);
  // The result is a list of one or none, so that flatMap in fundEntry drops a source that is gone
  // or has nothing entered.
  return source && isEntered(entry)
    ? [
        {
          moneySource,
          quantity: quantity.value,
          // Where none is named, the service decides which acquisitions go.
          specifiedTranches:
            trancheSelectionMode === 'SPECIFIED'
              ? specifiedTranches.filter(isEntered).map(one => trancheEntry(one, source))
              : [],
        },
      ]
    : [];
};

/** A sale on the exchange sends its order; other withdrawals have none. */
export const getSentOrder = ({ withdrawalMode, orderRawData }: ChosenFund) =>
  withdrawalMode === 'SELL_SHARES_REALTIME' ? getOrderAttributes(orderRawData) : null;

const fundEntry = (chosen: ChosenFund) => {
  const { fund, trancheSelectionMode, quantityRawData, sipQuantityRawData } = chosen;
  // A fund of another plan type sends null for both sip fields, whatever the record holds for it.
  const isSip = isSipPlanType(fund.savingsPlanType);
  // A fund stays in the request even when none of its sources has a quantity; its moneySources are
  // then empty.
  return {
    savingsPlanFundPK: fund.savingsPlanFundPK,
    moneySources: quantityRawData.moneySources.flatMap(entry => moneySourceEntries(chosen, entry)),
    orderAttributes: getSentOrder(chosen),
    trancheSelectionMode,
    sipSubType: isSip ? sipQuantityRawData.sipSubType : null,
    sipSpecifiedQuantity: (isSip && sipQuantityRawData.sipSpecifiedQuantity?.value) || null,
  };
};

/** The withdrawal as it is sent. */
export const getWithdrawalCreateApiVal = (rawData: WithdrawalRecord) => {
  const { employeePK, withdrawalMode, rpcLaunch, rpcDirectionForm } = rawData;
  // Without a mode the method is null. Delivery instructions are cut down to the fields that the
  // chosen method needs, so answers left from another method are not sent.
  return {
    employeePK,
    withdrawalMethod: withdrawalMode && WITHDRAWAL_METHODS[withdrawalMode],
    withdrawalType: 'ADHOC',
    savingsPlanFunds: getChosenFunds(rawData).map(fundEntry),
    deliveryInstructions: filterUnusedFields(
      rawData.deliveryInstructions,
      getNeededDeliveryMethodFields(rawData),
      rawData.rpcDeliveryInstructionsSelectionData.payload,
    ),
    directionFormHtml:
      (hasDirectionForm(rawData) && rpcDirectionForm.payload?.directionFormHtml) || null,
    transactionDisclaimerTemplatePK: rpcLaunch.payload?.transactionDisclaimerTemplatePK,
    transactionDisclaimerHtml: rpcLaunch.payload?.transactionDisclaimerHtml,
  };
};
