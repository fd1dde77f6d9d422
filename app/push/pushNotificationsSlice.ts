/*
 * Holds what the app knows about push notifications for the account in view, in two parts.
 * `workflow` has the enrollment, the screens already seen and the two in-progress flags; `rawData`
 * has the state of the three network requests. Stored values enter through
 * setInitialPushNotificationsData, later changes through the smaller actions, and the selectors
 * turn both parts into what the settings switch, the teaser and the error banner need. The reducer
 * does no input or output, so writing to the device is up to the callers.
 */
import { combineReducers } from 'redux';

import { appUsesFeature, PUSH_NOTIFICATION } from '../core/brand/featureFlags';
import {
  PUSH_NOTIFICATIONS_ALLOWED,
  PUSH_NOTIFICATIONS_NOT_ALLOWED,
  type PushNotificationsAllowed,
} from '../core/session/loginResult';
import { RequestReducer } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type { EnrollmentAnswer } from './pushNotificationsApi';

interface PushNotificationsState {
  /**
   * Goes together with enrolledUserDeviceId: the reducer changes both in the same step, so it is
   * true exactly when the id is not null.
   */
  readonly isEnrolled: boolean;
  /** The service's id of this phone for the account in view. */
  readonly enrolledUserDeviceId: number | null;
  readonly hasVisitedPushNotificationsSettingScreen: boolean;
  readonly hasViewedWithPushNotificationsTeaser: boolean;
  /**
   * Set while the participant's wish to switch on is being carried out. It is separate from
   * isEnrolled, so the switch can move before the service has answered.
   */
  readonly enrolling: boolean;
  readonly unEnrolling: boolean;
}

/**
 * Each RequestReducer supplies both the reducer that is mounted under `rawData` below and the
 * actions for its request, such as the resetAction that clears an old error.
 */
export const deviceEnrollmentRequest = new RequestReducer<EnrollmentAnswer>(
  'ENROLL_DEVICE_FOR_PUSH_NOTIFICATIONS',
);
export const deviceUnenrollmentRequest = new RequestReducer<''>(
  'UNENROLL_DEVICE_FROM_PUSH_NOTIFICATIONS',
);
/**
 * No selector below reads the state of this request, so a failed token update changes neither the
 * switch nor the error banner.
 */
export const deviceUpdateRequest = new RequestReducer('UPDATE_PUSH_NOTIFICATIONS_DEVICE_TOKEN');

/** Nothing invites the participant before the device has told what they have seen. */
export const initialPushNotificationsState: PushNotificationsState = {
  isEnrolled: false,
  enrolledUserDeviceId: null,
  hasVisitedPushNotificationsSettingScreen: true,
  hasViewedWithPushNotificationsTeaser: true,
  enrolling: false,
  unEnrolling: false,
};

/**
 * Mind the order of the two booleans: settings screen first, teaser second. Swapping them would
 * still compile.
 */
export const setInitialPushNotificationsData = (
  hasVisitedPushNotificationsSettingScreen: boolean,
  hasViewedWithPushNotificationsTeaser: boolean,
  enrolledUserDeviceId: number | null,
) =>
  ({
    type: 'SET_INITIAL_PUSH_NOTIFICATIONS_STATE',
    payload: {
      enrolledUserDeviceId,
      hasVisitedPushNotificationsSettingScreen,
      hasViewedWithPushNotificationsTeaser,
    },
  }) as const;

export const setUserDeviceEnrolledSuccessfullyData = (enrolledUserDeviceId: number) =>
  ({ type: 'USER_DEVICE_ENROLLED_SUCCESSFULLY', payload: { enrolledUserDeviceId } }) as const;

export const setUserDeviceUnenrolledSuccessfullyData = () =>
  ({ type: 'USER_DEVICE_UNENROLLED_SUCCESSFULLY' }) as const;

export const setHasVisitedPushNotificationsSettingScreen = () =>
  ({ type: 'SET_HAS_VISITED_PUSH_NOTIFICATIONS_SETTINGS_SCREEN' }) as const;

export const setHasViewedWithPushNotificationsTeaser = () =>
  ({ type: 'SET_HAS_VIEWED_WITH_PUSH_NOTIFICATIONS_TEASER' }) as const;

/**
 * The flag stays as it is until this is dispatched again with false; the success actions do not
 * clear it.
 */
export const setUserEnrollingDevice = (enrolling: boolean) =>
  ({ type: 'USER_ENROLLING', payload: { enrolling } }) as const;

export const setUserUnEnrollingDevice = (unenrolling: boolean) =>
  ({ type: 'USER_UNENROLLING', payload: { unenrolling } }) as const;

type PushNotificationsAction = ReturnType<
  | typeof setInitialPushNotificationsData
  | typeof setUserDeviceEnrolledSuccessfullyData
  | typeof setUserDeviceUnenrolledSuccessfullyData
  | typeof setHasVisitedPushNotificationsSettingScreen
  | typeof setHasViewedWithPushNotificationsTeaser
  | typeof setUserEnrollingDevice
  | typeof setUserUnEnrollingDevice
