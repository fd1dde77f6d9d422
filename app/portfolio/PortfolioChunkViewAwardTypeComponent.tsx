/*
 * Draws the page of an award type as a scroll view with the holding's name in its header; the
 * refresh control comes from the caller, so pulling the page runs whatever reload the caller has
 * set up.
 */
import { OvOuterScrollView } from '../ui/components/OvOuterScrollView';
import type { ChunkViewProps } from './chunkViewProps';
import { PortfolioChunkViewHeaderComponent } from './PortfolioChunkViewHeaderComponent';
import type { AwardTypeChunk } from './portfolioRecords';

type PortfolioChunkViewAwardTypeComponentProps = ChunkViewProps<AwardTypeChunk> & {
  readonly isCompanyPrivate: boolean;
};

/** All grants of one award type. */
export const PortfolioChunkViewAwardTypeComponent = ({
  portfolioChunk,
  refreshControl,
}: PortfolioChunkViewAwardTypeComponentProps) => (
  <OvOuterScrollView refreshControl={refreshControl}>
    <PortfolioChunkViewHeaderComponent name={portfolioChunk.name} />
  </OvOuterScrollView>
);
