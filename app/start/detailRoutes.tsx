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
import { PortfolioStockCertificateDetailScreen } from '../portfolio/certificates/PortfolioStockCertificateDetailScreen';
import { PortfolioStockCertificateLegendScreen } from '../portfolio/certificates/PortfolioStockCertificateLegendScreen';
import { SayeContractApplicationScreen } from '../portfolio/saye/SayeContractApplicationScreen';
import { getTransactionDetailsHeader } from '../ui/navigation/headers';
import { route, titledByCaller } from '../ui/navigation/route';
import { EmptyScreen } from './EmptyScreen';

/**
 * What the events of the portfolio and the list of transactions both lead to: a transaction in
 * detail, with what belongs to it. Each tab holds them, so that the way back stays in the tab.
 */
export const detailRoutes: readonly RouteDefinition[] = [
  route(SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION, EmptyScreen, getTransactionDetailsHeader),
  route(SCREEN_TX_HISTORY_DETAIL_SOT, EmptyScreen, getTransactionDetailsHeader),
  route(SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST, EmptyScreen, 'txScreen_grants'),
  route(
    SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST,
    EmptyScreen,
    'txScreen_disqualifyingDispositions',
  ),
  route(SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL, EmptyScreen, getTransactionDetailsHeader),
  route(SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE, EmptyScreen, getTransactionDetailsHeader),
  route(SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS, EmptyScreen, 'txScreen_delivery'),
  route(SCREEN_TX_HISTORY_DETAIL_ORDER, EmptyScreen, 'txScreen_order'),
  route(SCREEN_TX_HISTORY_DETAIL_DISCLAIMER, EmptyScreen, 'txScreen_disclaimer'),
  route(SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM, EmptyScreen, 'txScreen_directionForm'),
  route(
    SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL,
    PortfolioStockCertificateDetailScreen,
    'portfolio_stockCertificate_detailHeading',
  ),
  route(
    SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND,
    PortfolioStockCertificateLegendScreen,
    'portfolio_stockCertificate_stockLegend',
  ),
  route(SCREEN_SAYE_CONTRACT_APPLICATION, SayeContractApplicationScreen, titledByCaller()),
];
