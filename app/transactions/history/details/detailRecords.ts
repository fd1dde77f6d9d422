import type { Address } from '../../../core/values/formatAddress';
import type { JsonMoney, JsonNumber } from '../../../core/values/money';
import type { SimpleFundInfo } from '../../../core/values/simpleFundInfo';
import type { TxBreakdown, TxSummary } from '../../breakdown/breakdownRecords';
import type { PastOrder } from '../../orders/pastOrder';
import type {
  BankReference,
  BrokerageReference,
  SrnReference,
} from '../../references/referenceRecords';
import type { TxListItem } from '../list-item/txListItem';

/** Where a transaction delivered shares or cash. An empty text means missing. */
export interface DeliveryInstructionsDisplay {
  readonly deliveryMethodLabel?: string;
  readonly transferToEsppSavingsPlanName?: string;
  readonly settlementCurrency?: string;
  readonly proceedsCurrency?: string;
  readonly paymentCurrency?: string;
  readonly digitalSharesIssued?: boolean;
  readonly digitalSharesNotIssued?: boolean;
  readonly brokerageReference?: BrokerageReference;
  readonly address?: Address;
  readonly currencyControlMessage?: string;
  readonly bankReference?: BankReference;
  /** The agent who keeps the register in which the shares are entered directly. */
  readonly drsAgentName?: string;
  readonly drsIdentifierLabel?: string;
  readonly drsIdentifierValue?: string;
  readonly srnReference?: SrnReference;
  readonly zbBrokerageAccount?: { readonly branchNumber?: string; readonly accountNumber?: string };
  readonly disbursementDate?: string;
}

/** What the records of all transactions have. */
export interface TxHistoryDetail {
  readonly listItem?: TxListItem;
  readonly summary?: TxSummary;
  readonly txBreakdown?: TxBreakdown;
  readonly shareDeliveryInstructions?: DeliveryInstructionsDisplay;
  readonly cashDeliveryInstructions?: DeliveryInstructionsDisplay;
  readonly soldShareDeliveryInstructions?: DeliveryInstructionsDisplay;
  /** The proceeds went to the company, which pays them out. */
  readonly companyExecDeliveryInstructions?: { readonly deliveryMethodLabel?: string };
}

export interface GrantOfTransaction {
  readonly grantName?: string;
  readonly grantNumber?: string;
  readonly grantDate?: string;
  readonly grantPriceUsed?: JsonMoney;
  readonly marketPriceAtTimeOfGrant?: JsonMoney;
  readonly hideMarketPrice?: boolean;
}

/** One of the grants that an exercise or release took from. */
export interface TxHistoryDetailSotGrant extends GrantOfTransaction {
  readonly referenceNumber?: string;
  readonly quantity?: JsonNumber;
  readonly awardTypeName?: string;
}

/** A sale that cost tax-favoured options their favour. */
export interface DisqualifyingDisposition {
  readonly dispositionTypeDescription?: string;
  readonly dispositionDate?: string;
  readonly dispositionPrice?: JsonMoney;
  readonly dispositionQuantity?: JsonNumber;
}

/** An exercise or a release. */
export interface TxHistoryDetailSot extends TxHistoryDetail {
  readonly txApiType: 'ISOT' | 'BSOT';
  readonly methodDescription?: string;
  readonly stockCertificateNumber?: string;
  readonly stockCertificatePK?: string;
  readonly grants?: readonly TxHistoryDetailSotGrant[];
  readonly quantityRequested?: JsonNumber;
  readonly quantityFactorShouldBeShown?: boolean;
  readonly quantityFactorText?: string;
  readonly quantityFactorNumeric?: JsonNumber;
  readonly quantityWithFactor?: JsonNumber;
  readonly earlyExercise?: boolean;
  readonly election83b?: boolean;
  readonly fmv?: JsonMoney;
  readonly netWithheldPrice?: JsonMoney;
  readonly marketPriceAtEntry?: JsonMoney;
  readonly transactionDate?: string;
  readonly settlementDate?: string;
  readonly createdInstant?: string;
  readonly labelOverrideQuantityFactor?: string;
  readonly labelOverrideQuantityWithFactor?: string;
  readonly labelOverrideFmv?: string;
  readonly labelOverrideTransactionDate?: string;
  readonly labelOverrideSettlementDate?: string;
  /** Taken over from before the plan was kept here: nobody entered it. */
  readonly historical?: boolean;
  readonly locationAtTimeOfTransaction?: string;
  /** Of incentive stock options of the United States. */
  readonly usIso?: boolean;
  readonly statusComplete?: boolean;
  readonly disqualifyingDispositions?: readonly DisqualifyingDisposition[];
  readonly order?: PastOrder;
  readonly directionForm1Html?: string;
  readonly directionForm2Html?: string;
  readonly transactionDisclaimerHtml?: string;
}

/** How the participant elected to settle a release. */
export interface BsotElectionRead extends TxHistoryDetail, GrantOfTransaction {
  readonly methodDescription?: string;
  readonly eventDate?: string;
  readonly labelOverrideTransactionDate?: string;
  readonly transactionDisclaimerHtml?: string;
}

/** What a withdrawal took from one kind of contributions. */
export interface WithdrawalMoneySource {
  readonly moneySource: string;
  readonly moneySourceLabel?: string;
  /** What was processed. */
  readonly quantity?: JsonNumber;
  readonly quantityType?: 'PERCENT' | 'DOLLARS' | 'UNITS';
  readonly quantityTypeDescription?: string;
  readonly requestedWithdrawalQuantity?: JsonNumber;
  readonly unitsForPercentageWithdrawal?: JsonNumber;
}

/** A withdrawal from a fund of a savings plan, or a sale of its shares in real time. */
export interface WithdrawalRead extends TxHistoryDetail {
  readonly txApiType: 'WITHDRAWAL' | 'WITHDRAWAL_REALTIME_TRANSACTION';
  readonly simpleFundInfo?: SimpleFundInfo;
  readonly status?: string;
  readonly moneySources?: readonly WithdrawalMoneySource[];
  readonly historical?: boolean;
  readonly subTypeDescription?: string;
  readonly typeDescription?: string;
  readonly withdrawalDate?: string;
  readonly bookValuePerUnit?: JsonMoney;
  readonly totalBookValue?: JsonMoney;
  readonly settlementDate?: string;
  readonly sharesForfeited?: JsonNumber;
  readonly enteredDuringBlackout?: boolean;
  readonly order?: PastOrder;
}
