/*
 * Shows notices and messages as two titled sections of one list, or an empty page when there are
 * neither. Notices are first turned into rows with the help of the ids already read, while
 * messages are used as they come. Both kinds share one row type, and the presence of a group key
 * tells them apart when a key or a cell is chosen. Tapping a message pushes its detail screen with
 * the list item as its props.
 */
import { SectionList, type SectionListProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import { SCREEN_MESSAGE_DETAIL } from '../core/navigation/routeNames';
import { guardedRow } from '../ui/pages/DrawingGuard';
import { Colors } from '../ui/theme/colors';
import { CommonStyles } from '../ui/theme/styles';
import { tID } from '../ui/theme/testIds';
import { MessageEmptyComponent } from './MessageEmptyComponent';
import { MessageListItemCell } from './MessageListItemCell';
import type { MessageListItem } from './messagesApi';
import { MessageSectionHeader } from './MessageSectionHeader';
import { NotificationListItemCell } from './NotificationListItemCell';
import { type NotificationListItem, notificationRows } from './notificationRows';
import type { ImportantNotification } from './notificationsApi';

const styles = StyleSheet.create({
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.cardBorderColor },
});

type Row = NotificationListItem | MessageListItem;

interface Section {
  readonly key: string;
  readonly title: string;
  readonly data: readonly Row[];
}

/**
 * Looks for the property and not for its value, so a message whose key is undefined still passes.
 * A notice row must not get a property of this name.
 */
const isMessage = (row: Row): row is MessageListItem => 'messageGroupPK' in row;

// Some notices share an id, or have none.
const rowKey = (row: Row, index: number) =>
  isMessage(row) ? `message_item_${row.messageGroupPK}` : `notification_item_${row.id}_${index}`;

/**
 * Stands outside the component so that it is the same function in each render, which the memoized
 * cell depends on.
 */
const openMessage = (messageListItem: MessageListItem) =>
  pushScreen(SCREEN_MESSAGE_DETAIL, { messageListItem });

const renderRow = guardedRow(({ item }: { readonly item: Row }) =>
  isMessage(item) ? (
    <MessageListItemCell
      messageListItem={item}
      onSelect={openMessage}
      testID={tID(`message-${item.messageGroupPK}`)}
    />
  ) : (
    <NotificationListItemCell {...item} />
  ),
);

/**
 * The list puts it between the rows of a section, not before the first or after the last.
 */
const Separator = () => <View style={styles.separator} />;

type MessageListLoadedScreenProps = Pick<SectionListProps<Row>, 'refreshControl'> & {
  readonly messages: readonly MessageListItem[];
  readonly notifications: readonly ImportantNotification[];
  /** Ids of what the participant has seen. */
  readonly readNotifications: readonly string[];
};

export const MessageListLoadedScreen = ({
  refreshControl,
  messages,
  notifications,
  readNotifications,
}: MessageListLoadedScreenProps) => {
  // The inset pads the content and not the list, so rows can scroll through the bottom edge while
  // the last one can still be pulled clear of it.
  const { bottom } = useSafeAreaInsets();
  // A section without rows would still draw its header, so it is dropped. With no notices and one
  // message, only the messages section is left.
  const sections: readonly Section[] = [
    {
      key: 'section_header_notifications',
      title: strings.important_notifications_header,
      data: notificationRows(notifications, readNotifications),
    },
    { key: 'section_header_messages', title: strings.messageList_title, data: messages },
  ].filter(({ data }) => data.length > 0);

  if (sections.length === 0) {
    return <MessageEmptyComponent refreshControl={refreshControl} />;
  }
  return (
    <SectionList<Row, Section>
      contentContainerStyle={{ paddingBottom: bottom }}
      ItemSeparatorComponent={Separator}
      keyExtractor={rowKey}
      refreshControl={refreshControl}
      renderItem={renderRow}
      renderSectionHeader={({ section }) => <MessageSectionHeader headerText={section.title} />}
      sections={sections}
      style={CommonStyles.basicGreyContainer}
    />
  );
};
