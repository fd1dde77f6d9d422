/*
 * Draws a touchable row for one offering, with a heading above its dates. The start date serves
 * twice: it tells whether the period is yet to start, which affects the heading, and it opens the
 * date range. Where a press leads is left to the caller.
 */
import { StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatSentence, withoutBreaks } from '../../core/values/formatString';
import { isYetToStart } from '../../core/values/periods';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { OvDisclosureIndicatorAppender } from '../../ui/rows/OvDisclosureIndicatorAppender';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { bandStyle } from '../components/bandStyle';
import { offeringHeading } from './offeringPeriod';

/**
 * The paddingRight has to follow the spread, or a value of the same name in bandStyle would
 * replace it.
 */
const styles = StyleSheet.create({
  row: {
    ...bandStyle,
    paddingRight: 8,
  },
  heading: { ...ovTypography('Body'), ...ovFontStyle('bold'), color: Colors.bodyTextVeryDark },
  dates: { ...ovTypography('Small'), color: Colors.bodyText },
});

type PortfolioOfferingComponentProps = {
  /**
   * Callers must pass both dates, even if undefined, so that a missing one is a deliberate choice.
   */
  readonly offeringStartDate: string | undefined;
  readonly offeringEndDate: string | undefined;
  /**
   * Only the plan type is read from it, for the heading.
   */
  readonly savingsPlan: SavingsPlan;
  readonly onPress: () => void;
};

/** One period of a purchase plan, and when it runs. */
export const PortfolioOfferingComponent = ({
  offeringStartDate,
  offeringEndDate,
  savingsPlan,
  onPress,
}: PortfolioOfferingComponentProps) => (
  <OvTouchFeedback onPress={onPress}>
    <OvDisclosureIndicatorAppender style={styles.row}>
      <Text style={styles.heading}>
        {offeringHeading(savingsPlan.savingsPlanType, isYetToStart(offeringStartDate))}
      </Text>
      <Text style={styles.dates}>
        {formatSentence(
          strings.general_date_range,
          withoutBreaks(formatLongJsonLocalDate(offeringStartDate)),
          withoutBreaks(formatLongJsonLocalDate(offeringEndDate)),
        )}
      </Text>
    </OvDisclosureIndicatorAppender>
  </OvTouchFeedback>
);
