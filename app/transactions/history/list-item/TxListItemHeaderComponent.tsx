/*
 * Draws the top line of a history entry, with what it is and its reference number on the left and
 * its date on the right. The noun and the date come ready worded from getTxNoun and getTxDate, so
 * the component holds no state and decides only on the label form.
 */
import { StyleSheet, Text, View } from 'react-native';

import { asLabel } from '../../../core/i18n/joining';
import { Colors } from '../../../ui/theme/colors';
import { sideBySide } from '../../../ui/theme/sideBySide';
import { tID } from '../../../ui/theme/testIds';
import { FontMetrics, ovFontStyle, ovText } from '../../../ui/theme/typography';
import type { TxListItem } from './txListItem';
import { getTxDate, getTxNoun } from './txListItemTexts';

const styles = StyleSheet.create({
  row: { marginBottom: 2 },
  name: {
    ...ovFontStyle('bold'),
    color: Colors.headingText,
    fontSize: FontMetrics.mediumFontSize,
  },
  date: ovText(FontMetrics.normalFontSize, Colors.bodyText),
});

/** "Exercise: 4711", and when. */
export const TxListItemHeaderComponent = ({ txListItem }: { readonly txListItem: TxListItem }) => {
  const noun = getTxNoun(txListItem);
  const { referenceNumber } = txListItem;

  // The noun gets its label form only when a reference number follows, as in "Exercise: 4711";
  // without one the plain noun stands alone.
  return (
    <View style={[sideBySide.line, styles.row]}>
      <Text style={[styles.name, sideBySide.left]}>
        <Text testID={tID('headerTxNounText')}>{referenceNumber ? asLabel(noun) : noun}</Text>
        <Text testID={tID('headerReferenceNumberText')}>{referenceNumber}</Text>
      </Text>
      <Text style={[styles.date, sideBySide.right]} testID={tID('headerDateText')}>
        {getTxDate(txListItem)}
      </Text>
    </View>
  );
};