>;

export const pushNotificationsReducer = (
  state = initialPushNotificationsState,
  action: PushNotificationsAction,
): PushNotificationsState => {
  switch (action.type) {
    case 'SET_INITIAL_PUSH_NOTIFICATIONS_STATE':
      // The in-progress flags survive, since the payload does not name them. An id of 42 gives
      // isEnrolled true and null gives false; the comparison with null lets an id of 0 count as
      // enrolled too.
      return {
        ...state,
        ...action.payload,
        isEnrolled: action.payload.enrolledUserDeviceId !== null,
      };
    case 'USER_DEVICE_ENROLLED_SUCCESSFULLY':
      return { ...state, ...action.payload, isEnrolled: true };
    case 'USER_DEVICE_UNENROLLED_SUCCESSFULLY':
      // The id goes along with the flag, so that no later request is made with an id that has been
      // given up.
      return { ...state, isEnrolled: false, enrolledUserDeviceId: null };
    case 'SET_HAS_VISITED_PUSH_NOTIFICATIONS_SETTINGS_SCREEN':
      return { ...state, hasVisitedPushNotificationsSettingScreen: true };
    case 'SET_HAS_VIEWED_WITH_PUSH_NOTIFICATIONS_TEASER':
      return { ...state, hasViewedWithPushNotificationsTeaser: true };
    case 'USER_ENROLLING':
      return { ...state, enrolling: action.payload.enrolling };
    case 'USER_UNENROLLING':
      // Copied by hand because the payload spells it `unenrolling` and the state `unEnrolling`;
      // spreading the payload would add a second field and leave the flag unchanged.
      return { ...state, unEnrolling: action.payload.unenrolling };
    default:
      return state;
  }
};

export const pushNotificationsSliceReducer = combineReducers({
  workflow: pushNotificationsReducer,
  rawData: combineReducers({
    enrollUserDevice: deviceEnrollmentRequest.getReducer(),
    unenrollDevice: deviceUnenrollmentRequest.getReducer(),
    updateUserDevice: deviceUpdateRequest.getReducer(),
  }),
});

const selectWorkflow = (state: RootState) => state.pushNotifications.workflow;
const selectEnrollRequest = (state: RootState) => state.pushNotifications.rawData.enrollUserDevice;
const selectUnenrollRequest = (state: RootState) => state.pushNotifications.rawData.unenrollDevice;

/** What the company of the account in view says about push notifications. */
export const getPushNotificationsAllowedType = (state: RootState): PushNotificationsAllowed =>
  state.ptp.pushNotificationsAllowed || PUSH_NOTIFICATIONS_NOT_ALLOWED;

/**
 * An account without a value counts as not allowed, through the fallback in
 * getPushNotificationsAllowedType.
 */
export const getPushNotificationsAllowed = (state: RootState): boolean =>
  getPushNotificationsAllowedType(state) === PUSH_NOTIFICATIONS_ALLOWED;

export const getEnrolledUserDeviceId = (state: RootState) =>
  selectWorkflow(state).enrolledUserDeviceId;

export const getHasVisitedPushNotificationsSettingScreen = (state: RootState): boolean =>
  selectWorkflow(state).hasVisitedPushNotificationsSettingScreen;

export const getHasViewedWithPushNotificationsTeaser = (state: RootState): boolean =>
  selectWorkflow(state).hasViewedWithPushNotificationsTeaser;

/**
 * False until setInitialPushNotificationsData has run, because the initial state counts the teaser
 * as viewed.
 */
export const getShouldShowNotificationsTeaser = (state: RootState): boolean =>
  appUsesFeature(PUSH_NOTIFICATION) &&
  getPushNotificationsAllowed(state) &&
  !getHasViewedWithPushNotificationsTeaser(state);

/** The switch shows what the participant asked for, and goes back when that fails. */
export const getPushNotificationsSettingsSwitchState = (state: RootState): boolean => {
  const { enrolling, isEnrolled, unEnrolling } = selectWorkflow(state);
  // An enrolled phone being unenrolled has isEnrolled and unEnrolling both true and shows off; if
  // the request fails and the flag is cleared, isEnrolled brings it back to on. While enrolling,
  // the switch is on although isEnrolled is still false. If both flags are set, off wins.
  return !unEnrolling && (enrolling || isEnrolled);
};

export const getPushNotificationsEnrollOrUnenrollRequestIsRefreshing = (
  state: RootState,
): boolean => selectEnrollRequest(state).isRefreshing || selectUnenrollRequest(state).isRefreshing;

export const getPushNotificationsEnrollOrUnenrollRequestHasErrors = (state: RootState): boolean =>
  selectEnrollRequest(state).error || selectUnenrollRequest(state).error;

/**
 * When both requests have failed, the enrollment's text wins; the other appears only if the first
 * is empty.
 */
export const getPushNotificationsErrorBannerMessage = (state: RootState): string =>
  selectEnrollRequest(state).errorText || selectUnenrollRequest(state).errorText;
