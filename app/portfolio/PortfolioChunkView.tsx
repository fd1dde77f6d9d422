import type { SavingsPlan } from '../enrolment/savingsPlanRecords';
import type { ChunkViewProps } from './chunkViewProps';
import type { DisplayTypeChoice } from './displayType';
import { PortfolioChunkViewAwardTypeComponent } from './grants/PortfolioChunkViewAwardTypeComponent';
import { PortfolioChunkViewSavingsPlanFundComponent } from './savings-plans/PortfolioChunkViewSavingsPlanFundComponent';
import { PortfolioChunkViewSecuritiesComponent } from './certificates/PortfolioChunkViewSecuritiesComponent';
import type { PortfolioChunk } from './portfolioRecords';
import { SayeContractManagementScreen } from './saye/SayeContractManagementScreen';

type PortfolioChunkViewProps = ChunkViewProps<PortfolioChunk> &
  DisplayTypeChoice & {
    readonly isCompanyPrivate: boolean;
    readonly savingsPlans: readonly SavingsPlan[];
  };

/** The view that fits the kind of a holding. */
export const PortfolioChunkView = ({
  portfolioChunk,
  isCompanyPrivate,
  savingsPlans,
  chosenDisplayType,
  chooseDisplayType,
  ...shared
}: PortfolioChunkViewProps) => {
  switch (portfolioChunk.chunkType) {
    case 'AWARD_TYPE':
      return portfolioChunk.saye ? (
        <SayeContractManagementScreen
          portfolioChunk={portfolioChunk}
          portfolioSummary={shared.portfolioSummary}
          showZBRetailAccounts={shared.showZBRetailAccounts}
        />
      ) : (
        <PortfolioChunkViewAwardTypeComponent
          {...shared}
          isCompanyPrivate={isCompanyPrivate}
          portfolioChunk={portfolioChunk}
        />
      );
    case 'SAVINGS_PLAN_FUND':
      return (
        <PortfolioChunkViewSavingsPlanFundComponent
          {...shared}
          chooseDisplayType={chooseDisplayType}
          chosenDisplayType={chosenDisplayType}
          isCompanyPrivate={isCompanyPrivate}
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
