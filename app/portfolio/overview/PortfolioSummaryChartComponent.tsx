/*
 * Prepares the segments for the chart and adds them up for its title. The title is summed as
 * money, starting from 0 in the given currency, while plain numbers go only to the chart's
 * segments. Without segments the start value itself is the total, so EUR gives €0.00.
 */
import { strings } from '../../core/i18n/strings';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import { addJsonMoney, toJsonMoney } from '../../core/values/money';
import type { PortfolioSegment } from '../portfolioSegmentsSlice';
import { PortfolioChartComponent } from '../components/PortfolioChartComponent';

type PortfolioSummaryChartComponentProps = {
  /**
   * Each value is used twice, formatted as text and converted with Number, so its amount must be a
   * numeric string.
   */
  readonly portfolioSegments: readonly PortfolioSegment[];
  /** In which a portfolio without value is worth nothing. */
  readonly currency: string;
};

/** What the whole portfolio is worth, in its parts. */
export const PortfolioSummaryChartComponent = ({
  portfolioSegments,
  currency,
}: PortfolioSummaryChartComponentProps) => (
  <PortfolioChartComponent
    segments={portfolioSegments.map(({ label, color, value }) => ({
      label,
      color,
      formattedValue: formatJsonMoney(value),
      value: Number(value.amount),
    }))}
    title={{
      prepend: strings.portfolio_totalValue,
      text: formatJsonMoney(
        portfolioSegments.reduce(
          (total, { value }) => addJsonMoney(total, value),
          toJsonMoney('0', currency),
        ),
      ),
      append: null,
    }}
  />
);
