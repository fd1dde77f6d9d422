import type { JsonMoney, JsonNumber } from '../../core/values/money';

/** Part of a row whose value comes from a fraction of a share. */
export interface TxBreakdownDetail {
  readonly totalValue?: JsonMoney;
  readonly fractionalShare?: JsonNumber;
  readonly fmv?: JsonMoney;
}

/** A separator line ("LINE"), or a label with the first of the values that the row has ("DATA"). */
export interface TxBreakdownRow {
  readonly rowType: string;
  readonly labelText?: string;
  readonly labelTextSuffix?: string;
  /** A sign or word before the value. */
  readonly operatorText?: string;
  readonly valueMoney?: JsonMoney;
  readonly valueMoneyIsPerUnitAmount?: boolean;
  readonly valueConversionRateOrFactor?: number;
  readonly valueNumberFP?: JsonNumber;
  readonly valueInteger?: number;
  readonly detailedBreakdown?: TxBreakdownDetail;
  readonly amountDue?: JsonMoney;
  readonly strongStyle?: boolean;
}

export interface TxBreakdownBlock {
  readonly headerText?: string;
  /** Exactly so many digits has a `valueNumberFP`: null asks for none, without it they are free. */
  readonly maxFractionalDigitsForNumberFP?: number | null;
  readonly rows?: readonly TxBreakdownRow[];
}

export interface TxBreakdownFootnote {
  readonly symbol?: string;
  readonly text?: string;
  readonly strongStyle?: boolean;
}

/** The money of a transaction as the service computed it, ready to be shown. */
export interface TxBreakdown {
  readonly blocks?: readonly TxBreakdownBlock[];
  readonly footnotes?: readonly TxBreakdownFootnote[];
  readonly showAmountDue?: boolean;
}

/** Where so many of the shares went. */
export interface TxFillAmount {
  readonly fillType: string;
  readonly quantity: JsonNumber;
}

/** What became of the proceeds, each amount with its share of the whole. */
export interface TxSummarySold {
  readonly netProceeds?: JsonMoney;
  readonly netProceedsRatio?: number;
  readonly companyProceeds?: JsonMoney;
  readonly companyProceedsRatio?: number;
  readonly taxes?: JsonMoney;
  readonly taxesRatio?: number;
  readonly fees?: JsonMoney;
  readonly feesRatio?: number;
}

export interface TxSummary {
  readonly fillAmounts?: readonly TxFillAmount[];
  readonly summarySold?: TxSummarySold;
}
