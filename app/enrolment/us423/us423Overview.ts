import type { ServerLink } from '../../core/net/participantApi';
import type { LinkedDocument } from '../../documents/useDocumentOpener';
import type {
  ContributionConstraints,
  ContributionPeriods,
} from '../contributions/contributionRules';
import type { EnrolmentTemplate } from '../contributions/enrolmentApi';
import type { DictionaryTerm } from '../dictionary';
import type { SavingsPlan } from '../savingsPlanRecords';

export type CashAction = 'REFUND' | 'PURCHASE';

/** An offering counts where the record has a field. */
type Offer = Readonly<Record<string, unknown>>;

/** Whether a step that the plan knows can be taken now. */
type Gate = 'ALLOWED' | 'TEMPORARY_BLOCK';

type OfferingDates = Partial<NonNullable<SavingsPlan['offering']>>;

/** How often something can still be done within a period. */
export interface Us423PeriodicRestriction {
  readonly type: 'CONTRIBUTION_CHANGE_LIMIT' | 'SUSPENSION_LIMIT';
  readonly remainingChanges: number;
  readonly restrictionEndDate: string;
}

/** An offering of a plan, or a plan that is joined as a whole, as it is offered to the participant. */
export interface Us423EnrolmentOverview
  extends ContributionPeriods, ContributionConstraints, OfferingDates {
  readonly planName: string;
  readonly enrollmentStatus?: SavingsPlan['enrollmentStatus'];
  readonly offering?: OfferingDates;
  readonly immediateChange?: Offer;
  readonly nextOfferingChange?: Offer & { readonly changeEffectiveDate?: string };
  readonly immediateSuspension?: Offer;
  readonly nextOfferingSuspension?: Offer;
  readonly immediateUnenroll?: Offer;
  readonly nextOfferingUnenroll?: Offer;
  readonly suspendCashActions?: readonly CashAction[];
  readonly unenrollCashActions?: readonly CashAction[];
  readonly periodicRestrictions?: readonly Us423PeriodicRestriction[];
  readonly purchasePlanEnrolmentTemplate?: EnrolmentTemplate;
  readonly termsAndConditions?: LinkedDocument;
  /** The terms of a plan that is joined as a whole. */
  readonly termsAndConditionsHtmlTemplate?: string;
  readonly dictionary?: readonly DictionaryTerm[];
  readonly showInsiderAcknowledgement?: boolean;
  /** Also for taking up paused contributions. */
  readonly changeContribution?: Gate;
  readonly suspendContribution?: Gate;
  readonly unenrollContribution?: Gate;
  /** When what the participant has asked for already takes effect. */
  readonly futureSuspensionStartDate?: string;
  readonly futureUnenrollStartDate?: string;
  readonly links?: readonly ServerLink[];
}
