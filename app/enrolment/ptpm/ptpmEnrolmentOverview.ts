import type { ServerLink } from '../../core/net/participantApi';
import { isStringPresent } from '../../core/values/valueTests';
import {
  isPercentBasedPlan,
  type ContributionConstraints,
  type ContributionPeriods,
  type ContributionType,
} from '../contributions/contributionRules';
import type { LinkedDocument } from '../../documents/useDocumentOpener';
import type { EnrolmentTemplate } from '../contributions/enrolmentApi';
import type { DictionaryTerm } from '../dictionary';
import type { SavingsPlan } from '../savingsPlanRecords';

/** A contribution period of a plan, as it is offered to the participant. */
export interface PtpmEnrolmentOverview extends ContributionPeriods {
  readonly planName: string;
  /** As the list of plans has it; only where the plan offers nothing. */
  readonly enrollmentStatus?: SavingsPlan['enrollmentStatus'];
  readonly offering?: SavingsPlan['offering'];
  readonly offeringSubscription?: ContributionPeriods['offeringSubscription'] & {
    readonly payPeriodsInOffering?: number;
  };
  readonly contributionConstraints: ContributionConstraints & {
    readonly contributionType?: ContributionType;
  };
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

/**
 * A plan says itself what it takes, or has both limits in money: one alone may also be the ceiling of a
 * share of the pay.
 */
export const typeOfContribution = ({
  contributionConstraints: limits,
}: PtpmEnrolmentOverview): ContributionType => {
  const hasBothInMoney =
    isStringPresent(limits.minimumEmployeeContribution) &&
    isStringPresent(limits.maximumEmployeeContribution);
  return (
    limits.contributionType ??
    (hasBothInMoney || !isPercentBasedPlan(limits) ? 'CURRENCY' : 'PERCENT')
  );
};
