import { View } from 'react-native';

import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
} from '../../core/navigation/routeNames';
import { TimelineEventCell } from '../../ui/timeline/TimelineEventCell';
import { eventUITypes, type EventUIType } from '../../core/values/timelineEvents';
import { styles as timelineStyles } from '../../ui/timeline/timelineStyles';
import { Card } from '../../ui/components/Card';
import { CardTitle } from '../../ui/components/CardTitle';
import { OvTouchFeedback } from '../../ui/components/OvTouchFeedback';
import { Colors } from '../../ui/theme/colors';
import { CommonStyles } from '../../ui/theme/styles';
import type { SayeContractEventItem } from './sayeContractEvents';

const rowKind = ({ eventType }: SayeContractEventItem, isFuture: boolean): EventUIType => {
  if (eventType === 'MISSED_CONTRIBUTION') {
    return eventUITypes.missing;
  }
  return isFuture ? eventUITypes.upcoming : eventUITypes.past;
};

/** Opens the transaction from which the event came, if any. */
const transactionOpener = ({ isotGroupPK, bsotPK, spfWithdrawalPK }: SayeContractEventItem) => {
  if (isotGroupPK || bsotPK) {
    return () =>
      pushScreen(SCREEN_TX_HISTORY_DETAIL_SOT, {
        isotGroupPK,
        bsotPK,
        allowNavToStockCertificate: false,
        txListItem: null,
      });
  }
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
      {events.map((item, index) => {
        const openTransaction = transactionOpener(item);
        const row = (
          <TimelineEventCell
            key={index}
            containerKey="saye_contract_events_container"
            date={item.date ?? undefined}
            details={item.details}
            eventType={rowKind(item, future)}
            index={index}
            isFirstItem={index === 0}
            isLastItem={index === events.length - 1}
            subtitle=""
            title={item.description}
          />
        );
        return openTransaction ? (
          <OvTouchFeedback
            key={index}
            onPress={openTransaction}
            pressColor={Colors.touchableUnderlayColor}
          >
            {row}
          </OvTouchFeedback>
        ) : (
          row
        );
      })}
    </View>
  </Card>
);
