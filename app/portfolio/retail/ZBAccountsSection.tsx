/*
 * Shows the firm's accounts of one holdings type, with a header above and an app cell below. The
 * state of the request and the list of accounts are read from two places in the store, and the
 * request decides first: an error, then a spinner, then the list. It starts no loading itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '../../core/store/hooks';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { LoadingSpinner } from '../../ui/messages/LoadingSpinner';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { Colors } from '../../ui/theme/colors';
import { selectZBRetailAccounts, selectZBRetailAccountsRequest } from './retailAccountsSlice';
import { ZBWealthManagementCell } from './ZBWealthManagementCell';
import { ErrorCell } from '../components/ErrorCell';
import { zbAccountTexts } from './zbRetailAccounts';

const styles = StyleSheet.create({
  loading: { height: 140 },
  lastRow: {
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});

type ZBAccountsSectionProps = {
  readonly holdingsType: string;
  readonly headerText: string;
  readonly errorMessage: string;
  /** Leads to the firm's app for these accounts. */
  readonly appCell: ReactNode;
};

/** The accounts of one kind, as the firm lists them. */
export const ZBAccountsSection = ({
  holdingsType,
  headerText,
  errorMessage,
  appCell,
}: ZBAccountsSectionProps) => {
  const request = useAppSelector(selectZBRetailAccountsRequest);
  // The filter stands outside the selector because it makes a new array on each run, which a
  // selector hook would take for a changed value.
  const accounts = useAppSelector(selectZBRetailAccounts).filter(
    account => account.holdingsType === holdingsType,
  );

  // Tested before `isRefreshing`, so a request that carries an error shows the message even if it
  // is also marked as refreshing.
  if (request.error) {
    return (
      <>
        <OvKeyValueHeaderRow headerText={headerText} />
        <ErrorCell errorMessage={errorMessage} />
      </>
    );
  }
  // The spinner takes the place of accounts that are already in the store until the request ends.
  if (request.isRefreshing) {
    return (
      <View style={styles.loading}>
        <LoadingSpinner />
      </View>
    );
  }
  // A participant with no account of this kind sees neither the header nor the app cell.
  return accounts.length === 0 ? null : (
    <>
      <OvKeyValueHeaderRow headerText={headerText} />
      {accounts.map((account, index) => (
        // Two pending accounts can be alike in everything.
        <DrawingGuard key={index} subject={account}>
          {() => (
            <ZBWealthManagementCell
              {...zbAccountTexts(account)}
              accountState={account.accountState}
            />
          )}
        </DrawingGuard>
      ))}
      <View style={styles.lastRow}>{appCell}</View>
    </>
  );
};
