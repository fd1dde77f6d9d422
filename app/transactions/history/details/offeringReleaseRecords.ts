/*
 * Describes the record of shares released from an offering. Nearly all fields are optional, so
 * readers must provide for gaps. Quantities come in two forms: those of the tax summary are text
 * or numbers and are printed as they are, while those of orders and fills are plain numbers that
 * become decimal text first.
 */
import type { JsonMoney, QuarrowMoney } from '../../../core/values/money';

/** Money in one text, or any other text, which is shown as it came. */
type MoneyOrText = string;

export interface ReleaseFee {
  readonly feeName?: string;
  readonly amountPaid?: MoneyOrText;
  /**
   * Becomes a note beside the fee only when it differs from amountPaid: 5 USD paid with 5 USD due
   * gives none.
   */
  readonly amountDue?: QuarrowMoney;
}

export interface OfferingReleaseTaxSummary {
  readonly releasePrice?: MoneyOrText;
  readonly totalReleased?: string | number;
  /**
   * Comes without a sign; the row puts the minus before it. Without this value sharesHeld is not
   * shown either.
   */
  readonly sharedSold?: string | number;
  readonly sharesHeld?: string | number;
  readonly breakdownFeeDatas?: readonly ReleaseFee[];
  readonly totalTax?: MoneyOrText;
}

export interface OfferingReleaseSummary {
  readonly releaseMethodDescription?: string;
  readonly transactionDisclaimer?: string;
  readonly proceedsCurrency?: string;
  readonly shareDeliveryMethodDescription?: string;
  readonly destinationPlanName?: string;
}

/** A sale of released shares. Here quantities are numbers. */
export interface OfferingReleaseOrderInfo {
  readonly orderQuantity?: number;
  readonly orderDate?: string;
  readonly formattedSymbolAndExchange?: string;
  readonly exchangeFriendlyTzShortName?: string;
  readonly limitOrder?: boolean;
  readonly totalFillQuantity?: number;
  readonly weightedAverageFillPrice?: JsonMoney;
  readonly fillsIfNotTooMany?: readonly {
    readonly fillQuantity?: number;
    readonly fillDateTime?: string;
    readonly fillPrice?: JsonMoney;
  }[];
  readonly orderReferenceNumber?: string;
  readonly settlementDate?: string;
}

/** Shares released from an offering of a purchase plan. */
export interface OfferingRelease {
  readonly offeringReleaseSummary?: OfferingReleaseSummary;
  readonly offeringReleaseTaxSummary?: OfferingReleaseTaxSummary;
  /**
   * Both parts are required, since the chart takes them over without a default.
   */
  readonly releaseFills?: readonly { readonly fillType: string; readonly fillQuantity: number }[];
  readonly offeringReleaseOrderInfos?: readonly OfferingReleaseOrderInfo[];
}
