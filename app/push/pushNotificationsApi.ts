/*
 * Builds the three requests that add, change and remove this phone at the push notification
 * service. Adding posts to the collection and its answer can carry an id; changing and removing
 * need that id in the path. The functions hand back the raw response and leave reading it to the
 * caller.
 */
import {
  HTTP_METHOD_DELETE,
  HTTP_METHOD_POST,
  HTTP_METHOD_PUT,
  pathSegment,
  restParticipantRequest,
} from '../core/net/participantApi';
import { DO_NOT_CONVERT_RESPONSE, THROW_NON_200_ERRORS } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';

/** What the service keeps of a phone. */
export interface UserDevice {
  readonly deviceToken: string;
  readonly deviceNickname: string;
}

/**
 * Both levels are optional, so a caller has to cope with an answer that holds no id.
 */
export interface EnrollmentAnswer {
  readonly data?: { readonly userDeviceId?: number };
}

const USER_DEVICES = '/v2/push-notifications/user-device';

const getUserDeviceURI = (userDeviceId: number) => `${USER_DEVICES}/${pathSegment(userDeviceId)}`;

/**
 * Alone among the three in passing THROW_NON_200_ERRORS: there is no earlier enrollment to fall
 * back on, so a refusal has to surface as a failure.
 */
export const enrollDeviceForPushNotificationsRequest = (
  launchData: OvPtpLaunchData,
  userDevice: UserDevice,
): Promise<Response> =>
  restParticipantRequest(
    launchData,
    { type: HTTP_METHOD_POST, uri: USER_DEVICES },
    userDevice,
    THROW_NON_200_ERRORS,
  );

/** Completes with any answer: a refusal tells that the service no longer knows the phone. */
export const updatePushNotificationsUserDeviceRequest = (
  launchData: OvPtpLaunchData,
  userDevice: UserDevice,
  userDeviceId: number,
): Promise<Response> =>
  restParticipantRequest(
    launchData,
    { type: HTTP_METHOD_PUT, uri: getUserDeviceURI(userDeviceId) },
    userDevice,
    DO_NOT_CONVERT_RESPONSE,
  );

/** Completes with any answer, for the same reason. */
export const unenrollDeviceFromPushNotificationsRequest = (
  launchData: OvPtpLaunchData,
  userDeviceId: number,
): Promise<Response> =>
  restParticipantRequest(
    launchData,
    { type: HTTP_METHOD_DELETE, uri: getUserDeviceURI(userDeviceId) },
    undefined,
    DO_NOT_CONVERT_RESPONSE,
  );
