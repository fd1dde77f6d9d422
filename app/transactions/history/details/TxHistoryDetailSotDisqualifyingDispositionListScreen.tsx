/*
 * Shows a block of labelled rows for each disqualifying disposition of an exercise or release. The
 * record comes in with the navigation props and nothing is loaded here, so the list is as old as
 * the record that was passed. dispositionRows turns one disposition into rows, and the screen puts
 * a spacer above each block.
 */
import { Fragment } from 'react';

import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST } from '../../../core/navigation/routeNames';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import {
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../../core/values/formatNumbers';
import { OvKeyValueSpacerRow } from '../../../ui/rows/OvKeyValueSpacerRow';
import type { DisqualifyingDisposition, TxHistoryDetailSot } from './detailRecords';
import { type DetailRow, DetailRows, filledRows } from './DetailRows';
import { DetailScrollView } from './DetailScrollView';

/**
 * Merges this route's props into the shared RouteProps interface, so that the route name fixes the
 * type of what is read from the route below.
 */
declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST]: {
      readonly txHistoryDetailSot: TxHistoryDetailSot;
    };
  }
}

/**
 * The price is formatted as an amount per share, not as the total of the sale.
 */
const dispositionRows = (disposition: DisqualifyingDisposition): readonly DetailRow[] =>
  filledRows(
    {
      label: strings.txHistoryDetailSotDisqualifyingDisposition_type,
      value: disposition.dispositionTypeDescription,
    },
    {
      label: strings.txHistoryDetailSotDisqualifyingDisposition_dispositionDate,
      value: formatJsonLocalDate(disposition.dispositionDate),
    },
    {
      label: strings.txHistoryDetailSotDisqualifyingDisposition_dispositionPrice,
      value: formatJsonMoneyAsPerShareAmount(disposition.dispositionPrice),
    },
    {
      label: strings.txHistoryDetailSotDisqualifyingDisposition_dispositionQuantity,
      value: formatJsonNumber(disposition.dispositionQuantity),
    },
  );

export const TxHistoryDetailSotDisqualifyingDispositionListScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST>) => {
  // The default covers a record without the field: the page is then empty instead of failing in
  // map.
  const { disqualifyingDispositions = [] } = getPassedNavigationProps(route).txHistoryDetailSot;

  // A disposition carries no identifier, so its position serves as key. That holds as long as the
  // list is not sorted or filtered while on screen.
  return (
    <DetailScrollView>
      {disqualifyingDispositions.map((disposition, index) => (
        <Fragment key={index}>
          <OvKeyValueSpacerRow />
          <DetailRows rows={dispositionRows(disposition)} />
        </Fragment>
      ))}
    </DetailScrollView>
  );
};
