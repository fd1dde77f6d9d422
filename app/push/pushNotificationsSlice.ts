import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export interface PushNotificationsState {
  readonly workflow: {
    readonly isEnrolled: boolean;
    readonly enrolledUserDeviceId: number | null;
    readonly hasVisitedPushNotificationsSettingScreen: boolean;
    readonly hasViewedWithPushNotificationsTeaser: boolean;
    readonly enrolling: boolean;
    readonly unEnrolling: boolean;
  };
  readonly rawData: {
    readonly enrollUserDevice: RequestReducerState<unknown>;
    readonly unenrollDevice: RequestReducerState<unknown>;
    readonly updateUserDevice: RequestReducerState<unknown>;
  };
}

export const enrollDeviceForPushNotificationsReducer = new RequestReducer(
  'ENROLL_DEVICE_FOR_PUSH_NOTIFICATIONS',
);
export const unenrollDeviceFromPushNotificationsReducer = new RequestReducer(
  'UNENROLL_DEVICE_FROM_PUSH_NOTIFICATIONS',
);
export const updatePushNotificationsUserDeviceReducer = new RequestReducer(
  'UPDATE_PUSH_NOTIFICATIONS_DEVICE_TOKEN',
);

/** Nothing invites the participant before the device has told what they have seen. */
export const initialPushNotificationsState: PushNotificationsState['workflow'] = {
  isEnrolled: false,
  enrolledUserDeviceId: null,
  hasVisitedPushNotificationsSettingScreen: true,
  hasViewedWithPushNotificationsTeaser: true,
  enrolling: false,
  unEnrolling: false,
};

export const pushNotificationsSliceReducer = combineSlices<PushNotificationsState>({
  workflow: (state = initialPushNotificationsState) => state,
  rawData: combineSlices<PushNotificationsState['rawData']>({
    enrollUserDevice: enrollDeviceForPushNotificationsReducer.getReducer(),
    unenrollDevice: unenrollDeviceFromPushNotificationsReducer.getReducer(),
    updateUserDevice: updatePushNotificationsUserDeviceReducer.getReducer(),
  }),
});
