/*
 * Draws one legend entry, a coloured square with its label, for the pie and the stacked bar chart.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ColorText } from '../../../packages/utility/colors';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';

/**
 * Both the item and its label may shrink, so a long label is shortened within the row instead of
 * running past its edge.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, marginHorizontal: 6 },
  square: { height: 10, marginRight: 5, width: 10 },
  label: { ...ovFontStyle('normal'), color: Colors.headingText, flexShrink: 1, lineHeight: 18 },
});

type LegendItemProps = {
  readonly color: ColorText;
  readonly label: string;
  readonly fontSize: number;
};

/**
 * With enlarged texts the label may wrap; otherwise it is cut to one line.
 */
export const LegendItem = ({ color, label, fontSize }: LegendItemProps) => (
  <View style={styles.item}>
    <View style={[styles.square, { backgroundColor: color }]} />
    <Text
      numberOfLines={useHasEnlargedTexts() ? undefined : 1}
      style={[styles.label, { fontSize }]}
    >
      {label}
    </Text>
  </View>
);
