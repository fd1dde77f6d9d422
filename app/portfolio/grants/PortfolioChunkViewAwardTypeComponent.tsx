import { StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY,
  SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST,
} from '../../core/navigation/routeNames';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueSpacerRow } from '../../ui/rows/OvKeyValueSpacerRow';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import type { ChunkViewProps } from '../chunkViewProps';
import { FootnoteLink } from '../components/FootnoteLink';
import { MoreItemsRow } from '../components/MoreItemsRow';
import { PortfolioChunkViewChartComponent } from '../components/PortfolioChunkViewChartComponent';
import { PortfolioChunkViewHeaderComponent } from '../components/PortfolioChunkViewHeaderComponent';
import { PortfolioDisplayFxRateComponent } from '../components/PortfolioDisplayFxRateComponent';
import { PortfolioGrantActivityPreview } from './PortfolioGrantActivityPreview';
import { PortfolioGrantList } from './PortfolioGrantList';
import type { AwardTypeChunk } from '../portfolioRecords';
import { ShortQuotesComponent } from '../components/ShortQuotesComponent';
import { withTypographicQuotes } from '../../ui/html/serviceHtml';
import { ZBRetailAccountSections } from '../retail/ZBRetailAccountSections';

const styles = StyleSheet.create({
  footnote: {
    backgroundColor: Colors.contentBackground,
    borderTopColor: Colors.hairlineSeparator,
    borderTopWidth: StyleSheet.hairlineWidth,
    ...ovText(FontMetrics.footnoteFontSize, Colors.footnoteTextColor),
    lineHeight: 18,
    padding: 12,
  },
});

/** All grants of one award type. */
export const PortfolioChunkViewAwardTypeComponent = ({
  portfolioSummary,
  portfolioChunk,
  refreshControl,
  isCompanyPrivate,
  showZBRetailAccounts,
}: ChunkViewProps<AwardTypeChunk>) => {
  const { simpleFundInfos, shortQuotes, valuationsVisible } = portfolioSummary;
  const { grants = [], activity, awardFootnoteHtml } = portfolioChunk.awardType ?? {};
  const liveGrants = grants.filter(({ expired }) => !expired);
  const fundPKs = new Set(grants.map(({ fundPK }) => fundPK));

  const header = (
    <>
      <PortfolioChunkViewHeaderComponent name={portfolioChunk.name} />
      {valuationsVisible && (
        <PortfolioChunkViewChartComponent
          chunk={portfolioChunk}
          displayType="VALUE"
          isCompanyPrivate={isCompanyPrivate}
        />
      )}
      {activity && (
        <PortfolioGrantActivityPreview
          activity={activity}
          headerText={strings.portfolio_grant_futureActivity}
          moreText={strings.portfolio_grant_futureActivity_more}
          // However few they are: the whole list also names the grants.
          onMore={() =>
            pushScreen(SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY, {
              activity,
              awardTypePK: portfolioChunk.awardTypePK,
            })
          }
          rows={activity.futureRows ?? []}
          testID={tID('portfolioFutureActivityHeader')}
        />
      )}
      {liveGrants.length > 0 && (
        <OvKeyValueHeaderRow
          headerText={strings.portfolio_grant_grantList}
          testID={tID('portfolioGrantsHeader')}
        />
      )}
    </>
  );

  const footer = (
    <>
      {awardFootnoteHtml ? (
        <Text style={styles.footnote}>{withTypographicQuotes(awardFootnoteHtml)}</Text>
      ) : null}
      <FootnoteLink html={portfolioSummary.awardsFootnoteTemplateHtml} />
      {liveGrants.length < grants.length && (
        <>
          <OvKeyValueSpacerRow />
          <MoreItemsRow
            onPress={() =>
              pushScreen(SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST, { portfolioSummary, portfolioChunk })
            }
            testID={tID('portfolioExpiredGrants')}
            text={strings.portfolio_grant_expiredGrantList}
          />
        </>
      )}
      <ShortQuotesComponent
        shortQuotes={shortQuotes?.filter(({ fundPK }) => fundPKs.has(fundPK))}
        simpleFundInfos={simpleFundInfos}
      />
      {valuationsVisible && (
        <PortfolioDisplayFxRateComponent displayFxRates={portfolioSummary.displayFxRates} />
      )}
      {showZBRetailAccounts && <ZBRetailAccountSections />}
      <FootnoteLink html={portfolioSummary.valueFootnoteHtml} testID="portfolioFootnoteLink" />
    </>
  );

  return (
    <PortfolioGrantList
      grants={liveGrants}
      ListFooterComponent={footer}
      ListHeaderComponent={header}
      refreshControl={refreshControl}
      simpleFundInfos={simpleFundInfos}
    />
  );
};
