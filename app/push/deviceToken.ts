import { getMessaging, getToken, onTokenRefresh } from '@react-native-firebase/messaging';

import { log } from '../core/log';
import {
  pushNotificationsAuthStatusIsPermitted,
  pushNotificationsCheckPermissionStatus,
  pushNotificationsRequestPermissionStatus,
} from './notificationPermission';

/** Where push messages for this phone are sent to; nothing while the participant permits none. */
export const resolvePushNotificationsPermissionThenGetToken = async (): Promise<
  string | undefined
> => {
  try {
    const status = await pushNotificationsRequestPermissionStatus();
    return pushNotificationsAuthStatusIsPermitted(status)
      ? await getToken(getMessaging())
      : undefined;
  } catch (failure) {
    log('Error getting the device token: ', failure);
    return undefined;
  }
};

let unsubscribe: (() => void) | undefined;

/** Tells of every new token from now on, in place of whoever was told before. */
export const setupOnTokenRefresh = async (
  listener: (deviceToken: string) => Promise<void>,
): Promise<void> => {
  try {
    const status = await pushNotificationsCheckPermissionStatus();
    // Only now, since another call may have subscribed while this one was waiting.
    unsubscribe?.();
    unsubscribe = pushNotificationsAuthStatusIsPermitted(status)
      ? onTokenRefresh(getMessaging(), listener)
      : undefined;
  } catch (failure) {
    log('Error setting up token refresh handling: ', failure);
  }
};
