/*
 * Starts the loads of the tab once an account is known, and shows a spinner, an error page or the
 * list. The effects dispatch the loads, and the selectors read the answers back from the store.
 * From these chooseTransactionsView draws one view, and getAvailableTransactions the cards that go
 * to the loaded screen. A pull to refresh runs the same two loads with true.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { appUsesFeature, ZALBROOK_PORTWAY } from '../../../core/brand/featureFlags';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { isRequestReducerRefreshing } from '../../../core/store/requestReducer';
import { isRpcDataRefreshing } from '../../../core/store/rpcData';
import {
  selectSavingsPlans,
  selectSavingsPlansRequest,
} from '../../../enrolment/savingsPlansSlice';
import { selectTasks } from '../../../messages/notificationsSlice';
import { selectDisplayCurrency } from '../../../portfolio/portfolioSlice';
import {
  selectRetailAccounts,
  selectRetailAccountsRequest,
} from '../../../portfolio/retail/retailAccountsSlice';
import { selectSayeContractSummaryTxList } from '../../../portfolio/saye/sayeContractSlice';
import { ErrorStateView } from '../../../ui/pages/ErrorStateView';
import { OvSimpleLoadingScreen } from '../../../ui/pages/OvSimpleLoadingScreen';
import { PageRefreshControl } from '../../../ui/pages/PageRefreshControl';
import { getAvailableTransactions } from '../../launcher/availableTransactions';
import { selectHeldBackGrants, selectTransactableSummary } from '../../launcher/transactableSlice';
import { getSingleGrantPKs } from '../../launcher/transactableSummary';
import { selectEligibleSayeContracts } from '../../saye/sayeContractApplicationSlice';
import { selectTxHistoryList, selectTxHistoryRequest } from '../txHistoryListSlice';
import { loadConvertedAmounts, loadTransactions } from './loadTransactions';
import { chooseTransactionsView } from './transactionsView';
import { TxHistoryListLoadedScreen } from './TxHistoryListLoadedScreen';

/** The transactions tab: what can be done now, and what became of all that was done. */
export const TxHistoryListScreen = () => {
  const dispatch = useAppDispatch();
  const employeePK = useAppSelector(state => state.ptp.employeePK);
  const displayCurrency = useAppSelector(selectDisplayCurrency);
  const summary = useAppSelector(selectTransactableSummary);
  const heldBackGrants = useAppSelector(selectHeldBackGrants);
  const sayeContracts = useAppSelector(selectSayeContractSummaryTxList);
  const eligibleSayeContracts = useAppSelector(selectEligibleSayeContracts);
  const tasks = useAppSelector(selectTasks);
  const savingsPlansRequest = useAppSelector(selectSavingsPlansRequest);
  const savingsPlans = useAppSelector(selectSavingsPlans);
  const retailAccountsRequest = useAppSelector(selectRetailAccountsRequest);
  const retailAccounts = useAppSelector(selectRetailAccounts);
  const history = useAppSelector(selectTxHistoryRequest);
  const list = useAppSelector(selectTxHistoryList);

  // While another account is being chosen there is none.
  useEffect(() => {
    if (employeePK) {
      dispatch(loadTransactions());
    }
  }, [dispatch, employeePK]);

  // Apart from the effect above, because this one also follows the currency. In one effect, a
  // change of currency would ask for a further page of history too, since loadTransactions ends in
  // requestMoreTransactions.
  useEffect(() => {
    if (employeePK) {
      dispatch(loadConvertedAmounts());
    }
  }, [dispatch, displayCurrency, employeePK]);

  // The dependencies are the records as the store holds them, so a new page of history alone
  // leaves the cards the same object. The fallback to an empty list of tasks stands inside the
  // callback: outside, it would be a new array at each render and defeat the memo.
  const available = useMemo(
    () =>
      getAvailableTransactions({
        summary: summary?.payload,
        heldBackGrantPKs: heldBackGrants?.payload,
        sayeContracts: sayeContracts?.payload,
        eligibleSayeContracts: eligibleSayeContracts?.payload,
        tasks: tasks.data?.data ?? [],
        savingsPlans,
        retailAccounts,
      }),
    [
      summary,
      heldBackGrants,
      sayeContracts,
      eligibleSayeContracts,
      tasks,
      savingsPlans,
      retailAccounts,
    ],
  );

  // The held back grants are missing here on purpose of the rule below: they may delay the tab,
  // but their failure never makes it ERROR or PARTLY_FAILED. currentIndex is 0 until a first page
  // has been joined, and only then does the view wait for the history.
  const view = chooseTransactionsView({
    records: [summary, sayeContracts, eligibleSayeContracts],
    requests: [tasks, savingsPlansRequest],
    history,
    isHistoryEmpty: list.currentIndex === 0,
    retailAccounts: appUsesFeature(ZALBROOK_PORTWAY) ? retailAccountsRequest : undefined,
  });
  // Without an answer the tab does well too: whoever then begins an exercise is told on its first page.
  const isAwaitingHeldBackGrants =
    getSingleGrantPKs(summary?.payload).length > 0 && isRpcDataRefreshing(heldBackGrants);
  // The two conditions are independent: the view may be LOADED while the answer about held back
  // grants is still out.
  const isLoading = view === 'LOADING' || isAwaitingHeldBackGrants;
  // The spinner stands alone only while there is no list at all. Later the loaded screen has to
  // stay mounted, or its own state would be lost with each refresh, so the spinner is laid over it
  // instead.
  if (isLoading && !list.allTransactions) {
    return <OvSimpleLoadingScreen />;
  }
  const refreshControl = (
    <PageRefreshControl
      onRefresh={() => {
        // Both thunks return at once. The refresh indicator follows the history request alone, and
        // may stop while other answers are still to come.
        dispatch(loadTransactions(true));
        dispatch(loadConvertedAmounts(true));
      }}
      refreshing={isRequestReducerRefreshing(history)}
    />
  );
  // The error page gets the same refresh control, so pulling it down repeats all the loads.
  return view === 'ERROR' ? (
    <ErrorStateView refreshControl={refreshControl} />
  ) : (
    <>
      <TxHistoryListLoadedScreen
        available={available}
        refreshControl={refreshControl}
        someNetworkCallsHaveError={view === 'PARTLY_FAILED'}
      />
      {isLoading && (
        // The list stays beneath, and marks what has changed once it is seen again.
        <View style={StyleSheet.absoluteFill}>
          <OvSimpleLoadingScreen />
        </View>
      )}
    </>
  );
};
