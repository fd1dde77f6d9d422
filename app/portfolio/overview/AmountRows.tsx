import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import type { AmountRow } from './chunkSummary';

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { ...ovTypography('Small'), color: Colors.bodyText, flex: 1, marginRight: 8 },
  amount: { ...ovTypography('Small'), color: Colors.bodyTextVeryDark, textAlign: 'right' },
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
