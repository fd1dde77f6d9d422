import { View } from 'react-native';

import { eventUITypes, type EventUIType } from '../../core/values/timelineEvents';
import { styles } from './timelineStyles';

type TimelineProps = {
  readonly eventType: EventUIType | undefined;
  readonly hide: boolean;
};

/** A piece of the line beside a row. Events in progress stand alone: no line joins them. */
export const Timeline = ({ eventType, hide }: TimelineProps) => (
  <View
    style={[
      styles.timeline,
      (hide || eventType === eventUITypes.inProgress) && styles.transparentBackground,
    ]}
  />
);
