/*
 * Lists the grants of one transaction, reading them from the record in the navigation props
 * without a request of its own. Under a header with the reference number, the rows keep a fixed
 * order: quantity, then what grantRows tells of name or number, date and price, then the award
 * type.
 */
import { Fragment } from 'react';

import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST } from '../../../core/navigation/routeNames';
import { formatJsonNumber } from '../../../core/values/formatNumbers';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import type { TxHistoryDetailSot } from './detailRecords';
import { DetailRows, filledRows } from './DetailRows';
import { DetailScrollView } from './DetailScrollView';
import { grantRows } from './grantRows';

declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST]: { readonly txHistoryDetailSot: TxHistoryDetailSot };
  }
}

/** The grants that an exercise or release took from. */
export const TxHistoryDetailSotGrantListScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST>) => {
  // Without grants in the record the page stays empty rather than failing in map.
  const { grants = [] } = getPassedNavigationProps(route).txHistoryDetailSot;

  // Quantity and award type are added around grantRows, not inside it, because the rows of a
  // release election use grantRows too and have neither field.
  return (
    <DetailScrollView>
      {grants.map((grant, index) => (
        <Fragment key={index}>
          <OvKeyValueHeaderRow headerText={grant.referenceNumber} />
          <DetailRows
            rows={[
              ...filledRows({
                label: strings.grant_quantity,
                value: formatJsonNumber(grant.quantity),
              }),
              ...grantRows(grant),
              ...filledRows({
                label: strings.txHistoryDetailSot_grant_awardTypeName,
                value: grant.awardTypeName,
              }),
            ]}
          />
        </Fragment>
      ))}
    </DetailScrollView>
  );
};
