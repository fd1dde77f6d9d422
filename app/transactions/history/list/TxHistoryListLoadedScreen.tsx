/*
 * Shows the transaction history as a list in sections, with the launcher for new transactions
 * above it and a footer for loading older ones. The transactions come from the store, while the
 * launcher data and the refresh control are handed in. The footer reads the store itself and
 * dispatches the request for more. Whether everything is loaded decides between the empty view,
 * the note that there is no history, and an offer to go on.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Alert } from '../../../ui/messages/Alert';
import { EmptyStateView } from '../../../ui/pages/EmptyStateView';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { SecondaryButton } from '../../../ui/buttons/buttonVariants';
import { SectionListWithSeparator } from '../../../ui/rows/SectionListWithSeparator';
import type { RefreshControlElement } from '../../../ui/pages/PageRefreshControl';
import { CommonStyles } from '../../../ui/theme/styles';
import { tID } from '../../../ui/theme/testIds';
import { ovTypography } from '../../../ui/theme/typography';
import type { AvailableTransactions } from '../../launcher/availableTransactions';
import { AvailableTxLauncherComponent } from '../../launcher/AvailableTxLauncherComponent';
import type { TxListItem } from '../list-item/txListItem';
import { requestMoreTransactions } from '../txHistoryListActions';
import {
  selectTxHistoryList,
  selectTxHistoryRequest,
  TRANSACTIONS_PER_PAGE,
} from '../txHistoryListSlice';
import { countTxHistoryItemsIn } from '../txHistoryPage';
import { TxHistoryRow } from './TxHistoryRow';
import { getTxSections, type TxSection } from './txSections';

const styles = StyleSheet.create({
  footer: { padding: 16 },
  message: { ...ovTypography('Small'), textAlign: 'center' },
  noHistory: { ...ovTypography('Body'), padding: 12 },
});

/**
 * Handed to requestMoreTransactions as its callback for failure. The title is empty, so the
 * message stands alone.
 */
const tellFailure = () =>
  Alert.alert('', strings.tx_generic_network_call_error, [{ text: strings.button_ok }], {
    cancelable: true,
  });

/** Leads on to older transactions, or tells that there are no more. */
const TxHistoryFooter = () => {
  const dispatch = useAppDispatch();
  const { allTransactions, allTransactionsLoaded } = useAppSelector(selectTxHistoryList);
  const { isRefreshing } = useAppSelector(selectTxHistoryRequest);

  // Nothing has arrived yet, so neither a button nor an end can be offered.
  if (!allTransactions) {
    return null;
  }
  if (!allTransactionsLoaded) {
    return (
      <View style={styles.footer}>
        <SecondaryButton
          onPress={() => void dispatch(requestMoreTransactions(tellFailure))}
          showSpinner={isRefreshing}
          text={strings.general_load_more}
        />
      </View>
    );
  }
  // The closing words appear only when the history is longer than one page; a list of exactly one
  // page or less ends without them.
  return countTxHistoryItemsIn(allTransactions) > TRANSACTIONS_PER_PAGE ? (
    <View style={styles.footer}>
      <Text style={styles.message}>{strings.tx_history_list_end}</Text>
    </View>
  ) : null;
};

/**
 * Stands in for the sections when the list is still drawn because of the launcher; it repeats the
 * heading so that the place of the history stays recognisable.
 */
const NoHistory = () => (
  <View style={CommonStyles.contentContainer}>
    <OvKeyValueHeaderRow headerText={strings.txScreen_transactionHistory} />
    <Text style={styles.noHistory}>{strings.txHistoryList_none}</Text>
  </View>
);

/**
 * The caller decides what may be launched and whether a call has failed; only the history itself
 * is read from the store here.
 */
type TxHistoryListLoadedScreenProps = {
  readonly available: AvailableTransactions;
  readonly refreshControl: RefreshControlElement;
  readonly someNetworkCallsHaveError: boolean;
};

export const TxHistoryListLoadedScreen = ({
  available,
  refreshControl,
  someNetworkCallsHaveError,
}: TxHistoryListLoadedScreenProps) => {
  const { allTransactions, allTransactionsLoaded } = useAppSelector(selectTxHistoryList);
  // Keeps the same sections until the stored transactions change, so other renders do not regroup
  // them. Before the first load an empty object stands in.
  const sections = useMemo(() => getTxSections(allTransactions ?? {}), [allTransactions]);
  // A failed call also brings up the launcher, which is told of the error; the screen then does
  // not claim that there is nothing.
  const showsLauncher = available.hasPossibleAndAllowedTx || someNetworkCallsHaveError;

  // The empty view needs all three conditions. With no sections but more to load, the list stays,
  // because its footer holds the button for older transactions. Rows are keyed by their place, so
  // after a refresh a mounted row may receive a different transaction; the change highlight of the
  // summary relies on comparing transaction keys for that reason.
  return sections.length === 0 && allTransactionsLoaded && !showsLauncher ? (
    <EmptyStateView
      refreshControl={refreshControl}
      subText={strings.zero_view_sub_message}
      titleText={strings.zero_view_message}
    />
  ) : (
    <SectionListWithSeparator<TxListItem, TxSection>
      keyExtractor={(_, index) => `tx_history_list_row_${index}`}
      ListEmptyComponent={allTransactionsLoaded ? NoHistory : null}
      ListFooterComponent={TxHistoryFooter}
      ListHeaderComponent={
        showsLauncher ? (
          <AvailableTxLauncherComponent
            available={available}
            someNetworkCallsHaveError={someNetworkCallsHaveError}
          />
        ) : null
      }
      refreshControl={refreshControl}
      renderItem={({ item, separators }) => (
        <TxHistoryRow
          onHighlight={separators.highlight}
          onUnhighlight={separators.unhighlight}
          txListItem={item}
        />
      )}
      renderSectionHeader={({ section }) => <OvKeyValueHeaderRow headerText={section.title} />}
      sections={sections}
      stickySectionHeadersEnabled
      style={CommonStyles.outsideContainer}
      testID={tID('transactionsList')}
    />
  );
};
