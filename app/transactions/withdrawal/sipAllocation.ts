/*
 * Works out what can be taken out of a share incentive plan and from which money sources. The
 * blocks of a fund are summed by money source, and the sums are cut or pooled into whole shares
 * where a transfer needs it. The choices on offer carry these maps along with their totals, and a
 * chosen one is allocated by handing back its map. Only a quantity that the participant names is
 * worked out anew, block after block, because the order of the blocks decides which source gives
 * how much. Cash skips the blocks and uses the withdrawable amount of one source. No state is kept
 * between calls.
 */
import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { getPayableMoney, toJsonMoney } from '../../core/values/money';
import { MOST_FRACTION_DIGITS } from '../../core/values/numbers';
import { findSimpleFundInfo } from '../../core/values/simpleFundInfo';
import type { UnparsedNumber } from '../../core/values/unparsed';
import {
  isSale,
  type LaunchSavingsPlanFund,
  type SipAllocationBlock,
  type WithdrawalCreateLaunch,
  type WithdrawalMode,
} from './withdrawalAnswers';

/**
 * The choices are offered in this order, and the type of a share choice is derived from the list.
 */
const SHARE_CHOICES = [
  'ALL',
  'TAX_AND_NIC_FREE',
  'NOT_INCUR_FORFEITURE',
  'SPECIFIED_QUANTITY',
] as const;

/** The money source that each choice of cash takes from. */
const CASH_CHOICES = {
  DIVIDEND_CASH: 'DIVIDEND_SHARES',
  PARTNERSHIP_CASH: 'PARTNERSHIP_SHARES',
} as const;

type ShareChoice = (typeof SHARE_CHOICES)[number];
type CashChoice = keyof typeof CASH_CHOICES;
export type SipSubType = ShareChoice | CashChoice;

/** What the participant takes out of a share incentive plan. */
export interface SipQuantityRawData {
  /**
   * Null as long as nothing is chosen, and then nothing is allocated.
   */
  readonly sipSubType: SipSubType | null;
  /**
   * Read only when the choice is SPECIFIED_QUANTITY.
   */
  readonly sipSpecifiedQuantity: UnparsedNumber | null;
}

/** In the order in which the money sources are taken from. */
export type QuantityByMoneySource = ReadonlyMap<string, Big>;

export interface SipChoice {
  readonly sipSubType: SipSubType;
  readonly label: string;
  readonly instructions: string | null;
  /**
   * Shares, or an amount of money when the fund is cash. A choice where this is zero is not
   * offered.
   */
  readonly maxQuantity: Big;
  readonly maxQuantityByMoneySource: QuantityByMoneySource;
}

/**
 * Big numbers do not change, as their methods return new ones, so sums can share this start.
 */
const ZERO = new Big(0);

/**
 * Rounds toward zero, so 4.6 becomes 4, and a positive quantity never grows beyond what is held.
 */
const cut = (quantity: Big, places = 0): Big => quantity.round(places, Big.roundDown);

const totalOf = (quantities: QuantityByMoneySource): Big =>
  [...quantities.values()].reduce((total, quantity) => total.plus(quantity), ZERO);

/**
 * Keeps the codes and their order, which callers rely on as the order of taking.
 */
const mapQuantities = (
  quantities: QuantityByMoneySource,
  change: (quantity: Big) => Big,
): QuantityByMoneySource =>
  new Map([...quantities].map(([code, quantity]) => [code, change(quantity)]));

const calcFlooredQuantityByMoneySource = (quantities: QuantityByMoneySource) =>
  mapQuantities(quantities, quantity => cut(quantity));

const codesOf = ({ moneySources }: LaunchSavingsPlanFund): readonly string[] =>
  (moneySources ?? []).map(({ moneySource }) => moneySource);

/** Only of money sources that the fund lists can shares be taken. */
const blocksOf = (fund: LaunchSavingsPlanFund): readonly SipAllocationBlock[] => {
  const codes = codesOf(fund);
  // The blocks stay in the order in which they came, since a specified quantity is taken along it.
  return (fund.sipAllocationBlocks ?? []).filter(({ moneySource }) => codes.includes(moneySource));
};

/**
 * Compares counts: a block that the filter drops makes the first one smaller. A fund without
 * blocks has none to miss.
 */
export const hasSharesUnavailableDueToPlan = (fund: LaunchSavingsPlanFund): boolean =>
  blocksOf(fund).length < (fund.sipAllocationBlocks?.length ?? 0);

/**
 * A source enters the map with its first counted block, and one without such a block has no entry,
 * so readers must fall back on zero.
 */
