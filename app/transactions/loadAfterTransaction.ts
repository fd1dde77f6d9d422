import type { AppThunk } from '../core/store/types';
import {
  rpcSayeContract,
  rpcSayeContractSummaryTxList,
} from '../portfolio/saye/sayeContractActions';
import {
  clearCachedSayeContract,
  clearCachedSayeContractSummaryTxList,
} from '../portfolio/saye/sayeContractSlice';
import { rpcGrantDetail, rpcPortfolioSummary } from '../portfolio/portfolioActions';
import { selectDisplayCurrency, selectPortfolioSummary } from '../portfolio/portfolioSlice';
import { rpcTransactableSummary } from './launcher/transactableActions';
import { clearCachedTransactableSummary } from './launcher/transactableSlice';
import { rpcEligibleSayeContracts } from './saye/sayeContractApplicationActions';
import { clearCachedEligibleSayeContracts } from './saye/sayeContractApplicationSlice';

// What a transaction may change, each loaded afresh. Each transaction names those that it affects.

// Emptied, the home tab loads itself.
export { resetDashboardData as reloadDashboard } from '../dashboard/dashboardActions';
export { reloadTransactionHistory } from './history/txHistoryListActions';

/** The portfolio, unless its tab has yet to load it, and the grants whose pages may still be open there. */
export const reloadPortfolio = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const displayCurrency = selectDisplayCurrency(state);
  if (selectPortfolioSummary(state)) {
    void dispatch(rpcPortfolioSummary(state.ptp.employeePK, displayCurrency));
  }
  for (const employeeGrantPK of Object.keys(state.portfolio.portfolioGrantDetailRpcDatas)) {
    void dispatch(rpcGrantDetail(employeeGrantPK, displayCurrency));
  }
};

/** What the participant can do now. */
export const reloadTransactableSummary = (): AppThunk => (dispatch, getState) => {
  const { employeePK } = getState().ptp;
  dispatch(clearCachedTransactableSummary(employeePK));
  void dispatch(rpcTransactableSummary(employeePK));
};

/** The list of savings contracts, and those of them that were changed. */
export const reloadSayeContracts =
  (...contractPKs: readonly string[]): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { employeePK } = state.ptp;
    const displayCurrency = selectDisplayCurrency(state);
    dispatch(clearCachedSayeContractSummaryTxList(employeePK));
    void dispatch(rpcSayeContractSummaryTxList(employeePK, displayCurrency));
    for (const contractPK of contractPKs) {
      dispatch(clearCachedSayeContract(contractPK));
      void dispatch(rpcSayeContract(contractPK, displayCurrency));
    }
  };

/** The savings contracts that the participant is invited to, with their applications. */
export const reloadEligibleSayeContracts = (): AppThunk => (dispatch, getState) => {
  const { employeePK } = getState().ptp;
  dispatch(clearCachedEligibleSayeContracts(employeePK));
  void dispatch(rpcEligibleSayeContracts(employeePK));
};
