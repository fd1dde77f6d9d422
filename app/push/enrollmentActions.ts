import { getDeviceName } from 'react-native-device-info';

import { strings } from '../core/i18n/strings';
import { log } from '../core/log';
import { isOutcomeUnknown, requireSuccess } from '../core/net/requests';
import { selectLaunchData } from '../core/session/launchSlice';
import { forWholeSession } from '../core/store/actionFunctions';
import type { AppThunk, RootState } from '../core/store/types';
import { isStringPresent } from '../core/values/valueTests';
import { resolvePushNotificationsPermissionThenGetToken, setupOnTokenRefresh } from './deviceToken';
import { selectPushNotificationsPermissionStatusIsPermitted } from './permissionsSlice';
import {
  enrollDeviceForPushNotificationsRequest,
  type EnrollmentAnswer,
  unenrollDeviceFromPushNotificationsRequest,
  updatePushNotificationsUserDeviceRequest,
  type UserDevice,
} from './pushNotificationsApi';
import {
  deviceEnrollmentRequest,
  getEnrolledUserDeviceId,
  setUserDeviceEnrolledSuccessfullyData,
  setUserDeviceUnenrolledSuccessfullyData,
  setUserEnrollingDevice,
  setUserUnEnrollingDevice,
  deviceUnenrollmentRequest,
  deviceUpdateRequest,
} from './pushNotificationsSlice';
import {
  deleteEmployeeDeviceId,
  forgetPushWish,
  getPushWish,
  saveEmployeeDeviceId,
  savePushWish,
} from './pushNotificationsStorage';

/** What the service needs of this phone; the participant is asked for permission if that is open. */
const getUserDevice = async (): Promise<UserDevice | undefined> => {
  const deviceToken = await resolvePushNotificationsPermissionThenGetToken();
  const deviceNickname = await getDeviceName();
  return isStringPresent(deviceToken) && isStringPresent(deviceNickname)
    ? { deviceToken, deviceNickname }
    : undefined;
};

/** The service does not know the phone, or no longer as this account's. */
const isUnknownDevice = ({ status }: Response): boolean => status === 403 || status === 404;

const failureText = (failure: unknown): string =>
  isOutcomeUnknown(failure)
    ? strings.general_outcomeUnknown
    : strings.push_notifications_generic_error;

/**
 * Asks once more where no answer came. It is the one way to learn how the phone is registered, and
 * changes nothing that is done: the service knows the phone by its token, and a removed one by no id.
 */
const askUntilKnown = async (
  ask: () => Promise<Response>,
  getState: () => RootState,
): Promise<Response> => {
  const { employeePK } = getState().ptp;
  try {
    return await ask();
  } catch (failure) {
    // For another account it would be about that one's phone.
    if (!isOutcomeUnknown(failure) || getState().ptp.employeePK !== employeePK) {
      throw failure;
    }
    return ask();
  }
};

/** Has the service send the messages of the account in view to this phone. */
export const enrollDeviceForPushNotifications =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const stateAtStart = getState();
    // A second tap on the button that started this.
    if (stateAtStart.pushNotifications.workflow.enrolling) {
      return;
    }
    const launchData = selectLaunchData(stateAtStart);
    const { employeePK } = stateAtStart.ptp;
    const { errorAction, requestAction, resetAction, responseAction } = deviceEnrollmentRequest;

    dispatch(resetAction());
    dispatch(requestAction());
    dispatch(setUserEnrollingDevice(true));
    try {
      if (!launchData) {
        throw new Error('Nobody is signed in.');
      }
      const userDevice = await getUserDevice();
      if (getState().ptp.employeePK !== employeePK) {
        // The request would enrol the account that is in view by now.
        return;
      }
      if (userDevice) {
        await savePushWish(employeePK, 'ON');
        const response = await askUntilKnown(
          () => enrollDeviceForPushNotificationsRequest(launchData, userDevice),
          getState,
        );
        const answer: EnrollmentAnswer = await response.json();
        const userDeviceId = answer.data?.userDeviceId;
        if (userDeviceId) {
          // Kept even when another account is in view by now: the service knows the phone.
          await saveEmployeeDeviceId(employeePK, userDeviceId);
          dispatch(setUserDeviceEnrolledSuccessfullyData(userDeviceId));
          void dispatch(setupTokenRefreshHandling());
        }
        dispatch(responseAction(answer));
      } else {
        dispatch(
          errorAction(
            selectPushNotificationsPermissionStatusIsPermitted(stateAtStart)
              ? strings.push_notifications_generic_error
              : strings.push_notifications_permission_error,
          ),
        );
      }
    } catch (failure) {
      log('Error enrolling the device for push notifications: ', failure);
      dispatch(errorAction(failureText(failure)));
    }
    const isInView = dispatch(setUserEnrollingDevice(false)) === 'TAKEN';
    if (isInView && getEnrolledUserDeviceId(getState()) === null) {
      // The switch goes back, and the next start leaves it there.
      await forgetPushWish(employeePK);
    }
  };

