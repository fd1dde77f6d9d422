/*
 * Draws the page of a savings plan fund: a scroll view with the caller's refresh control and a
 * header. The holding itself supplies the name, while further details of the fund are looked up in
 * the summary by `fundPK`, so the summary and the holding passed in have to belong together.
 */
import type { SavingsPlan } from '../enrolment/savingsPlanRecords';
import { OvOuterScrollView } from '../ui/components/OvOuterScrollView';
import type { ChunkViewProps } from './chunkViewProps';
import { findListedFund } from './listedFunds';
import { PortfolioChunkViewHeaderComponent } from './PortfolioChunkViewHeaderComponent';
import type { SavingsPlanFundChunk } from './portfolioRecords';

type PortfolioChunkViewSavingsPlanFundComponentProps = ChunkViewProps<SavingsPlanFundChunk> & {
  readonly isCompanyPrivate: boolean;
  /** The entries of this plan: one for each of its offerings. */
  readonly savingsPlans: readonly SavingsPlan[];
};

/** One fund of a savings plan. */
export const PortfolioChunkViewSavingsPlanFundComponent = ({
  portfolioSummary,
  portfolioChunk,
  refreshControl,
}: PortfolioChunkViewSavingsPlanFundComponentProps) => (
  <OvOuterScrollView refreshControl={refreshControl}>
    <PortfolioChunkViewHeaderComponent
      name={portfolioChunk.name}
      simpleFundInfo={findListedFund(portfolioSummary.simpleFundInfos, portfolioChunk.fundPK)}
    />
  </OvOuterScrollView>
);
