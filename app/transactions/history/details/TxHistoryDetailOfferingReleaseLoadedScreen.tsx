/*
 * Lays out a loaded offering release: head, chart, released shares, fees, delivery and finally
 * links to the sale order. The release is split into its summary, tax summary and first order;
 * functions from `offeringReleaseRows` turn these into rows, and the local section draws them in
 * one bordered block under a heading. There is no state here, so a refresh simply renders the page
 * again with a new release.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { KeyValueStyles } from '../../../ui/rows/KeyValueStyles';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { OvKeyValueSpacerRow } from '../../../ui/rows/OvKeyValueSpacerRow';
import type { RefreshControlElement } from '../../../ui/pages/PageRefreshControl';
import { CommonStyles } from '../../../ui/theme/styles';
import { ovTypography } from '../../../ui/theme/typography';
import { BreakdownHeading } from '../../breakdown/BreakdownHeading';
import { TxSummaryComponent } from '../../breakdown/TxSummaryComponent';
import { formatOrder } from '../../orders/orderAttributes';
import type { TxListItem } from '../list-item/txListItem';
import { orderLinks } from './detailLinks';
import { DetailRows } from './DetailRows';
import { DetailScrollView } from './DetailScrollView';
import type { OfferingRelease } from './offeringReleaseRecords';
import {
  releaseChart,
  releasedSharesRows,
  releaseDeliveryRows,
  releaseFeeRows,
  releaseOrder,
  type ReleaseRow,
} from './offeringReleaseRows';
import { TxDetailHead } from './TxDetailHead';
import { TxHistoryDetailOfferingReleaseRow } from './TxHistoryDetailOfferingReleaseRow';

const styles = StyleSheet.create({ disclaimer: { ...ovTypography('Tiny'), padding: 12 } });

type SectionProps = {
  readonly heading: string;
  readonly rows: readonly ReleaseRow[];
  /**
   * Drawn inside the bordered block, below the last row.
   */
  readonly children?: ReactNode;
};

/**
 * Without rows the whole section goes, heading and children included. The transaction disclaimer,
 * a child of the fee section, is thus seen only along with fee rows.
 */
const Section = ({ heading, rows, children }: SectionProps) =>
  rows.length > 0 && (
    <>
      <BreakdownHeading text={heading} />
      <View style={[CommonStyles.contentContainer, KeyValueStyles.bordered]}>
        {rows.map((row, index) => (
          <TxHistoryDetailOfferingReleaseRow key={index} {...row} />
        ))}
        {children}
      </View>
    </>
  );

type TxHistoryDetailOfferingReleaseLoadedScreenProps = {
  /**
   * When null, the head is left out, as it expects undefined for a missing item, and the released
   * shares rows are built from an empty object and the tax summary alone.
   */
  readonly txListItem: TxListItem | null;
  readonly offeringRelease: OfferingRelease;
  readonly refreshControl: RefreshControlElement;
};

export const TxHistoryDetailOfferingReleaseLoadedScreen = ({
  txListItem,
  offeringRelease,
  refreshControl,
}: TxHistoryDetailOfferingReleaseLoadedScreenProps) => {
  // Undefined parts become empty objects, so the row builders can read their fields without
  // further tests. Only the first order is used: from a list of two the second is ignored, and an
  // empty or undefined list leaves `orderInfo` undefined.
  const {
    offeringReleaseSummary: summary = {},
    offeringReleaseTaxSummary: taxSummary = {},
    offeringReleaseOrderInfos: [orderInfo] = [],
  } = offeringRelease;
  // Stays undefined when there is no order info, and then neither the spacer nor the order links
  // are drawn.
  const order = orderInfo && releaseOrder(orderInfo);

  // The order links get the formatted quantity plus the reference number and settlement date.
  // Those two are read from `orderInfo` and not from the converted `order`; the `order` test
  // covers both, because there is no order without its info.
  return (
    <DetailScrollView refreshControl={refreshControl}>
      <TxDetailHead
        listItem={txListItem ?? undefined}
        methodDescription={summary.releaseMethodDescription}
      />
      <ListRowSeparator />
      <TxSummaryComponent
        showFillAmounts
        showSummarySold={false}
        summary={releaseChart(offeringRelease)}
      />
      <Section
        heading={strings.txHistoryDetail_summaryHeading}
        rows={releasedSharesRows(taxSummary, txListItem ?? {})}
      />
      <Section
        heading={strings.txHistoryDetail_saleBreakdownHeading}
        rows={releaseFeeRows(taxSummary)}
      >
        {summary.transactionDisclaimer ? (
          <>
            <ListRowSeparator />
            <Text style={styles.disclaimer}>{summary.transactionDisclaimer}</Text>
          </>
        ) : null}
      </Section>
      <Section
        heading={strings.txHistoryDetail_sharesDeliveryHeading}
        rows={releaseDeliveryRows(summary)}
      />
      {order && (
        <>
          <OvKeyValueSpacerRow />
          <DetailRows
            rows={orderLinks(order, formatOrder(order.orderQuantity, false, undefined), {
              orderReferenceNumber: orderInfo.orderReferenceNumber,
              settlementDate: orderInfo.settlementDate,
            })}
          />
        </>
      )}
    </DetailScrollView>
  );
};
