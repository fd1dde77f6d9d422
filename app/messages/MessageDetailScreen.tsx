import { useCallback, useEffect } from 'react';
import { RefreshControl } from 'react-native';

import {
  getPassedNavigationProps,
  popScreen,
  type ScreenProps,
} from '../core/navigation/navigation';
import type { SCREEN_MESSAGE_DETAIL } from '../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { isRpcDataRefreshing } from '../core/store/rpcData';
import { OvSimpleLoadingScreen } from '../ui/components/OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from '../ui/components/OvSimpleRpcErrorScreen';
import { stripBodyContentsFromHtml } from '../ui/html/htmlPage';
import { Colors } from '../ui/theme/colors';
import { MessageDetailHeaderComponent } from './MessageDetailHeaderComponent';
import { MessageDetailLoadedScreen } from './MessageDetailLoadedScreen';
import { markCurrentMessageAsRead, rpcMessageDetail } from './messagesActions';
import type { MessageListItem } from './messagesApi';
import { selectMessageDetail, setCurrentMessageGroupPK } from './messagesSlice';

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

  const load = useCallback(
    (isRefreshing: boolean) => {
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
    popScreen(navigation);
    void dispatch(markCurrentMessageAsRead());
  };

  const header = <MessageDetailHeaderComponent dateTime={messageInstant} subject={subject} />;

  if (detail?.isError) {
    return (
      <OvSimpleRpcErrorScreen
        header={header}
        messageText={detail.errorText}
        refreshControl={
          <RefreshControl
            colors={[Colors.lightBackgroundInteractiveColor]}
            onRefresh={() => load(true)}
            refreshing={isRpcDataRefreshing(detail)}
            tintColor={Colors.lightBackgroundInteractiveColor}
          />
        }
      />
    );
  }
  if (!detail?.payload) {
    return <OvSimpleLoadingScreen header={header} />;
  }
  return (
    <MessageDetailLoadedScreen
      dateTime={messageInstant}
      html={stripBodyContentsFromHtml(detail.payload.messageBodyHtml)}
      legalDisclaimer={detail.payload.legalDisclaimer}
      onDelete={deleteMessage}
      subject={subject}
    />
  );
};
