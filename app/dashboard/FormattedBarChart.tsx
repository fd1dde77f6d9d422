import { BarChart } from './BarChart';
import { yearlyBars } from './chartBars';
import type { ChartPart } from './chartParts';
import type { YearlyColumn } from './valueOverTime';

type FormattedBarChartProps = {
  readonly data: readonly YearlyColumn[];
  readonly selectedKey: string | undefined;
  readonly handleSelect: (part: ChartPart) => void;
};

/** What the portfolio is worth today, at the end of each coming year and in all. */
export const FormattedBarChart = ({ data, ...selection }: FormattedBarChartProps) => (
  <BarChart {...selection} bars={yearlyBars(data)} hasAxisLine />
);