/** Without a wish only the phone's id goes, to be replaced. */
export const unenrollDeviceFromPushNotifications =
  (isWished = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { employeePK } = state.ptp;
    const launchData = selectLaunchData(state);
    const userDeviceId = getEnrolledUserDeviceId(state);
    const { errorAction, requestAction, resetAction, responseAction } = deviceUnenrollmentRequest;

    dispatch(resetAction());
    dispatch(requestAction());
    dispatch(setUserUnEnrollingDevice(true));
    try {
      if (!launchData || userDeviceId === null) {
        throw new Error('No device is enrolled.');
      }
      if (isWished) {
        await savePushWish(employeePK, 'OFF');
      }
      const response = await askUntilKnown(
        () => unenrollDeviceFromPushNotificationsRequest(launchData, userDeviceId),
        getState,
      );
      if (!isUnknownDevice(response)) {
        requireSuccess(response);
      }
      await deleteEmployeeDeviceId(employeePK);
      dispatch(setUserDeviceUnenrolledSuccessfullyData());
      dispatch(responseAction(''));
    } catch (failure) {
      log('Error unenrolling the device from push notifications: ', failure);
      if (dispatch(errorAction(failureText(failure))) === 'TAKEN') {
        await forgetPushWish(employeePK);
      }
    }
    dispatch(setUserUnEnrollingDevice(false));
  };

/**
 * Gives the phone a new id in place of one that the service does not know. First the old id goes,
 * or its late removal would take the new one along.
 */
const enrollAgain =
  (unknownDeviceId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The service may not know it because the participant is just switching off.
    const isUnwanted = (await getPushWish(getState().ptp.employeePK)) === 'OFF';
    if (isUnwanted || getEnrolledUserDeviceId(getState()) !== unknownDeviceId) {
      return;
    }
    await dispatch(unenrollDeviceFromPushNotifications(false));
    // The participant did not ask for this removal, and the new id makes up for its failure.
    dispatch(deviceUnenrollmentRequest.resetAction());
    await dispatch(enrollDeviceForPushNotifications());
  };

/** Tells the service where an enrolled phone is reached now. */
const updatePushNotificationsUserDevice =
  (userDeviceId: number, userDevice: UserDevice): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    const { errorAction, requestAction, resetAction, responseAction } = deviceUpdateRequest;

    dispatch(resetAction());
    dispatch(requestAction());
    try {
      const response = await updatePushNotificationsUserDeviceRequest(
        launchData,
        userDevice,
        userDeviceId,
      );
      if (isUnknownDevice(response)) {
        dispatch(responseAction({}));
        await dispatch(enrollAgain(userDeviceId));
      } else {
        dispatch(responseAction(await requireSuccess(response).json()));
      }
    } catch (failure) {
      log('Error updating the device for push notifications: ', failure);
      dispatch(errorAction(strings.error_generic));
    }
  };

/** The token may have changed while the app was not running. */
export const updateTokenOnce =
  (userDeviceId: number): AppThunk<Promise<void>> =>
  async dispatch => {
    const userDevice = await getUserDevice();
    if (userDevice) {
      await dispatch(updatePushNotificationsUserDevice(userDeviceId, userDevice));
    }
  };

/** Sends each new token for the account that is in view when it comes, if it is enrolled. */
export const setupTokenRefreshHandling = (): AppThunk<Promise<void>> =>
  forWholeSession((dispatch, getState) =>
    setupOnTokenRefresh(async deviceToken => {
      const deviceNickname = await getDeviceName();
      const userDeviceId = getEnrolledUserDeviceId(getState());
      if (userDeviceId !== null) {
        await dispatch(
          updatePushNotificationsUserDevice(userDeviceId, { deviceToken, deviceNickname }),
        );
      }
    }),
  );
