/*
 * Draws bars of stacked, pressable parts above a row of labels. The parent owns the selection: it
 * passes in the selected key, and a press goes back to it through handleSelect. Heights are only
 * proportions, which flexGrow shares out over the room available.
 */
import { StyleSheet, Text, View } from 'react-native';

import { getFontScale } from '../../core/device/device';
import { Pressable } from '../../ui/buttons/touchables';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';
import { amountWidth, roomInCard, scaleToFit } from '../../ui/theme/amountWidth';
import type { Bar } from './chartBars';
import { spokenText, type ChartPart, type ChartSelection } from './chartParts';

const LABEL_SIZE = 13;
/** As drawn, so that an enlarged label may give way before it is cut. */
const SMALLEST_LABEL_SIZE = 9;

const styles = StyleSheet.create({
  chart: { flex: 1, marginHorizontal: 12, marginTop: 8 },
  bars: { flex: 1, flexDirection: 'row' },
  axis: { borderBottomColor: Colors.chartBorderColor, borderBottomWidth: 1 },
  bar: { flex: 1, flexDirection: 'column-reverse', marginHorizontal: 4 },
  labels: { flexDirection: 'row', marginTop: 4 },
  label: {
    ...ovFontStyle('normal'),
    color: Colors.headingText,
    flex: 1,
    textAlign: 'center',
  },
});

/** The longest label decides for all of them. */
const labelSize = (bars: readonly Bar[]): number => {
  // Widths are estimated at the full label size and compared below with an equal share of the
  // card, a fifth of it for five bars.
  const widest = Math.max(...bars.map(({ label }) => amountWidth(label, LABEL_SIZE)));
  // React Native multiplies font sizes by the device's font scale, so the lower limit is divided
  // by it first: at a scale of 1.5 it is 6, which is drawn as 9.
  return Math.max(
    SMALLEST_LABEL_SIZE / getFontScale(),
    LABEL_SIZE * scaleToFit(widest, roomInCard() / bars.length),
  );
};

type BarChartProps = ChartSelection & {
  readonly bars: readonly Bar[];
  readonly hasAxisLine?: boolean;
};

export const BarChart = ({ bars, hasAxisLine, selectedKey, handleSelect }: BarChartProps) => {
  const fontSize = labelSize(bars);
  // The second argument tells whether the part was already selected, which lets the receiver treat
  // a second press as a deselection.
  const select = (part: ChartPart) => handleSelect(part, part.key === selectedKey);
  // The reversed column puts the first part at the bottom. Sizes 30 and 10 with a space of 60 fill
  // 30, 10 and 60 percent of the height. The space is pressable too and stands for the first part,
  // which makes low bars easier to hit; it is kept from screen readers and keyboard focus because
  // the part itself is already there. A bar without parts ignores the press.
  return (
    <View style={styles.chart}>
      <View style={[styles.bars, hasAxisLine && styles.axis]}>
        {bars.map(({ parts, space }, index) => (
          <View key={index} style={styles.bar}>
            {parts.map(part => (
              <Pressable
                accessibilityLabel={spokenText(part)}
                accessibilityRole="button"
                accessibilityState={{ selected: part.key === selectedKey }}
                key={part.key}
                onPress={() => select(part)}
                style={{
                  backgroundColor: part.key === selectedKey ? Colors.chartItemSelected : part.color,
                  flexGrow: part.size,
                }}
              />
            ))}
            <Pressable
              accessible={false}
              onPress={() => parts[0] && select(parts[0])}
              style={{ flexGrow: space }}
              tabIndex={-1}
            />
          </View>
        ))}
      </View>
      <View style={styles.labels}>
        {bars.map(({ label }, index) => (
          <Text key={index} numberOfLines={1} style={[styles.label, { fontSize }]}>
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
};
