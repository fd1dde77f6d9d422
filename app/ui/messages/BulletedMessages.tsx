/*
 * Lists messages one below the other, each with a bullet, as plain text or as HTML. Both kinds
 * share one text style, so they look alike beside the bullet.
 */
import { StyleSheet, Text, View } from 'react-native';

import { HtmlView } from '../html/HtmlView';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { FontMetrics, ovText } from '../theme/typography';

/**
 * The bullet has a fixed width and the message takes the rest of the row, so wrapped lines stay
 * clear of the bullet.
 */
const styles = StyleSheet.create({
  messages: { paddingHorizontal: 16, paddingVertical: 8 },
  row: { flexDirection: 'row', paddingVertical: 6 },
  message: { flex: 1 },
  text: {
    ...ovText(FontMetrics.mediumFontSize, Colors.bodyText),
    lineHeight: 21,
    textAlign: 'left',
  },
  bullet: { width: 16 },
});

type BulletedMessagesProps = {
  readonly messages: readonly string[];
  readonly isHtml?: boolean;
  /**
   * Set on every message, so a list of three has three matches for it.
   */
  readonly testID?: string;
};

/**
 * Rows are keyed by position, which lets the same message occur twice.
 */
export const BulletedMessages = ({ messages, isHtml = false, testID }: BulletedMessagesProps) => (
  <View style={styles.messages}>
    {messages.map((message, index) => (
      <View key={`message_${index}`} style={styles.row}>
        <Text style={[styles.text, styles.bullet]}>•</Text>
        <View style={styles.message} testID={testID && tID(testID)}>
          {isHtml ? (
            <HtmlView rootTextStyle={styles.text} value={message} />
          ) : (
            <Text style={styles.text}>{message}</Text>
          )}
        </View>
      </View>
    ))}
  </View>
);
