import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export interface NotificationsState {
  readonly rawData: {
    readonly ovPtpApiNotifications: RequestReducerState<unknown>;
    readonly tasks: RequestReducerState<unknown>;
  };
  /** Which notices were read, as the device remembers it. */
  readonly store: {
    readonly readNotifications: readonly string[];
    readonly notificationsToSave: readonly string[];
    readonly hasUnreadNotifications: boolean;
    readonly isAccessing: boolean;
    readonly accessType: 'READ' | 'WRITE' | 'NONE';
    readonly error: boolean;
  };
}

export const notificationsDataReducer = new RequestReducer('OVPTPAPI_NOTIFICATIONS');
export const tasksDataReducer = new RequestReducer('TASKS');

const initialStore: NotificationsState['store'] = {
  readNotifications: [],
  notificationsToSave: [],
  hasUnreadNotifications: false,
  isAccessing: false,
  accessType: 'NONE',
  error: false,
};

export const notificationsReducer = combineSlices<NotificationsState>({
  rawData: combineSlices<NotificationsState['rawData']>({
    ovPtpApiNotifications: notificationsDataReducer.getReducer(),
    tasks: tasksDataReducer.getReducer(),
  }),
  store: (state = initialStore) => state,
});
