/*
 * Loads the detail of one message, shows it and lets the participant delete it. The list item
 * passed by navigation already holds the subject and the time, so the header can be drawn while
 * the body is loading or has failed. Loading also stores the group key as the current one, and
 * deleting relies on that stored key.
 */
import { useCallback, useEffect } from 'react';

import {
  getPassedNavigationProps,
  popScreen,
  type ScreenProps,
} from '../core/navigation/navigation';
import type { SCREEN_MESSAGE_DETAIL } from '../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { RecordPage } from '../ui/pages/RecordPage';
import { stripBodyContentsFromHtml } from '../ui/html/htmlPage';
import { MessageDetailHeaderComponent } from './MessageDetailHeaderComponent';
import { MessageDetailLoadedScreen } from './MessageDetailLoadedScreen';
import { markCurrentMessageAsRead, rpcMessageDetail } from './messagesActions';
import type { MessageListItem } from './messagesApi';
import { selectMessageDetail, setCurrentMessageGroupPK } from './messagesSlice';

/**
 * Declaration merging adds the props of this route to the shared interface, under the route's
 * name.
 */
declare module '../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_MESSAGE_DETAIL]: { readonly messageListItem: MessageListItem };
  }
}

export const MessageDetailScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_MESSAGE_DETAIL>) => {
  const { messageGroupPK, messageInstant, subject } =
    getPassedNavigationProps(route).messageListItem;
  const dispatch = useAppDispatch();
  const { employeePK } = useAppSelector(state => state.ptp);
  const detail = useAppSelector(state => selectMessageDetail(state, messageGroupPK));

  // The function changes only with the employee or the message, and the effect below loads again
  // just then.
  const load = useCallback(
    (isRefreshing: boolean) => {
      // Deleting passes no key of its own, so the current one has to be set before the button can
      // be pressed.
      dispatch(setCurrentMessageGroupPK(messageGroupPK));
      void dispatch(rpcMessageDetail(employeePK, messageGroupPK, isRefreshing));
    },
    [dispatch, employeePK, messageGroupPK],
  );
  useEffect(() => load(false), [load]);

  const deleteMessage = () => {
    // A second tap, while the screen moves away, would close the list, too.
    if (!navigation.isFocused()) {
      return;
    }
    // The screen closes first and the request is not awaited, so a slow or failing answer does not
    // hold the participant here.
    popScreen(navigation);
    void dispatch(markCurrentMessageAsRead());
  };

  const header = <MessageDetailHeaderComponent dateTime={messageInstant} subject={subject} />;

  return (
    <RecordPage
      errorHeader={header}
      loadingHeader={header}
      onRefresh={() => load(true)}
      record={detail}
    >
      {({ legalDisclaimer, messageBodyHtml }) => (
        <MessageDetailLoadedScreen
          dateTime={messageInstant}
          html={stripBodyContentsFromHtml(messageBodyHtml)}
          legalDisclaimer={legalDisclaimer}
          onDelete={deleteMessage}
          subject={subject}
        />
      )}
    </RecordPage>
  );
};
