import { StyleSheet, Text, type TextProps, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { Colors } from '../../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../../ui/theme/useHasEnlargedTexts';
import type { OrderChangeRow } from '../orderChangeRows';

const styles = StyleSheet.create({
  table: { gap: 8, padding: 16 },
  row: { columnGap: 8, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { ...ovTypography('Small'), flexBasis: '28%', flexGrow: 1, textAlign: 'right' },
  label: { flexBasis: '34%' },
  // Beside a label, enlarged values would break within a price.
  enlargedLabel: { flexBasis: '100%', textAlign: 'left' },
  head: ovFontStyle('bold'),
  changed: { color: Colors.stockPositiveBackground },
});

/** Android heeds the soft hyphens of long words only when it is asked to. */
const Cell = ({ style, ...props }: TextProps) => (
  <Text android_hyphenationFrequency="normal" style={[styles.cell, style]} {...props} />
);

/** The order as it is beside what it is to become. */
export const OrderChangeTable = ({ rows }: { readonly rows: readonly OrderChangeRow[] }) => {
  const labelStyle = useHasEnlargedTexts() ? styles.enlargedLabel : styles.label;
  return (
    <View style={styles.table}>
      <View accessible style={styles.row}>
        <Cell style={[styles.head, labelStyle]}>{strings.txChange_changeOrder_verify_change}</Cell>
        <Cell style={styles.head}>{strings.txChange_changeOrder_verify_from}</Cell>
        <Cell style={styles.head}>{strings.txChange_changeOrder_verify_to}</Cell>
      </View>
      {rows.map(({ label, from, to, isChanged }) => (
        <View accessible key={label} style={styles.row}>
          <Cell style={labelStyle}>{label}</Cell>
          <Cell>{from}</Cell>
          <Cell style={isChanged && styles.changed}>{to}</Cell>
        </View>
      ))}
    </View>
  );
};
