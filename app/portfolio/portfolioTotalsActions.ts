/*
 * Loads the portfolio totals and the retail accounts, together or apart, and spreads the answer
 * over their slices. The public thunks differ just in the parts they want; `loadPortfolioParts`
 * sends one request for them and marks those slices as requested, answered or failed. Loads of the
 * totals can overlap, so an overtaken load leaves the totals as they are, whether it succeeds or
 * fails.
 */
import { appUsesFeature, ZALBROOK_PORTWAY } from '../core/brand/featureFlags';
import { strings } from '../core/i18n/strings';
import { log } from '../core/log';
import { selectLaunchData } from '../core/session/launchSlice';
import { beginLoad } from '../core/store/latestAnswers';
import { loadIfNeeded } from '../core/store/loadRequest';
import { shouldRequestReducerRefresh } from '../core/store/requestReducer';
import type { AppThunk } from '../core/store/types';
import { setPortfolioSegments } from './portfolioSegmentsSlice';
import { requestPortfolioParts, type PortfolioParts } from './portfolioTotalsApi';
import { portfolioTotalsRequest } from './portfolioTotalsSlice';
import { retailAccountsRequest, selectRetailAccountsRequest } from './retail/retailAccountsSlice';

/** Loads both with one request; only the parts that are wanted are touched. */
const loadPortfolioParts =
  (wanted: PortfolioParts): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Without the feature the accounts are not requested and their slice stays untouched, even if
    // the caller wants them.
    const parts = {
      totals: wanted.totals,
      retailAccounts: wanted.retailAccounts && appUsesFeature(ZALBROOK_PORTWAY),
    };
    const slices = [
      ...(parts.totals ? [portfolioTotalsRequest] : []),
      ...(parts.retailAccounts ? [retailAccountsRequest] : []),
    ];
    if (slices.length === 0) {
      return;
    }
    const load = beginLoad(portfolioTotalsRequest);
    // Whether the load was overtaken is asked when it fails, not when it starts. An overtaken load
    // must not put an error over newer totals, but the accounts are still marked as failed.
    const fail = () =>
      slices
        .filter(slice => slice !== portfolioTotalsRequest || !load.isOvertaken())
        .forEach(slice => dispatch(slice.errorAction(strings.error_generic)));
    // Read once, before the wait, so the participant asked for and the `isCompanyPrivate` used for
    // the segments belong to the same moment.
    const state = getState();
    const launchData = selectLaunchData(state);
    if (!launchData) {
      fail();
      return;
    }
    slices.forEach(slice => dispatch(slice.requestAction()));
    try {
      const portfolio = await requestPortfolioParts(launchData, state.ptp.employeePK, parts);
      // The home tab may have loaded them after something was done.
      if (parts.totals && !load.isOvertaken()) {
        // No await stands between the check, this claim and the two dispatches, so no other load
        // can come in between. The segments are set first, so they are already there when the
        // totals count as answered.
        load.overtakeOthers();
        dispatch(setPortfolioSegments(portfolio, state.ptp.isCompanyPrivate));
        dispatch(portfolioTotalsRequest.responseAction(portfolio));
      }
      if (parts.retailAccounts) {
        // An answer without accounts is stored as an empty list, which counts as loaded.
        dispatch(retailAccountsRequest.responseAction(portfolio.retailAccounts ?? []));
      }
    } catch (failure) {
      log('The portfolio cannot be loaded', failure);
      fail();
    }
  };

export const getPortfolioTotals = () => loadPortfolioParts({ totals: true, retailAccounts: false });

export const getRetailAccounts = () => loadPortfolioParts({ totals: false, retailAccounts: true });

export const getPortfolioTotalsAndRetailAccounts = () =>
  loadPortfolioParts({ totals: true, retailAccounts: true });

/** Loads what is missing of the two. */
export const getPortfolioTotalsAndRetailAccountsIfNeeded =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const state = getState();
    // When neither part needs a refresh, both flags are false and the load ends before any
    // request.
    await dispatch(
      loadPortfolioParts({
        totals: shouldRequestReducerRefresh(state.portfolioTotals),
        retailAccounts: shouldRequestReducerRefresh(selectRetailAccountsRequest(state)),
      }),
    );
  };

export const getRetailAccountsIfNeeded = () =>
  loadIfNeeded(selectRetailAccountsRequest, getRetailAccounts);
