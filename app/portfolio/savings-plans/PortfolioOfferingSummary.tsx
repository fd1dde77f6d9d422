/*
 * Sums up a plan: a heading if it has periods, a sentence about the contribution, and the buttons
 * for changing it. Whether the period is yet to start is worked out once and used for both heading
 * and sentence, so the two cannot disagree.
 */
import { StyleSheet, Text, View } from 'react-native';

import { isYetToStart } from '../../core/values/periods';
import { getContributionDescription } from '../../enrolment/contributions/contributionTexts';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { hasPeriods, offeringDates, offeringHeading } from './offeringPeriod';
import { PortfolioOfferingButtons } from './PortfolioOfferingButtons';

const styles = StyleSheet.create({
  band: { backgroundColor: Colors.contentBackground, gap: 8, padding: 16 },
  heading: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  description: ovTypography('Body'),
});

/** What the participant contributes in a period, and what they can change about it. */
export const PortfolioOfferingSummary = ({ plan }: { readonly plan: SavingsPlan }) => {
  const { savingsPlanType } = plan;
  const { offeringStartDate, offeringEndDate } = offeringDates(plan);
  const isNext = isYetToStart(offeringStartDate);
  const description = getContributionDescription(
    isNext,
    offeringStartDate,
    offeringEndDate,
    plan.contributionAmount,
    savingsPlanType,
    plan.enrollmentStatus,
  );

  // The description is tested with a conditional rather than &&, since an empty string directly
  // inside a View is an error in React Native.
  return (
    <View style={styles.band}>
      {hasPeriods(plan) && (
        <Text accessibilityRole="header" style={styles.heading}>
          {offeringHeading(savingsPlanType, isNext)}
        </Text>
      )}
      {description ? <Text style={styles.description}>{description}</Text> : null}
      <PortfolioOfferingButtons plan={plan} />
    </View>
  );
};
