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
  columns: { flexDirection: 'row' },
  labels: { flex: 1, marginRight: 8 },
  label: { ...text, color: Colors.bodyText },
  amount: { ...text, color: Colors.bodyTextVeryDark, textAlign: 'right' },
});

/** Labels and amounts of a row of the overview, side by side. */
export const AmountRows = ({ rows }: { readonly rows: readonly AmountRow[] }) => (
  <View style={styles.columns}>
    <View style={styles.labels}>
      {rows.map(({ label }, index) => (
        <Text
          key={label}
          numberOfLines={1}
          style={styles.label}
          testID={tID(`portfolioChunkAmountLabel-${index}`)}
        >
          {label}
        </Text>
      ))}
    </View>
    <View>
      {rows.map(({ label, amount }, index) => (
        <Text
          key={label}
          numberOfLines={1}
          style={styles.amount}
          testID={tID(`portfolioChunkAmountValue-${index}`)}
        >
          {amount}
        </Text>
      ))}
    </View>
  </View>
);
