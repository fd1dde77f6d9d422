/*
 * Keeps the last known notification permission and answers whether a notification can be shown.
 * Two actions each carry one of the two values, the reducer merges them into a single object, and
 * the selectors combine them with the platform. The selectors expect the combined reducer to sit
 * under `permissions` in the root state.
 */
import { combineReducers } from 'redux';

import { isPlatformAndroid } from '../core/device/device';
import type { RootState } from '../core/store/types';
import { pushNotificationsAuthStatusIsPermitted } from './notificationPermission';

interface PermissionsState {
  readonly pushNotifications: {
    /** As the phone reported it last. */
    readonly permissionStatus: string;
    /** Android alone: notifications can be permitted and yet be off for this app. */
    readonly androidEnabled: boolean;
  };
}

/**
 * With 'denied' nothing can show until a status has been reported. Starting androidEnabled at true
 * means that a granted status alone is enough until Android says otherwise.
 */
export const initialPermissionsState: PermissionsState = {
  pushNotifications: { permissionStatus: 'denied', androidEnabled: true },
};

export const updatePushNotificationsPermissionStatus = (permissionStatus: string) =>
  ({
    type: 'PERMISSIONS_PUSH_NOTIFICATIONS_UPDATE_PERMISSION_STATUS',
    payload: { permissionStatus },
  }) as const;

export const updatePushNotificationsAndroidEnabled = (androidEnabled: boolean) =>
  ({
    type: 'PERMISSIONS_PUSH_NOTIFICATIONS_UPDATE_ANDROID_ENABLED',
    payload: { androidEnabled },
  }) as const;

type PermissionsAction = ReturnType<
  typeof updatePushNotificationsPermissionStatus | typeof updatePushNotificationsAndroidEnabled
>;

export const permissionsReducer = (
  state = initialPermissionsState,
  action: PermissionsAction,
): PermissionsState => {
  switch (action.type) {
    case 'PERMISSIONS_PUSH_NOTIFICATIONS_UPDATE_PERMISSION_STATUS':
    case 'PERMISSIONS_PUSH_NOTIFICATIONS_UPDATE_ANDROID_ENABLED':
      // Both payloads use the state's own field names, so one merge serves both: {
      // permissionStatus: 'denied', androidEnabled: true } with { permissionStatus: 'granted' }
      // becomes granted and still enabled. A renamed payload field would leave the old value in
      // place.
      return { pushNotifications: { ...state.pushNotifications, ...action.payload } };
    default:
      return state;
  }
};

export const permissionsSliceReducer = combineReducers({
  workflow: permissionsReducer,
});

const selectPushNotificationsPermission = (state: RootState) =>
  state.permissions.workflow.pushNotifications;

/**
 * Only the exact status 'granted' passes; any other, such as 'blocked' or 'limited', counts as not
 * permitted.
 */
export const selectPushNotificationsPermissionStatusIsPermitted = (state: RootState): boolean =>
  pushNotificationsAuthStatusIsPermitted(selectPushNotificationsPermission(state).permissionStatus);

/** Whether a notification would reach the participant's eyes. */
export const selectPushNotificationsCanShow = (state: RootState): boolean =>
  selectPushNotificationsPermissionStatusIsPermitted(state) &&
  (!isPlatformAndroid() || selectPushNotificationsPermission(state).androidEnabled);
