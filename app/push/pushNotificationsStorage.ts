import AsyncStorage from '@react-native-async-storage/async-storage';

import { log } from '../core/log';

// Each account has values of its own, also when several use the same phone.
const deviceIdKey = (employeePK: string) => `PUSH_NOTIFICATION_EMPLOYEE_DEVICE_ID_${employeePK}`;
const wishKey = (employeePK: string) => `PUSH_NOTIFICATION_WISH_OF_${employeePK}`;
const screenKey = (employeePK: string) =>
  `PUSH_NOTIFICATION_SCREEN_HAS_BEEN_VISITED_BY_${employeePK}`;
const teaserKey = (employeePK: string) =>
  `PUSH_NOTIFICATION_TEASER_SCREEN_HAS_BEEN_VISITED_${employeePK}`;

const VISITED = 'YES';

/** What the phone cannot keep is forgotten at the next start; until then nothing suffers from it. */
const change = async (changing: Promise<void>): Promise<void> => {
  try {
    await changing;
  } catch (failure) {
    log('Error storing the state of push notifications: ', failure);
  }
};

/** Null when the account has not been enrolled on this phone. */
export const getPushNotificationEmployeeDeviceId = async (
  employeePK: string,
): Promise<number | null> => {
  const deviceId = Number.parseInt((await AsyncStorage.getItem(deviceIdKey(employeePK))) ?? '', 10);
  return Number.isNaN(deviceId) ? null : deviceId;
};

export const saveEmployeeDeviceId = (employeePK: string, deviceId: number): Promise<void> =>
  change(AsyncStorage.setItem(deviceIdKey(employeePK), String(deviceId)));

export const deleteEmployeeDeviceId = (employeePK: string): Promise<void> =>
  change(AsyncStorage.removeItem(deviceIdKey(employeePK)));

type PushWish = 'ON' | 'OFF';

/** What the participant has asked for last. It holds, too, when the app ends before the service has answered. */
export const getPushWish = (employeePK: string): Promise<string | null> =>
  AsyncStorage.getItem(wishKey(employeePK));

export const savePushWish = (employeePK: string, wish: PushWish): Promise<void> =>
  change(AsyncStorage.setItem(wishKey(employeePK), wish));

export const forgetPushWish = (employeePK: string): Promise<void> =>
  change(AsyncStorage.removeItem(wishKey(employeePK)));

export const hasPushNotificationsScreenBeenVisited = async (employeePK: string): Promise<boolean> =>
  (await AsyncStorage.getItem(screenKey(employeePK))) === VISITED;

export const setPushNotificationsScreenAsVisited = (employeePK: string): Promise<void> =>
  change(AsyncStorage.setItem(screenKey(employeePK), VISITED));

/** When the phone cannot tell, the participant is not invited rather than invited again. */
export const hasPushNotificationsTeaserScreenBeenVisited = async (
  employeePK: string,
): Promise<boolean> => {
  try {
    return (await AsyncStorage.getItem(teaserKey(employeePK))) === VISITED;
  } catch {
    return true;
  }
};

export const setPushNotificationsTeaserScreenAsVisited = (employeePK: string): Promise<void> =>
  change(AsyncStorage.setItem(teaserKey(employeePK), VISITED));
