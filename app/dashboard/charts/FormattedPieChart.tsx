/*
 * Draws the portfolio's segments as a ring with a legend below it. The geometry comes from pieOf;
 * this component chooses the visible box, marks the selected slice and passes taps on. A slice and
 * its legend entry call handleSelect with the same arguments, so either one selects or clears the
 * part. With enlarged texts the amounts and their connecting lines leave the drawing, and the
 * legend carries the amounts instead.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Path, Polyline, Text } from 'react-native-svg';

import { asLabel } from '../../core/i18n/joining';
import type { PortfolioSegment } from '../../portfolio/portfolioSegmentsSlice';
import { Pressable } from '../../ui/buttons/touchables';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import { spokenText, type ChartSelection } from './chartParts';
import { LegendItem } from './LegendItem';
import { PALE_EDGE, PIE_BOX, pieOf, RING_BOX } from './pie';

const styles = StyleSheet.create({
  chart: { flex: 1 },
  // Gives way when the legend needs a second line.
  pie: { flex: 1 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingBottom: 6 },
  // Else a phone lets a long line run out.
  legendInLines: {
    alignSelf: 'center',
    flexDirection: 'column',
    flexWrap: 'nowrap',
    maxWidth: '100%',
  },
});

type FormattedPieChartProps = ChartSelection & { readonly data: readonly PortfolioSegment[] };

/** The total value as a ring. A screen reader finds its slices in the legend. */
export const FormattedPieChart = memo(function FormattedPieChart({
  data,
  selectedKey,
  handleSelect,
}: FormattedPieChartProps) {
  const { fontScale } = useWindowDimensions();
  // The text size belongs to the same result as the slices and depends on the system's font scale,
  // so a change of that scale needs a new calculation.
  const { slices, textSize } = pieOf(data, fontScale);
  // Beside the ring, values so large would leave it no room: they stand in the legend.
  const isEnlarged = useHasEnlargedTexts();
  // The viewBox is scaled to fit the space available, so a different box changes how large the
  // ring appears without touching the slices' coordinates.
  const { x, y, width, height } = isEnlarged ? RING_BOX : PIE_BOX;

  // SVG paints in document order: the lines come first so that the slices cover their inner ends,
  // then the pale circle, then the texts. The circle has no fill, so the slices stay visible
  // beneath it. The drawing is hidden from screen readers, which leaves the legend buttons as
  // their only way to select a part; a button needs its label and selected state for that.
  return (
    <View style={styles.chart}>
      <View aria-hidden style={styles.pie}>
        <Svg height="100%" viewBox={`${x} ${y} ${width} ${height}`} width="100%">
          {!isEnlarged &&
            slices.map(slice => (
              <Polyline fill="none" key={slice.key} points={slice.line} stroke="black" />
            ))}
          {slices.map(slice => (
            <Path
              d={slice.key === selectedKey ? slice.selectedPath : slice.path}
              fill={slice.key === selectedKey ? Colors.chartItemSelected : slice.color}
              key={slice.key}
              onPress={() => handleSelect(slice, slice.key === selectedKey)}
              testID={slice.key}
            />
          ))}
          <Circle fill="none" {...PALE_EDGE} stroke="white" strokeOpacity={0.4} />
          {!isEnlarged &&
            slices.map(slice => (
              <Text
                {...slice.textPosition}
                alignmentBaseline="central"
                fontFamily={FontMetrics.normalFont}
                fontSize={textSize}
                key={slice.key}
              >
                {slice.text}
              </Text>
            ))}
        </Svg>
      </View>
      <View style={[styles.legend, isEnlarged && styles.legendInLines]}>
        {slices.map(slice => (
          <Pressable
            accessibilityLabel={spokenText(slice)}
            accessibilityRole="button"
            accessibilityState={{ selected: slice.key === selectedKey }}
            hitSlop={8}
            key={slice.key}
            onPress={() => handleSelect(slice, slice.key === selectedKey)}
          >
            <LegendItem
              color={slice.color}
              fontSize={13}
              label={isEnlarged ? asLabel(slice.label) + slice.text : slice.label}
            />
          </Pressable>
        ))}
      </View>
    </View>
  );
});
