/*
 * Lays out a portfolio's share certificates as one list, with totals above and everything else
 * below. The certificates held are the list's items; cancelled ones sit behind a row in the footer
 * that opens their own screen. Header and footer are built as elements first and passed to the
 * list, so the whole page scrolls and refreshes as one.
 */
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST } from '../../core/navigation/routeNames';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueSpacerRow } from '../../ui/rows/OvKeyValueSpacerRow';
import type { ChunkViewProps } from '../chunkViewProps';
import { PortfolioChunkViewHeaderComponent } from '../components/PortfolioChunkViewHeaderComponent';
import { PortfolioDisplayFxRateComponent } from '../components/PortfolioDisplayFxRateComponent';
import type { SecuritiesChunk } from '../portfolioRecords';
import { PortfolioSecuritiesHeaderValuesComponent } from './PortfolioSecuritiesHeaderValuesComponent';
import { PortfolioStockCertificateList } from './PortfolioStockCertificateList';
import { ShortQuotesComponent } from '../components/ShortQuotesComponent';
import { ZBRetailAccountSections } from '../retail/ZBRetailAccountSections';

/** The shares that the participant holds as certificates. */
export const PortfolioChunkViewSecuritiesComponent = ({
  portfolioSummary,
  portfolioChunk,
  refreshControl,
  showZBRetailAccounts,
}: ChunkViewProps<SecuritiesChunk>) => {
  const { shortQuotes, valuationsVisible } = portfolioSummary;
  // A chunk without `securities` behaves like one with no certificates: both lists fall back to
  // empty arrays and both totals to `undefined`, for which the header draws no box.
  const {
    totalCurrentValue,
    totalAmountInvested,
    certificateSummaries = [],
    cancelledCertificateSummaries = [],
  } = portfolioChunk.securities ?? {};

  // `currentValueVisible` is fixed to true here, so `valuationsVisible` alone decides whether the
  // total value may show. The heading is left out when no certificates are held, as it would stand
  // above an empty list.
  const header = (
    <>
      <PortfolioChunkViewHeaderComponent name={portfolioChunk.name} />
      <PortfolioSecuritiesHeaderValuesComponent
        costBasis={totalAmountInvested}
        costBasisLabel={strings.portfolio_stockCertificate_totalCostBasis}
        currentValue={totalCurrentValue}
        currentValueLabel={strings.portfolio_stockCertificate_totalCurrentValue}
        currentValueVisible
        valuationsVisible={valuationsVisible}
      />
      {certificateSummaries.length > 0 && (
        <OvKeyValueHeaderRow headerText={strings.portfolio_stockCertificate_heading} />
      )}
    </>
  );

  // The spacer belongs to the cancelled row and disappears with it. Short quotes are narrowed to
  // this chunk's `fundPK`: with quotes for funds 1 and 2 and a chunk of fund 1, one fund's quotes
  // remain. Exchange rates follow `valuationsVisible`, like the total value in the header.
  const footer = (
    <>
      {cancelledCertificateSummaries.length > 0 && (
        <>
          <OvKeyValueSpacerRow />
          <OvDisclosureRow
            leftText={strings.portfolio_stockCertificate_cancelledHeading}
            onPress={() =>
              pushScreen(SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST, {
                portfolioSummary,
                portfolioChunk,
              })
            }
          />
        </>
      )}
      <ShortQuotesComponent
        shortQuotes={shortQuotes?.filter(({ fundPK }) => fundPK === portfolioChunk.fundPK)}
        simpleFundInfos={portfolioSummary.simpleFundInfos}
      />
      {valuationsVisible && (
        <PortfolioDisplayFxRateComponent displayFxRates={portfolioSummary.displayFxRates} />
      )}
      {showZBRetailAccounts && <ZBRetailAccountSections />}
    </>
  );

  return (
    <PortfolioStockCertificateList
      certificates={certificateSummaries}
      ListFooterComponent={footer}
      ListHeaderComponent={header}
      refreshControl={refreshControl}
    />
  );
};
