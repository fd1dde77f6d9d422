/*
 * Draws the chart that chunkChart makes for a holding, or nothing when it returns none.
 */
import { chunkChart } from './chunkChart';
import type { DisplayType } from '../displayType';
import { PortfolioChartComponent } from './PortfolioChartComponent';
import type { PortfolioChunk } from '../portfolioRecords';

type PortfolioChunkViewChartComponentProps = {
  readonly chunk: PortfolioChunk;
  readonly displayType: DisplayType;
  readonly isCompanyPrivate: boolean;
};

export const PortfolioChunkViewChartComponent = ({
  chunk,
  displayType,
  isCompanyPrivate,
}: PortfolioChunkViewChartComponentProps) => {
  // The result is spread as props below, so it has to carry the title and segments that
  // PortfolioChartComponent expects.
  const chart = chunkChart(chunk, displayType, isCompanyPrivate);
  return chart ? <PortfolioChartComponent {...chart} /> : null;
};
