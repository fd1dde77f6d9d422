import { appUsesFeature, PUSH_NOTIFICATION } from '../core/brand/featureFlags';
import { log } from '../core/log';
import type { AppThunk } from '../core/store/types';
import {
  enrollDeviceForPushNotifications,
  setupTokenRefreshHandling,
  unenrollDeviceFromPushNotifications,
  updateTokenOnce,
} from './enrollmentActions';
import {
  deviceEnrollmentRequest,
  getHasViewedWithPushNotificationsTeaser,
  getHasVisitedPushNotificationsSettingScreen,
  getPushNotificationsAllowed,
  setHasViewedWithPushNotificationsTeaser,
  setHasVisitedPushNotificationsSettingScreen,
  setInitialPushNotificationsData,
  deviceUnenrollmentRequest,
} from './pushNotificationsSlice';
import {
  forgetPushWish,
  getPushNotificationEmployeeDeviceId,
  getPushWish,
  hasPushNotificationsScreenBeenVisited,
  hasPushNotificationsTeaserScreenBeenVisited,
  setPushNotificationsScreenAsVisited,
  setPushNotificationsTeaserScreenAsVisited,
} from './pushNotificationsStorage';

/**
 * Reads what this phone remembers of the account, and lets the service know the current token, or what was
 * asked for when the app ended too soon for an answer. Who was invited to something else at this sign-in is
 * invited at the next one.
 */
export const initializePushNotifications =
  (employeePK: string, isInvitedElsewhere = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!appUsesFeature(PUSH_NOTIFICATION) || !employeePK) {
      return;
    }
    try {
      const userDeviceId = await getPushNotificationEmployeeDeviceId(employeePK);
      const wish = await getPushWish(employeePK);
      const hasVisitedScreen = await hasPushNotificationsScreenBeenVisited(employeePK);
      const hasViewedTeaser =
        isInvitedElsewhere || (await hasPushNotificationsTeaserScreenBeenVisited(employeePK));
      dispatch(setInitialPushNotificationsData(hasVisitedScreen, hasViewedTeaser, userDeviceId));
      if (userDeviceId === null) {
        if (wish === 'ON' && getPushNotificationsAllowed(getState())) {
          void dispatch(enrollDeviceForPushNotifications());
        } else {
          await forgetPushWish(employeePK);
        }
      } else if (wish === 'OFF') {
        void dispatch(unenrollDeviceFromPushNotifications());
      } else {
        void dispatch(updateTokenOnce(userDeviceId));
        void dispatch(setupTokenRefreshHandling());
      }
    } catch (failure) {
      log('Error initializing push notifications: ', failure);
    }
  };

/** The invitation counts as seen however the participant answers it. */
export const userHasViewedWithPushNotificationsTeaser =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const { employeePK } = getState().ptp;
    if (employeePK && !getHasViewedWithPushNotificationsTeaser(getState())) {
      dispatch(setHasViewedWithPushNotificationsTeaser());
      await setPushNotificationsTeaserScreenAsVisited(employeePK);
    }
  };

export const userHasVisitedPushNotificationsSettingScreen =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const { employeePK } = getState().ptp;
    if (employeePK && !getHasVisitedPushNotificationsSettingScreen(getState())) {
      dispatch(setHasVisitedPushNotificationsSettingScreen());
      await setPushNotificationsScreenAsVisited(employeePK);
    }
  };

/** A request that is still running goes on being one: the switch waits for it. */
export const resetPushNotificationErrors = (): AppThunk => (dispatch, getState) => {
  const { enrollUserDevice, unenrollDevice } = getState().pushNotifications.rawData;
  if (enrollUserDevice.error) {
    dispatch(deviceEnrollmentRequest.resetAction());
  }
  if (unenrollDevice.error) {
    dispatch(deviceUnenrollmentRequest.resetAction());
  }
};
