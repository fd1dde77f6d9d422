import type { ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';

import type { PortfolioChunk, PortfolioSummary } from './portfolioRecords';

/** The pull to refresh of the screen that shows a view: the view's own list carries it. */
export type RefreshControlElement = ReactElement<RefreshControlProps>;

/** What the portfolio tab hands to the view of one holding, whatever its kind. */
export interface ChunkViewProps<Chunk extends PortfolioChunk> {
  readonly portfolioSummary: PortfolioSummary;
  readonly portfolioChunk: Chunk;
  readonly refreshControl: RefreshControlElement;
  readonly isCompanyPrivate: boolean;
  /** When the participant holds nothing else, the firm's accounts stand below the holding. */
  readonly showZBRetailAccounts: boolean;
}
