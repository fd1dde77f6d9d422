import { useCallback, useLayoutEffect } from 'react';

import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { RecordPage } from '../../ui/pages/RecordPage';
import type { RetailAccount } from '../portfolioQueries';
import { PortfolioRetailAccountDetailsLoadedScreen } from './PortfolioRetailAccountDetailsLoadedScreen';
import { getRetailAccountEvents } from './retailAccountsActions';
import { selectRetailAccountEvents, selectRetailAccounts } from './retailAccountsSlice';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS]: { readonly retailAccount: RetailAccount };
  }
}

/** An account at the Zalbrook firm: its value, its shares and what happened in it. */
export const PortfolioRetailAccountDetailsScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS>) => {
  const { retailAccount: openedAccount } = getPassedNavigationProps(route);
  const { accountNumber } = openedAccount;
  const dispatch = useAppDispatch();
  // Its value is loaded again with the portfolio, also in another display currency.
  const retailAccount =
    useAppSelector(selectRetailAccounts).find(account => account.accountNumber === accountNumber) ??
    openedAccount;
  const record = useAppSelector(selectRetailAccountEvents);

  const load = useCallback(() => {
    void dispatch(getRetailAccountEvents(accountNumber));
  }, [accountNumber, dispatch]);
  // Before the screen is drawn, or the events of the account shown before would appear for a moment.
  useLayoutEffect(load, [load]);

  return (
    <RecordPage onRefresh={load} record={record}>
      {(events, refreshControl) => (
        <PortfolioRetailAccountDetailsLoadedScreen
          events={events}
          refreshControl={refreshControl}
          retailAccount={retailAccount}
        />
      )}
    </RecordPage>
  );
};
