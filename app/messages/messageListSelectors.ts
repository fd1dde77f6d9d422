import type { RootState } from '../core/store/types';
import { selectMessageList } from './messagesSlice';
import {
  ACCESS_TYPE_READ,
  selectNotifications,
  selectNotificationsStore,
  selectTasks,
} from './notificationsSlice';

/** What the messages screen shows together; the first failure is the one that it tells. */
const requests = (state: RootState) => [
  selectMessageList(state),
  selectNotifications(state),
  selectTasks(state),
];

export const hasError = (state: RootState): boolean => requests(state).some(({ error }) => error);

export const getError = (state: RootState): string =>
  requests(state).find(({ error }) => error)?.errorText ?? '';

export const isLoading = (state: RootState): boolean => {
  const { isAccessing, accessType } = selectNotificationsStore(state);
  return (
    requests(state).some(({ data }) => !data) || (isAccessing && accessType === ACCESS_TYPE_READ)
  );
};

export const isRefreshing = (state: RootState): boolean =>
  requests(state).some(request => request.isRefreshing);
