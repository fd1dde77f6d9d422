/*
 * Turns loaded portfolio data into one of four pages. `choosePortfolioView` makes the decision
 * from the summary, the open retail accounts and the chosen holding, and the switch only draws its
 * result. The display choice is not read here but passed on to the two pages that show holdings.
 */
import { appUsesFeature, ZALBROOK_RETAIL_ACCOUNTS } from '../core/brand/featureFlags';
import type { RpcData } from '../core/store/rpcData';
import type { SavingsPlan } from '../enrolment/savingsPlanRecords';
import { ErrorStateView } from '../ui/pages/ErrorStateView';
import type { RefreshControlElement } from '../ui/pages/PageRefreshControl';
import type { DisplayTypeChoice } from './displayType';
import { PortfolioChunkMultiViewComponent } from './overview/PortfolioChunkMultiViewComponent';
import { PortfolioChunkView } from './PortfolioChunkView';
import { PortfolioChunkZeroView } from './PortfolioChunkZeroView';
import type { RetailAccount } from './portfolioQueries';
import type { PortfolioSummary } from './portfolioRecords';
import { choosePortfolioView, type ChosenChunk } from './portfolioView';
import { getOpenSupportedRetailAccounts } from './retail/retailAccounts';

type PortfolioSummaryLoadedScreenProps = DisplayTypeChoice & {
  readonly refreshControl: RefreshControlElement;
  readonly portfolioSummaryData: RpcData<PortfolioSummary>;
  readonly chosenChunk: ChosenChunk | undefined;
  readonly isCompanyPrivate: boolean;
  readonly savingsPlans: readonly SavingsPlan[];
  readonly retailAccounts: readonly RetailAccount[];
};

/** Nothing, one holding, or the overview of all. */
export const PortfolioSummaryLoadedScreen = ({
  refreshControl,
  portfolioSummaryData,
  chosenChunk,
  isCompanyPrivate,
  savingsPlans,
  retailAccounts,
  ...displayTypeChoice
}: PortfolioSummaryLoadedScreenProps) => {
  // Filtered once, before the decision, so that the choice of page and the overview work from the
  // same accounts. Passing the unfiltered list to one of them could let the two disagree.
  const openRetailAccounts = getOpenSupportedRetailAccounts(retailAccounts);
  const view = choosePortfolioView(portfolioSummaryData, openRetailAccounts, chosenChunk);

  switch (view.type) {
    case 'NOTHING':
      return <PortfolioChunkZeroView refreshControl={refreshControl} />;
    case 'ERROR':
      return <ErrorStateView refreshControl={refreshControl} />;
    case 'CHUNK':
      // The holding and its summary are taken from the decision, not from `portfolioSummaryData`,
      // so they need no further check for missing data. Retail accounts are asked for only if this
      // is the sole holding and the brand has the feature; a holding picked from among several
      // does not get them.
      return (
        <PortfolioChunkView
          {...displayTypeChoice}
          isCompanyPrivate={isCompanyPrivate}
          portfolioChunk={view.chunk}
          portfolioSummary={view.summary}
          refreshControl={refreshControl}
          savingsPlans={savingsPlans}
          showZBRetailAccounts={view.isOnlyHolding && appUsesFeature(ZALBROOK_RETAIL_ACCOUNTS)}
        />
      );
    case 'OVERVIEW':
      // The overview receives the whole `RpcData` wrapper, not just the summary in it, along with
      // the filtered accounts.
      return (
        <PortfolioChunkMultiViewComponent
          {...displayTypeChoice}
          portfolioSummaryData={portfolioSummaryData}
          refreshControl={refreshControl}
          retailAccounts={openRetailAccounts}
        />
      );
  }
};
