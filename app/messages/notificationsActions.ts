import { emptyRequest, loadIfNeeded, loadRequest } from '../core/store/loadRequest';
import type { AppThunk } from '../core/store/types';
import { getNotificationIdsForNetworkResults } from './notificationIds';
import {
  getOvPtpApiNotifications as requestNotifications,
  getTasks as requestTasks,
} from './notificationsApi';
import {
  notificationsRequest,
  readNotificationsFromDiskFailed,
  receiveReadNotificationsFromDisk,
  requestReadNotificationsFromDisk,
  resetNotificationsStore,
  saveReadNotificationsToDisk,
  saveReadNotificationsToDiskComplete,
  saveReadNotificationsToDiskFailed,
  selectNotifications,
  selectNotificationsStore,
  selectTasks,
  setHasUnreadNotifications,
  tasksRequest,
} from './notificationsSlice';
import { getNotificationIdsFromDisk, saveNotificationIdsToDisk } from './readNotificationsStorage';

/**
 * Loads the notices. Their slice never says that it is refreshing: who then needs them, too, would
 * go on without them instead of asking.
 */
export const getOvPtpApiNotifications = (): AppThunk<Promise<unknown>> =>
  loadRequest(notificationsRequest, requestNotifications, 'silently');

export const getTasks = (): AppThunk<Promise<unknown>> => loadRequest(tasksRequest, requestTasks);

export const getOvPtpApiNotificationsIfNeeded = () =>
  loadIfNeeded(selectNotifications, getOvPtpApiNotifications);

export const getTasksIfNeeded = () => loadIfNeeded(selectTasks, getTasks);

const readNotificationIds =
  (employeePK: string): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(requestReadNotificationsFromDisk());
    try {
      const ids = await getNotificationIdsFromDisk(employeePK);
      dispatch(receiveReadNotificationsFromDisk(ids ?? []));
    } catch {
      dispatch(readNotificationsFromDiskFailed());
    }
  };

/** Loads notices and tasks, all of them or those that are missing, and tells whether any is new. */
export const getNotificationsFrom =
  (isForced: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { employeePK } = getState().ptp;
    await Promise.all([
      dispatch(isForced ? getOvPtpApiNotifications() : getOvPtpApiNotificationsIfNeeded()),
      dispatch(isForced ? getTasks() : getTasksIfNeeded()),
    ]);
    await dispatch(readNotificationIds(employeePK));

    const state = getState();
    const { error, readNotifications } = selectNotificationsStore(state);
    // What is missing may be new, or read: the dot stays as it is.
    if (!selectNotifications(state).data || !selectTasks(state).data || error) {
      return;
    }
    const read = new Set(readNotifications);
    const ids = getNotificationIdsForNetworkResults(state);
    dispatch(setHasUnreadNotifications(ids.some(id => !read.has(id))));
  };

export const getNotificationsFromDashboard = (): AppThunk<Promise<void>> =>
  getNotificationsFrom(true);

export const clearAllNotifications = (): AppThunk => dispatch => {
  dispatch(emptyRequest(notificationsRequest));
  dispatch(emptyRequest(tasksRequest));
  dispatch(resetNotificationsStore());
};

/**
 * Remembers all that is loaded as read, in place of what was remembered before. While one of the
 * two lists is missing nothing is: its notices would count as new again.
 */
export const markNotificationsAsReadAndSaveToDisk =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const state = getState();
    if (!selectNotifications(state).data || !selectTasks(state).data) {
      return;
    }
    const ids = getNotificationIdsForNetworkResults(state);
    dispatch(setHasUnreadNotifications(false));
    dispatch(saveReadNotificationsToDisk(ids));
    try {
      await saveNotificationIdsToDisk(state.ptp.employeePK, ids);
      dispatch(saveReadNotificationsToDiskComplete());
    } catch {
      dispatch(saveReadNotificationsToDiskFailed());
    }
  };
