/*
 * Draws the date and the subject of a message as a block with a hairline beneath. The date is
 * formatted here, so callers pass the instant as they received it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { formatJsonInstant } from '../core/values/formatDates';
import { Colors } from '../ui/theme/colors';
import { ovTypography } from '../ui/theme/typography';
import { useHasEnlargedTexts } from '../ui/theme/useHasEnlargedTexts';

const styles = StyleSheet.create({
  block: {
    backgroundColor: Colors.contentBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    padding: 16,
  },
  date: ovTypography('H6'),
  subject: ovTypography('Body'),
});

type MessageDetailHeaderComponentProps = {
  readonly subject: string;
  readonly dateTime: string;
};

export const MessageDetailHeaderComponent = ({
  subject,
  dateTime,
}: MessageDetailHeaderComponentProps) => {
  // Normally the date is cut after one line and the subject after three. With enlarged texts the
  // limit becomes undefined, which means none, so that nothing is cut off.
  const isEnlarged = useHasEnlargedTexts();
  return (
    <View style={styles.block}>
      <Text numberOfLines={isEnlarged ? undefined : 1} style={styles.date}>
        {formatJsonInstant(dateTime)}
      </Text>
      <Text numberOfLines={isEnlarged ? undefined : 3} style={styles.subject}>
        {subject}
      </Text>
    </View>
  );
};
