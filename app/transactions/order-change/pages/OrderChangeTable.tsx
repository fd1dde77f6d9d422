import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { Colors } from '../../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../../ui/theme/useHasEnlargedTexts';
import type { OrderChangeRow } from '../orderChangeRows';

const cell = { ...ovTypography('Small'), textAlign: 'right' } as const;

const styles = StyleSheet.create({
  table: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // Takes what the values leave, or a line of its own where that is too little.
  label: { ...cell, flexGrow: 1000 },
  // Beside a label, enlarged values would break within a price.
  enlargedLabel: { width: '100%' },
  values: { flexBasis: '66%', flexDirection: 'row', flexGrow: 1 },
  value: { ...cell, flex: 1, paddingLeft: 8 },
  head: ovFontStyle('bold'),
  changed: { color: Colors.stockPositiveBackground },
});

type RowProps = Omit<OrderChangeRow, 'isChanged'> & {
  readonly style?: StyleProp<TextStyle>;
  readonly toStyle?: StyleProp<TextStyle>;
};

const Row = ({ label, from, to, style, toStyle }: RowProps) => {
  const isEnlarged = useHasEnlargedTexts();
  return (
    <View accessible style={styles.row}>
      <Text style={[styles.label, isEnlarged && styles.enlargedLabel, style]}>{label}</Text>
      <View style={styles.values}>
        <Text style={[styles.value, style]}>{from}</Text>
        <Text style={[styles.value, style, toStyle]}>{to}</Text>
      </View>
    </View>
  );
};

/** The order as it is beside what it is to become. */
export const OrderChangeTable = ({ rows }: { readonly rows: readonly OrderChangeRow[] }) => (
  <View style={styles.table}>
    <Row
      from={strings.txChange_changeOrder_verify_from}
      label={strings.txChange_changeOrder_verify_change}
      style={styles.head}
      to={strings.txChange_changeOrder_verify_to}
    />
    {rows.map(({ isChanged, ...row }) => (
      <Row {...row} key={row.label} toStyle={isChanged && styles.changed} />
    ))}
  </View>
);
