/*
 * Draws the bubble that marks an event on the timeline, coloured by bubbleColors, with an icon
 * inside only while the event is in progress.
 */
import { Image, View } from 'react-native';

import inProgressIcon from '../../images/icon/in-progress.png';
import { bubbleColors } from './bubbleColors';
import { eventUITypes, type EventUIType } from '../../core/values/timelineEvents';
import { styles } from './timelineStyles';

type BubbleImageProps = {
  /**
   * The caller must pass it even when it is undefined; such an event gets a bubble without the
   * icon.
   */
  readonly eventType: EventUIType | undefined;
  readonly isFirstItem: boolean;
};

export const BubbleImage = ({ eventType, isFirstItem }: BubbleImageProps) => (
  <View style={[styles.bubbleView, bubbleColors(eventType, isFirstItem)]}>
    {eventType === eventUITypes.inProgress && (
      <Image source={inProgressIcon} style={styles.bubbleImage} />
    )}
  </View>
);
