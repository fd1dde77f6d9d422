/*
 * Chooses the page for one holding by its `chunkType` and, for award types, by whether it has
 * `saye` data. The props that all pages take travel together in `shared`; the display choice and
 * the savings plans are taken out first because only the fund page gets them.
 */
import type { SavingsPlan } from '../enrolment/savingsPlanRecords';
import type { ChunkViewProps } from './chunkViewProps';
import type { DisplayTypeChoice } from './displayType';
import { PortfolioChunkViewAwardTypeComponent } from './grants/PortfolioChunkViewAwardTypeComponent';
import { PortfolioChunkViewSavingsPlanFundComponent } from './savings-plans/PortfolioChunkViewSavingsPlanFundComponent';
import { PortfolioChunkViewSecuritiesComponent } from './certificates/PortfolioChunkViewSecuritiesComponent';
import type { PortfolioChunk } from './portfolioRecords';
import { SayeContractManagementScreen } from './saye/SayeContractManagementScreen';

type PortfolioChunkViewProps = ChunkViewProps<PortfolioChunk> &
  DisplayTypeChoice & { readonly savingsPlans: readonly SavingsPlan[] };

/** The view that fits the kind of a holding. */
export const PortfolioChunkView = ({
  portfolioChunk,
  savingsPlans,
  chosenDisplayType,
  chooseDisplayType,
  ...shared
}: PortfolioChunkViewProps) => {
  // Each case narrows `portfolioChunk` to the type its page expects. There is no default, so a
  // further kind of holding needs its own case here.
  switch (portfolioChunk.chunkType) {
    case 'AWARD_TYPE':
      return portfolioChunk.saye ? (
        <SayeContractManagementScreen {...shared} portfolioChunk={portfolioChunk} />
      ) : (
        <PortfolioChunkViewAwardTypeComponent {...shared} portfolioChunk={portfolioChunk} />
      );
    case 'SAVINGS_PLAN_FUND':
      // The plan ids are numbers and the holding's key is a string, so the id is converted before
      // the strict comparison: 21 becomes `'21'` and matches. Without that no plan would ever
      // match. Several entries may remain, or none.
      return (
        <PortfolioChunkViewSavingsPlanFundComponent
          {...shared}
          chooseDisplayType={chooseDisplayType}
          chosenDisplayType={chosenDisplayType}
          portfolioChunk={portfolioChunk}
          savingsPlans={savingsPlans.filter(
            ({ savingsPlanId }) => String(savingsPlanId) === portfolioChunk.savingsPlanPK,
          )}
        />
      );
    case 'SECURITIES':
      return <PortfolioChunkViewSecuritiesComponent {...shared} portfolioChunk={portfolioChunk} />;
  }
};
