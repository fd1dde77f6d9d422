/*
 * Draws an empty strip with a line below it, to part groups of rows.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme/colors';

const styles = StyleSheet.create({
  row: {
    backgroundColor: Colors.outsideBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});

/**
 * A height of 0 counts as none and gives 36, too.
 */
export const OvKeyValueSpacerRow = ({ height }: { readonly height?: number }) => (
  <View style={[styles.row, { height: height || 36 }]} />
);
