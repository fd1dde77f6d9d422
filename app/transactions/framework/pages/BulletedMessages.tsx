/*
 * Renders each message as a row with a bullet beside its text, through HtmlView or as plain Text.
 * An empty list leaves just the surrounding block.
 */
import { Text, View } from 'react-native';

import { HtmlView } from '../../../ui/html/HtmlView';
import { tID } from '../../../ui/theme/testIds';
import { TxStyles } from '../TxStyles';

type BulletedMessagesProps = {
  readonly messages: readonly string[];
  /**
   * Holds for the whole list; left at false, markup in a message is displayed as it is written.
   */
  readonly isHtml?: boolean;
  /**
   * Repeated on each row, so several messages mean several elements with the same ID.
   */
  readonly testID?: string;
};

export const BulletedMessages = ({ messages, isHtml = false, testID }: BulletedMessagesProps) => (
  <View style={TxStyles.listMessageBlock}>
    {messages.map((message, index) => (
      <View key={`message_${index}`} style={TxStyles.bulletedListMessageRow}>
        <Text style={TxStyles.bulletedListMessageBullet}>•</Text>
        <View style={TxStyles.bulletedListMessage} testID={testID && tID(testID)}>
          {isHtml ? (
            <HtmlView rootTextStyle={TxStyles.bulletedListMessageText} value={message} />
          ) : (
            <Text style={TxStyles.bulletedListMessageText}>{message}</Text>
          )}
        </View>
      </View>
    ))}
  </View>
);
