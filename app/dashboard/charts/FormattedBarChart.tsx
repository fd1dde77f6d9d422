import { memo } from 'react';

import { BarChart } from './BarChart';
import { yearlyBars } from './chartBars';
import type { ChartSelection } from './chartParts';
import type { YearlyColumn } from './valueOverTimeSlice';

type FormattedBarChartProps = ChartSelection & { readonly data: readonly YearlyColumn[] };

/** What the portfolio is worth today, at the end of each coming year and in all. */
export const FormattedBarChart = memo(function FormattedBarChart({
  data,
  ...selection
}: FormattedBarChartProps) {
  return <BarChart {...selection} bars={yearlyBars(data)} hasAxisLine />;
});
