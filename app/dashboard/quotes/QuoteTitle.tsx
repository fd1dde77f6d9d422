/*
 * Shows the fund name over a quote, centred and cut off after one line, or after two when the
 * texts of the phone are enlarged.
 */
import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';

const styles = StyleSheet.create({
  fundName: {
    ...ovFontStyle('bold'),
    color: Colors.selectedItemColor,
    fontSize: 14,
    marginBottom: 4,
    textAlign: 'center',
  },
});

/**
 * The hook runs on each render, without a condition, as React requires.
 */
export const QuoteTitle = ({ fundName }: { readonly fundName: string }) => (
  <Text numberOfLines={useHasEnlargedTexts() ? 2 : 1} style={styles.fundName} testID="fundName">
    {fundName}
  </Text>
);
