/*
 * Shows a sale order in three blocks: the order itself, a summary of its fills, and the fills one
 * by one. The order comes complete through navigation, so nothing is loaded or refreshed here.
 * Functions from `orderRows` and `pastOrder` produce the texts, and this screen decides which
 * headings appear and how an exchange rate is attached to its fill.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { asLabel } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_ORDER } from '../../../core/navigation/routeNames';
import { formatJsonNumber } from '../../../core/values/formatNumbers';
import { KeyValueStyles } from '../../../ui/rows/KeyValueStyles';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../../ui/rows/OvKeyValueRow';
import { Colors } from '../../../ui/theme/colors';
import { ovTypography } from '../../../ui/theme/typography';
import { fillText, fillTime, type PastOrder } from '../../orders/pastOrder';
import { DetailRows } from './DetailRows';
import { DetailScrollView } from './DetailScrollView';
import { fillSummaryRows, orderRows } from './orderRows';

const styles = StyleSheet.create({
  exchangeRate: {
    backgroundColor: Colors.contentBackground,
    paddingBottom: 8,
    paddingHorizontal: 10,
  },
  exchangeRateText: { ...ovTypography('Tiny'), color: Colors.bodyTextLight, textAlign: 'right' },
});

/**
 * Merges this route's props into the shared interface, so that both pushing the screen and reading
 * its props are checked against one shape.
 */
declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TX_HISTORY_DETAIL_ORDER]: {
      readonly txHistoryDetailOrder: PastOrder;
      /**
       * May be undefined but can't be left out, so a caller has to decide about it;
       * `settlementDate` can simply be omitted.
       */
      readonly orderReferenceNumber: string | undefined;
      readonly settlementDate?: string;
    };
  }
}

/** The sale order of a transaction, with its fills. */
export const TxHistoryDetailOrderScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_ORDER>) => {
  const {
    txHistoryDetailOrder: order,
    orderReferenceNumber,
    settlementDate,
  } = getPassedNavigationProps(route);
  // Worked out before rendering because the list is needed twice: its length decides on the
  // heading, its content fills the rows.
  const summaryRows = fillSummaryRows(order);
  // An order without a list of fills is treated like one with an empty list: no heading and no
  // fill rows, while the order and summary blocks are unaffected.
  const fills = order.fillsIfNotTooMany ?? [];

  // A fill with an exchange rate takes up two pieces: its row, drawn borderless, and the rate
  // below, which carries the border instead, so that no line separates the two. A fill without a
  // rate keeps the row's usual border. The index can serve as key because this screen neither
  // reorders nor filters the fills.
  return (
    <DetailScrollView>
      <OvKeyValueHeaderRow headerText={strings.txHistoryDetailOrder_orderHeader} />
      <DetailRows rows={orderRows(order, orderReferenceNumber, settlementDate)} />
      {summaryRows.length > 0 && (
        <OvKeyValueHeaderRow headerText={strings.txHistoryDetailOrder_fillSummary} />
      )}
      <DetailRows rows={summaryRows} />
      {fills.length > 0 && <OvKeyValueHeaderRow headerText={strings.txHistoryDetailOrder_fills} />}
      {fills.map((fill, index) => (
        <Fragment key={index}>
          <OvKeyValueRow
            leftText={fillTime(order, fill)}
            rightText={fillText(fill)}
            rowExtraStyle={fill.exchangeRate ? KeyValueStyles.borderless : undefined}
          />
          {fill.exchangeRate ? (
            <View style={[styles.exchangeRate, KeyValueStyles.bordered]}>
              <Text style={styles.exchangeRateText}>
                {asLabel(strings.txHistoryDetailWithdrawal_fillExchangeRate) +
                  formatJsonNumber(fill.exchangeRate)}
              </Text>
            </View>
          ) : null}
        </Fragment>
      ))}
    </DetailScrollView>
  );
};
