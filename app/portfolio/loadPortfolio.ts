/*
 * Starts the loads behind the portfolio tab side by side. None is awaited and the thunk returns
 * nothing, so each part reports its progress and failure through its own slice, and one failing
 * does not hold up the others.
 */
import { appUsesFeature, ZALBROOK_RETAIL_ACCOUNTS } from '../core/brand/featureFlags';
import type { AppThunk } from '../core/store/types';
import { getSavingsPlans, getSavingsPlansIfNeeded } from '../enrolment/savingsPlansActions';
import { rpcPortfolioSummary } from './portfolioActions';
import { selectDisplayCurrency } from './portfolioSlice';
import {
  getPortfolioTotalsAndRetailAccounts,
  getPortfolioTotalsAndRetailAccountsIfNeeded,
} from './portfolioTotalsActions';
import { zbGetRetailAccounts, zbGetRetailAccountsIfNeeded } from './retail/retailAccountsActions';

/** Loads all that the portfolio tab shows. Only a refresh asks again for more than the summary. */
export const loadPortfolio =
  (isRefreshing = false): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    // The summary is requested on every call; the flag is only passed along to it, while for the
    // other loads it chooses between the plain and the "if needed" action.
    void dispatch(
      rpcPortfolioSummary(state.ptp.employeePK, selectDisplayCurrency(state), isRefreshing),
    );
    void dispatch(
      isRefreshing
        ? getPortfolioTotalsAndRetailAccounts()
        : getPortfolioTotalsAndRetailAccountsIfNeeded(),
    );
    void dispatch(isRefreshing ? getSavingsPlans() : getSavingsPlansIfNeeded());
    // Editions without this feature never send the request.
    if (appUsesFeature(ZALBROOK_RETAIL_ACCOUNTS)) {
      void dispatch(isRefreshing ? zbGetRetailAccounts() : zbGetRetailAccountsIfNeeded());
    }
  };
