/*
 * Draws the scrolling list of all holdings: the chart with the total, the switch between values
 * and quantities, a row for each open retail account, then a row for each chunk of the summary,
 * followed by footnotes, quotes and exchange rates. The summary and the retail accounts come in as
 * props, while segments, totals and display currency are read from the store, so the parts can
 * appear at different times. One display type is worked out here and handed to the switch and the
 * rows, which keeps them in step. A tap on a chunk that has details opens the sub-screen with the
 * keys of that chunk.
 */
import { StyleSheet, View } from 'react-native';

import { appUsesFeature, ZALBROOK_RETAIL_ACCOUNTS } from '../../core/brand/featureFlags';
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_PORTFOLIO_SUMMARY_SUB } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import type { RpcData } from '../../core/store/rpcData';
import { selectPortfolioSegments } from '../portfolioSegmentsSlice';
import { ZERO_MONEY } from '../../core/values/money';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { ErrorTile } from '../../ui/messages/ErrorTile';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import type { RefreshControlElement } from '../../ui/pages/PageRefreshControl';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { getInitialDisplayType, type DisplayTypeChoice } from '../displayType';
import { ErrorCell } from '../components/ErrorCell';
import { FootnoteLink } from '../components/FootnoteLink';
import { isChunkDetailAvailable } from '../portfolioChunks';
import { PortfolioChunkSummaryComponent } from './PortfolioChunkSummaryComponent';
import { PortfolioDisplayFxRateComponent } from '../components/PortfolioDisplayFxRateComponent';
import { PortfolioQuantityValueSelectionComponent } from '../components/PortfolioQuantityValueSelectionComponent';
import type { RetailAccount } from '../portfolioQueries';
import type { PortfolioChunk, PortfolioSummary } from '../portfolioRecords';
import { PortfolioRetailAccountSummaryRow } from './PortfolioRetailAccountSummaryRow';
import { PortfolioSummaryChartComponent } from './PortfolioSummaryChartComponent';
import { selectDisplayCurrency } from '../portfolioSlice';
import { selectPortfolioTotalsRequest } from '../portfolioTotalsSlice';
import { portfolioTotalsHasErrors } from '../portfolioView';
import { ShortQuotesComponent } from '../components/ShortQuotesComponent';
import { ZBRetailAccountSections } from '../retail/ZBRetailAccountSections';

const styles = StyleSheet.create({
  chartError: { marginBottom: 16 },
  spacer: { backgroundColor: Colors.outsideBackground, height: 40 },
});

/**
 * Kinds of chunk carry different keys, so each key is read only after an `in` test, which also
 * narrows the union type. A chunk with a fundPK but no awardTypePK passes its fundPK and leaves
 * selectedAwardTypePK undefined.
 */
const showSelectedChunkScreen = (chunk: PortfolioChunk) =>
  pushScreen(
    SCREEN_PORTFOLIO_SUMMARY_SUB,
    {
      skipInitialLoad: true,
      selectedChunkType: chunk.chunkType,
      selectedAwardTypePK: 'awardTypePK' in chunk ? chunk.awardTypePK : undefined,
      selectedSavingsPlanPK: 'savingsPlanPK' in chunk ? chunk.savingsPlanPK : undefined,
      selectedFundPK: 'fundPK' in chunk ? chunk.fundPK : undefined,
    },
    chunk.name,
  );

/**
 * The choice of display type is not kept here: chooseDisplayType reports it to the caller, who
 * must pass it back as chosenDisplayType. That value may be undefined as long as nothing has been
 * chosen.
 */
type PortfolioChunkMultiViewComponentProps = DisplayTypeChoice & {
  readonly refreshControl: RefreshControlElement;
  /**
   * Payload and error do not exclude each other. If both are set, the error cell stands above the
   * rows of the summary that is still held.
   */
  readonly portfolioSummaryData: RpcData<PortfolioSummary>;
  /** Those that are open. */
  readonly retailAccounts: readonly RetailAccount[];
};

