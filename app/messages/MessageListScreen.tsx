/*
 * Starts the loading of what the messages screen shows and picks the view for its state. A failure
 * comes first, then waiting, then the list with tasks ahead of notices. The error view and the
 * list get the same refresh control, so a pull can load again from either.
 */
import { useEffect } from 'react';

import { selectPtpEmployeePK } from '../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { OvSimpleLoadingScreen } from '../ui/pages/OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from '../ui/pages/OvSimpleRpcErrorScreen';
import { PageGuard } from '../ui/pages/PageGuard';
import { PageRefreshControl } from '../ui/pages/PageRefreshControl';
import { MessageListLoadedScreen } from './MessageListLoadedScreen';
import { getError, hasError, isLoading, isRefreshing } from './messageListSelectors';
import { getNotificationsFromMessagesModal } from './messagesActions';
import { selectMessageList } from './messagesSlice';
import { selectNotifications, selectNotificationsStore, selectTasks } from './notificationsSlice';

export const MessageListScreen = () => {
  const dispatch = useAppDispatch();
  const employeePK = useAppSelector(selectPtpEmployeePK);
  // Without an answer the lists here are empty. The waiting check below keeps that from being
  // shown as having no messages.
  const messages = useAppSelector(selectMessageList).data?.messages ?? [];
  const notifications = useAppSelector(selectNotifications).data?.notifications ?? [];
  const tasks = useAppSelector(selectTasks).data?.data ?? [];
  const { readNotifications } = useAppSelector(selectNotificationsStore);
  const errorText = useAppSelector(getError);
  const isInError = useAppSelector(hasError);
  const isWaiting = useAppSelector(isLoading);

  // Nothing is asked for until the employee is known; the effect runs again when that key arrives
  // or changes.
  useEffect(() => {
    if (employeePK) {
      void dispatch(getNotificationsFromMessagesModal(false));
    }
  }, [dispatch, employeePK]);

  // This element holds a hook call, so it must stay above the early returns to run in every
  // render.
  const refreshControl = (
    <PageRefreshControl
      onRefresh={() => void dispatch(getNotificationsFromMessagesModal(true))}
      refreshing={useAppSelector(isRefreshing)}
    />
  );

  // Must precede the waiting check: a failed request without data also counts as loading and would
  // otherwise show the loading screen for good.
  if (isInError) {
    return <OvSimpleRpcErrorScreen messageText={errorText} refreshControl={refreshControl} />;
  }
  if (isWaiting) {
    return <OvSimpleLoadingScreen />;
  }
  return (
    <PageGuard refreshControl={refreshControl}>
      <MessageListLoadedScreen
        messages={messages}
        notifications={[...tasks, ...notifications]}
        readNotifications={readNotifications}
        refreshControl={refreshControl}
      />
    </PageGuard>
  );
};
