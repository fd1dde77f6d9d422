/*
 * Keeps the loaded notices and tasks, and beside them the record of which ids were read. The two
 * network answers live under `rawData`, each with its own `RequestReducer`; the read ids, the
 * unread flag and the state of the disk access live under `store`. The reducer does no disk work
 * itself: a thunk dispatches the request action, does the reading or writing, then dispatches the
 * action for success or failure. Reads and writes share one set of access fields, so these
 * describe just the latest access.
 */
import { combineReducers } from 'redux';

import { RequestReducer } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type { NotificationsAnswer, TasksAnswer } from './notificationsApi';

export const ACCESS_TYPE_READ = 'READ';
export const ACCESS_TYPE_WRITE = 'WRITE';
export const ACCESS_TYPE_NONE = 'NONE';

/** What the participant has seen, as the device remembers it. */
export interface NotificationsStoreState {
  /**
   * The ids last received from disk or last saved with success. A save still under way does not
   * show here yet.
   */
  readonly readNotifications: readonly string[];
  /**
   * The ids of the save under way. They are kept apart so that a failed save leaves
   * `readNotifications` as it was.
   */
  readonly notificationsToSave: readonly string[];
  /** Lights the dot of the bell. */
  readonly hasUnreadNotifications: boolean;
  readonly isAccessing: boolean;
  readonly accessType: typeof ACCESS_TYPE_READ | typeof ACCESS_TYPE_WRITE | typeof ACCESS_TYPE_NONE;
  /**
   * Set by a failed read and by a failed write alike; the next read or write clears it when it
   * starts.
   */
  readonly error: boolean;
}

export const notificationsRequest = new RequestReducer<NotificationsAnswer>(
  'OVPTPAPI_NOTIFICATIONS',
);
export const tasksRequest = new RequestReducer<TasksAnswer>('TASKS');

export const requestReadNotificationsFromDisk = () =>
  ({ type: 'REQUEST_READ_NOTIFICATIONS_FROM_DISK', isSignOfLoad: true }) as const;

export const receiveReadNotificationsFromDisk = (notifications: readonly string[]) =>
  ({ type: 'RECEIVE_READ_NOTIFICATIONS_FROM_DISK', notifications }) as const;

export const readNotificationsFromDiskFailed = () =>
  ({ type: 'READ_NOTIFICATIONS_FROM_DISK_FAILED' }) as const;

export const setHasUnreadNotifications = (hasUnread: boolean) =>
  ({ type: 'SET_HAS_UNREAD_NOTIFICATIONS', hasUnread }) as const;

export const saveReadNotificationsToDisk = (notifications: readonly string[]) =>
  ({ type: 'SAVE_READ_NOTIFICATIONS_TO_DISK', notifications }) as const;

export const saveReadNotificationsToDiskComplete = () =>
  ({ type: 'SAVE_READ_NOTIFICATIONS_TO_DISK_COMPLETE' }) as const;

export const saveReadNotificationsToDiskFailed = () =>
  ({ type: 'SAVE_READ_NOTIFICATIONS_TO_DISK_FAILED' }) as const;

export const resetNotificationsStore = () =>
  ({ type: 'RESET_NOTIFICATIONS_STORE', isSignOfLoad: true }) as const;

/**
 * The union is derived from the creators, whose `as const` keeps each `type` a literal, so the
 * switch below can narrow the action. A new creator has to be added here before its case compiles.
 */
type NotificationsStoreAction = ReturnType<
  | typeof requestReadNotificationsFromDisk
  | typeof receiveReadNotificationsFromDisk
  | typeof readNotificationsFromDiskFailed
  | typeof setHasUnreadNotifications
  | typeof saveReadNotificationsToDisk
  | typeof saveReadNotificationsToDiskComplete
  | typeof saveReadNotificationsToDiskFailed
  | typeof resetNotificationsStore
>;

export const initialState: NotificationsStoreState = {
  readNotifications: [],
  notificationsToSave: [],
  hasUnreadNotifications: false,
  isAccessing: false,
  accessType: ACCESS_TYPE_NONE,
  error: false,
};

/**
 * Ends an access, whether a read or a write. It also clears `error`, so a failure has to set
 * `error` after spreading this.
 */
const atRest = { isAccessing: false, accessType: ACCESS_TYPE_NONE, error: false } as const;

export const notificationsStoreReducer = (
  state = initialState,
  action: NotificationsStoreAction,
): NotificationsStoreState => {
  switch (action.type) {
    case 'REQUEST_READ_NOTIFICATIONS_FROM_DISK':
      return { ...state, isAccessing: true, accessType: ACCESS_TYPE_READ, error: false };
    case 'RECEIVE_READ_NOTIFICATIONS_FROM_DISK':
      return { ...state, ...atRest, readNotifications: action.notifications };
    case 'READ_NOTIFICATIONS_FROM_DISK_FAILED':
      // The ids known so far stay in place; only the access fields change.
      return { ...state, ...atRest, error: true };
    case 'SET_HAS_UNREAD_NOTIFICATIONS':
      return { ...state, hasUnreadNotifications: action.hasUnread };
    case 'SAVE_READ_NOTIFICATIONS_TO_DISK':
      return {
        ...state,
        notificationsToSave: action.notifications,
        isAccessing: true,
        accessType: ACCESS_TYPE_WRITE,
        error: false,
      };
    case 'SAVE_READ_NOTIFICATIONS_TO_DISK_COMPLETE':
      // Takes over the ids that were set aside when the save began. With `['a']` read and `['a',
      // 'b']` being saved, `readNotifications` stays `['a']` until this action makes it `['a',
      // 'b']` and empties the other list.
      return {
        ...state,
        ...atRest,
        readNotifications: state.notificationsToSave,
        notificationsToSave: [],
      };
    case 'SAVE_READ_NOTIFICATIONS_TO_DISK_FAILED':
      // Drops the ids that were not saved. `hasUnreadNotifications` is not touched, so a flag put
      // out before the save stays out.
      return { ...state, ...atRest, notificationsToSave: [], error: true };
    case 'RESET_NOTIFICATIONS_STORE':
      return initialState;
    default:
      // `combineReducers` passes every action of the app through here. Returning the same object
      // tells it that nothing changed in this slice.
      return state;
  }
};

/**
 * The selectors below follow these keys, so renaming or moving one means changing its selector as
 * well.
 */
export const notificationsReducer = combineReducers({
  rawData: combineReducers({
    ovPtpApiNotifications: notificationsRequest.getReducer(),
    tasks: tasksRequest.getReducer(),
  }),
  store: notificationsStoreReducer,
});

export const selectNotifications = (state: RootState) =>
  state.notifications.rawData.ovPtpApiNotifications;

export const selectTasks = (state: RootState) => state.notifications.rawData.tasks;

export const selectNotificationsStore = (state: RootState) => state.notifications.store;
