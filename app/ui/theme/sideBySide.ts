import { StyleSheet } from 'react-native';

/** Two texts of one line. A right one for which the left leaves no room has the next line. */
export const sideBySide = StyleSheet.create({
  line: { columnGap: 12, flexDirection: 'row', flexWrap: 'wrap' },
  // Does not grow: a phone would not measure the only text that can grow and shrink, and never wrap it.
  left: { flexShrink: 1, marginRight: 'auto' },
  right: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
});
