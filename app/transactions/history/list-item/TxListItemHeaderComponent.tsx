import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../ui/theme/colors';
import { tID } from '../../../ui/theme/testIds';
import { FontMetrics, ovFontStyle, ovText } from '../../../ui/theme/typography';
import type { TxListItem } from './txListItem';
import { getTxDate, getTxNoun } from './txListItemTexts';

const styles = StyleSheet.create({
  row: { alignItems: 'baseline', flexDirection: 'row', marginBottom: 2 },
  name: {
    ...ovFontStyle('bold'),
    color: Colors.headingText,
    flex: 2,
    fontSize: FontMetrics.mediumFontSize,
  },
  date: { ...ovText(FontMetrics.normalFontSize, Colors.bodyText), flex: 1, textAlign: 'right' },
});

/** "Exercise: 4711", and when. */
export const TxListItemHeaderComponent = ({ txListItem }: { readonly txListItem: TxListItem }) => {
  const noun = getTxNoun(txListItem);
  const { referenceNumber } = txListItem;

  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.name}>
        <Text testID={tID('headerTxNounText')}>{noun}</Text>
        {noun && referenceNumber ? ': ' : ''}
        <Text testID={tID('headerReferenceNumberText')}>{referenceNumber}</Text>
      </Text>
      <Text numberOfLines={1} style={styles.date} testID={tID('headerDateText')}>
        {getTxDate(txListItem)}
      </Text>
    </View>
  );
};
