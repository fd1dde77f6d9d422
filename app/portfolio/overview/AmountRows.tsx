import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics } from '../../ui/theme/typography';
import type { AmountRow } from './chunkSummary';

const text = {
  fontFamily: FontMetrics.normalFont,
  fontSize: FontMetrics.normalFontSize,
  lineHeight: 20,
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { ...text, color: Colors.bodyText, flex: 1, marginRight: 8 },
  amount: { ...text, color: Colors.bodyTextVeryDark, textAlign: 'right' },
});

/** Labels and amounts of a row of the overview, side by side. */
export const AmountRows = ({ rows }: { readonly rows: readonly AmountRow[] }) =>
  rows.map(({ label, amount }, index) => (
    <View key={label} style={styles.row}>
      <Text
        numberOfLines={1}
        style={styles.label}
        testID={tID(`portfolioChunkAmountLabel-${index}`)}
      >
        {label}
      </Text>
      <Text
        numberOfLines={1}
        style={styles.amount}
        testID={tID(`portfolioChunkAmountValue-${index}`)}
      >
        {amount}
      </Text>
    </View>
  ));
