import { StyleSheet, type ViewStyle } from 'react-native';

import { Colors } from '../../ui/theme/colors';

/** A white band across the page, or a row of one's own in a list: with a hairline below. */
export const bandStyle: ViewStyle = {
  backgroundColor: Colors.contentBackground,
  borderBottomColor: Colors.hairlineSeparator,
  borderBottomWidth: StyleSheet.hairlineWidth,
  padding: 12,
};
