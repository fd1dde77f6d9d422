import type { ColorText } from '../../../packages/utility/colors';
import { Colors } from '../theme/colors';
import type { EventUIType } from '../../core/values/timelineEvents';

interface BubbleColors {
  readonly borderColor: ColorText;
  readonly backgroundColor: ColorText;
}

const NONE = 'transparent';

const outlined = (borderColor: ColorText): BubbleColors => ({ borderColor, backgroundColor: NONE });
const filled = (color: ColorText): BubbleColors => ({ borderColor: color, backgroundColor: color });

/** The colours of the charts: a bubble tells the same state as a bar or slice of its colour. */
export const bubbleColors = (
  eventType: EventUIType | undefined,
  isFirstItem: boolean,
): BubbleColors => {
  switch (eventType) {
    case 'IN_PROGRESS':
      return outlined(Colors.chartInProgress);
    case 'UPCOMING':
      return isFirstItem ? filled(Colors.chartFuture) : outlined(Colors.chartFuture);
    case 'PAST':
      return isFirstItem ? filled(Colors.chartAvailable) : outlined(Colors.chartAvailable);
    case 'MISSING':
      return outlined(Colors.bodyTextWarning);
    case 'PAST_CHOICES':
      return filled(isFirstItem ? Colors.chartFuture : Colors.chartAvailable);
    case undefined:
      return outlined(NONE);
  }
};
