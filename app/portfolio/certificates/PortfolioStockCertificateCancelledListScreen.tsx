/*
 * Lists the cancelled certificates of a portfolio chunk that the opening screen passes along. It
 * makes no request and offers no refresh, so it shows the chunk as it was when the row was
 * pressed.
 */
import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST } from '../../core/navigation/routeNames';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import type { PortfolioSummary, SecuritiesChunk } from '../portfolioRecords';
import { PortfolioStockCertificateList } from './PortfolioStockCertificateList';

/**
 * Declares what must be passed when this screen is pushed, so that `pushScreen` and
 * `getPassedNavigationProps` agree on it.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST]: {
      readonly portfolioSummary: PortfolioSummary;
      readonly portfolioChunk: SecuritiesChunk;
    };
  }
}

export const PortfolioStockCertificateCancelledListScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST>) => {
  // `securities` may be missing; the list is then empty under its heading.
  const { securities } = getPassedNavigationProps(route).portfolioChunk;

  return (
    <PortfolioStockCertificateList
      certificates={securities?.cancelledCertificateSummaries ?? []}
      ListHeaderComponent={
        <OvKeyValueHeaderRow headerText={strings.portfolio_stockCertificate_cancelledHeading} />
      }
    />
  );
};
