import { StyleSheet } from 'react-native';

/** Two texts of one line. A right one for which the left leaves no room has the next line. */
export const sideBySide = StyleSheet.create({
  line: { columnGap: 12, flexDirection: 'row', flexWrap: 'wrap' },
  left: { flexGrow: 1, flexShrink: 1 },
  right: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
});
