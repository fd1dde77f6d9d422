/*
 * Lays out the portfolio's stack, from the summary down to grants, certificates, retail accounts,
 * savings contracts and offerings. Each route ties a name to a screen and to the source of its
 * title, which is either a fixed string key or the caller. The list ends with `detailRoutes`,
 * which are kept in a module of their own. The component at the end hands the whole list to the
 * navigator and opens the summary first.
 */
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
import { OvNativeStackNavigator } from '../ui/navigation/OvNativeStackNavigator';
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
import { route, titledByCaller } from '../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { detailRoutes } from './detailRoutes';

/**
 * The summary screen is entered under two names: as the root with a fixed title, and as
 * `SCREEN_PORTFOLIO_SUMMARY_SUB` with one from `titledByCaller`. Two names let a part of the
 * portfolio lie on top of the whole, each with its own header. Titles are passed as string keys,
 * not as text, so no wording is fixed while this list is built. Names have to be unique in a
 * navigator, so a route added here must not repeat one from `detailRoutes`.
 */
export const routes = [
  route(SCREEN_PORTFOLIO_SUMMARY, () => PortfolioSummaryScreen, 'portfolioScreen_portfolio'),
  route(
    SCREEN_PORTFOLIO_SUMMARY_SUB,
    () => PortfolioSummaryScreen,
    titledByCaller('portfolioScreen_portfolio'),
  ),
  route(
    SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST,
    () => PortfolioGrantExpiredListScreen,
    'portfolio_grant_expiredGrantList',
  ),
  route(
    SCREEN_PORTFOLIO_GRANT_DETAIL,
    () => PortfolioGrantDetailScreen,
    'portfolio_grant_detailHeading',
  ),
  route(
    SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY,
    () => PortfolioGrantDetailFutureActivityScreen,
    'portfolio_grant_futureActivity',
  ),
  route(
    SCREEN_PORTFOLIO_GRANT_DETAIL_PAST_ACTIVITY,
    () => PortfolioGrantDetailPastActivityScreen,
    'portfolio_grant_pastActivity',
  ),
  route(
    SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST,
    () => PortfolioStockCertificateCancelledListScreen,
    'portfolio_stockCertificate_cancelledHeading',
  ),
  route(
    SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS,
    () => PortfolioRetailAccountDetailsScreen,
    titledByCaller(),
  ),
  route(SCREEN_SAYE_CONTRACT, () => SayeContractScreen, titledByCaller()),
  route(SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE, () => SayeContractEmployeeFileScreen, titledByCaller()),
  route(SCREEN_SAYE_CONTRACT_EVENTS, () => SayeContractEventsScreen, titledByCaller()),
  route(SCREEN_PORTFOLIO_OFFERING_DETAILS, () => PortfolioOfferingScreen, titledByCaller()),
  ...detailRoutes,
];

/**
 * `initialRouteName` has to be a name in `routes`. It is stated outright, so the order of the list
 * does not decide which screen opens first.
 */
export const OvPortfolioRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_PORTFOLIO_SUMMARY}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