/** All holdings, each in a row that leads to its view. */
export const PortfolioChunkMultiViewComponent = ({
  refreshControl,
  portfolioSummaryData: { payload: summary, isError },
  retailAccounts,
  chosenDisplayType,
  chooseDisplayType,
}: PortfolioChunkMultiViewComponentProps) => {
  // The total in the chart is the sum of these segments, not the total value held in the totals
  // request.
  const portfolioSegments = useAppSelector(selectPortfolioSegments);
  // Serves two purposes: its errors replace the chart by an error tile, and its currency is the
  // first choice for the chart.
  const totals = useAppSelector(selectPortfolioTotalsRequest);
  // Second choice for the currency of the chart, used while the totals name none; the currency of
  // ZERO_MONEY comes last.
  const displayCurrency = useAppSelector(selectDisplayCurrency);
  // An explicit choice wins. Otherwise the config type of the summary decides, with QUANTITY_ONLY
  // standing in until there is a summary, so the display type can change when the summary arrives.
  const displayType =
    chosenDisplayType ??
    getInitialDisplayType(summary ? summary.ptpSummaryConfigType : 'QUANTITY_ONLY');
  // One element for two cases: totals with errors, and the fallback of the guard around the chart.
  const chartError = (
    <ErrorTile
      additionalContainerStyle={styles.chartError}
      errorMessage={strings.dashboard_error_holdings_error}
    />
  );

  // Without a summary the config type is undefined, which differs from QUANTITY_ONLY, so the chart
  // does not wait for the summary; it is left out once a summary says QUANTITY_ONLY. The value
  // footnote needs both a summary and the VALUE display.
  return (
    <OvOuterScrollView refreshControl={refreshControl}>
      <View testID={tID('portfolioMultipleItemsScreen')}>
        {summary?.ptpSummaryConfigType !== 'QUANTITY_ONLY' &&
          (portfolioTotalsHasErrors(totals) ? (
            chartError
          ) : (
            <DrawingGuard fallback={chartError} subject={portfolioSegments}>
              <PortfolioSummaryChartComponent
                currency={
                  totals.data?.totalValue?.currency ?? displayCurrency ?? ZERO_MONEY.currency
                }
                portfolioSegments={portfolioSegments}
              />
            </DrawingGuard>
          ))}
        <PortfolioQuantityValueSelectionComponent
          displayType={displayType}
          onChange={chooseDisplayType}
          ptpSummaryConfigType={summary?.ptpSummaryConfigType}
        />
        {retailAccounts.map(retailAccount => (
          <DrawingGuard key={retailAccount.accountNumber} subject={retailAccount}>
            <PortfolioRetailAccountSummaryRow
              displayType={displayType}
              retailAccount={retailAccount}
            />
          </DrawingGuard>
        ))}
        {isError && <ErrorCell errorMessage={strings.dashboard_error_holdings_error} />}
        {summary && (
          <>
            {summary.chunks?.map((chunk, index) => {
              // Decides both the chevron and the touch wrapper below, so that a row never promises
              // a screen it does not open.
              const canBeOpened = isChunkDetailAvailable(chunk);
              // Shared by both branches below. The chunk and the summary are passed on as the same
              // objects, which lets the memoized row skip a render when something else on the page
              // changes.
              const row = (
                <PortfolioChunkSummaryComponent
                  displayType={displayType}
                  portfolioChunk={chunk}
                  portfolioSummary={summary}
                  showDisclosureIndicator={canBeOpened}
                />
              );
              // The type alone would not be unique, since a portfolio can hold several chunks of
              // one type. Two award chunks at the start get the keys AWARD_TYPE-0 and
              // AWARD_TYPE-1. The key thus belongs to a position, not to a particular holding.
              return (
                <DrawingGuard key={`${chunk.chunkType}-${index}`} subject={chunk}>
                  {canBeOpened ? (
                    <OvTouchFeedback
                      onPress={() => showSelectedChunkScreen(chunk)}
                      testID={tID(`portfolioChunkSummary-${index}`)}
                    >
                      {row}
                    </OvTouchFeedback>
                  ) : (
                    row
                  )}
                </DrawingGuard>
              );
            })}
            <FootnoteLink html={summary.awardsFootnoteTemplateHtml} />
            <View style={styles.spacer} />
            <ShortQuotesComponent
              shortQuotes={summary.shortQuotes}
              simpleFundInfos={summary.simpleFundInfos}
            />
            {summary.valuationsVisible && (
              <PortfolioDisplayFxRateComponent displayFxRates={summary.displayFxRates} />
            )}
          </>
        )}
        {appUsesFeature(ZALBROOK_RETAIL_ACCOUNTS) && <ZBRetailAccountSections />}
        {summary && displayType === 'VALUE' && (
          <FootnoteLink html={summary.valueFootnoteHtml} testID="portfolioFootnoteLink" />
        )}
      </View>
    </OvOuterScrollView>
  );
};
