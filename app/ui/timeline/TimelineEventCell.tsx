/*
 * Draws one row of the timeline: on the left a column with the line and the bubble, on the right
 * title, date, subtitle and details. The line is made of separate Timeline pieces that meet across
 * the row's three sections and the neighbouring rows, so the first and last row hide the pieces
 * that would lead nowhere. The memo compares props shallowly, which means that details passed as a
 * newly made element cause the row to be drawn again.
 */
import { memo, type ReactNode } from 'react';
import { PixelRatio, StyleSheet, Text, View } from 'react-native';

import { formatJsonLocalDate } from '../../core/values/formatDates';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { sideBySide } from '../theme/sideBySide';
import { WholeWords } from '../theme/WholeWords';
import { ovFontStyle } from '../theme/typography';
import { BubbleImage } from './BubbleImage';
import { Timeline } from './Timeline';
import { eventUITypes, type EventUIType } from '../../core/values/timelineEvents';
import {
  CONTAINER_WIDTH,
  PREFERRED_SPACING,
  SCREEN_TIMELINE_GAP_PIXEL_RATIO,
} from './timelineStyles';

/**
 * Below a certain pixel ratio, rows overlap by a tiny negative margin, which closes gaps in the
 * line between them. The ratio is read once, when the module loads. The separated style comes
 * after the row style in the array, so its margin of 0 wins.
 */
const styles = StyleSheet.create({
  row: {
    backgroundColor: Colors.contentBackground,
    marginVertical: PixelRatio.get() < SCREEN_TIMELINE_GAP_PIXEL_RATIO ? -0.05 : 0,
  },
  separated: {
    borderBottomColor: Colors.outsideBackground,
    borderBottomWidth: 1,
    // The next row would cover the border.
    marginVertical: 0,
    paddingBottom: PREFERRED_SPACING,
  },
  section: { flexDirection: 'row' },
  topSection: { height: PREFERRED_SPACING },
  column: { width: CONTAINER_WIDTH },
  title: {
    ...ovFontStyle('bold'),
    color: Colors.bodyTextVeryDark,
    fontSize: 16,
  },
  date: {
    ...ovFontStyle('normal'),
    color: Colors.timelineDescriptionText,
    fontSize: 14,
  },
  heading: { alignItems: 'center', flex: 1, marginRight: PREFERRED_SPACING },
  content: { flex: 1, marginRight: PREFERRED_SPACING },
  description: {
    ...ovFontStyle('normal'),
    color: Colors.timelineDescriptionText,
    fontSize: 14,
    lineHeight: 20,
  },
  subtitle: ovFontStyle('bold'),
});

type TimelineEventCellProps = {
  /** Names the row for automated tests. */
  readonly containerKey?: string;
  /**
   * Without a type the row counts as not in progress: its line is drawn and it gets no border.
   */
  readonly eventType?: EventUIType;
  readonly title: string;
  /**
   * Left out of the row when it is missing or empty.
   */
  readonly subtitle?: string;
  readonly date?: string;
  /** A text, or elements that are placed as they are. */
  readonly details?: ReactNode;
  /**
   * Used only for the row's name. With the key "orders_cell", index 2 gives the label
   * "orders_cell_2" and the test id "orders_cell_2_test_id"; 0 and a missing index both give
   * "orders_cell_".
   */
  readonly index?: number;
  /**
   * Hides both pieces of line above the bubble and also has a say in the bubble's colours.
   */
  readonly isFirstItem: boolean;
  /**
   * Hides both pieces below the bubble. A single row is first and last at once and so shows no
   * line.
   */
  readonly isLastItem: boolean;
};

/** Remembered, since a list that is scrolled draws all its rows again and again. */
export const TimelineEventCell = memo(function TimelineEventCell({
  containerKey,
  eventType,
  title,
  subtitle,
  date,
  details,
  index,
  isFirstItem,
  isLastItem,
}: TimelineEventCellProps) {
  // The first row goes without a number.
  const name = `${containerKey || 'events_container'}_${index || ''}`;
  // A row in progress has no line to join it to the next, so a border parts them; the last row has
  // nothing to be parted from.
  const isSeparated = eventType === eventUITypes.inProgress && !isLastItem;

  // From top to bottom: a spacer with line only, the bubble beside title and date, and the texts
  // with the line running on beside them. The column has the same width in all three sections,
  // which keeps the pieces of line aligned. Empty texts are turned into null or false, because a
  // bare string directly inside a View is an error in React Native.
  return (
    <View
      accessibilityLabel={name}
      importantForAccessibility="no"
      style={[styles.row, isSeparated && styles.separated]}
      testID={`${name}_test_id`}
    >
      <View style={[styles.section, styles.topSection]}>
        <View style={styles.column}>
          <Timeline eventType={eventType} hide={isFirstItem} />
        </View>
      </View>
      <View style={styles.section}>
        <View style={styles.column}>
          <Timeline eventType={eventType} hide={isFirstItem} />
          <BubbleImage eventType={eventType} isFirstItem={isFirstItem} />
          <Timeline eventType={eventType} hide={isLastItem} />
        </View>
        <View style={[sideBySide.line, styles.heading]}>
          <WholeWords style={[styles.title, sideBySide.left]} testID={tID('eventTypeTitle')}>
            {title}
          </WholeWords>
          <Text style={[styles.date, sideBySide.right]} testID={tID('eventTypeDate')}>
            {formatJsonLocalDate(date)}
          </Text>
        </View>
      </View>
      <View style={styles.section}>
        <View style={styles.column}>
          <Timeline eventType={eventType} hide={isLastItem} />
        </View>
        <View style={styles.content}>
          {subtitle ? (
            <Text style={[styles.description, styles.subtitle]} testID={tID('eventTypeSubtitle')}>
              {subtitle}
            </Text>
          ) : null}
          {typeof details === 'string'
            ? details !== '' && (
                <WholeWords style={styles.description} testID={tID('eventTypeDetails')}>
                  {details}
                </WholeWords>
              )
            : details}
        </View>
      </View>
    </View>
  );
});
