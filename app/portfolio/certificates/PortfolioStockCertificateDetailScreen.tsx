/*
 * Shows one stock certificate, chosen by the key that the route carries. The key selects the
 * record from the store and also goes to RefreshableRecord, along with the call that loads it.
 * RefreshableRecord's child function receives the record and a refresh control: the record goes on
 * to the loaded screen, the control to the scroll view around it.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { rpcStockCertificateDetail } from '../portfolioActions';
import { selectStockCertificateDetail } from '../portfolioSlice';
import { PortfolioStockCertificateDetailLoadedScreen } from './PortfolioStockCertificateDetailLoadedScreen';
import { RefreshableRecord } from '../components/RefreshableRecord';

/**
 * Merges this screen's parameters into the shared RouteProps interface. The route name is needed
 * just as a type, here and under typeof, so its import leaves nothing at run time.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL]: {
      readonly stockCertificatePK: string;
      /** Not when the certificate was opened from the share transaction itself. */
      readonly allowNavToSot: boolean;
    };
  }
}

export const PortfolioStockCertificateDetailScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL>) => {
  const { stockCertificatePK, allowNavToSot } = getPassedNavigationProps(route);
  // Must use the same key as recordKey below, or the record shown and the one refreshed could be
  // different certificates.
  const record = useAppSelector(state => selectStockCertificateDetail(state, stockCertificatePK));

  return (
    <RefreshableRecord
      load={rpcStockCertificateDetail}
      record={record}
      recordKey={stockCertificatePK}
    >
      {(stockCertificateDetail, refreshControl) => (
        <OvOuterScrollView refreshControl={refreshControl}>
          <PortfolioStockCertificateDetailLoadedScreen
            allowNavToSot={allowNavToSot}
            stockCertificateDetail={stockCertificateDetail}
          />
        </OvOuterScrollView>
      )}
    </RefreshableRecord>
  );
};
