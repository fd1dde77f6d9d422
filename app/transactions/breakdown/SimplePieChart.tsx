/*
 * Draws slices as a ring, a third of the container wide, above a legend. d3-shape turns the values
 * into angles and the angles into SVG paths; the legend maps the same slices in the same order.
 * The ring is hidden from screen readers, so each legend entry is one accessible element.
 */
import { arc, pie, type PieArcDatum } from 'd3-shape';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';

import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovFontStyle, ovText } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import type { PieChartSlice } from './summarySlices';

/**
 * Kept apart from the styles because the amount spreads it and adds only the bold font.
 */
const text = ovText(FontMetrics.normalFontSize, Colors.bodyTextDarkGray);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  chart: { margin: 10 },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginBottom: 10,
    marginHorizontal: 10,
    width: '80%',
  },
  entry: { flexDirection: 'row', paddingVertical: 4, width: '50%' },
  wholeLine: { width: '100%' },
  centredLegend: { alignContent: 'center', justifyContent: 'center' },
  centredEntry: { justifyContent: 'center' },
  texts: { flexShrink: 1 },
  text,
  amount: { ...text, ...ovFontStyle('bold') },
});

type SimplePieChartProps = {
  readonly containerWidth: number;
  readonly slices: readonly PieChartSlice[];
};

/** A ring with its legend. A screen reader finds the slices in the legend. */
export const SimplePieChart = ({ containerWidth, slices }: SimplePieChartProps) => {
  // Of whole points: a phone cuts off what reaches into the next one.
  const diameter = Math.floor(containerWidth / 3);
  // A width of 320 gives a diameter of 106, with radii of 21.2 and 53.
  const ringSector = arc<PieArcDatum<PieChartSlice>>()
    .innerRadius(diameter / 5)
    .outerRadius(diameter / 2);
  // Without sort(null), d3 would order the sectors by falling value and they would no longer
  // follow the legend. The values 3 and 1 take 270 and 90 degrees. The copy is there because the
  // slices are readonly.
  const sectors = pie<PieChartSlice>()
    .sort(null)
    .value(({ value }) => value)([...slices]);
  const isEnlarged = useHasEnlargedTexts();
  // Only two entries at normal text size are centred; enlarged texts give each entry a whole line.
  const isPair = slices.length === 2 && !isEnlarged;

  // The paths are drawn around the origin, so the group moves it to the middle of the square.
  return (
    <View style={[styles.column, { width: containerWidth }]}>
      <View aria-hidden style={styles.chart} testID={tID('chart')}>
        <Svg height={diameter} testID={tID('chartDiameter')} width={diameter}>
          <G x={diameter / 2} y={diameter / 2}>
            {sectors.map(sector => (
              <Path d={ringSector(sector) ?? ''} fill={sector.data.fillColor} key={sector.index} />
            ))}
          </G>
        </Svg>
      </View>
      <View style={[styles.legend, isPair && styles.centredLegend]}>
        {slices.map(({ label, subLabel, fillColor }, index) => (
          <View
            accessible
            key={index}
            style={[styles.entry, isPair && styles.centredEntry, isEnlarged && styles.wholeLine]}
          >
            <Text aria-hidden style={{ color: fillColor }} testID={tID('chartColourLabel')}>
              {'■\u00a0'}
            </Text>
            <View style={styles.texts}>
              <Text style={styles.text} testID={tID('chartLabel')}>
                {label}
              </Text>
              <Text style={styles.amount} testID={tID('chartColourAmount')}>
                {subLabel}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
};
