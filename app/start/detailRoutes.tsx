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
import { getTransactionDetailsHeader } from '../transactions/history/details/transactionHeader';
import { TxHistoryBsotElectionScreen } from '../transactions/history/details/TxHistoryBsotElectionScreen';
import { TxHistoryDetailDeliveryInstructionsScreen } from '../transactions/history/details/TxHistoryDetailDeliveryInstructionsScreen';
import { TxHistoryDetailDirectionFormScreen } from '../transactions/history/details/TxHistoryDetailDirectionFormScreen';
import { TxHistoryDetailDisclaimerScreen } from '../transactions/history/details/TxHistoryDetailDisclaimerScreen';
import { TxHistoryDetailOfferingReleaseScreen } from '../transactions/history/details/TxHistoryDetailOfferingReleaseScreen';
import { TxHistoryDetailOrderScreen } from '../transactions/history/details/TxHistoryDetailOrderScreen';
import { TxHistoryDetailSotDisqualifyingDispositionListScreen } from '../transactions/history/details/TxHistoryDetailSotDisqualifyingDispositionListScreen';
import { TxHistoryDetailSotGrantListScreen } from '../transactions/history/details/TxHistoryDetailSotGrantListScreen';
import { TxHistoryDetailSotScreen } from '../transactions/history/details/TxHistoryDetailSotScreen';
import { TxHistoryWithdrawalScreen } from '../transactions/history/details/TxHistoryWithdrawalScreen';
import { SayeContractApplicationScreen } from '../transactions/saye/SayeContractApplicationScreen';
import { route, titledByCaller } from '../ui/navigation/route';

/**
 * What the events of the portfolio and the list of transactions both lead to: a transaction in
 * detail, with what belongs to it. Each tab holds them, so that the way back stays in the tab.
 */
export const detailRoutes = [
  route(
    SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
    () => TxHistoryBsotElectionScreen,
    getTransactionDetailsHeader,
  ),
  route(SCREEN_TX_HISTORY_DETAIL_SOT, () => TxHistoryDetailSotScreen, getTransactionDetailsHeader),
  route(
    SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST,
    () => TxHistoryDetailSotGrantListScreen,
    'txScreen_grants',
  ),
  route(
    SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST,
    () => TxHistoryDetailSotDisqualifyingDispositionListScreen,
    'txScreen_disqualifyingDispositions',
  ),
  route(
    SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
    () => TxHistoryWithdrawalScreen,
    getTransactionDetailsHeader,
  ),
  route(
    SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
    () => TxHistoryDetailOfferingReleaseScreen,
    getTransactionDetailsHeader,
  ),
  route(
    SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS,
    () => TxHistoryDetailDeliveryInstructionsScreen,
    'txScreen_delivery',
  ),
  route(SCREEN_TX_HISTORY_DETAIL_ORDER, () => TxHistoryDetailOrderScreen, 'txScreen_order'),
  route(
    SCREEN_TX_HISTORY_DETAIL_DISCLAIMER,
    () => TxHistoryDetailDisclaimerScreen,
    'txScreen_disclaimer',
  ),
  route(
    SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM,
    () => TxHistoryDetailDirectionFormScreen,
    'txScreen_directionForm',
  ),
  route(
    SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL,
    () => PortfolioStockCertificateDetailScreen,
    'portfolio_stockCertificate_detailHeading',
  ),
  route(
    SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND,
    () => PortfolioStockCertificateLegendScreen,
    'portfolio_stockCertificate_stockLegend',
  ),
  route(SCREEN_SAYE_CONTRACT_APPLICATION, () => SayeContractApplicationScreen, titledByCaller()),
];
