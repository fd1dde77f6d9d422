import type { Address } from '../../core/values/formatAddress';

/** One bank of a bank account. */
export interface BankReferenceSection {
  /** The national scheme of the account, which decides what else it has. */
  readonly bankReferenceType: string;
  readonly bankName?: string;
  readonly branchName?: string;
  readonly branchAddress?: string;
  readonly domiciledCountry?: string;
  readonly accountCurrency?: string;
  readonly accountNumber?: string;
  readonly swiftBicNumber?: string;
  readonly usBankAbaNumber?: string;
  readonly intlBankIbanNumber?: string;
  readonly cdnBankFinNumber?: string;
  readonly cdnTransitNumber?: string;
  readonly ukBankSortCode?: string;
  readonly bankBsbNumber?: string;
  readonly zaBranchCode?: string;
  readonly nationalIdentifier?: string;
}

/** A bank account that receives cash. */
export interface BankReference {
  readonly accountHolderName?: string;
  readonly subAccountHolderName?: string;
  readonly subAccountHolderNumber?: string;
  /** The cash delivery method that the account serves. */
  readonly deliveryMethodType?: string;
  readonly mainSection: BankReferenceSection;
  /** The intermediary bank. */
  readonly ibSection?: BankReferenceSection;
}

/** An account at an outside brokerage, which receives shares or a cheque. */
export interface BrokerageReference {
  readonly brokerageName?: string;
  readonly clearingCode?: string;
  readonly clearingCodeType?: string;
  readonly clearingCodeMemo?: string;
  readonly accountNumber?: string;
  readonly accountCurrency?: string;
  readonly contactName?: string;
  readonly phoneNumber?: string;
  readonly faxNumber?: string;
  readonly address?: Address;
}

/** An entry in the register of shareholders, which receives shares. */
export interface SrnReference {
  readonly registeredName?: string;
  readonly accountNumber?: string;
  readonly address?: Address;
}
