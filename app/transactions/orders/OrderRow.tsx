import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getFontScale } from '../../core/device/device';
import { asLabelAlone } from '../../core/i18n/joining';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    minHeight: 44,
    paddingVertical: 4,
  },
  label: { ...ovTypography('Body'), color: Colors.bodyText, flexShrink: 1 },
  // Beside a short label, or below a long one: the fields of all rows are in line.
  field: { marginLeft: 'auto' },
  line: { width: '100%' },
  text: { ...ovTypography('Body'), color: Colors.headingText, textAlign: 'right' },
});

type OrderRowProps = {
  readonly label: string;
  /** A field, or a text that cannot be edited. */
  readonly children: ReactNode;
  /** For a field whose texts are long: it has the line below its label. */
  readonly isFieldWide?: boolean;
};

export const OrderRow = ({ label, children, isFieldWide = false }: OrderRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label} testID={tID('limitPriceAndDate')}>
      {asLabelAlone(label)}
    </Text>
    <View
      style={[
        styles.field,
        { width: 160 * getFontScale() },
        (useHasEnlargedTexts() || isFieldWide) && styles.line,
      ]}
    >
      {typeof children === 'string' ? (
        <Text style={styles.text} testID={tID('rowLabel')}>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  </View>
);
