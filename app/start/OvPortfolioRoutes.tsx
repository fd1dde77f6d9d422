import {
  SCREEN_PORTFOLIO_SUMMARY,
  SCREEN_PORTFOLIO_SUMMARY_SUB,
  SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST,
  SCREEN_PORTFOLIO_GRANT_DETAIL,
  SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY,
  SCREEN_PORTFOLIO_GRANT_DETAIL_PAST_ACTIVITY,
  SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST,
  SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS,
  SCREEN_SAYE_CONTRACT,
  SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE,
  SCREEN_SAYE_CONTRACT_EVENTS,
  SCREEN_PORTFOLIO_OFFERING_DETAILS,
} from '../core/navigation/routeNames';
import {
  OvNativeStackNavigator,
  type RouteDefinition,
} from '../core/navigation/OvNativeStackNavigator';
import { strings } from '../core/i18n/strings';
import { PortfolioGrantDetailFutureActivityScreen } from '../portfolio/grants/PortfolioGrantDetailFutureActivityScreen';
import { PortfolioGrantDetailPastActivityScreen } from '../portfolio/grants/PortfolioGrantDetailPastActivityScreen';
import { PortfolioGrantDetailScreen } from '../portfolio/grants/PortfolioGrantDetailScreen';
import { PortfolioGrantExpiredListScreen } from '../portfolio/grants/PortfolioGrantExpiredListScreen';
import { PortfolioOfferingScreen } from '../portfolio/savings-plans/PortfolioOfferingScreen';
import { PortfolioStockCertificateCancelledListScreen } from '../portfolio/certificates/PortfolioStockCertificateCancelledListScreen';
import { PortfolioRetailAccountDetailsScreen } from '../portfolio/retail/PortfolioRetailAccountDetailsScreen';
import { PortfolioSummaryScreen } from '../portfolio/PortfolioSummaryScreen';
import { SayeContractEmployeeFileScreen } from '../portfolio/saye/SayeContractEmployeeFileScreen';
import { SayeContractEventsScreen } from '../portfolio/saye/SayeContractEventsScreen';
import { SayeContractScreen } from '../portfolio/saye/SayeContractScreen';
import { getHeaderWithTitle, getHeaderWithTitleOrOverride } from '../ui/navigation/headers';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { detailRoutes } from './detailRoutes';

const routes: readonly RouteDefinition[] = [
  {
    routeName: SCREEN_PORTFOLIO_SUMMARY,
    screen: PortfolioSummaryScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolioScreen_portfolio),
  },
  {
    routeName: SCREEN_PORTFOLIO_SUMMARY_SUB,
    screen: PortfolioSummaryScreen,
    navigationOptions: ({ route }) =>
      getHeaderWithTitleOrOverride(route, strings.portfolioScreen_portfolio),
  },
  {
    routeName: SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST,
    screen: PortfolioGrantExpiredListScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_grant_expiredGrantList),
  },
  {
    routeName: SCREEN_PORTFOLIO_GRANT_DETAIL,
    screen: PortfolioGrantDetailScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_grant_detailHeading),
  },
  {
    routeName: SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY,
    screen: PortfolioGrantDetailFutureActivityScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_grant_futureActivity),
  },
  {
    routeName: SCREEN_PORTFOLIO_GRANT_DETAIL_PAST_ACTIVITY,
    screen: PortfolioGrantDetailPastActivityScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_grant_pastActivity),
  },
  {
    routeName: SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST,
    screen: PortfolioStockCertificateCancelledListScreen,
    navigationOptions: () =>
      getHeaderWithTitle(strings.portfolio_stockCertificate_cancelledHeading),
  },
  {
    routeName: SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS,
    screen: PortfolioRetailAccountDetailsScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT,
    screen: SayeContractScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE,
    screen: SayeContractEmployeeFileScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_EVENTS,
    screen: SayeContractEventsScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_PORTFOLIO_OFFERING_DETAILS,
    screen: PortfolioOfferingScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  ...detailRoutes,
];

export const OvPortfolioRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_PORTFOLIO_SUMMARY}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
