/*
 * Holds what was typed for a fund as a list of money sources, and under a source, where
 * acquisitions are named, a list of those. Values are never changed in place: the functions that
 * edit return new quantities, and they go through withSource, which keeps a source from appearing
 * twice. Sums are taken with Big, so decimal fractions add up exactly. When the offer has been
 * fetched again, quantitiesLeft replays the old entries against it through the same editing
 * functions.
 */
import Big from 'big.js';

import type { JsonNumber } from '../../core/values/money';
import { typedForm } from '../../core/values/formatNumbers';
import { UnparsedNumber } from '../../core/values/unparsed';
import type { QuantityByMoneySource } from './sipAllocation';
import type {
  LaunchMoneySource,
  LaunchSavingsPlanFund,
  LaunchTranche,
  TrancheFields,
  TrancheIdentity,
} from './withdrawalAnswers';

/** Which shares go: those held longest, or acquisitions that the participant names. */
export type TrancheSelectionMode = 'EARLIEST_FIRST' | 'SPECIFIED';

/** So much of one acquisition. */
export interface SpecifiedTranche extends TrancheFields {
  readonly quantity: UnparsedNumber;
}

export interface MoneySourceQuantity {
  readonly moneySource: string;
  /** Of named acquisitions their sum. */
  readonly quantity: UnparsedNumber;
  /**
   * Empty when the quantity was typed for the source as a whole. quantitiesLeft tells the two
   * kinds of entry apart by this alone.
   */
  readonly specifiedTranches: readonly SpecifiedTranche[];
}

/** How much of a fund is to go, as it was typed. */
export interface QuantityRawData {
  readonly moneySources: readonly MoneySourceQuantity[];
}

/**
 * Shared as the default and as the starting value in quantitiesLeft, which works because nothing
 * here mutates it.
 */
export const NO_QUANTITY: QuantityRawData = { moneySources: [] };

const NOTHING_TYPED = new UnparsedNumber();

/** What reads as a number counts. */
export const sumOfQuantities = (parts: readonly { readonly quantity: UnparsedNumber }[]): Big =>
  parts.reduce((sum, { quantity }) => sum.plus(quantity.value ?? 0), new Big(0));

/**
 * Big's toFixed without an argument keeps the decimals and avoids exponents: 12.1234567 and 8.5
 * give 20.6234567. Without sources the total is 0.
 */
export const totalQuantity = ({ moneySources }: QuantityRawData): JsonNumber =>
  sumOfQuantities(moneySources).toFixed();

/**
 * A source without an entry gets an empty one that is not stored, so callers need no case for it.
 */
export const quantityOfSource = (
  { moneySources }: QuantityRawData,
  code: string,
): MoneySourceQuantity =>
  moneySources.find(({ moneySource }) => moneySource === code) ?? {
    moneySource: code,
    quantity: NOTHING_TYPED,
    specifiedTranches: [],
  };

/** What was edited last stands last. */
const withSource = (
  { moneySources }: QuantityRawData,
  changed: MoneySourceQuantity,
): QuantityRawData => ({
  moneySources: [
    ...moneySources.filter(({ moneySource }) => moneySource !== changed.moneySource),
    changed,
  ],
});

/**
 * Typing a quantity for the whole source discards the acquisitions named in it, since the two
 * could contradict each other.
 */
export const withQuantity = (
  quantities: QuantityRawData,
  moneySource: string,
  quantity: UnparsedNumber,
): QuantityRawData => withSource(quantities, { moneySource, quantity, specifiedTranches: [] });

/**
 * A null allocation gives no sources. Computed numbers are turned back into text so that they can
 * stand where typed ones do.
 */
export const quantitiesFrom = (allocation: QuantityByMoneySource | null): QuantityRawData => ({
  moneySources: [...(allocation ?? [])].map(([moneySource, quantity]) => ({
    moneySource,
    quantity: new UnparsedNumber(typedForm(quantity.toFixed())),
    specifiedTranches: [],
  })),
});

/**
 * Quantity and cost are left out on purpose: lot 2 is still recognised when it held 8.5 before and
 * holds 6.5 now. A field that is null and one that is absent count as the same.
 */
