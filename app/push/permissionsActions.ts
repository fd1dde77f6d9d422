/*
 * Brings the phone's present answer about notifications into the store. The general permission
 * status comes first; on Android the separate on/off setting of the app follows.
 */
import { isPlatformAndroid } from '../core/device/device';
import { log } from '../core/log';
import { forWholeSession } from '../core/store/actionFunctions';
import type { AppThunk } from '../core/store/types';
import {
  isNotificationsEnabledOnAndroidDevice,
  pushNotificationsCheckPermissionStatus,
} from './notificationPermission';
import {
  updatePushNotificationsAndroidEnabled,
  updatePushNotificationsPermissionStatus,
} from './permissionsSlice';

/** Learns anew what the phone lets the app show; the participant can change it at any time. */
export const updatePermissionStates = (): AppThunk<Promise<void>> =>
  forWholeSession(async dispatch => {
    try {
      const permissionStatus = await pushNotificationsCheckPermissionStatus();
      // Dispatched before the Android question, so the new status is kept whatever happens after
      // it.
      dispatch(updatePushNotificationsPermissionStatus(permissionStatus));
      if (isPlatformAndroid()) {
        // This question answers false when it fails instead of throwing, so the store then counts
        // notifications as off.
        const isEnabled = await isNotificationsEnabledOnAndroidDevice();
        dispatch(updatePushNotificationsAndroidEnabled(isEnabled));
      }
    } catch (failure) {
      log('Error updating permission states: ', failure);
    }
  });
