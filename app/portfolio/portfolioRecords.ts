import type { JsonMoney, JsonNumber } from '../core/values/money';
import type { SimpleFundInfo } from '../core/values/simpleFundInfo';
import type { GrantActivity, GrantSummary } from './grants/grantRecords';
import type { StockCertificateSummary } from './certificates/stockCertificateRecords';

/** An ISO code; without one the service answers in its own currencies. */
export type DisplayCurrency = string | null | undefined;

/** Whether the participant is shown quantities, values or both, and which first. */
export type PtpSummaryConfigType =
  | 'QUANTITY_ONLY'
  | 'VALUE_ONLY'
  | 'QUANTITY_VALUE'
  | 'VALUE_QUANTITY';

export interface ShortQuote {
  readonly fundPK: string;
  /** The company's own fair market value, not a price of an exchange. */
  readonly fmv?: boolean;
  readonly last?: JsonMoney;
  readonly fmvLastUpdateDate?: string;
  readonly change?: JsonMoney;
  /** "1.5" is 1.5 %. */
  readonly percentChange?: JsonNumber;
  readonly quoteDelayMinutes?: number;
}

export interface DisplayFxRate {
  readonly sourceCurrency: string;
  readonly destinationCurrency: string;
  /** Units of the destination currency for one of the source currency. */
  readonly factor: JsonNumber;
}

/** Shares or units, and what they are worth. */
export interface QuantityValue {
  readonly quantity?: JsonNumber;
  readonly value?: JsonMoney;
}

interface ChunkAmounts {
  readonly name: string;
  /** Its figures do not add up, so it cannot be opened. */
  readonly outOfBalance?: boolean;
  readonly valuationsVisible: boolean;
  readonly totalQuantity?: JsonNumber;
  readonly availableQuantity?: JsonNumber;
  readonly futureQuantity?: JsonNumber;
  readonly potentialQuantity?: JsonNumber;
  readonly totalValue?: JsonMoney;
  readonly availableValue?: JsonMoney;
  readonly futureValue?: JsonMoney;
  readonly potentialValue?: JsonMoney;
}

export interface AwardTypeChunkDetail {
  readonly grants?: readonly GrantSummary[];
  readonly activity?: GrantActivity;
  readonly awardFootnoteHtml?: string;
  readonly awardTypeFunds?: readonly {
    readonly fundPK: string;
    readonly totalQuantity: JsonNumber;
    readonly availableQuantity: JsonNumber;
  }[];
}

export interface AwardTypeChunk extends ChunkAmounts {
  readonly chunkType: 'AWARD_TYPE';
  readonly awardTypePK: string;
  /** A savings-related share plan, shown by its contracts. */
  readonly saye?: boolean;
  readonly awardType?: AwardTypeChunkDetail;
}

export interface SavingsPlanFundChunkDetail {
  readonly savingsPlanType?: string;
  readonly cashAwaitingInvestment?: JsonMoney;
  readonly total?: QuantityValue;
  readonly available?: QuantityValue;
  readonly availableIncludingRestricted?: QuantityValue;
  readonly vested?: QuantityValue;
  readonly unvested?: QuantityValue;
  readonly unrestricted?: QuantityValue;
  readonly restricted?: QuantityValue;
  readonly availableSubjectToTax?: QuantityValue;
  readonly availableFreeFromTax?: QuantityValue;
  /** With the cash awaiting investment. */
  readonly totalIncludingCai?: QuantityValue;
  readonly availableIncludingCai?: QuantityValue;
  readonly moneySourceBreakdownToBeShown?: boolean;
  readonly moneySources?: readonly {
    readonly moneySourceLabel: string;
    readonly total: QuantityValue;
  }[];
}

export interface SavingsPlanFundChunk extends ChunkAmounts {
  readonly chunkType: 'SAVINGS_PLAN_FUND';
  readonly savingsPlanPK: string;
  readonly fundPK: string;
  readonly savingsPlanFund?: SavingsPlanFundChunkDetail;
}

export interface SecuritiesChunkDetail {
  readonly totalCurrentValue?: JsonMoney;
  /** What the held certificates cost. */
  readonly totalAmountInvested?: JsonMoney;
  readonly certificateSummaries?: readonly StockCertificateSummary[];
  readonly cancelledCertificateSummaries?: readonly StockCertificateSummary[];
  readonly subtotals?: readonly {
    readonly label?: string;
    readonly currentValue?: JsonMoney;
    readonly issuedQuantity?: JsonNumber;
  }[];
}

export interface SecuritiesChunk extends ChunkAmounts {
  readonly chunkType: 'SECURITIES';
  readonly fundPK?: string;
  readonly securities?: SecuritiesChunkDetail;
}

/** One group of holdings: an award type, a savings plan's fund, or the securities. */
export type PortfolioChunk = AwardTypeChunk | SavingsPlanFundChunk | SecuritiesChunk;

export interface PortfolioSummary {
  readonly ptpSummaryConfigType: PtpSummaryConfigType;
  readonly allChunksTotalValue?: JsonMoney;
  /** Whether exchange rates are shown beside converted values. */
  readonly valuationsVisible: boolean;
  readonly chunks?: readonly PortfolioChunk[];
  readonly shortQuotes?: readonly ShortQuote[];
  /** Every fund that a chunk or a quote names. */
  readonly simpleFundInfos?: readonly SimpleFundInfo[];
  readonly displayFxRates?: readonly DisplayFxRate[];
  readonly valueFootnoteHtml?: string;
  readonly awardsFootnoteTemplateHtml?: string;
}

export interface ValueWithCash {
  readonly value?: JsonMoney;
  readonly cashValue?: JsonMoney;
}

export interface YearlyValues {
  readonly available?: ValueWithCash;
  /** What becomes available in each year, not what there is at its end. */
  readonly future?: {
    readonly byYear?: readonly { readonly year?: number; readonly value?: JsonMoney }[];
  };
  readonly total?: ValueWithCash;
}

export interface YearlySummary {
  readonly valueCurrency?: string;
  readonly awardTypes?: readonly (YearlyValues & { readonly awardTypeName?: string })[];
  readonly savingsPlans?: readonly (YearlyValues & { readonly savingsPlanName?: string })[];
  readonly securities?: readonly {
    readonly stockBaseTypeName?: string;
    readonly total?: ValueWithCash;
  }[];
}
