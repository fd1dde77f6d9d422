import { StyleSheet } from 'react-native';

import { Colors } from '../theme/colors';
import { CommonStyles } from '../theme/styles';

export const PREFERRED_SPACING = 16;
export const LEFT_MARGIN = 24;
export const THICKNESS = 2;
export const BUBBLE_RADIUS = 6;
export const BUBBLE_BORDER_WIDTH = 1.25;
/** The column at the left of every row, with the line and its bubble. */
export const CONTAINER_WIDTH = 42;
/** Below this pixel ratio rows overlap a little, or hairline gaps would cut the line. */
export const SCREEN_TIMELINE_GAP_PIXEL_RATIO = 3;

const ICON_SIZE = 2 * BUBBLE_RADIUS - BUBBLE_BORDER_WIDTH;
const CORNER_RADIUS = 8;

/** Shared by every timeline and by the cards that hold one. */
export const styles = StyleSheet.create({
  timeline: {
    backgroundColor: Colors.outsideBackground,
    flex: 1,
    marginLeft: LEFT_MARGIN,
    width: THICKNESS,
  },
  transparentBackground: { backgroundColor: 'transparent' },
  bubbleView: {
    alignItems: 'center',
    borderRadius: BUBBLE_RADIUS,
    borderWidth: BUBBLE_BORDER_WIDTH,
    height: 2 * BUBBLE_RADIUS,
    justifyContent: 'center',
    marginLeft: LEFT_MARGIN - BUBBLE_RADIUS + THICKNESS / 2,
    width: 2 * BUBBLE_RADIUS,
  },
  bubbleImage: { height: ICON_SIZE, tintColor: Colors.chartInProgress, width: ICON_SIZE },
  listCardHeader: {
    ...CommonStyles.dashboardCardTitleContainer,
    backgroundColor: Colors.contentBackground,
    borderTopLeftRadius: CORNER_RADIUS,
    borderTopRightRadius: CORNER_RADIUS,
  },
  listCardContent: { marginHorizontal: 16, marginTop: 16 },
  listCardFooter: {
    backgroundColor: Colors.contentBackground,
    borderBottomLeftRadius: CORNER_RADIUS,
    borderBottomRightRadius: CORNER_RADIUS,
    paddingBottom: PREFERRED_SPACING,
    paddingHorizontal: PREFERRED_SPACING,
  },
  eventsContainer: { paddingBottom: PREFERRED_SPACING },
});
