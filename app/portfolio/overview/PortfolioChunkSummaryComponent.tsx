/*
 * Draws one chunk of the summary as an overview row, with its name as the heading and a block of
 * amounts for each section that getSummarySections returns. A fund name can come from the chunk
 * itself or from a section, but not from both, as sections of a savings plan fund carry no fund.
 */
import { Fragment, memo } from 'react';

import { AmountRows } from './AmountRows';
import { getSummarySections } from './chunkSummary';
import type { DisplayType } from '../displayType';
import { FundNameComponent } from '../components/FundNameComponent';
import { findListedFund } from '../listedFunds';
import { OverviewRow } from './OverviewRow';
import type { PortfolioChunk, PortfolioSummary } from '../portfolioRecords';

type PortfolioChunkSummaryComponentProps = {
  /**
   * Only its simpleFundInfos are read, yet a new summary object is enough to make the memoized row
   * render again.
   */
  readonly portfolioSummary: PortfolioSummary;
  readonly portfolioChunk: PortfolioChunk;
  readonly showDisclosureIndicator: boolean;
  readonly displayType: DisplayType;
};

/** A holding in the overview. Remembered: what else the overview shows arrives bit by bit. */
export const PortfolioChunkSummaryComponent = memo(function PortfolioChunkSummaryComponent({
  portfolioSummary: { simpleFundInfos = [] },
  portfolioChunk,
  showDisclosureIndicator,
  displayType,
}: PortfolioChunkSummaryComponentProps) {
  // With a single listed fund the name would tell nothing apart, so it is left out. With funds 1
  // and 2 listed, a chunk with fundPK 2 shows the name of fund 2; a fundPK that is not listed
  // shows none.
  const fund =
    portfolioChunk.chunkType === 'SAVINGS_PLAN_FUND' && simpleFundInfos.length > 1
      ? findListedFund(simpleFundInfos, portfolioChunk.fundPK)
      : undefined;

  return (
    <OverviewRow heading={portfolioChunk.name} showDisclosureIndicator={showDisclosureIndicator}>
      {fund && <FundNameComponent simpleFundInfo={fund} />}
      {getSummarySections(portfolioChunk, displayType, simpleFundInfos).map((section, index) => (
        // The sections keep their order as long as the row is shown.
        <Fragment key={index}>
          {section.fund && <FundNameComponent simpleFundInfo={section.fund} />}
          <AmountRows rows={section.rows} />
        </Fragment>
      ))}
    </OverviewRow>
  );
});
