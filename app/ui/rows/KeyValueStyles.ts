import { StyleSheet } from 'react-native';
import { Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';

/** For features that build their own rows of key-value lists. */
export const KeyValueStyles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    backgroundColor: Colors.outsideBackground,
    paddingLeft: 12,
    paddingRight: 12,
    paddingTop: 16,
  },
  headerText: { ...ovTypography('Small'), color: Colors.cardTitle, flexShrink: 1 },
  rowContainer: { backgroundColor: Colors.contentBackground, paddingBottom: 0, paddingTop: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'stretch',
    justifyContent: 'space-between',
    paddingBottom: 8,
    paddingLeft: 12,
    paddingRight: 12,
    paddingTop: 8,
  },
  rowText: {
    alignSelf: 'flex-start',
    color: Colors.bodyTextVeryDark,
    fontSize: 15,
    paddingRight: 4,
    textAlign: 'left',
  },
  rightAlign: { alignSelf: 'flex-end', paddingRight: 0, textAlign: 'right' },
  strong: { color: Colors.bodyText, fontWeight: '500' },
  emphasis: { color: Colors.bodyTextLight },
  small: { fontSize: 12 },
  bordered: {
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  borderless: { borderBottomWidth: 0, borderTopWidth: 0 },
});
