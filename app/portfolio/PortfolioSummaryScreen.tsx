/*
 * Loads the portfolio and decides between the loading page, the error page and the loaded content.
 * One component serves two routes: the tab itself, which has no chosen holding, and the page of
 * one holding, which gets it through the route. Two effects start the loading, one for the
 * portfolio and one for the totals, and the results come back through the selectors. All hooks
 * have to stay above the early returns, since React needs them in the same order at each render.
 */
import { useEffect, useRef, useState } from 'react';

import type { ScreenProps } from '../core/navigation/navigation';
import type {
  SCREEN_PORTFOLIO_SUMMARY,
  SCREEN_PORTFOLIO_SUMMARY_SUB,
} from '../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import {
  isRequestReducerLoadingWithoutErrors,
  isRequestReducerRefreshing,
  shouldRequestReducerRefresh,
} from '../core/store/requestReducer';
import { isRpcDataLoadingWithoutErrors } from '../core/store/rpcData';
import { selectSavingsPlans, selectSavingsPlansRequest } from '../enrolment/savingsPlansSlice';
import { ErrorStateView } from '../ui/pages/ErrorStateView';
import { OvSimpleLoadingScreen } from '../ui/pages/OvSimpleLoadingScreen';
import { PageGuard } from '../ui/pages/PageGuard';
import { PageRefreshControl } from '../ui/pages/PageRefreshControl';
import type { DisplayType } from './displayType';
import { loadPortfolio } from './loadPortfolio';
import { selectDisplayCurrency, selectPortfolioSummary } from './portfolioSlice';
import { PortfolioSummaryLoadedScreen } from './PortfolioSummaryLoadedScreen';
import { getPortfolioTotalsAndRetailAccountsIfNeeded } from './portfolioTotalsActions';
import type { ChosenChunk } from './portfolioView';
import {
  selectRetailAccounts,
  selectRetailAccountsRequest,
  selectZBRetailAccountsRequest,
} from './retail/retailAccountsSlice';

/**
 * Adds this screen's two routes to the shared map of route props. The tab takes none; the page of
 * one holding has to be given the holding.
 */
declare module '../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PORTFOLIO_SUMMARY]: never;
    [SCREEN_PORTFOLIO_SUMMARY_SUB]: ChosenChunk & {
      /** The overview beneath has loaded everything. */
      readonly skipInitialLoad?: boolean;
    };
  }
}

/** The portfolio tab's first screen; also the screen of one holding that was chosen on it. */
export const PortfolioSummaryScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_SUMMARY | typeof SCREEN_PORTFOLIO_SUMMARY_SUB>) => {
  // Undefined on the tab, which is how the content below knows that no holding was chosen.
  const chosenChunk = route.params?.props;
  const dispatch = useAppDispatch();
  const { employeePK, isCompanyPrivate = false } = useAppSelector(state => state.ptp);
  const displayCurrency = useAppSelector(selectDisplayCurrency);
  const summary = useAppSelector(selectPortfolioSummary);
  const totals = useAppSelector(state => state.portfolioTotals);
  const savingsPlans = useAppSelector(selectSavingsPlans);
  const savingsPlansRequest = useAppSelector(selectSavingsPlansRequest);
  const retailAccounts = useAppSelector(selectRetailAccounts);
  const retailAccountsRequest = useAppSelector(selectRetailAccountsRequest);
  const zbRetailAccounts = useAppSelector(selectZBRetailAccountsRequest);

  const [chosenDisplayType, chooseDisplayType] = useState<DisplayType>();

  // A ref, since changing it must not cause another render. It holds back just the first run of
  // the effect below.
  const skipsNextLoad = useRef(!!chosenChunk?.skipInitialLoad);
  // `displayCurrency` is not used inside but is listed so that a change of currency loads again.
  // When opened with `skipInitialLoad`, the first run does nothing except clear the ref; a later
  // change of currency or account then loads as usual.
  useEffect(() => {
    // While another account is being chosen there is none.
    if (employeePK && !skipsNextLoad.current) {
      dispatch(loadPortfolio());
    }
    skipsNextLoad.current = false;
  }, [dispatch, displayCurrency, employeePK]);

  // The home tab shares the totals, and drops them after a transaction.
  const areTotalsMissing = shouldRequestReducerRefresh(totals) && !totals.error;
  // Runs again whenever the totals go missing while the screen is mounted, not only at the start.
  // Totals that failed do not count as missing, otherwise each failure would at once lead to the
  // next request.
  useEffect(() => {
    if (employeePK && areTotalsMissing) {
      void dispatch(getPortfolioTotalsAndRetailAccountsIfNeeded());
    }
  }, [areTotalsMissing, dispatch, employeePK]);

  // A missing summary also counts as loading: the effects run only after the first render, so at
  // that point nothing may have been requested yet.
  if (
    !summary ||
    isRpcDataLoadingWithoutErrors(summary) ||
    isRequestReducerLoadingWithoutErrors(totals)
  ) {
    return <OvSimpleLoadingScreen />;
  }

  // Built once and handed to whichever page is shown below. Pulling it passes `true` to
  // `loadPortfolio`, unlike the load at the start, and it keeps spinning while any one of the four
  // sources still refreshes.
  const refreshControl = (
    <PageRefreshControl
      onRefresh={() => dispatch(loadPortfolio(true))}
      refreshing={
        summary.isRefreshing ||
        [totals, savingsPlansRequest, retailAccountsRequest].some(isRequestReducerRefreshing)
      }
    />
  );
  // The whole page gives way to an error only if summary and totals both failed and the third
  // source has nothing to offer either. If the summary failed but the totals arrived, the content
  // below is still drawn and makes its own decision.
  if (summary.isError && totals.error && (zbRetailAccounts.error || !zbRetailAccounts.data)) {
    return <ErrorStateView refreshControl={refreshControl} />;
  }
  return (
    <PageGuard refreshControl={refreshControl}>
      <PortfolioSummaryLoadedScreen
        chooseDisplayType={chooseDisplayType}
        chosenChunk={chosenChunk}
        chosenDisplayType={chosenDisplayType}
        isCompanyPrivate={isCompanyPrivate}
        portfolioSummaryData={summary}
        refreshControl={refreshControl}
        retailAccounts={retailAccounts}
        savingsPlans={savingsPlans}
      />
    </PageGuard>
  );
};
