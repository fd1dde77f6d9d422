import type { RefreshControlElement } from '../ui/pages/PageRefreshControl';
import type { PortfolioChunk, PortfolioSummary } from './portfolioRecords';

/** What the portfolio tab hands to the view of one holding, whatever its kind. */
export interface ChunkViewProps<Chunk extends PortfolioChunk> {
  readonly portfolioSummary: PortfolioSummary;
  readonly portfolioChunk: Chunk;
  /** The screen's pull to refresh: the view's own list carries it. */
  readonly refreshControl: RefreshControlElement;
  readonly isCompanyPrivate: boolean;
  /** When the participant holds nothing else, the firm's accounts stand below the holding. */
  readonly showZBRetailAccounts: boolean;
}
