/*
 * Turns columns of money into bars that a chart can draw to one scale. Yearly columns become
 * stacks of a single part, so both charts share the same calculation of sizes, keys and free
 * space.
 */
import type { ColorText } from '../../../packages/utility/colors';
import { Colors } from '../../ui/theme/colors';
import { drawnNumber, type ChartPart } from './chartParts';
import type { PortfolioBreakdown } from './valueByTypeSlice';
import type { YearlyColumn } from './valueOverTimeSlice';

interface BarPart extends ChartPart {
  readonly color: ColorText;
  /**
   * A rounded number, never below zero, while value keeps the exact amount for display.
   */
  readonly size: number;
}

export interface Bar {
  /** Stands below it. */
  readonly label: string;
  /** From the bottom up. */
  readonly parts: readonly BarPart[];
  /** What it lacks to the highest bar, in the measure of its parts. */
  readonly space: number;
}

/** Beyond the last colour they begin again. */
export const stackColor = (colors: readonly ColorText[], index: number): ColorText =>
  colors[index % colors.length] ?? Colors.chartAvailable;

export const stackedBars = ({
  columns,
  stackedColors,
}: Pick<PortfolioBreakdown, 'columns' | 'stackedColors'>): readonly Bar[] => {
  // The key is made of positions: 3_1 is the second part of the fourth column. ChartsContainer
  // looks a selected part up again by it.
  const bars = columns.map(({ label, values, heroSubtitles }, column) => ({
    label,
    parts: values.map((value, index) => ({
      key: `${column}_${index}`,
      heroSubtitle: heroSubtitles[index] ?? '',
      value,
      color: stackColor(stackedColors, index),
      size: drawnNumber(value),
    })),
  }));
  const heightOf = ({ parts }: Pick<Bar, 'parts'>) =>
    parts.reduce((height, { size }) => height + size, 0);
  // The 1 keeps the scale above zero: without columns, or with zeros alone, highest is 1. Heights
  // of 12 and 5 give spaces of 0 and 7.
  const highest = Math.max(1, ...bars.map(heightOf));
  return bars.map(bar => ({ ...bar, space: highest - heightOf(bar) }));
};

export const yearlyBars = (columns: readonly YearlyColumn[]): readonly Bar[] =>
  stackedBars({
    stackedColors: [Colors.chartAvailable],
    columns: columns.map(({ label, value, heroSubtitle }) => ({
      label,
      values: [value],
      heroSubtitles: [heroSubtitle],
    })),
  });
