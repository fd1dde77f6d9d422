import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BarChart } from './BarChart';
import { stackColor, stackedBars } from './chartBars';
import type { ChartSelection } from './chartParts';
import { LegendItem } from './LegendItem';
import type { PortfolioBreakdown } from './valueByTypeSlice';

const styles = StyleSheet.create({
  // Half of a further line shows that there is more.
  legend: { flexGrow: 0, marginTop: 4, maxHeight: 62 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});

type FormattedStackBarChartProps = ChartSelection & { readonly data: PortfolioBreakdown };

/** The value over time, with a part of each bar for every award type, savings plan and kind of share. */
export const FormattedStackBarChart = memo(function FormattedStackBarChart({
  data,
  ...selection
}: FormattedStackBarChartProps) {
  return (
    <>
      <BarChart {...selection} bars={stackedBars(data)} />
      <ScrollView contentContainerStyle={styles.labels} nestedScrollEnabled style={styles.legend}>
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
