/*
 * Draws one row of the message list with the date and the subject, and hands the whole list item
 * to its caller when tapped. It is memoized, so drawing the list again leaves rows with unchanged
 * props alone.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { formatJsonInstant } from '../core/values/formatDates';
import { OvDisclosureIndicatorAppender } from '../ui/rows/OvDisclosureIndicatorAppender';
import { OvTouchFeedback } from '../ui/rows/OvTouchFeedback';
import { Colors } from '../ui/theme/colors';
import { ovTypography } from '../ui/theme/typography';
import { useHasEnlargedTexts } from '../ui/theme/useHasEnlargedTexts';
import { WholeWords } from '../ui/theme/WholeWords';
import type { MessageListItem } from './messagesApi';

const styles = StyleSheet.create({
  // Enlarged text makes it higher.
  row: {
    backgroundColor: Colors.contentBackground,
    justifyContent: 'center',
    minHeight: 109,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  date: ovTypography('H6'),
  subject: ovTypography('Body'),
});

type MessageListItemCellProps = {
  readonly messageListItem: MessageListItem;
  readonly testID?: string;
  readonly onSelect: (messageListItem: MessageListItem) => void;
};

/**
 * The comparison of props is shallow: a new item object or a new onSelect function draws the row
 * again. Callers should therefore pass a function that stays the same between renders.
 */
export const MessageListItemCell = memo(
  ({ messageListItem, testID, onSelect }: MessageListItemCellProps) => {
    // Normally the date gets one line and the subject two; with enlarged texts neither has a
    // limit, and the row grows beyond its minimum height.
    const isEnlarged = useHasEnlargedTexts();
    return (
      <OvTouchFeedback
        onPress={() => onSelect(messageListItem)}
        pressColor={Colors.touchableUnderlayColor}
        testID={testID}
      >
        <View style={styles.row}>
          <OvDisclosureIndicatorAppender>
            <Text numberOfLines={isEnlarged ? undefined : 1} style={styles.date}>
              {formatJsonInstant(messageListItem.messageInstant)}
            </Text>
            <WholeWords numberOfLines={isEnlarged ? undefined : 2} style={styles.subject}>
              {messageListItem.subject}
            </WholeWords>
          </OvDisclosureIndicatorAppender>
        </View>
      </OvTouchFeedback>
    );
  },
);
