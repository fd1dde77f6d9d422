/*
 * Holds the rules of ending a savings contract: the shape of its record, the order of its steps,
 * its request and its progress. The steps and the request are derived from the record each time
 * and are not stored, so a new answer or choice changes them at once. The launch answer governs
 * most of this: it decides on the disclaimer and, for a cancellation, on the delivery pages.
 */
import type { JsonMoney } from '../../../core/values/money';
import type { Maybe } from '../../../core/values/valueTests';
import type { TxBreakdown } from '../../breakdown/breakdownRecords';
import { filterUnusedFields } from '../../delivery/deliveryDefaults';
import type {
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
} from '../../delivery/deliveryRecords';
import { getDeliveryInstructionsSelectionSteps } from '../../delivery/deliverySteps';
import { callSteps, progressWithFixedSteps, stepsOf } from '../../framework/steps';
import type { TxRpcState } from '../../framework/txRpcState';
import type { WorkflowRecord } from '../../framework/txWorkflowState';

export interface ClosingLaunch {
  /** Whether a contract that is cancelled has savings to pay back. */
  readonly hasOutstandingCash?: Maybe<boolean>;
  readonly deliveryInstructionsSelectionData?: Maybe<DeliveryInstructionsSelectionData>;
  /**
   * The disclaimer page needs both this key and the text below; either one alone shows nothing,
   * but both are sent back as they came.
   */
  readonly transactionDisclaimerTemplatePK?: Maybe<string>;
  readonly transactionDisclaimerHtml?: Maybe<string>;
  readonly companyTransactionPasswordType?: Maybe<string>;
  readonly warningMessage?: Maybe<string>;
  readonly summary?: Maybe<ClosingSummary>;
}

export interface ClosingSummary {
  readonly contractDefName?: Maybe<string>;
  readonly contractNumber?: Maybe<string>;
  readonly contractTermInYears?: Maybe<number>;
  /**
   * A local date in its JSON form, to be formatted before it is shown.
   */
  readonly contractStartDate?: Maybe<string>;
  readonly maturityDate?: Maybe<string>;
  readonly expiryDate?: Maybe<string>;
  readonly monthlyContributionAmount?: Maybe<JsonMoney>;
}

/** A savings contract that the participant ends: by its cancellation, or by taking back the savings. */
export interface ClosingRecord extends WorkflowRecord {
  /**
   * Decides whether `hasOutstandingCash` counts: a refund does not look at it.
   */
  readonly kind: 'CANCEL' | 'REFUND';
  readonly contractPK: string;
  readonly deliveryInstructions: DeliveryInstructions;
  readonly disclaimerChecked: boolean;
  readonly rpcLaunch: TxRpcState<ClosingLaunch>;
  readonly rpcVerify: TxRpcState<{
    readonly totalNetProceeds?: Maybe<JsonMoney>;
    readonly estimatedBreakdown?: Maybe<TxBreakdown>;
  }>;
  readonly rpcSubmit: TxRpcState<{
    readonly referenceNumber?: Maybe<string>;
    readonly completionHtml?: Maybe<string>;
  }>;
}

/**
 * The defaults, the delivery steps, the delivery page and the request all take this one list, so
 * that what is asked for and what is sent agree. `as const` keeps the literal type.
 */
export const DELIVERED = ['CASH'] as const;

/** A refund always pays, whatever the service says of the cash. */
export const paysSavingsBack = ({ kind, rpcLaunch }: ClosingRecord): boolean =>
  kind === 'REFUND' || !!rpcLaunch.payload?.hasOutstandingCash;

/** The request as it is sent. */
export const getClosingApiVal = ({
  contractPK,
  deliveryInstructions,
  rpcLaunch,
}: ClosingRecord) => {
  // Stays undefined until the launch is answered, hence the optional access below. Given a cash
  // method CASH_BACS and a share method SHARES_SRN, the filter keeps the first and sets the second
  // to null.
  const launch = rpcLaunch.payload;
  return {
    contractPK,
    deliveryInstructions: filterUnusedFields(
      deliveryInstructions,
      DELIVERED,
      launch?.deliveryInstructionsSelectionData,
    ),
    transactionDisclaimerTemplatePK: launch?.transactionDisclaimerTemplatePK,
    transactionDisclaimerHtml: launch?.transactionDisclaimerHtml,
  };
};

/**
 * Delivery comes before RPC_VERIFY because that request carries the instructions. With no launch
 * answer the delivery part gives no list at all, which differs from the empty list of a
 * cancellation that has nothing to pay. A cancellation with savings and one stored bank account
 * goes through RPC_LAUNCH, two delivery steps, RPC_VERIFY, STEP_VERIFY and RPC_SUBMIT;
 * STEP_COMPLETE joins once the submission has a payload. If no account is stored, the list ends at
 * the delivery error.
 */
export const getKnownSteps = (rawData: ClosingRecord) => {
  const { deliveryInstructions, rpcLaunch, rpcVerify, rpcSubmit } = rawData;
  const launch = rpcLaunch.payload;
  return stepsOf(
    () => callSteps('RPC_LAUNCH', rpcLaunch),
    () =>
      launch &&
      (paysSavingsBack(rawData)
        ? getDeliveryInstructionsSelectionSteps(
            deliveryInstructions,
            launch.deliveryInstructionsSelectionData,
            DELIVERED,
          )
        : []),
    () => callSteps('RPC_VERIFY', rpcVerify),
    () => ['STEP_VERIFY'],
    () =>
      launch?.transactionDisclaimerTemplatePK && launch.transactionDisclaimerHtml
        ? ['STEP_DISCLAIMER']
        : [],
    () => callSteps('RPC_SUBMIT', rpcSubmit),
    () => rpcSubmit.payload && ['STEP_COMPLETE'],
  );
};

export const getProgressPercentage = progressWithFixedSteps({ RPC_LAUNCH: 0 }, 0.4, 0.75);
