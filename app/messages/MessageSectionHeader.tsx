/*
 * Draws the title bar of a list section and marks it as a header for screen readers. Capitals are
 * made here, so callers pass the title in its usual case.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../ui/theme/colors';
import { ovTypography } from '../ui/theme/typography';

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.outsideBackground,
    paddingBottom: 8,
    paddingHorizontal: 16,
    paddingTop: 16,
  },
  title: { ...ovTypography('Small'), color: Colors.messageSectionHeaderText },
});

export const MessageSectionHeader = ({ headerText }: { readonly headerText: string }) => (
  <View style={styles.bar}>
    <Text accessibilityRole="header" style={styles.title}>
      {headerText.toUpperCase()}
    </Text>
  </View>
);
