/*
 * Shows a message as text in a padded bar with a hairline below it. The owner supplies the
 * background; without one the bar is see-through.
 */
import { type ColorValue, StyleSheet, Text, View } from 'react-native';
import { Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';

const styles = StyleSheet.create({
  bar: {
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 12,
    paddingVertical: 16,
  },
  narrow: { paddingVertical: 8 },
  message: ovTypography('Body'),
});

type GenericMessageBarProps = {
  readonly message?: string;
  readonly backgroundColor?: ColorValue;
  /**
   * Narrow cuts the vertical padding from 16 to 8. Regular and no size at all look the same.
   */
  readonly size?: 'narrow' | 'regular';
};

export const GenericMessageBar = ({ message, backgroundColor, size }: GenericMessageBarProps) => (
  <View style={[styles.bar, size === 'narrow' && styles.narrow, { backgroundColor }]}>
    <Text style={styles.message}>{message}</Text>
  </View>
);
