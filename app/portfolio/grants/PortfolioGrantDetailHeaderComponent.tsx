/*
 * Draws the title of a grant as a bold heading on a band. The text needs only the grant's summary,
 * so the heading can appear before the details are loaded; its header role lets screen readers
 * announce it as one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovFontStyle } from '../../ui/theme/typography';
import type { GrantSummary } from './grantRecords';
import { grantTitle } from './grantTexts';

const styles = StyleSheet.create({
  band: { backgroundColor: Colors.contentBackground, padding: 12, paddingBottom: 4 },
  name: {
    ...ovFontStyle('bold'),
    color: Colors.bodyTextVeryDark,
    fontSize: FontMetrics.sectionHeaderFontSize,
  },
});

export const PortfolioGrantDetailHeaderComponent = ({
  grantSummary,
}: {
  readonly grantSummary: GrantSummary;
}) => (
  <View style={styles.band}>
    <Text accessibilityRole="header" style={styles.name}>
      {grantTitle(grantSummary)}
    </Text>
  </View>
);
