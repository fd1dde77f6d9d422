/*
 * Lists the offerings or plans the participant takes part in, each leading to its details screen.
 * listedSavingsPlans chooses and orders the entries; renderPlan then picks the kind of row.
 */
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_PORTFOLIO_OFFERING_DETAILS } from '../../core/navigation/routeNames';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { listedSavingsPlans } from './listedSavingsPlans';
import { hasPeriods, offeringDates } from './offeringPeriod';
import { PortfolioOfferingComponent } from './PortfolioOfferingComponent';
import { PortfolioOfferingRow } from './PortfolioOfferingRow';

type PortfolioOfferingsProps = {
  /** The entries of one plan: one for each of its offerings. */
  readonly savingsPlans: readonly SavingsPlan[];
};

const renderPlan = (plan: SavingsPlan) => {
  // The screen title falls back to planName when savingsPlanName is missing or empty.
  const open = () =>
    pushScreen(SCREEN_PORTFOLIO_OFFERING_DETAILS, { plan }, plan.savingsPlanName || plan.planName);
  if (hasPeriods(plan)) {
    return (
      <PortfolioOfferingComponent {...offeringDates(plan)} onPress={open} savingsPlan={plan} />
    );
  }
  // Reached only by plans without periods; one not joined at plan level gets no row.
  return plan.planEnrollmentLevel === 'SAVINGS_PLAN' ? (
    <PortfolioOfferingRow onPress={open} />
  ) : null;
};

/** Where the participant takes part in a plan. */
export const PortfolioOfferings = ({ savingsPlans }: PortfolioOfferingsProps) => {
  const plans = listedSavingsPlans(savingsPlans);

  // The comparison yields false for an empty list, which React skips, whereas a bare length would
  // yield 0 and be drawn. Each row is passed as a function, so it is drawn only when its guard
  // calls it.
  return (
    plans.length > 0 && (
      <>
        <OvKeyValueHeaderRow headerText={strings.enrollScreen_enrollment} />
        {plans.map((plan, index) => (
          <DrawingGuard key={index} subject={plan}>
            {() => renderPlan(plan)}
          </DrawingGuard>
        ))}
      </>
    )
  );
};
