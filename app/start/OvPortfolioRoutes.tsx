import {
  SCREEN_PORTFOLIO_SUMMARY,
  SCREEN_PORTFOLIO_SUMMARY_SUB,
  SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST,
  SCREEN_PORTFOLIO_GRANT_DETAIL,
  SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY,
  SCREEN_PORTFOLIO_GRANT_DETAIL_PAST_ACTIVITY,
  SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST,
  SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL,
  SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND,
  SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS,
  SCREEN_SAYE_CONTRACT,
  SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE,
  SCREEN_SAYE_CONTRACT_EVENTS,
  SCREEN_SAYE_CONTRACT_APPLICATION,
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_PORTFOLIO_OFFERING_DETAILS,
} from '../core/navigation/routeNames';
import {
  OvNativeStackNavigator,
  type RouteDefinition,
} from '../core/navigation/OvNativeStackNavigator';
import { strings } from '../core/i18n/strings';
import {
  getHeaderWithTitle,
  getHeaderWithTitleOrOverride,
  getTransactionDetailsHeader,
} from '../ui/navigation/headers';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { EmptyScreen } from './EmptyScreen';

const routes: readonly RouteDefinition[] = [
  {
    routeName: SCREEN_PORTFOLIO_SUMMARY,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolioScreen_portfolio),
  },
  {
    routeName: SCREEN_PORTFOLIO_SUMMARY_SUB,
    screen: EmptyScreen,
    navigationOptions: ({ route }) =>
      getHeaderWithTitleOrOverride(route, strings.portfolioScreen_portfolio),
  },
  {
    routeName: SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_grant_expiredGrantList),
  },
  {
    routeName: SCREEN_PORTFOLIO_GRANT_DETAIL,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_grant_detailHeading),
  },
  {
    routeName: SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_grant_futureActivity),
  },
  {
    routeName: SCREEN_PORTFOLIO_GRANT_DETAIL_PAST_ACTIVITY,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_grant_pastActivity),
  },
  {
    routeName: SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST,
    screen: EmptyScreen,
    navigationOptions: () =>
      getHeaderWithTitle(strings.portfolio_stockCertificate_cancelledHeading),
  },
  {
    routeName: SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_stockCertificate_detailHeading),
  },
  {
    routeName: SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_stockCertificate_stockLegend),
  },
  {
    routeName: SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_EVENTS,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_APPLICATION,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_SOT,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_PORTFOLIO_OFFERING_DETAILS,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
];

export const OvPortfolioRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_PORTFOLIO_SUMMARY}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
