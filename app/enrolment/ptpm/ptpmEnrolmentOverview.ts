import type { ServerLink } from '../../core/net/participantApi';
import type {
  ContributionConstraints,
  ContributionPeriods,
  ContributionType,
} from '../contributions/contributionRules';
import type { LinkedDocument } from '../../documents/useDocumentOpener';
import type { EnrolmentTemplate } from '../contributions/enrolmentApi';
import type { DictionaryTerm } from '../dictionary';
import type { SavingsPlan, SavingsPlanContribution } from '../savingsPlanRecords';

/** A contribution period of a plan, as it is offered to the participant. */
export interface PtpmEnrolmentOverview extends ContributionPeriods {
  readonly planName: string;
  readonly offering?: SavingsPlan['offering'];
  readonly offeringSubscription?: ContributionPeriods['offeringSubscription'] & {
    readonly payPeriodsInOffering?: number;
  };
  readonly contributionConstraints: ContributionConstraints & {
    readonly contributionType: ContributionType;
  };
  readonly currentContribution?: SavingsPlanContribution;
  readonly nextOffering?: {
    readonly status?: string;
    readonly enrollmentStart?: string;
    readonly enrollmentEnd?: string;
  };
  readonly exchangeName?: string;
  /** The plan's own texts. */
  readonly dictionary?: readonly DictionaryTerm[];
  readonly purchasePlanEnrolmentTemplate?: EnrolmentTemplate;
  /** In HTML. */
  readonly enrollmentMessages?: readonly string[];
  readonly termsAndConditions?: LinkedDocument;
  readonly links?: readonly ServerLink[];
}