const sumBlocksByMoneySource = (
  fund: LaunchSavingsPlanFund,
  isCounted: (block: SipAllocationBlock) => boolean = () => true,
): QuantityByMoneySource => {
  const sums = new Map<string, Big>();
  for (const block of blocksOf(fund).filter(isCounted)) {
    const { moneySource, quantity } = block;
    // Big adds decimals exactly: 4.6 and 2.3 give 6.9, without the error of binary numbers that
    // could tip a later cut.
    sums.set(moneySource, (sums.get(moneySource) ?? ZERO).plus(quantity));
  }
  return sums;
};

/**
 * Only whole shares can be transferred, yet fractions of several money sources make up some. Each
 * source gives its part of these, and together they give whole shares.
 */
const poolFractions = (
  sums: QuantityByMoneySource,
  codes: readonly string[],
): QuantityByMoneySource => {
  // With A 6.9 and B 3.5 the wholes are 6 and 3, the fractions add up to 1.4, and the pool is the
  // 1 whole share in them.
  const wholes = calcFlooredQuantityByMoneySource(sums);
  const fractionOf = (code: string) => (sums.get(code) ?? ZERO).minus(wholes.get(code) ?? ZERO);
  const fractions = totalOf(sums).minus(totalOf(wholes));
  const pool = cut(fractions);
  // This also covers sums without fractions, which would otherwise lead to a division by zero
  // below.
  if (pool.eq(0)) {
    return wholes;
  }
  const shared = new Map(wholes);
  for (const code of codes) {
    // Each source gives in proportion to its fraction: A 0.9 / 1.4 = 0.642857 and B 0.5 / 1.4 =
    // 0.357142. Cutting instead of rounding keeps the parts from exceeding the pool. A listed
    // source without shares gets an entry of zero.
    const part = cut(pool.times(fractionOf(code)).div(fractions), MOST_FRACTION_DIGITS);
    shared.set(code, (shared.get(code) ?? ZERO).plus(part));
  }
  // What the cuts have left over goes to the first sources that still hold something.
  let left = pool.plus(totalOf(wholes)).minus(totalOf(shared));
  // In the example 0.000001 is left, and A takes it, which makes 6.642858 and 3.357142, together
  // 10.
  for (const code of codes) {
    const taken = shared.get(code) ?? ZERO;
    // A source must not give more than it holds, so what does not fit moves on to the next one.
    const room = (sums.get(code) ?? ZERO).minus(taken);
    const more = left.lte(room) ? left : room;
    shared.set(code, taken.plus(more));
    left = left.minus(more);
  }
  return shared;
};

/** The most that can be taken when all shares are, or some that the participant names. */
const allocateAllToMoneySources = (
  mode: WithdrawalMode,
  fund: LaunchSavingsPlanFund,
  subType: 'ALL' | 'SPECIFIED_QUANTITY',
): QuantityByMoneySource => {
  const sums = sumBlocksByMoneySource(fund);
  if (isSale(mode)) {
    return sums;
  }
  // Fractions are cut for each source on its own here, so A 6.9 and B 3.5 allow 9 shares, where
  // taking all of them allows 10.
  if (subType === 'SPECIFIED_QUANTITY') {
    return calcFlooredQuantityByMoneySource(sums);
  }
  return fund.fractionalAllowed ? poolFractions(sums, codesOf(fund)) : sums;
};

const shareLabel = (subType: ShareChoice, isTransfer: boolean): string => {
  // There is no default, so the compiler points here when a choice is added without a label.
  switch (subType) {
    case 'ALL':
      return isTransfer
        ? strings.withdrawal_sip_transferShares_all
        : strings.withdrawal_sip_sellShares_all;
    case 'TAX_AND_NIC_FREE':
      return isTransfer
        ? strings.withdrawal_sip_transferShares_freeFromIncomeTaxAndNic
        : strings.withdrawal_sip_sellShares_freeFromIncomeTaxAndNic;
    case 'NOT_INCUR_FORFEITURE':
      return isTransfer
        ? strings.withdrawal_sip_transferShares_notIncurringForfeiture
        : strings.withdrawal_sip_sellShares_notIncurringForfeiture;
    case 'SPECIFIED_QUANTITY':
      return isTransfer
        ? strings.withdrawal_sip_transferShares_specifiedQuantity
        : strings.withdrawal_sip_sellShares_specifiedQuantity;
  }
};

const sharesOf = (
  subType: ShareChoice,
  mode: WithdrawalMode,
  fund: LaunchSavingsPlanFund,
): QuantityByMoneySource => {
  const sumOf = (isCounted: (block: SipAllocationBlock) => boolean) => {
    const sums = sumBlocksByMoneySource(fund, isCounted);
    // The cut comes after summing, so fractions from several blocks of one source can still make
    // up a share.
    return mode === 'TRANSFER_SHARES' ? calcFlooredQuantityByMoneySource(sums) : sums;
  };
  switch (subType) {
    case 'TAX_AND_NIC_FREE':
      // A flag that is missing or null counts as not free.
      return sumOf(({ freeFromIncomeTaxAndNic }) => !!freeFromIncomeTaxAndNic);
    case 'NOT_INCUR_FORFEITURE':
      return sumOf(({ notIncurringForfeiture }) => !!notIncurringForfeiture);
    case 'ALL':
    case 'SPECIFIED_QUANTITY':
      return allocateAllToMoneySources(mode, fund, subType);
  }
};

