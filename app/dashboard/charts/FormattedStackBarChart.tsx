import { memo } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { BarChart } from './BarChart';
import { stackColor, stackedBars } from './chartBars';
import type { ChartSelection } from './chartParts';
import { LegendItem } from './LegendItem';
import type { PortfolioBreakdown } from './valueByTypeSlice';

/** Half of a further line shows that there is more. */
const LEGEND_HEIGHT = 62;

const styles = StyleSheet.create({
  legend: { flexGrow: 0, marginTop: 4 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});

type FormattedStackBarChartProps = ChartSelection & { readonly data: PortfolioBreakdown };

/** The value over time, with a part of each bar for every award type, savings plan and kind of share. */
export const FormattedStackBarChart = memo(function FormattedStackBarChart({
  data,
  ...selection
}: FormattedStackBarChartProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <>
      <BarChart {...selection} bars={stackedBars(data)} />
      <ScrollView
        contentContainerStyle={styles.labels}
        nestedScrollEnabled
        style={[styles.legend, { maxHeight: LEGEND_HEIGHT * fontScale }]}
      >
        {data.stackedLabels.map((label, index) => (
          <LegendItem
            color={stackColor(data.stackedColors, index)}
            fontSize={14}
            key={index}
            label={label}
          />
        ))}
      </ScrollView>
    </>
  );
});
