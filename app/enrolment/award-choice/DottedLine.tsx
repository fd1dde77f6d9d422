import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  dots: {
    ...ovTypography('Small'),
    color: Colors.descriptionTextColor,
    flex: 1,
    marginHorizontal: 8,
  },
});

const DOTS = Array.from({ length: 200 }, () => '.').join(' ');

/** Leads the eye from the text at its left to the one at its right. */
export const DottedLine = () => (
  <Text
    accessibilityElementsHidden
    ellipsizeMode="clip"
    importantForAccessibility="no"
    numberOfLines={1}
    style={styles.dots}
    testID={tID('flexibleGrantElectionSummaryDottedLine')}
  >
    {DOTS}
  </Text>
);
