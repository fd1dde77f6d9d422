import type { ReactNode } from 'react';
import { FlatList, View } from 'react-native';

import { CardTitle } from '../components/CardTitle';
import { TimelineEventCell } from './TimelineEventCell';
import type { TimelineEvent } from '../../core/values/timelineEvents';
import { styles } from './timelineStyles';

type EventsContainerProps = {
  readonly testID?: string;
  /** Names the card and its rows for automated tests. */
  readonly containerKey: string;
  readonly title: string;
  /** In the order to be shown. */
  readonly events: readonly TimelineEvent[];
  readonly footerContent?: ReactNode;
};

/**
 * A card with a list of events. Inside another list, such as the home tab's, only the rows near the
 * screen are drawn.
 */
export const EventsContainer = ({
  testID = '',
  containerKey,
  title,
  events,
  footerContent,
}: EventsContainerProps) => (
  <View
    accessibilityLabel={containerKey}
    importantForAccessibility="no"
    style={styles.listCardContent}
  >
    <View style={styles.listCardHeader}>
      <CardTitle testID={`${testID}Events`} text={title} />
    </View>
    <FlatList
      data={events}
      keyExtractor={(_event, index) => `timeline_event_key_${index}`}
      renderItem={({ item, index }) => (
        <TimelineEventCell
          {...item}
          containerKey={`${containerKey}_cell`}
          index={index}
          isFirstItem={index === 0}
          isLastItem={index === events.length - 1}
        />
      )}
      scrollEnabled={false}
      windowSize={7}
    />
    <View style={styles.listCardFooter}>{footerContent}</View>
  </View>
);
