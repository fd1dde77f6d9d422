import type { ServerLink } from '../core/net/participantApi';
import type { QuarrowMoney } from '../core/values/money';

export interface SavingsPlanContribution {
  readonly contributionType: 'CURRENCY' | 'PERCENT';
  /** Money, or the percentage itself: 5 is 5 %. */
  readonly contributionAmount?: QuarrowMoney | number;
  /** Rises with the plan's maximum. */
  readonly keepAtMaximum: boolean;
}

/** Where a participant stands in a purchase plan; a plan has one entry for each of its offerings. */
export interface SavingsPlan {
  readonly savingsPlanId: number;
  /** "PTPM", "US_423", "NQ_OFRN" or another kind, which cannot be joined in the app. */
  readonly savingsPlanType: string;
  readonly planName: string;
  /** Shown before the plan's name. */
  readonly savingsPlanName?: string;
  readonly enrollmentStatus:
    | 'ELIGIBLE'
    | 'ENROLLED'
    | 'SUSPENDED'
    | 'UNENROLLED'
    | 'PENDING'
    | 'PENDING_DOCS';
  readonly planEnrollmentLevel: 'SAVINGS_PLAN' | 'OFFERING' | 'PURCHASE_PLAN';
  readonly offering?: {
    readonly offeringStart: string;
    readonly offeringEnd: string;
    readonly enrollmentWindowStart: string;
    readonly enrollmentWindowEnd: string;
  };
  readonly offeringSubscription?: { readonly offeringSubscriptionId: number };
  /** The period of a plan without offerings. */
  readonly offeringStart?: string;
  readonly offeringEnd?: string;
  readonly contributionAmount?: SavingsPlanContribution;
  /** What the participant may do now. */
  readonly links?: readonly ServerLink[];
}

export interface SavingsPlansAnswer {
  readonly data?: readonly SavingsPlan[];
}