const cashChoices = (
  { moneySources }: LaunchSavingsPlanFund,
  currency = 'USD',
): readonly SipChoice[] =>
  (['DIVIDEND_CASH', 'PARTNERSHIP_CASH'] as const).map(sipSubType => {
    const code = CASH_CHOICES[sipSubType];
    // A fund without this source gets a choice of zero, which getSipChoices then drops.
    const source = moneySources?.find(({ moneySource }) => moneySource === code);
    const held = source?.withdrawableIncludingRestricted ?? '0';
    // The amount is brought to what can be paid in the currency before it becomes the maximum, so
    // 12.505 pounds are offered as 12.50.
    const maxQuantity = new Big(getPayableMoney(toJsonMoney(held, currency)).amount);
    return {
      sipSubType,
      label: source?.sipWithdrawalLabel ?? '',
      instructions: source?.sipWithdrawalInstructions ?? '',
      maxQuantity,
      maxQuantityByMoneySource: new Map([[code, maxQuantity]]),
    };
  });

/** What can be taken out of a share incentive plan; somebody who has left the company has less choice. */
export const getSipChoices = (
  mode: WithdrawalMode,
  { simpleFundInfos, leaverType }: WithdrawalCreateLaunch,
  fund: LaunchSavingsPlanFund,
): readonly SipChoice[] => {
  // A function, so that the blocks are not summed for a fund of cash.
  const shareChoices = () =>
    SHARE_CHOICES.filter(
      subType => !leaverType || subType === 'ALL' || subType === 'SPECIFIED_QUANTITY',
    ).map((sipSubType): SipChoice => {
      const maxQuantityByMoneySource = sharesOf(sipSubType, mode, fund);
      return {
        sipSubType,
        label: shareLabel(sipSubType, mode === 'TRANSFER_SHARES'),
        instructions: null,
        maxQuantity: totalOf(maxQuantityByMoneySource),
        maxQuantityByMoneySource,
      };
    });
  // Whether the fund is cash decides between the two kinds of choices, not the mode.
  const { cash, currency } = findSimpleFundInfo(simpleFundInfos, fund.fundPK);
  return (cash ? cashChoices(fund, currency) : shareChoices()).filter(({ maxQuantity }) =>
    maxQuantity.gt(0),
  );
};

/** Takes block after block until there is enough. Of what is transferred only whole shares count. */
const allocateSpecified = (
  requested: Big,
  mode: WithdrawalMode,
  fund: LaunchSavingsPlanFund,
): QuantityByMoneySource | null => {
  const counted = (quantities: QuantityByMoneySource) =>
    mode === 'TRANSFER_SHARES' ? calcFlooredQuantityByMoneySource(quantities) : quantities;
  // Holds the uncut quantities, so that a fraction of one block can be completed by a later block
  // of the same source.
  const taken = new Map<string, Big>();
  let left = requested;
  for (const { moneySource, quantity } of blocksOf(fund)) {
    const isEnough = left.lte(quantity);
    // The last block gives only what is still wanted. When 6 are sold, A gives 4.6 and B the other
    // 1.4.
    taken.set(moneySource, (taken.get(moneySource) ?? ZERO).plus(isEnough ? left : quantity));
    // Counted anew from the whole request, because a transfer loses fractions: after 4.6 of A only
    // 4 count, and of 6 shares 2 are still wanted, not 1.4.
    left = isEnough ? ZERO : requested.minus(totalOf(counted(taken)));
    if (left.eq(0)) {
      return counted(taken);
    }
  }
  return null;
};

/** How much of each money source the choice takes; null without one, or when there is not enough. */
export const allocateQuantityToMoneySources = (
  mode: WithdrawalMode,
  { sipSubType, sipSpecifiedQuantity }: SipQuantityRawData,
  launch: WithdrawalCreateLaunch,
  fund: LaunchSavingsPlanFund,
): QuantityByMoneySource | null => {
  // Handled before the choices, because the map of that choice holds the most that can be taken,
  // not what was asked for.
  if (sipSubType === 'SPECIFIED_QUANTITY') {
    return sipSpecifiedQuantity?.value
      ? allocateSpecified(new Big(sipSpecifiedQuantity.value), mode, fund)
      : null;
  }
  // A choice that is not on offer, such as one without shares or one closed to leavers, is not
  // found and gives null.
  const choice = getSipChoices(mode, launch, fund).find(one => one.sipSubType === sipSubType);
  return choice?.maxQuantityByMoneySource ?? null;
};
