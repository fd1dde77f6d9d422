import { isAction, type Middleware } from 'redux';

import { ACT_DONE, type Act, type ActDoneAction } from '../core/store/loadAfter';
import type { AppDispatch, AppThunk, RootState } from '../core/store/types';
import { getDashboardData, resetDashboardData } from '../dashboard/dashboardActions';
import { getSavingsPlans } from '../enrolment/savingsPlansActions';
import { getTasks } from '../messages/notificationsActions';
import { rpcGrantDetail, rpcPortfolioSummary } from '../portfolio/portfolioActions';
import { selectDisplayCurrency, selectPortfolioSummary } from '../portfolio/portfolioSlice';
import {
  rpcSayeContract,
  rpcSayeContractSummaryTxList,
} from '../portfolio/saye/sayeContractActions';
import {
  clearCachedSayeContract,
  clearCachedSayeContractSummaryTxList,
  selectSayeContractSummaryTxList,
} from '../portfolio/saye/sayeContractSlice';
import { reloadDocuments } from '../settings/account-documents/accountDocumentsActions';
import { reloadOrders } from '../transactions/history/reloadOrders';
import { reloadTransactionHistory } from '../transactions/history/txHistoryListActions';
import { rpcTransactableSummary } from '../transactions/launcher/transactableActions';
import { clearCachedTransactableSummary } from '../transactions/launcher/transactableSlice';
import { rpcEligibleSayeContracts } from '../transactions/saye/sayeContractApplicationActions';
import { clearCachedEligibleSayeContracts } from '../transactions/saye/sayeContractApplicationSlice';

/** What the participant can do now. */
const reloadTransactableSummary = (): AppThunk => (dispatch, getState) => {
  const { employeePK } = getState().ptp;
  dispatch(clearCachedTransactableSummary(employeePK));
  void dispatch(rpcTransactableSummary(employeePK));
};

const reloadDashboard = (): AppThunk => dispatch => {
  dispatch(resetDashboardData());
  dispatch(getDashboardData());
};

/** The portfolio, unless its tab has yet to load it, and the grants whose pages may still be open there. */
const reloadPortfolio = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const displayCurrency = selectDisplayCurrency(state);
  if (selectPortfolioSummary(state)) {
    void dispatch(rpcPortfolioSummary(state.ptp.employeePK, displayCurrency));
  }
  for (const employeeGrantPK of Object.keys(state.portfolio.portfolioGrantDetailRpcDatas)) {
    void dispatch(rpcGrantDetail(employeeGrantPK, displayCurrency));
  }
};

/** The list of savings contracts, unless there are none, and those whose pages may still be open. */
const reloadSayeContracts = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { employeePK } = state.ptp;
  const displayCurrency = selectDisplayCurrency(state);
  const contracts = selectSayeContractSummaryTxList(state)?.payload;
  if (contracts && !contracts.summaryTxs?.length) {
    return;
  }
  dispatch(clearCachedSayeContractSummaryTxList(employeePK));
  void dispatch(rpcSayeContractSummaryTxList(employeePK, displayCurrency));
  for (const contractPK of Object.keys(state.sayeContract.sayeContractRpcDatas)) {
    dispatch(clearCachedSayeContract(contractPK));
    void dispatch(rpcSayeContract(contractPK, displayCurrency));
  }
};

/** The savings contracts that the participant is invited to, with their applications. */
const reloadEligibleSayeContracts = (): AppThunk => (dispatch, getState) => {
  const { employeePK } = getState().ptp;
  dispatch(clearCachedEligibleSayeContracts(employeePK));
  void dispatch(rpcEligibleSayeContracts(employeePK));
};

/** All that tells of what somebody holds, can do and has done. A page that tells of more is named here. */
const reloads = {
  offers: reloadTransactableSummary,
  history: reloadTransactionHistory,
  orders: reloadOrders,
  home: reloadDashboard,
  portfolio: reloadPortfolio,
  contracts: reloadSayeContracts,
  invitations: reloadEligibleSayeContracts,
  plans: getSavingsPlans,
  tasks: getTasks,
  documents: reloadDocuments,
};

/** What each act changes, in the order in which it is loaded afresh. */
const changedBy: Readonly<Record<Act, readonly (keyof typeof reloads)[]>> = {
  EXERCISE: ['offers', 'history', 'home', 'portfolio', 'contracts'],
  WITHDRAWAL: ['offers', 'history', 'home', 'portfolio'],
  ORDER_CHANGE: ['offers', 'history', 'orders', 'home', 'portfolio', 'contracts'],
  FILLED_ORDER: ['offers', 'home', 'portfolio', 'contracts'],
  RELEASE_ELECTION: ['offers', 'history', 'home', 'contracts'],
  VEST_ELECTION: ['offers', 'tasks'],
  CONTRACT_APPLICATION: ['contracts', 'invitations'],
  CONTRACT_CONTRIBUTIONS: ['contracts'],
  CONTRACT_CLOSING: ['contracts', 'history', 'home', 'portfolio'],
  // The tasks of the home tab are also what the transactions tab offers.
  ENROLMENT: ['home', 'plans', 'portfolio'],
  // Some of an accepted grant may have vested already.
  GRANT_DECISION: ['home', 'portfolio', 'offers', 'documents'],
  AWARD_CHOICE: ['home'],
};

const isActDone = (action: unknown): action is ActDoneAction =>
  isAction(action) && action.type === ACT_DONE;

/** Features say which act was done, and what it changes follows. */
export const followActs: Middleware<object, RootState, AppDispatch> = store => next => action => {
  const result = next(action);
  if (isActDone(action)) {
    changedBy[action.act].forEach(changed => void store.dispatch<unknown>(reloads[changed]()));
  }
  return result;
};
