/*
 * Two thunks start the loads of the transactions tab, divided by whether a change of display
 * currency calls for them again. They await nothing and return nothing: answers and failures are
 * read from the store. Without isRefreshing, tasks, plans and accounts are asked for only if
 * needed.
 */
import { appUsesFeature, ZALBROOK_PORTWAY } from '../../../core/brand/featureFlags';
import type { AppThunk } from '../../../core/store/types';
import { getSavingsPlans, getSavingsPlansIfNeeded } from '../../../enrolment/savingsPlansActions';
import { getTasks, getTasksIfNeeded } from '../../../messages/notificationsActions';
import { selectDisplayCurrency } from '../../../portfolio/portfolioSlice';
import {
  getRetailAccounts,
  getRetailAccountsIfNeeded,
} from '../../../portfolio/portfolioTotalsActions';
import { rpcSayeContractSummaryTxList } from '../../../portfolio/saye/sayeContractActions';
import { rpcTransactableSummary } from '../../launcher/transactableActions';
import { rpcEligibleSayeContracts } from '../../saye/sayeContractApplicationActions';
import { reloadTransactionHistory, requestMoreTransactions } from '../txHistoryListActions';

/** What holds amounts in the display currency: savings contracts, invitations to them, retail accounts. */
export const loadConvertedAmounts =
  (isRefreshing = false): AppThunk =>
  (dispatch, getState) => {
    // Account and currency come from one reading of the state, so both belong to the same moment.
    const state = getState();
    const { employeePK } = state.ptp;
    void dispatch(
      rpcSayeContractSummaryTxList(employeePK, selectDisplayCurrency(state), isRefreshing),
    );
    void dispatch(rpcEligibleSayeContracts(employeePK, isRefreshing));
    // The screen asks the same flag before it waits for these accounts. If the two differed, it
    // could wait for a request that was never sent.
    if (appUsesFeature(ZALBROOK_PORTWAY)) {
      void dispatch(isRefreshing ? getRetailAccounts() : getRetailAccountsIfNeeded());
    }
  };

/** All else that the tab shows. A refresh also replaces what other tabs share with it. */
export const loadTransactions =
  (isRefreshing = false): AppThunk =>
  (dispatch, getState) => {
    void dispatch(rpcTransactableSummary(getState().ptp.employeePK, isRefreshing));
    void dispatch(isRefreshing ? getTasks() : getTasksIfNeeded());
    void dispatch(isRefreshing ? getSavingsPlans() : getSavingsPlansIfNeeded());
    // Unlike its neighbours, the call without a refresh is not idle when data is there: it asks
    // for the next page. Calling this thunk twice may therefore lengthen the list.
    void dispatch(isRefreshing ? reloadTransactionHistory() : requestMoreTransactions());
  };
