/*
 * Shows the future events of a grant's activity. The props passed on navigation go unchanged to
 * the shared activity list, and "futureRows" tells that list which of the two row fields to read.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY } from '../../core/navigation/routeNames';
import {
  PortfolioGrantActivityList,
  type GrantActivityRouteProps,
} from './PortfolioGrantActivityList';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY]: GrantActivityRouteProps;
  }
}

export const PortfolioGrantDetailFutureActivityScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY>) => (
  <PortfolioGrantActivityList opened={getPassedNavigationProps(route)} rows="futureRows" />
);
