/*
 * Draws the accounts that a participant can open and, below them, those that are closed to the
 * app. The open rows come from `allLinkedPtps` in the launch data, each joined by `employeePK` to
 * the summary that the parent passes in; the closed rows come from `ptps` in the login result and
 * need no summary. A tap goes through `select`, which locks the list and hands the account to
 * `selectAccount`; a refusal unlocks it again. The lock is local state, so it ends with the
 * screen.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getAppName } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { selectLaunchData } from '../../core/session/launchSlice';
import { ACCOUNT_STATUS_LOCKED, type LoginResultPtp } from '../../core/session/loginResult';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import type { RefreshControlElement } from '../../ui/pages/PageRefreshControl';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { selectAccount } from './linkedAccountActions';
import type { LinkedPortfolioSummary } from './linkedAccountApi';
import { LinkedPortfolioSummaryAccountComponent } from './LinkedPortfolioSummaryAccountComponent';

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 24 },
  heading: { paddingTop: 32, paddingBottom: 24 },
  title: { ...ovTypography('H6'), textAlign: 'center', marginBottom: 8 },
  text: { ...ovTypography('Body'), textAlign: 'center' },
  account: { marginBottom: 12, borderRadius: 4 },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginTop: 12,
    marginBottom: 24,
    backgroundColor: Colors.hairlineSeparator,
  },
  otherTitle: { ...ovTypography('H6'), marginBottom: 8 },
  otherText: { ...ovTypography('Body'), marginBottom: 16 },
});

interface ClosedAccountProps {
  readonly ptp: LoginResultPtp;
  /**
   * Becomes part of the test id and decides the lock state: `'locked'` passes `accountIsLocked` as
   * true, `'nonMigrated'` as false.
   */
  readonly kind: 'locked' | 'nonMigrated';
}

/**
 * Has no touch wrapper and is permanently disabled, so it can't start a switch. No summary is
 * handed on either, so the row has to do with what the login result tells of the account.
 */
const ClosedAccount = ({ ptp, kind }: ClosedAccountProps) => (
  <View style={styles.account} testID={tID(`linkedAccount-${kind}-${ptp.employeePK}`)}>
    <LinkedPortfolioSummaryAccountComponent
      accountIsLocked={kind === 'locked'}
      disabled
      loginResultPtp={ptp}
    />
  </View>
);

interface LinkedPortfolioSummaryLoadedScreenProps {
  readonly linkedPortfolioSummary: LinkedPortfolioSummary;
  readonly refreshControl: RefreshControlElement;
}

export const LinkedPortfolioSummaryLoadedScreen = ({
  linkedPortfolioSummary: { accounts },
  refreshControl,
}: LinkedPortfolioSummaryLoadedScreenProps) => {
  const dispatch = useAppDispatch();
  const launchData = useAppSelector(selectLaunchData);
  // `null` while no switch is under way. Any other value disables all the open rows, and the row
  // whose `employeePK` equals it shows the progress.
  const [selectedEmployeePK, setSelectedEmployeePK] = useState<string | null>(null);

  // Without launch data both closed groups are empty, and the optional chain on `allLinkedPtps`
  // below draws no open rows either.
  const ptps = launchData?.loginResult.ptps ?? [];
  const locked = ptps.filter(({ accountStatus }) => accountStatus === ACCOUNT_STATUS_LOCKED);
  // Compared strictly with `false`: an account whose `isMigrated` is undefined is not listed as
  // unmigrated.
  const notMigrated = ptps.filter(({ isMigrated }) => isMigrated === false);

  const select = (ptp: LoginResultPtp) => {
    // Set before the dispatch, so that the rows are already being disabled when the request starts
    // and a second tap can't begin another switch.
    setSelectedEmployeePK(ptp.employeePK);
    // The callback runs on a refusal only. After a success the key stays set, which keeps the rows
    // disabled for as long as the screen is still there.
    void dispatch(selectAccount(ptp, () => setSelectedEmployeePK(null)));
  };

  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.page}
      refreshControl={refreshControl}
    >
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings.linkedPortfolioSummary_chooseAccount}
        </Text>
        <Text style={styles.text}>
          {formatString(strings.linkedPortfolioSummary_moreThanOneAccount, getAppName())}
        </Text>
      </View>
      {launchData?.allLinkedPtps.map(ptp => {
        // Rows keep the order of `allLinkedPtps`, not that of the answer. An account without a
        // summary yields `undefined` and draws nothing: with 1001 and 1002 linked and a summary
        // for 1002 alone, only 1002 appears.
        const account = accounts.find(({ employeePK }) => employeePK === ptp.employeePK);
        return (
          account && (
            <DrawingGuard key={ptp.employeePK} subject={account}>
              <OvTouchFeedback
                disabled={selectedEmployeePK !== null}
                onPress={() => select(ptp)}
                pressColor={Colors.bodyTextLightGray}
                style={styles.account}
                testID={tID(`linkedAccount-${ptp.employeePK}`)}
              >
                <LinkedPortfolioSummaryAccountComponent
                  disabled={selectedEmployeePK !== null}
                  inProgress={ptp.employeePK === selectedEmployeePK}
                  linkedPortfolioSummaryAccount={account}
                  loginResultPtp={ptp}
                />
              </OvTouchFeedback>
            </DrawingGuard>
          )
        );
      })}
      {locked.map(ptp => (
        <ClosedAccount key={ptp.employeePK} kind="locked" ptp={ptp} />
      ))}
      {notMigrated.length > 0 && (
        <>
          <View style={styles.divider} />
          <Text accessibilityRole="header" style={styles.otherTitle}>
            {strings.zb_linked_portfolio_summary_non_migrated_accounts_title}
          </Text>
          <Text style={styles.otherText}>
            {strings.zb_linked_portfolio_summary_non_migrated_accounts_description}
          </Text>
          {notMigrated.map(ptp => (
            <ClosedAccount key={ptp.employeePK} kind="nonMigrated" ptp={ptp} />
          ))}
        </>
      )}
    </OvOuterScrollView>
  );
};
