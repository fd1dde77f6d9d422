import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { Colors } from '../../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import type { OrderChangeRow } from '../orderChangeRows';

const styles = StyleSheet.create({
  table: { gap: 8, padding: 12 },
  row: { flexDirection: 'row', gap: 12 },
  cell: { ...ovTypography('Small'), flex: 1, textAlign: 'right' },
  head: ovFontStyle('bold'),
  changed: { color: Colors.stockPositiveBackground },
});

/** The order as it is beside what it is to become. */
export const OrderChangeTable = ({ rows }: { readonly rows: readonly OrderChangeRow[] }) => (
  <View style={styles.table}>
    <View style={styles.row}>
      {[
        strings.txChange_changeOrder_verify_change,
        strings.txChange_changeOrder_verify_from,
        strings.txChange_changeOrder_verify_to,
      ].map(title => (
        <Text key={title} style={[styles.cell, styles.head]}>
          {title}
        </Text>
      ))}
    </View>
    {rows.map(({ label, from, to, isChanged }) => (
      <View accessible key={label} style={styles.row}>
        <Text style={styles.cell}>{label}</Text>
        <Text style={styles.cell}>{from}</Text>
        <Text style={[styles.cell, isChanged && styles.changed]}>{to}</Text>
      </View>
    ))}
  </View>
);
