import type { RootState } from '../core/store/types';
import { selectMessageList } from './messagesSlice';
import { selectNotifications, selectTasks } from './notificationsSlice';

/** What the messages screen shows together; the first failure is the one that it tells. */
const requests = (state: RootState) => [
  selectMessageList(state),
  selectNotifications(state),
  selectTasks(state),
];

export const hasError = (state: RootState): boolean => requests(state).some(({ error }) => error);

export const getError = (state: RootState): string =>
  requests(state).find(({ error }) => error)?.errorText ?? '';

/**
 * The messages come last, after the device has told what was read. When it is asked again, the list
 * stays in view.
 */
export const isLoading = (state: RootState): boolean => requests(state).some(({ data }) => !data);

export const isRefreshing = (state: RootState): boolean =>
  requests(state).some(request => request.isRefreshing);
