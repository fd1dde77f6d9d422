import {
  checkNotifications,
  openSettings,
  requestNotifications,
  RESULTS,
} from 'react-native-permissions';

import { PushNotificationModule } from '../core/host/hostModules';
import { log } from '../core/log';

export const pushNotificationsAuthStatusIsPermitted = (status: string): boolean =>
  status === RESULTS.GRANTED;

/** The phone's answer, without a question to the participant. */
export const pushNotificationsCheckPermissionStatus = async (): Promise<string> =>
  (await checkNotifications()).status;

/** The phone asks the participant, unless they have answered before. */
export const pushNotificationsRequestPermissionStatus = async (): Promise<string> =>
  (await requestNotifications(['alert', 'sound'])).status;

/** Opens what the phone's settings hold about this app. */
export const pushNotificationsOpenSettings = async (): Promise<void> => {
  try {
    await openSettings();
  } catch (failure) {
    log('Error opening device settings: ', failure);
  }
};

export const isNotificationsEnabledOnAndroidDevice = async (): Promise<boolean> => {
  try {
    return await PushNotificationModule.isNotificationsEnabled();
  } catch (failure) {
    log('Error asking whether notifications are enabled: ', failure);
    return false;
  }
};
