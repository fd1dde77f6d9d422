import { strings } from '../../core/i18n/strings';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import { addJsonMoney, ZERO_MONEY } from '../../core/values/money';
import type { PortfolioSegment } from '../portfolioSegments';
import { PortfolioChartComponent } from '../components/PortfolioChartComponent';

/** What the whole portfolio is worth, in its parts. */
export const PortfolioSummaryChartComponent = ({
  portfolioSegments,
}: {
  readonly portfolioSegments: readonly PortfolioSegment[];
}) => (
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
        portfolioSegments.reduce((total, { value }) => addJsonMoney(total, value), ZERO_MONEY),
      ),
      append: null,
    }}
  />
);
