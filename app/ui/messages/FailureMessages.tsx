/*
 * Fills a page with a failure icon, a heading and the reasons. The number of messages decides the
 * form: none gives the generic error as the heading, one gives a centred paragraph, and two or
 * more go to BulletedMessages.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import failure from '../../images/icon/circleWithX80.png';
import { PageTitle } from '../pages/PageTitle';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { FontMetrics, ovText } from '../theme/typography';
import { BulletedMessages } from './BulletedMessages';

/**
 * Shared by the heading and a single message. Without the const assertion, textAlign would widen
 * to string, which the style types do not accept.
 */
const text = {
  ...ovText(FontMetrics.mediumFontSize, Colors.bodyText),
  lineHeight: 21,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  iconBox: { alignItems: 'center', paddingBottom: 16, paddingTop: 40 },
  icon: { tintColor: Colors.txFailureMessage },
  block: { paddingHorizontal: 16, paddingVertical: 8 },
  header: { ...text, color: Colors.txFailureMessage },
  message: text,
});

type FailureMessagesProps = {
  /**
   * Used only when there is at least one message; with an empty list the generic error replaces
   * even a heading that was passed in.
   */
  readonly headerText?: string;
  /**
   * Two messages get bullets and the left-aligned style of that list, while a single one keeps the
   * centred text.
   */
  readonly messages: readonly string[];
};

/** Says why something cannot go on, in the service's own words where there are any. */
export const FailureMessages = ({
  headerText = strings.general_unableToProceedDueToError,
  messages,
}: FailureMessagesProps) => (
  <View>
    <View style={styles.iconBox}>
      <Image source={failure} style={styles.icon} testID={tID('errorIconImage')} />
    </View>
    <View style={styles.block}>
      <PageTitle style={styles.header} testID={tID('headerErrorText')}>
        {messages.length > 0 ? headerText : strings.error_generic}
      </PageTitle>
    </View>
    {messages.length > 1 ? (
      <BulletedMessages messages={messages} testID="multipleErrorMessagesBulletPointsText" />
    ) : (
      messages.map(message => (
        <View key={message} style={styles.block}>
          <Text style={styles.message} testID={tID('errorMessageText')}>
            {message}
          </Text>
        </View>
      ))
    )}
  </View>
);
