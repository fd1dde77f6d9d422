import type { JsonMoney, JsonNumber } from '../../core/values/money';
import type { TransactionAvailability } from '../../transactions/framework/transactionAvailability';

/** Where a savings contract stands. */
export interface SayeContractSummary {
  readonly contractPK: string;
  /** The option grant that the savings pay for. */
  readonly employeeGrantPK: string;
  readonly contractApplicationPK?: string;
  readonly contractDefName: string;
  readonly contractNumber: string;
  /** "ACTIVE", "FUNDED" and others; one that the app does not know is shown as it is. */
  readonly contractStatus: string;
  readonly matured: boolean;
  readonly contributionsSuspended: boolean;
  readonly expired: boolean;
  readonly optionsGranted: JsonNumber;
  readonly optionsExercised: JsonNumber;
  readonly optionsCancelledOrExpired: JsonNumber;
  readonly optionsOutstanding: JsonNumber;
  readonly optionsPendingExercise: JsonNumber;
  readonly grantPriceInGrantCurrency?: JsonMoney;
  readonly grantPriceInFundCurrency?: JsonMoney;
  readonly maturityDate: string;
  /** When the options lapse. */
  readonly expiryDate: string;
  readonly monthlyContributionAmount: JsonMoney;
  readonly contractTermInYears: number;
  readonly missedContributionsSoFar?: number;
  readonly missedContributionsAllowed?: number;
  readonly hasPositiveEstimatedGain: boolean;
}

/** What the participant may start on the contract. */
export interface SayeContractTx {
  readonly isotCreate?: TransactionAvailability;
  readonly isotCreateLabel: string;
  readonly bsotElection?: TransactionAvailability;
  readonly bsotElectionLabel: string;
  readonly bsotEventPK: string;
  readonly savingsRefund?: TransactionAvailability;
  readonly contractCancel?: TransactionAvailability;
  readonly suspendContributions?: TransactionAvailability;
  readonly resumeContributions?: TransactionAvailability;
}

export interface SayeContractSummaryTx {
  readonly summary: SayeContractSummary;
  readonly tx?: SayeContractTx;
}

export interface SayeContractSummaryTxList {
  readonly summaryTxs?: readonly SayeContractSummaryTx[];
}

/** What an exercise brought. */
export interface TxProceedsSummary {
  readonly shares?: JsonNumber;
  readonly unvestedShares?: JsonNumber;
  readonly adrs?: JsonNumber;
  readonly cash?: JsonMoney;
}

export interface SayeContractEvent {
  readonly eventType: string;
  readonly date: string;
  readonly future?: boolean;
  readonly cash?: JsonMoney;
  readonly options?: JsonNumber;
  readonly withdrawalFees?: JsonMoney;
  /** When the money of a contribution was deposited. */
  readonly feederDepositDate?: string;
  readonly proceedsSummary?: TxProceedsSummary;
  readonly isotGroupPK?: string;
  readonly bsotPK?: string;
  readonly spfWithdrawalPK?: string;
}

export interface SayeContract {
  readonly summary: SayeContractSummary;
  readonly tx?: SayeContractTx;
  readonly events?: readonly SayeContractEvent[];
  readonly outstandingEstimatedGain: JsonMoney;
  readonly totalContributions?: JsonMoney;
  /** Savings that still wait to be applied. */
  readonly feederAccountBalance?: JsonMoney;
  readonly totalBonusAndInterest?: JsonMoney;
  readonly hasOptionCertificate: boolean;
  readonly hasMaturityStatement: boolean;
}
