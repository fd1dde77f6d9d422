import type { ColorText } from '../../../packages/utility/colors';

/** The main line with a caption above and one below. */
export interface PortfolioChartTitle {
  readonly prepend: string | null;
  readonly text: string | null;
  readonly append: string | null;
}

export interface PortfolioChartSegment {
  readonly label: string;
  readonly formattedValue: string;
  /** Only sizes the drawing; what is read is formatted from the exact amount. */
  readonly value: number;
  readonly color: ColorText;
}

/** A narrower segment could not be seen. */
const SMALLEST_SHARE = 0.015;

export const calculateTotalValue = (segments: readonly PortfolioChartSegment[]): number =>
  segments.reduce((total, { value }) => total + (value || 0), 0);

/** The segments that the bar draws; the legend names the others too. */
export const largishSegments = (
  segments: readonly PortfolioChartSegment[],
): readonly PortfolioChartSegment[] => {
  const total = calculateTotalValue(segments);
  return total === 0 ? [] : segments.filter(({ value }) => value / total >= SMALLEST_SHARE);
};
