import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CardTitle } from '../rows/CardTitle';
import type { TimelineEvent } from '../../core/values/timelineEvents';
import { TimelineEventList } from './TimelineEventList';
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

/** A card with a list of events. */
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
    <TimelineEventList containerKey={`${containerKey}_cell`} events={events} />
    <View style={styles.listCardFooter}>{footerContent}</View>
  </View>
);
