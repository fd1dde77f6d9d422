/*
 * Describes what the service answers about a withdrawal, from the launch through the check to the
 * receipt. A launch holds savings plans, these hold funds, and funds hold money sources with their
 * acquisitions, while names and currencies of funds stand in a list of their own. Most fields may
 * be missing, so readers have to bring a fallback. The types vanish at run time and check nothing
 * there. The two functions at the end answer common questions about the mode and the type of plan.
 */
import type { JsonMoney, JsonNumber } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import type { Maybe } from '../../core/values/valueTests';
import type { TxBreakdown, TxSummary } from '../breakdown/breakdownRecords';
import type { OrderSubType } from '../orders/orderAttributes';
import type { LimitOrderSelectionData } from '../orders/orderRawData';

/** What tells the acquisitions of one money source apart. */
export interface TrancheIdentity {
  readonly offeringPurchaseTranchePK?: Maybe<string>;
  readonly acquisitionDate?: Maybe<string>;
  readonly lot?: Maybe<string>;
  readonly vestDate?: Maybe<string>;
  readonly unrestrictedDate?: Maybe<string>;
  readonly gainsKeeperOpenTaxLotId?: Maybe<string>;
}

/** What goes back to the service with a chosen acquisition, as it came. */
export interface TrancheFields extends TrancheIdentity {
  /**
   * Shown in place of the acquisition or purchase date when present.
   */
  readonly holdDate?: Maybe<string>;
  readonly gainsKeeperCostBasisPerShare?: Maybe<JsonMoney>;
  readonly openTaxLotUuid?: Maybe<string>;
  readonly openTaxLotDate?: Maybe<string>;
  readonly openTaxLotTerm?: Maybe<string>;
  readonly openTaxLotUnitTotal?: Maybe<JsonNumber>;
}

/** Shares that were acquired together. */
export interface LaunchTranche extends TrancheFields {
  readonly quantity: JsonNumber;
  /** Of the whole acquisition. */
  readonly costBasis?: Maybe<JsonMoney>;
  /**
   * The cost basis that is shown when there is none from gains keeping.
   */
  readonly costBasisPerShare?: Maybe<JsonMoney>;
  /**
   * The vest date is shown only when this is true, and the same goes for the unrestricted date and
   * its flag.
   */
  readonly vestDateInFuture?: Maybe<boolean>;
  readonly unrestrictedDateInFuture?: Maybe<boolean>;
  readonly purchaseDate?: Maybe<string>;
  readonly subscriptionDate?: Maybe<string>;
  readonly purchasePrice?: Maybe<JsonMoney>;
  /**
   * Stands in for the term of the open tax lot when that is missing.
   */
  readonly gainOrLossType?: Maybe<string>;
  readonly within30Days?: Maybe<boolean>;
}

export interface LaunchMoneySource {
  /**
   * The code by which allocation blocks and typed quantities refer to this source.
   */
  readonly moneySource: string;
  readonly moneySourceLabel?: Maybe<string>;
  /**
   * For an incentive plan in cash, this is the amount that the choice is based on.
   */
  readonly withdrawableIncludingRestricted: JsonNumber;
  readonly withdrawableUnrestrictedOnly: JsonNumber;
  readonly withdrawableRestrictedOnly: JsonNumber;
  readonly sortedTranches?: Maybe<readonly LaunchTranche[]>;
  /**
   * Labels the choice of cash from this source, as choices of shares have fixed labels.
   */
  readonly sipWithdrawalLabel?: Maybe<string>;
  readonly sipWithdrawalInstructions?: Maybe<string>;
}

/** Shares of an incentive plan that are taxed alike; they are taken block after block. */
export interface SipAllocationBlock {
  /**
   * Has to be among the money sources of the fund, or else the block is not counted.
   */
  readonly moneySource: string;
  readonly quantity: JsonNumber;
  /**
   * Missing counts as false, for this flag and the next.
   */
  readonly freeFromIncomeTaxAndNic?: Maybe<boolean>;
  readonly notIncurringForfeiture?: Maybe<boolean>;
}

