/*
 * Shows the contracts of a savings-related share plan between the plan's chart and its fund
 * quotes. The contracts are split into active and ended ones; the active ones are drawn in any
 * case, while the ended ones can be shown or hidden by a touchable text below them. Whether they
 * are visible is derived on each draw from the last toggle and the current list. The quotes are
 * narrowed to the funds of the plan's own grants.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { mapIntact } from '../../core/values/mapIntact';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PlatformTouchable } from '../../ui/buttons/PlatformTouchable';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import type { ChunkViewProps } from '../chunkViewProps';
import { PortfolioChunkViewChartComponent } from '../components/PortfolioChunkViewChartComponent';
import { PortfolioChunkViewHeaderComponent } from '../components/PortfolioChunkViewHeaderComponent';
import type { AwardTypeChunk } from '../portfolioRecords';
import type { SayeContractSummary, SayeContractSummaryTxList } from './sayeContractRecords';
import { SayeContractRow } from './SayeContractRow';
import { isExpiredOrCancelled } from './sayeContractStatus';
import { ShortQuotesComponent } from '../components/ShortQuotesComponent';
import { ZBRetailAccountSections } from '../retail/ZBRetailAccountSections';

const styles = StyleSheet.create({
  toggle: { paddingHorizontal: 16, paddingVertical: 32 },
  toggleText: {
    ...ovText(FontMetrics.largeFontSize, Colors.lightBackgroundInteractiveColor),
    textAlign: 'center',
  },
});

/**
 * The key belongs on the guard, the outermost element of each list entry.
 */
const renderContract = ({ summary }: { readonly summary: SayeContractSummary }) => (
  <DrawingGuard key={summary.contractPK} subject={summary}>
    <SayeContractRow summary={summary} />
  </DrawingGuard>
);

type SayeContractManagementLoadedScreenProps = ChunkViewProps<AwardTypeChunk> & {
  readonly summaryTxList: SayeContractSummaryTxList;
};

export const SayeContractManagementLoadedScreen = ({
  summaryTxList,
  portfolioSummary,
  portfolioChunk,
  refreshControl,
  isCompanyPrivate,
  showZBRetailAccounts,
}: SayeContractManagementLoadedScreenProps) => {
  // Holds the very list object on which the default was reversed, or undefined while the default
  // stands; it is compared by identity.
  const [toggled, setToggled] = useState<SayeContractSummaryTxList>();

  // The status is worked out once per contract and read by both filters, so each contract lands in
  // exactly one group. A missing list counts as empty.
  const contracts = mapIntact(summaryTxList.summaryTxs ?? [], ({ summary }) => ({
    summary,
    hasEnded: isExpiredOrCancelled(summary),
  }));
  const active = contracts.filter(({ hasEnded }) => !hasEnded);
  const expired = contracts.filter(({ hasEnded }) => hasEnded);
  // With no active contract the ended ones start visible: before a press, false !== true shows
  // them, and after it, true !== true hides them. With two active ones, false !== false keeps them
  // hidden until a press.
  const showExpiredByDefault = active.length === 0;
  // The choice is about the list that it was made on; a refreshed one begins anew.
  const showExpired = (toggled === summaryTxList) !== showExpiredByDefault;
  // Without an award type or grants the set is empty, and no quote passes the filter below.
  const fundPKs = new Set(portfolioChunk.awardType?.grants?.map(({ fundPK }) => fundPK));

  const toggleExpired = () => {
    // Has to precede `setToggled`, as it animates the next layout change.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // A second press on the same list clears the mark and so returns to the default.
    setToggled(toggled === summaryTxList ? undefined : summaryTxList);
  };

  return (
    <OvOuterScrollView refreshControl={refreshControl}>
      <PortfolioChunkViewHeaderComponent name={portfolioChunk.name} />
      {portfolioSummary.valuationsVisible && (
        <PortfolioChunkViewChartComponent
          chunk={portfolioChunk}
          displayType="VALUE"
          isCompanyPrivate={isCompanyPrivate}
        />
      )}
      {active.length > 0 && (
        <OvKeyValueHeaderRow headerText={strings.sayeContract_heading_contracts} />
      )}
      {active.map(renderContract)}
      {expired.length > 0 && (
        <>
          {showExpired && (
            <OvKeyValueHeaderRow headerText={strings.sayeContract_heading_expiredContracts} />
          )}
          {showExpired && expired.map(renderContract)}
          <PlatformTouchable onPress={toggleExpired}>
            <View style={styles.toggle}>
              <Text style={styles.toggleText}>
                {showExpired
                  ? strings.sayeContract_action_hideExpired
                  : strings.sayeContract_action_showExpired}
              </Text>
            </View>
          </PlatformTouchable>
        </>
      )}
      <ShortQuotesComponent
        shortQuotes={portfolioSummary.shortQuotes?.filter(({ fundPK }) => fundPKs.has(fundPK))}
        simpleFundInfos={portfolioSummary.simpleFundInfos}
      />
      {showZBRetailAccounts && <ZBRetailAccountSections />}
    </OvOuterScrollView>
  );
};
