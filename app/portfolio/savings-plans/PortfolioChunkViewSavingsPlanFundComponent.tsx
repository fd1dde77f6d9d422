/*
 * Draws the page of one fund in a savings plan, from its header and chart through its figures to
 * offerings, quotes and exchange rates. The display type is settled once, before drawing, and
 * handed to the switch, the chart and the rows, so that they all show the same kind of figure. The
 * choice itself is held outside: chosenDisplayType comes in, and the switch reports a new one
 * through chooseDisplayType.
 */
import { strings } from '../../core/i18n/strings';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../ui/rows/OvKeyValueRow';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import type { ChunkViewProps } from '../chunkViewProps';
import { getInitialDisplayType, type DisplayTypeChoice } from '../displayType';
import { findListedFund } from '../listedFunds';
import { PortfolioChunkViewChartComponent } from '../components/PortfolioChunkViewChartComponent';
import { PortfolioChunkViewHeaderComponent } from '../components/PortfolioChunkViewHeaderComponent';
import { PortfolioDisplayFxRateComponent } from '../components/PortfolioDisplayFxRateComponent';
import { PortfolioOfferings } from './PortfolioOfferings';
import { PortfolioQuantityValueDatumComponent } from './PortfolioQuantityValueDatumComponent';
import { PortfolioQuantityValueSelectionComponent } from '../components/PortfolioQuantityValueSelectionComponent';
import type { SavingsPlanFundChunk } from '../portfolioRecords';
import { getMainDataRowsNonSip, getMainDataRowsSip } from './savingsPlanFundRows';
import { ShortQuotesComponent } from '../components/ShortQuotesComponent';
import { ZBRetailAccountSections } from '../retail/ZBRetailAccountSections';

type PortfolioChunkViewSavingsPlanFundComponentProps = ChunkViewProps<SavingsPlanFundChunk> &
  DisplayTypeChoice & {
    /** The entries of this plan: one for each of its offerings. */
    readonly savingsPlans: readonly SavingsPlan[];
  };

/** One fund of a savings plan. */
export const PortfolioChunkViewSavingsPlanFundComponent = ({
  portfolioSummary,
  portfolioChunk,
  refreshControl,
  isCompanyPrivate,
  showZBRetailAccounts,
  savingsPlans,
  chosenDisplayType,
  chooseDisplayType,
}: PortfolioChunkViewSavingsPlanFundComponentProps) => {
  const { ptpSummaryConfigType, valuationsVisible, simpleFundInfos } = portfolioSummary;
  // A chunk without plan details gets an empty object, so the page is still drawn, with the rows
  // for plans other than UK_SIP.
  const { fundPK, savingsPlanFund = {} } = portfolioChunk;
  const fund = findListedFund(simpleFundInfos, fundPK);
  // A fund that is not listed counts as not being cash.
  const isCash = !!fund?.cash;
  // Cash is shown as a value whatever was chosen, and gets no switch below. For other funds the
  // choice wins, and the configured initial type applies until there is one.
  const displayType = isCash
    ? 'VALUE'
    : (chosenDisplayType ?? getInitialDisplayType(ptpSummaryConfigType));
  // Picks the function here and calls it while drawing; both variants take the plan details and
  // the display type.
  const getMainDataRows =
    savingsPlanFund.savingsPlanType === 'UK_SIP' ? getMainDataRowsSip : getMainDataRowsNonSip;

  // The chart is drawn for quantities and for cash even when valuations are hidden; values of
  // other funds need valuationsVisible. The row of uninvested cash is left out for a fund that is
  // cash itself. Rows are keyed by their position, and a row with a header property becomes a
  // heading instead of a figure. Quotes are narrowed to this fund.
  return (
    <OvOuterScrollView refreshControl={refreshControl}>
      <PortfolioChunkViewHeaderComponent name={portfolioChunk.name} simpleFundInfo={fund} />
      {!isCash && (
        <PortfolioQuantityValueSelectionComponent
          displayType={displayType}
          onChange={chooseDisplayType}
          ptpSummaryConfigType={ptpSummaryConfigType}
        />
      )}
      {(displayType === 'QUANTITY' || isCash || valuationsVisible) && (
        <PortfolioChunkViewChartComponent
          chunk={portfolioChunk}
          displayType={displayType}
          isCompanyPrivate={isCompanyPrivate}
        />
      )}
      {!isCash && savingsPlanFund.cashAwaitingInvestment && (
        <OvKeyValueRow
          leftText={strings.portfolio_espp_cashAwaitingInvestment}
          rightText={formatJsonMoney(savingsPlanFund.cashAwaitingInvestment)}
        />
      )}
      {getMainDataRows(savingsPlanFund, displayType).map((row, index) =>
        'header' in row ? (
          <OvKeyValueHeaderRow key={index} headerText={row.header} />
        ) : (
          <PortfolioQuantityValueDatumComponent
            key={index}
            datum={row.datum}
            displayType={displayType}
            label={row.label}
            simpleFundInfo={fund}
          />
        ),
      )}
      <PortfolioOfferings savingsPlans={savingsPlans} />
      <ShortQuotesComponent
        shortQuotes={portfolioSummary.shortQuotes?.filter(quote => quote.fundPK === fundPK)}
        simpleFundInfos={simpleFundInfos}
      />
      {valuationsVisible && (
        <PortfolioDisplayFxRateComponent displayFxRates={portfolioSummary.displayFxRates} />
      )}
      {showZBRetailAccounts && <ZBRetailAccountSections />}
    </OvOuterScrollView>
  );
};
