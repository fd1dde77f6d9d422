/*
 * Lists certificate summaries and opens the detail screen of the one that is pressed. The caller
 * may add a header, a footer and a refresh control, which pass straight through to the list, while
 * data, keys and rows are settled here. Rows navigate with allowNavToSot set to true, because the
 * user comes from a list and not from the share transaction.
 */
import { StyleSheet, type FlatListProps } from 'react-native';

import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL } from '../../core/navigation/routeNames';
import { FlatListWithSeparator } from '../../ui/rows/FlatListWithSeparator';
import { CommonStyles } from '../../ui/theme/styles';
import { PortfolioStockCertificateListItemCell } from './PortfolioStockCertificateListItemCell';
import type { StockCertificateSummary } from './stockCertificateRecords';

const styles = StyleSheet.create({ content: { paddingBottom: 36 } });

/**
 * Pick admits three props of the list and no others. They are spread before the props set here, so
 * the latter win should a name ever occur twice.
 */
type PortfolioStockCertificateListProps = Pick<
  FlatListProps<StockCertificateSummary>,
  'ListHeaderComponent' | 'ListFooterComponent' | 'refreshControl'
> & {
  /**
   * Each stockCertificatePK must occur once, as it is the row's key in the list.
   */
  readonly certificates: readonly StockCertificateSummary[];
};

/** Certificates that open their details, between what else a view shows. */
export const PortfolioStockCertificateList = ({
  certificates,
  ...listProps
}: PortfolioStockCertificateListProps) => (
  <FlatListWithSeparator
    {...listProps}
    contentContainerStyle={styles.content}
    data={certificates}
    keyExtractor={certificate => certificate.stockCertificatePK}
    renderItem={({ item: certificate, separators }) => (
      <PortfolioStockCertificateListItemCell
        onHighlight={separators.highlight}
        onSelect={() =>
          pushScreen(SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL, {
            stockCertificatePK: certificate.stockCertificatePK,
            allowNavToSot: true,
          })
        }
        onUnhighlight={separators.unhighlight}
        stockCertificateSummary={certificate}
      />
    )}
    style={CommonStyles.outsideContainer}
  />
);
