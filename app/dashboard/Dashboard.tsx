/*
 * Draws the home tab from the store and starts the loading of its data. One effect announces the
 * opening, another asks for data whenever the account, the currency or the emptied state changes.
 * The results come back through the store, where a selector turns them into one view name that
 * picks the loading, empty, error or card page.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { selectPtpEmployeePK } from '../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { selectDisplayCurrency } from '../portfolio/portfolioSlice';
import { TeaserManager } from '../push/TeaserManager';
import { EmptyStateView } from '../ui/pages/EmptyStateView';
import { ErrorStateView } from '../ui/pages/ErrorStateView';
import { OvSimpleLoadingScreen } from '../ui/pages/OvSimpleLoadingScreen';
import { PageGuard } from '../ui/pages/PageGuard';
import { PageRefreshControl } from '../ui/pages/PageRefreshControl';
import { CommonStyles } from '../ui/theme/styles';
import { getDashboardData, getDashboardDataIfNeeded } from './dashboardActions';
import { DashboardCards } from './DashboardCards';
import { selectPortfolioSummaryRequest } from './dashboardSlice';
import { selectDashboardView } from './dashboardView';
import { openDashboard } from './openDashboard';

/** The home tab: what the participant holds, what it is worth and what waits for them. */
export const Dashboard = () => {
  const dispatch = useAppDispatch();
  const employeePK = useAppSelector(selectPtpEmployeePK);
  const displayCurrency = useAppSelector(selectDisplayCurrency);
  const { data, error, isRefreshing } = useAppSelector(selectPortfolioSummaryRequest);
  // True only when there is no data, no error and no load under way. A failed load leaves its
  // error, so this stays false and the effect below does not ask again and again; a reset turns it
  // true and brings a new load.
  const isEmptied = !data && !error && !isRefreshing;
  const view = useAppSelector(selectDashboardView);

  useEffect(() => {
    dispatch(openDashboard());
  }, [dispatch]);

  // Another account or currency empties the data, too; while no account is chosen there is nothing to load.
  useEffect(() => {
    // Currency and emptied state are not read in here but stand in the dependencies, because a
    // change of either must run this again. One change may run it twice, hence the action that
    // loads only if needed.
    if (employeePK) {
      dispatch(getDashboardDataIfNeeded());
    }
  }, [dispatch, displayCurrency, employeePK, isEmptied]);

  // Has to stay below all hooks, since React needs the same hooks in the same order at each
  // drawing.
  if (view === 'LOADING') {
    return <OvSimpleLoadingScreen />;
  }

  // One control serves all three pages below, so a pull can try again from the empty and the error
  // page too.
  const refreshControl = (
    <PageRefreshControl onRefresh={() => dispatch(getDashboardData())} refreshing={isRefreshing} />
  );
  // The teaser manager keeps its place while the pages under it change, so it stays mounted when
  // an error gives way to cards; only the loading screen above removes it.
  return (
    <View style={CommonStyles.flexContainer} testID="dashboardRoot">
      <TeaserManager />
      {view === 'NOTHING' && (
        <EmptyStateView
          refreshControl={refreshControl}
          subText={strings.zero_view_sub_message}
          titleText={strings.zero_view_message}
        />
      )}
      {view === 'ERROR' && <ErrorStateView refreshControl={refreshControl} />}
      {view === 'CARDS' && (
        <PageGuard refreshControl={refreshControl}>
          <DashboardCards refreshControl={refreshControl} />
        </PageGuard>
      )}
    </View>
  );
};