/** What a savings plan holds in one fund. */
export interface LaunchSavingsPlanFund {
  readonly savingsPlanFundPK: string;
  /**
   * Leads to the entry in simpleFundInfos that tells the currency and whether the fund is cash.
   */
  readonly fundPK: string;
  readonly savingsPlanType?: Maybe<string>;
  /**
   * Selects which rows describe an acquisition. Without a known type there are none.
   */
  readonly trancheType?: Maybe<string>;
  /** Only funds that share it can be withdrawn together. */
  readonly multiSelectKey?: Maybe<string>;
  /**
   * The order matters when all shares of an incentive plan are transferred: what rounding leaves
   * over goes to the first sources with room.
   */
  readonly moneySources?: Maybe<readonly LaunchMoneySource[]>;
  readonly moneySourcesHidden?: Maybe<boolean>;
  readonly eligibleToSellSharesRealtime?: Maybe<boolean>;
  readonly eligibleToSellSharesBulk?: Maybe<boolean>;
  /**
   * When all shares of an incentive plan are transferred, this lets fractions of several sources
   * be pooled into whole shares.
   */
  readonly fractionalAllowed?: Maybe<boolean>;
  readonly fractionalOrdersAllowed?: Maybe<boolean>;
  readonly companyDecimalPrecision?: Maybe<number>;
  readonly allowedOrderSubTypes?: Maybe<readonly OrderSubType[]>;
  readonly allowedOrderSubTypesFractionalLessThanOne?: Maybe<readonly OrderSubType[]>;
  readonly allowedOrderSubTypesFractionalGreaterThanOne?: Maybe<readonly OrderSubType[]>;
  readonly limitOrderSelectionData?: Maybe<LimitOrderSelectionData>;
  /**
   * The order matters, as a specified quantity is taken from the first block on. One source can
   * have several blocks.
   */
  readonly sipAllocationBlocks?: Maybe<readonly SipAllocationBlock[]>;
  readonly sipQuantityDisclaimerHtml?: Maybe<string>;
}

export interface LaunchSavingsPlan {
  readonly savingsPlanPK: string;
  readonly savingsPlanName: string;
  readonly funds?: Maybe<readonly LaunchSavingsPlanFund[]>;
}

export interface WithdrawalCreateLaunch {
  readonly savingsPlans?: Maybe<readonly LaunchSavingsPlan[]>;
  /**
   * Kept apart from the plans and matched by fundPK.
   */
  readonly simpleFundInfos?: Maybe<readonly SimpleFundInfo[]>;
  /** Of somebody who has left the company. */
  readonly leaverType?: Maybe<string>;
  readonly minimalPreclearanceDisclaimerHtml?: Maybe<string>;
  readonly directionFormEnabled?: Maybe<boolean>;
  readonly transactionDisclaimerTemplatePK?: Maybe<string>;
  readonly transactionDisclaimerHtml?: Maybe<string>;
  readonly companyTransactionPasswordType?: Maybe<string>;
}

export interface WithdrawalCreateVerify {
  readonly totalNetProceeds?: Maybe<JsonMoney>;
  readonly summary?: Maybe<TxSummary>;
  /**
   * Results by fund, matched by key, while the warnings below concern the withdrawal as a whole.
   */
  readonly savingsPlanFunds?: Maybe<
    readonly {
      readonly savingsPlanFundPK: string;
      readonly estimatedBreakdown?: Maybe<TxBreakdown>;
      readonly warningMessages?: Maybe<readonly string[]>;
    }[]
  >;
  readonly globalWarningMessages?: Maybe<readonly string[]>;
  readonly transactionDisclaimerHtml?: Maybe<string>;
}

export interface WithdrawalReceipt {
  readonly withdrawalReferenceNumberBase?: Maybe<string>;
}

/** How the withdrawal is carried out. */
export type WithdrawalMode =
  | 'SELL_SHARES_REALTIME'
  | 'SELL_SHARES_BULK'
  | 'TRANSFER_SHARES'
  | 'TRANSFER_CASH';

/**
 * False for both transfers and also when no mode is chosen yet. Sales keep fractions of shares,
 * which is what the allocation asks this for.
 */
export const isSale = (mode: Maybe<WithdrawalMode>): boolean =>
  mode === 'SELL_SHARES_REALTIME' || mode === 'SELL_SHARES_BULK';

/** A share incentive plan, whose shares are taxed by how long they were held. */
export const isSipPlanType = (savingsPlanType: Maybe<string>): boolean =>
  savingsPlanType === 'UK_SIP';
