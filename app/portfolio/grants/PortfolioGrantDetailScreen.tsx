/*
 * Shows one grant, starting from the summary passed on navigation. The summary's employeeGrantPK
 * selects the stored detail and is also the recordKey given to RefreshableRecord together with the
 * load action. Once there is a detail to show, the child function draws it in a scroll view that
 * carries the refresh control.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PORTFOLIO_GRANT_DETAIL } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import type { GrantSummary } from './grantRecords';
import { rpcGrantDetail } from '../portfolioActions';
import { PortfolioGrantDetailComponent } from './PortfolioGrantDetailComponent';
import { PortfolioGrantDetailHeaderComponent } from './PortfolioGrantDetailHeaderComponent';
import { selectGrantDetail } from '../portfolioSlice';
import { RefreshableRecord } from '../components/RefreshableRecord';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    /**
     * The whole summary is passed, not just its key, because the title is drawn from it and not
     * from the loaded detail.
     */
    [SCREEN_PORTFOLIO_GRANT_DETAIL]: { readonly grantSummary: GrantSummary };
  }
}

export const PortfolioGrantDetailScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_GRANT_DETAIL>) => {
  const { grantSummary } = getPassedNavigationProps(route);
  const { employeeGrantPK } = grantSummary;
  const record = useAppSelector(state => selectGrantDetail(state, employeeGrantPK));
  // One element for two places: above the loading state, and at the top of the scroll view, so the
  // title is the same in both.
  const header = <PortfolioGrantDetailHeaderComponent grantSummary={grantSummary} />;

  return (
    <RefreshableRecord
      load={rpcGrantDetail}
      loadingHeader={header}
      record={record}
      recordKey={employeeGrantPK}
    >
      {(grantDetail, refreshControl) => (
        <OvOuterScrollView refreshControl={refreshControl}>
          {header}
          <PortfolioGrantDetailComponent
            employeeGrantPK={employeeGrantPK}
            grantDetail={grantDetail}
          />
        </OvOuterScrollView>
      )}
    </RefreshableRecord>
  );
};
