/*
 * Describes the answers of the service, in the order in which the election meets them: launch,
 * data for the selected origins, verification and receipt. Nearly all fields may be null or
 * missing, so readers fall back to a default instead of relying on them. `SotOriginKey` ties the
 * answers together, as it is received with the launch and sent with the later requests.
 */
import type { JsonMoney } from '../../../core/values/money';
import type { Maybe } from '../../../core/values/valueTests';
import type { TxBreakdown, TxSummary } from '../../breakdown/breakdownRecords';
import type { DictionaryTerm } from '../../../enrolment/dictionary';
import type { OfferedGrant } from '../../grant-description/offeredGrant';

/** One release of one grant, offering or savings contract; sent back as the service wrote it. */
export interface SotOriginKey {
  /**
   * Keys are compared by their four parts, and a part that is null, missing or empty counts the
   * same in each.
   */
  readonly bsotEventPK?: Maybe<string>;
  readonly employeeGrantPK?: Maybe<string>;
  readonly employeeOfferingPK?: Maybe<string>;
  readonly contractPK?: Maybe<string>;
}

/** What is released and can be elected for: a grant's vest, or a savings contract. */
export interface BsotElectable extends OfferedGrant {
  readonly sotOriginKey: SotOriginKey;
  /** Only origins that share it can be elected for together. */
  readonly multiSelectKey?: Maybe<string>;
  readonly eventDate?: Maybe<string>;
  readonly quantityWithFactor?: Maybe<string>;
  readonly estimatedGain?: Maybe<JsonMoney>;
  readonly dictionaryValueEventDate?: Maybe<string>;
  readonly dictionaryValueQuantity?: Maybe<string>;
  readonly dictionaryValueEstimatedGain?: Maybe<string>;
}

export interface BsotElectionLaunch {
  /**
   * An empty or missing list makes the launch fail, since there is nothing to elect for.
   */
  readonly electables?: Maybe<readonly BsotElectable[]>;
  readonly companyTransactionPasswordType?: Maybe<string>;
  readonly transactionDisclaimerTemplatePK?: Maybe<string>;
  readonly transactionDisclaimerHtml?: Maybe<string>;
}

export interface BsotReleaseMethodOption {
  /**
   * The record stores this code as the chosen method and finds the option again by it.
   */
  readonly method: string;
  readonly sentenceLabel?: Maybe<string>;
  readonly paragraphDescriptionHtml?: Maybe<string>;
  /**
   * Adds the direction form to the steps and allows its HTML to be sent.
   */
  readonly directionFormEnabled?: Maybe<boolean>;
  readonly askForDonateResidualToCharity?: Maybe<boolean>;
}

export interface BsotPostOriginSelectionData {
  readonly methods?: Maybe<readonly BsotReleaseMethodOption[]>;
  /**
   * Applied unless the participant has already chosen a method that is still on offer.
   */
  readonly defaultMethod?: Maybe<string>;
  /**
   * Preselects the share type where there is a choice, and decides it where `allowAdr` is not
   * true.
   */
  readonly defaultDeliverAsAdr?: Maybe<boolean>;
  readonly allowAdr?: Maybe<boolean>;
  /**
   * Decides whether the confirmation asks for a password; null or missing means it does not.
   */
  readonly passwordRequired?: Maybe<boolean>;
  readonly saye?: Maybe<boolean>;
  readonly dictionaryEntries?: Maybe<readonly DictionaryTerm[]>;
}

export interface BsotElectionVerifyData {
  readonly globalWarningMessageHtmls?: Maybe<readonly string[]>;
  readonly totalNetProceeds?: Maybe<JsonMoney>;
  readonly summary?: Maybe<TxSummary>;
  readonly sections?: Maybe<readonly { readonly estimatedBreakdown?: Maybe<TxBreakdown> }[]>;
}

export interface BsotElectionReceipt {
  readonly referenceNumberBase?: Maybe<string>;
  readonly completionHtml?: Maybe<string>;
}
