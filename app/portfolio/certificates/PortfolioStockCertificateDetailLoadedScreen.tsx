/*
 * Shows a single stock certificate from top to bottom: number, amounts, details, cancellation,
 * issue and legends. The row builders turn the record into labelled rows, while this component
 * decides which sections appear and which rows lead on. From here one can reach the share
 * transaction behind the certificate and the text of each legend.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND,
  SCREEN_TX_HISTORY_DETAIL_SOT,
} from '../../core/navigation/routeNames';
import type { ShareTransactionRouteProps } from '../../transactions/history/historyRoutes';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../ui/rows/OvKeyValueRow';
import { OvKeyValueSpacerRow } from '../../ui/rows/OvKeyValueSpacerRow';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import { bandStyle } from '../components/bandStyle';
import { LabelledValueRows } from '../components/LabelledValueRows';
import { PortfolioSecuritiesHeaderValuesComponent } from './PortfolioSecuritiesHeaderValuesComponent';
import type { StockCertificateDetail } from './stockCertificateRecords';
import {
  cancellationRows,
  certificateRows,
  issueReasonText,
  issueRows,
} from './stockCertificateRows';

const styles = StyleSheet.create({
  number: ovText(FontMetrics.largeFontSize, Colors.bodyTextVeryDark),
  warning: { color: Colors.bodyTextWarning },
});

type PortfolioStockCertificateDetailLoadedScreenProps = {
  readonly stockCertificateDetail: StockCertificateDetail;
  /**
   * False where the page was itself opened from the share transaction, so that the two pages don't
   * keep opening each other.
   */
  readonly allowNavToSot: boolean;
};

export const PortfolioStockCertificateDetailLoadedScreen = ({
  stockCertificateDetail: detail,
  allowNavToSot,
}: PortfolioStockCertificateDetailLoadedScreenProps) => {
  // Missing legends become an empty array, which drops both the heading and the rows.
  const { summary, isotGroupPK, bsotPK, legends = [] } = detail;
  // Kept in a variable because it is used twice: for the rows and for the spacer after them, which
  // would otherwise leave a gap when there are none.
  const cancellation = cancellationRows(summary);
  // Either key may be undefined; the row that uses this object is drawn as a link only when at
  // least one is set. `allowNavToStockCertificate: false` is the counterpart of `allowNavToSot`
  // and stops the way back to this certificate.
  const shareTransaction: ShareTransactionRouteProps = {
    isotGroupPK,
    bsotPK,
    allowNavToStockCertificate: false,
    txListItem: null,
  };
  // Shared by both forms of the row, so label and text are the same whether or not it can be
  // pressed.
  const issueReason = {
    leftText: strings.portfolio_stockCertificate_issueReasonCode,
    rightText: issueReasonText(detail),
  };

  // A cancelled certificate has its number in the warning colour and loses its current value, but
  // keeps its cost. The legend heading follows the count: one legend takes the singular, two or
  // more the plural.
  return (
    <>
      <View style={bandStyle}>
        <Text
          accessibilityRole="header"
          style={[styles.number, summary.cancelled && styles.warning]}
        >
          {summary.certificateNumber}
        </Text>
      </View>
      <PortfolioSecuritiesHeaderValuesComponent
        costBasis={summary.amountInvested}
        costBasisLabel={strings.portfolio_stockCertificate_costBasis}
        currentValue={summary.currentValue}
        currentValueLabel={strings.portfolio_stockCertificate_currentValue}
        currentValueVisible={!summary.cancelled}
        valuationsVisible={detail.valuationsVisible}
      />
      <OvKeyValueHeaderRow headerText={strings.portfolio_stockCertificate_certificateDetails} />
      <LabelledValueRows rows={certificateRows(detail)} />
      <OvKeyValueSpacerRow />
      <LabelledValueRows rows={cancellation} textStyle={styles.warning} />
      {cancellation.length > 0 && <OvKeyValueSpacerRow />}
      {allowNavToSot && (isotGroupPK || bsotPK) ? (
        <OvDisclosureRow
          {...issueReason}
          onPress={() => pushScreen(SCREEN_TX_HISTORY_DETAIL_SOT, shareTransaction)}
        />
      ) : (
        <OvKeyValueRow {...issueReason} />
      )}
      <LabelledValueRows rows={issueRows(detail)} />
      {legends.length > 0 && (
        <OvKeyValueHeaderRow
          headerText={
            legends.length === 1
              ? strings.portfolio_stockCertificate_stockLegend
              : strings.portfolio_stockCertificate_stockLegends
          }
        />
      )}
      {legends.map((legend, index) => (
        <OvDisclosureRow
          // Two legends may bear the same title.
          key={index}
          leftText={legend.displayName}
          onPress={() => pushScreen(SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND, { legend })}
        />
      ))}
    </>
  );
};