const identityOf = (tranche: TrancheIdentity): readonly string[] =>
  [
    tranche.offeringPurchaseTranchePK,
    tranche.acquisitionDate,
    tranche.lot,
    tranche.vestDate,
    tranche.unrestrictedDate,
    tranche.gainsKeeperOpenTaxLotId,
  ].map(part => part ?? '');

/** Two money sources can hold acquisitions that are alike in everything else. */
export const trancheKey = (moneySource: string, tranche: TrancheIdentity): string =>
  [moneySource, ...identityOf(tranche)].join('|');

/**
 * The money source is not compared, so both sides must already come from the same one.
 */
export const trancheMatches = (a: TrancheIdentity, b: TrancheIdentity): boolean =>
  trancheKey('', a) === trancheKey('', b);

/** Nobody can say how much may go of an acquisition whose quantity is not told. */
export const getOfferedTranches = ({
  sortedTranches,
}: LaunchMoneySource): readonly LaunchTranche[] =>
  (sortedTranches ?? []).filter(({ quantity }) => !!quantity);

export const quantityOfTranche = (
  { specifiedTranches }: MoneySourceQuantity,
  tranche: LaunchTranche,
): UnparsedNumber =>
  specifiedTranches.find(one => trancheMatches(one, tranche))?.quantity ?? NOTHING_TYPED;

export const withTrancheQuantity = (
  quantities: QuantityRawData,
  code: string,
  tranche: LaunchTranche,
  quantity: UnparsedNumber,
): QuantityRawData => {
  const { specifiedTranches: earlier } = quantityOfSource(quantities, code);
  // The fields come from the offered acquisition, not from the earlier entry, so a replay picks up
  // their current values. Its own quantity and cost basis stay behind; the cost is worked out when
  // the request is built.
  const specifiedTranches = [
    ...earlier.filter(one => !trancheMatches(one, tranche)),
    {
      offeringPurchaseTranchePK: tranche.offeringPurchaseTranchePK,
      acquisitionDate: tranche.acquisitionDate,
      lot: tranche.lot,
      vestDate: tranche.vestDate,
      unrestrictedDate: tranche.unrestrictedDate,
      openTaxLotUuid: tranche.openTaxLotUuid,
      openTaxLotDate: tranche.openTaxLotDate,
      openTaxLotTerm: tranche.openTaxLotTerm,
      openTaxLotUnitTotal: tranche.openTaxLotUnitTotal,
      holdDate: tranche.holdDate,
      gainsKeeperOpenTaxLotId: tranche.gainsKeeperOpenTaxLotId,
      gainsKeeperCostBasisPerShare: tranche.gainsKeeperCostBasisPerShare,
      quantity,
    },
  ];
  // The sum is recomputed from the list at each edit, which keeps it from drifting: 12.12345678
  // and 1.5 give 13.62345678.
  return withSource(quantities, {
    moneySource: code,
    quantity: new UnparsedNumber(typedForm(sumOfQuantities(specifiedTranches).toFixed())),
    specifiedTranches,
  });
};

/** What was entered before, entered again into a fund that may hold less by now. */
export const quantitiesLeft = (
  { moneySources }: LaunchSavingsPlanFund,
  entered = NO_QUANTITY,
): QuantityRawData =>
  entered.moneySources.reduce((left, { moneySource: code, quantity, specifiedTranches }) => {
    const source = moneySources?.find(({ moneySource }) => moneySource === code);
    // A source that is no longer held takes its entry with it. Were Bonus 5 and Dividends 10.7
    // entered and Dividends gone, 5 would be left.
    if (!source) {
      return left;
    }
    // The typed number is kept as it is, even if the source now holds less; it is not cut down
    // here.
    if (specifiedTranches.length === 0) {
      return withQuantity(left, code, quantity);
    }
    const offered = getOfferedTranches(source);
    // Starts from what is left so far and adds the acquisitions that are still offered. Of
    // 12.1234567 and 6.5, with the first sold, the source's sum becomes 6.5. If none is offered
    // any more, the source gets no entry at all.
    return specifiedTranches.reduce((ofSource, specified) => {
      const tranche = offered.find(one => trancheMatches(one, specified));
      return tranche ? withTrancheQuantity(ofSource, code, tranche, specified.quantity) : ofSource;
    }, left);
  }, NO_QUANTITY);
