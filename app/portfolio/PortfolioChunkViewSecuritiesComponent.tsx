import { OvOuterScrollView } from '../ui/components/OvOuterScrollView';
import type { ChunkViewProps } from './chunkViewProps';
import { PortfolioChunkViewHeaderComponent } from './PortfolioChunkViewHeaderComponent';
import type { SecuritiesChunk } from './portfolioRecords';

/** The shares that the participant holds as certificates. */
export const PortfolioChunkViewSecuritiesComponent = ({
  portfolioChunk,
  refreshControl,
}: ChunkViewProps<SecuritiesChunk>) => (
  <OvOuterScrollView refreshControl={refreshControl}>
    <PortfolioChunkViewHeaderComponent name={portfolioChunk.name} />
  </OvOuterScrollView>
);
