import type { Address } from '../../core/values/formatAddress';
import type { Maybe } from '../../core/values/valueTests';
import type { TxRpcState } from '../framework/txRpcState';
import type {
  BankReference,
  BrokerageReference,
  SrnReference,
} from '../references/referenceRecords';

/** What a transaction delivers; which of them it needs to ask for, its own method says. */
export type DeliveryMethodField =
  | 'SHARE'
  | 'ADR'
  | 'CASH'
  | 'COMPANY_EXEC'
  | 'DONATE_RESIDUAL_TO_CHARITY';

export type NeededDeliveryMethodFields = readonly DeliveryMethodField[];

export interface DrsReference {
  readonly drsAccountNumber?: Maybe<string>;
}

export interface DrsReferencePanelInfo {
  readonly transferAgentName?: Maybe<string>;
  /** What identifies the participant at the agent when there is no account number. */
  readonly drsAccountFallbackType?: Maybe<string>;
  readonly formattedDrsAccountFallbackNumberMasked?: Maybe<string>;
}

export interface ZbBrokerageAccount {
  readonly branchNumber?: Maybe<string>;
  readonly accountNumber?: Maybe<string>;
}

/** Where the method that delivers something takes it. */
export interface DeliveryDestinations {
  readonly address?: Maybe<Address>;
  readonly bankReference?: Maybe<BankReference>;
  readonly brokerageReference?: Maybe<BrokerageReference>;
  readonly srnReference?: Maybe<SrnReference>;
  readonly drsReference?: Maybe<DrsReference>;
  readonly zbBrokerageAccount?: Maybe<ZbBrokerageAccount>;
  readonly ventrelAccountNumber?: Maybe<string>;
  readonly zbwcAccountNumber?: Maybe<string>;
}

export type DestinationField = keyof DeliveryDestinations;

/** The participant's choices; sent to the service as they stand, its own records unchanged. */
export interface DeliveryInstructions extends DeliveryDestinations {
  readonly shareDeliveryMethod?: Maybe<string>;
  readonly adrDeliveryMethod?: Maybe<string>;
  readonly cashDeliveryMethod?: Maybe<string>;
  readonly companyExecDeliveryMethod?: Maybe<string>;
  readonly chequeCurrency?: Maybe<string>;
  readonly currencyControlPK?: Maybe<string>;
  readonly donateResidual?: Maybe<boolean>;
}

export interface AllowedDeliveryMethod {
  readonly deliveryMethod: string;
  readonly label: string;
  readonly enabledForShareDelivery?: Maybe<boolean>;
  readonly enabledForAdrDelivery?: Maybe<boolean>;
  readonly enabledForCashDelivery?: Maybe<boolean>;
  readonly enabledForCompanyExecDelivery?: Maybe<boolean>;
}

type Stored<Field extends DestinationField> = Maybe<
  readonly (Required<Pick<DeliveryDestinations, Field>> & {
    readonly defaultSelection?: Maybe<boolean>;
  })[]
>;

/** What the service offers. */
export interface DeliveryInstructionsSelectionData {
  readonly allowedMethods?: Maybe<readonly AllowedDeliveryMethod[]>;
  readonly orderedAllowedChequeCurrencies?: Maybe<readonly string[]>;
  readonly storedAddresses?: Stored<'address'>;
  readonly storedBankReferences?: Stored<'bankReference'>;
  readonly storedBrokerageReferences?: Stored<'brokerageReference'>;
  readonly storedSrnReferences?: Stored<'srnReference'>;
  readonly drsReference?: Maybe<DrsReference>;
  readonly drsReferencePanelInfo?: Maybe<DrsReferencePanelInfo>;
  readonly zbBrokerageAccount?: Maybe<ZbBrokerageAccount>;
  readonly ventrelAccountNumber?: Maybe<string>;
  readonly zbwcAccountNumber?: Maybe<string>;
  readonly currencyControlPK?: Maybe<string>;
  readonly currencyControlMessage?: Maybe<string>;
  readonly currencyControlMessagesForTrancheElections?: Maybe<readonly string[]>;
  readonly payrollDisbursementOnly?: Maybe<boolean>;
  readonly payrollDisbursementOnlyMessage?: Maybe<string>;
  /** The cash goes to the company, and nothing is asked. */
  readonly cashToCompany?: Maybe<boolean>;
  /** Shares that are moved out can leave cash behind, for their fractions. */
  readonly bothDeliveryMethodsEnabledForWithdrawal?: Maybe<boolean>;
  readonly excessProceedsFromRoundingPossible?: Maybe<boolean>;
  readonly hasExcessProceedsIfShareDeliveryMethodDoesntSupportFractionals?: Maybe<boolean>;
  readonly savingsPlanNameForEsppShareDelivery?: Maybe<string>;
  readonly savingsPlanNameForEsppCashDelivery?: Maybe<string>;
}

/** What the record of a transaction keeps that asks for the offer by a call of its own. */
export interface WithDelivery {
  readonly deliveryInstructions: DeliveryInstructions;
  readonly rpcDeliveryInstructionsSelectionData: TxRpcState<DeliveryInstructionsSelectionData>;
}
