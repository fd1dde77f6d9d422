/*
 * Draws a titled card with a timeline of savings contract events. Each event is turned into a
 * timeline entry: `rowKind` picks its kind, and `transactionOpener` gives the function that opens
 * its transaction. The `future` flag holds for the whole card, so callers have to split past and
 * upcoming events beforehand.
 */
import { View } from 'react-native';

import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
} from '../../core/navigation/routeNames';
import { TimelineEventList } from '../../ui/timeline/TimelineEventList';
import { eventUITypes, type EventUIType } from '../../core/values/timelineEvents';
import { styles as timelineStyles } from '../../ui/timeline/timelineStyles';
import { Card } from '../../ui/rows/Card';
import { CardTitle } from '../../ui/rows/CardTitle';
import { CommonStyles } from '../../ui/theme/styles';
import type { SayeContractEventItem } from './sayeContractEvents';

const rowKind = ({ eventType }: SayeContractEventItem, isFuture: boolean): EventUIType => {
  // Tested first, so a missed contribution is marked as missing on a card of future events too.
  if (eventType === 'MISSED_CONTRIBUTION') {
    return eventUITypes.missing;
  }
  return isFuture ? eventUITypes.upcoming : eventUITypes.past;
};

/** Opens the transaction from which the event came, if any. */
const transactionOpener = ({ isotGroupPK, bsotPK, spfWithdrawalPK }: SayeContractEventItem) => {
  // Either key is enough, and both are passed on as they are. An event that also has a withdrawal
  // key opens here, not as a withdrawal.
  if (isotGroupPK || bsotPK) {
    return () =>
      pushScreen(SCREEN_TX_HISTORY_DETAIL_SOT, {
        isotGroupPK,
        bsotPK,
        allowNavToStockCertificate: false,
        txListItem: null,
      });
  }
  // Without a key there is nothing to open, and the entry gets undefined.
  return spfWithdrawalPK
    ? () => pushScreen(SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL, { spfWithdrawalPK, txListItem: null })
    : undefined;
};

type SayeContractEventsCardProps = {
  readonly title: string;
  readonly events: readonly SayeContractEventItem[];
  readonly future: boolean;
};

export const SayeContractEventsCard = ({ title, events, future }: SayeContractEventsCardProps) => (
  <Card>
    <View style={CommonStyles.dashboardCardTitleContainer}>
      <CardTitle text={title} />
    </View>
    <View style={timelineStyles.eventsContainer}>
      <TimelineEventList
        containerKey="saye_contract_events_container"
        events={events.map(item => ({
          date: item.date ?? '',
          details: item.details,
          eventType: rowKind(item, future),
          open: transactionOpener(item),
          title: item.description,
        }))}
      />
    </View>
  </Card>
);
