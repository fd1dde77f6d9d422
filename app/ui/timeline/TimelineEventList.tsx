import { FlatList } from 'react-native';

import type { TimelineEvent } from '../../core/values/timelineEvents';
import { guardedRow } from '../pages/DrawingGuard';
import { OvTouchFeedback } from '../rows/OvTouchFeedback';
import { Colors } from '../theme/colors';
import { TimelineEventCell } from './TimelineEventCell';

interface TimelineRow extends TimelineEvent {
  /** Shows what the event is about, when the row is touched. */
  readonly open?: () => void;
}

type TimelineEventListProps = {
  /** Names the rows for automated tests. */
  readonly containerKey: string;
  /** In the order to be shown. */
  readonly events: readonly TimelineRow[];
};

/**
 * The rows of one timeline. Inside another list, such as an `OvOuterListView`, only those near the
 * screen are drawn.
 */
export const TimelineEventList = ({ containerKey, events }: TimelineEventListProps) => (
  <FlatList
    data={events}
    keyExtractor={(_event, index) => `timeline_event_key_${index}`}
    renderItem={guardedRow(({ item: { open, ...event }, index }) => {
      const row = (
        <TimelineEventCell
          {...event}
          containerKey={containerKey}
          index={index}
          isFirstItem={index === 0}
          isLastItem={index === events.length - 1}
        />
      );
      return open ? (
        <OvTouchFeedback onPress={open} pressColor={Colors.touchableUnderlayColor}>
          {row}
        </OvTouchFeedback>
      ) : (
        row
      );
    })}
    scrollEnabled={false}
    windowSize={7}
  />
);
