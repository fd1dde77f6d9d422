/*
 * Draws one certificate as a list row by mapping its summary onto the general
 * PortfolioListItemCell. The date leads, the certificate number takes the place of the name, and
 * the share count becomes the description.
 */
import { StyleSheet } from 'react-native';

import { formatJsonLocalDate } from '../../core/values/formatDates';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import {
  PortfolioListItemCell,
  type ListItemCellHandlers,
} from '../components/PortfolioListItemCell';
import type { StockCertificateSummary } from './stockCertificateRecords';
import { certificateSharesText } from './stockCertificateRows';

/**
 * A cancelled certificate keeps its place and its texts; the colour of its number is what marks it
 * in the row.
 */
const styles = StyleSheet.create({
  number: { color: Colors.bodyTextLight },
  cancelledNumber: { color: Colors.bodyTextWarning },
});

type PortfolioStockCertificateListItemCellProps = ListItemCellHandlers & {
  readonly stockCertificateSummary: StockCertificateSummary;
};

/**
 * Everything but the summary is collected in handlers and passed on untouched, so the list's
 * select and highlight callbacks reach the pressable row.
 */
export const PortfolioStockCertificateListItemCell = ({
  stockCertificateSummary: certificate,
  ...handlers
}: PortfolioStockCertificateListItemCellProps) => (
  <PortfolioListItemCell
    {...handlers}
    date={formatJsonLocalDate(certificate.stockCertificateDate)}
    description={certificateSharesText(certificate)}
    name={certificate.certificateNumber}
    nameStyle={certificate.cancelled ? styles.cancelledNumber : styles.number}
    testID={tID(`portfolioStockCertificateRow-${certificate.stockCertificatePK}`)}
  />
);
