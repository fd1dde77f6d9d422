import type { RouteDefinition } from '../core/navigation/OvNativeStackNavigator';
import {
  SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL,
  SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND,
  SCREEN_SAYE_CONTRACT_APPLICATION,
  SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
  SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS,
  SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM,
  SCREEN_TX_HISTORY_DETAIL_DISCLAIMER,
  SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  SCREEN_TX_HISTORY_DETAIL_ORDER,
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST,
  SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST,
  SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
} from '../core/navigation/routeNames';
import { strings } from '../core/i18n/strings';
import { PortfolioStockCertificateDetailScreen } from '../portfolio/certificates/PortfolioStockCertificateDetailScreen';
import { PortfolioStockCertificateLegendScreen } from '../portfolio/certificates/PortfolioStockCertificateLegendScreen';
import { SayeContractApplicationScreen } from '../portfolio/saye/SayeContractApplicationScreen';
import {
  getHeaderWithTitle,
  getHeaderWithTitleOrOverride,
  getTransactionDetailsHeader,
} from '../ui/navigation/headers';
import { EmptyScreen } from './EmptyScreen';

/**
 * What the events of the portfolio and the list of transactions both lead to: a transaction in
 * detail, with what belongs to it. Each tab holds them, so that the way back stays in the tab.
 */
export const detailRoutes: readonly RouteDefinition[] = [
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_SOT,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_grants),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_disqualifyingDispositions),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_delivery),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_ORDER,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_order),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_DISCLAIMER,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_disclaimer),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_directionForm),
  },
  {
    routeName: SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL,
    screen: PortfolioStockCertificateDetailScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_stockCertificate_detailHeading),
  },
  {
    routeName: SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND,
    screen: PortfolioStockCertificateLegendScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolio_stockCertificate_stockLegend),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_APPLICATION,
    screen: SayeContractApplicationScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
];
