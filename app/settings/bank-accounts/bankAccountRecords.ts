/** A key that some services write as a number, others as a text. */
export type Identifier = string | number;

export interface PaymentAccountIdentifier {
  readonly type: 'IBAN' | 'ACCOUNT_NUMBER';
  readonly label?: string;
  readonly maskedIdentifier?: string;
  readonly unmaskedIdentifier?: string;
}

/** How the bank is known in its country. */
export interface PaymentBankIdentifier {
  readonly type: string;
  readonly label?: string;
  readonly identifier?: string;
  /** Canadian banks have these two instead. */
  readonly institutionNumber?: string;
  readonly institutionNumberLabel?: string;
  readonly transitNumber?: string;
  readonly transitNumberLabel?: string;
}

export interface PaymentBankDetails {
  readonly bankName?: string;
  readonly bankNameLabel?: string;
  readonly branchName?: string;
  readonly branchNameLabel?: string;
}

export interface PaymentBankAccount {
  readonly accountIdentifier?: PaymentAccountIdentifier;
  readonly bankIdentifier?: PaymentBankIdentifier;
  readonly bankDetails?: PaymentBankDetails;
  readonly accountCurrency?: string;
  readonly accountCurrencyLabel?: string;
  readonly domiciledCountry?: string;
  readonly domiciledCountryLabel?: string;
}

export interface PaymentAccountDetails {
  readonly accountHolderName?: string;
  readonly accountHolderNameLabel?: string;
  readonly depositType?: string;
  readonly depositTypeLabel?: string;
  readonly memo?: string;
  readonly memoLabel?: string;
}

/** The account within the account to which the money finally goes. */
export interface PaymentFurtherCreditDetails {
  readonly subAccountHolderName?: string;
  readonly subAccountHolderNameLabel?: string;
  readonly subAccountHolderNumberMasked?: string;
  readonly subAccountHolderNumberUnmasked?: string;
  readonly subAccountHolderNumberLabel?: string;
}

/** A way in which money can be sent to an account. */
export interface PaymentDeliveryMethod {
  readonly deliveryMethodCode: string;
  readonly label?: string;
  readonly isDefault?: boolean;
  /** Of this way to this account. */
  readonly userBankReferenceId: Identifier;
}

/** A bank account with the ways in which it is paid. The service masks its numbers and words its labels. */
export interface PaymentInstruction {
  readonly paymentInstructionId: Identifier;
  readonly bankAccount?: PaymentBankAccount;
  readonly accountDetails?: PaymentAccountDetails;
  readonly intermediaryBankAccount?: PaymentBankAccount;
  readonly furtherCreditDetails?: PaymentFurtherCreditDetails;
  readonly enabledDeliveryMethods?: readonly PaymentDeliveryMethod[];
}

export interface PaymentInstructionsData {
  readonly paymentInstructions?: readonly PaymentInstruction[];
  readonly addBankAccountsAllowed?: boolean;
  readonly warningForCannotAddBankAccount?: string;
}
