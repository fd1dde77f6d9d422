import { OvOuterScrollView } from '../ui/components/OvOuterScrollView';
import type { ChunkViewProps } from './chunkViewProps';
import { PortfolioChunkViewHeaderComponent } from './PortfolioChunkViewHeaderComponent';
import type { AwardTypeChunk } from './portfolioRecords';

/** The contracts of a savings-related share plan. They are loaded apart, with a refresh control of their own. */
export const SayeContractManagementScreen = ({
  portfolioChunk,
}: Omit<ChunkViewProps<AwardTypeChunk>, 'refreshControl'>) => (
  <OvOuterScrollView>
    <PortfolioChunkViewHeaderComponent name={portfolioChunk.name} />
  </OvOuterScrollView>
);
