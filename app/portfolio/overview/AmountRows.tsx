/*
 * Turns prepared amount rows into lines of text, returned as a bare array so that they sit
 * directly in the surrounding row; an empty list draws nothing. The label doubles as the React
 * key, so labels must differ within one list. The test IDs count from 0 in each list and therefore
 * repeat when a holding has several sections.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { sideBySide } from '../../ui/theme/sideBySide';
import type { AmountRow } from './chunkSummary';

const styles = StyleSheet.create({
  label: { ...ovTypography('Small'), color: Colors.bodyText },
  amount: { ...ovTypography('Small'), color: Colors.bodyTextVeryDark },
});

/** Labels and amounts of a row of the overview, side by side. */
export const AmountRows = ({ rows }: { readonly rows: readonly AmountRow[] }) =>
  rows.map(({ label, amount }, index) => (
    <View key={label} style={sideBySide.line}>
      <Text
        style={[styles.label, sideBySide.left]}
        testID={tID(`portfolioChunkAmountLabel-${index}`)}
      >
        {label}
      </Text>
      <Text
        style={[styles.amount, sideBySide.right]}
        testID={tID(`portfolioChunkAmountValue-${index}`)}
      >
        {amount}
      </Text>
    </View>
  ));
