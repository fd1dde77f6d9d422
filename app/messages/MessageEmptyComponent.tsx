/*
 * Tells that there are no notifications, with a picture and a text in the middle of the page. It
 * is a scroll view even though its content is short, because the refresh control needs one to be
 * pulled.
 */
import { Image, ScrollView, type ScrollViewProps, StyleSheet, Text } from 'react-native';

import { strings } from '../core/i18n/strings';
import bellImage from '../images/icon/bell-icon-empty-state.png';
import { Colors } from '../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../ui/theme/typography';

/**
 * The content grows to at least the height of the page, which is what makes the vertical centring
 * work, and it can still become taller and scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.emptyMessagesBackgroundColour },
  content: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', padding: 16 },
  text: {
    ...ovTypography('Body'),
    ...ovFontStyle('italic'),
    color: Colors.emptyMessagesTextColour,
    marginTop: 16,
    textAlign: 'center',
  },
});

export const MessageEmptyComponent = ({
  refreshControl,
}: Pick<ScrollViewProps, 'refreshControl'>) => (
  <ScrollView
    contentContainerStyle={styles.content}
    refreshControl={refreshControl}
    style={styles.page}
  >
    <Image source={bellImage} />
    <Text style={styles.text}>{strings.notification_empty_state}</Text>
  </ScrollView>
);
