/*
 * Holds the three requests behind the decision about a phone. Two go to the device-registration
 * endpoints and return the parsed record as it came, so the caller has to test whether it
 * succeeded. The third goes through the token exchange, because meeting the requirement can bring
 * a new access token.
 */
import { ACCESS_TOKEN_AUTH_TYPE } from '../../core/net/accessToken';
import { restParticipantRequest } from '../../core/net/participantApi';
import { DO_NOT_CONVERT_RESPONSE, readRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { meetLoginRequirement, type RequirementAnswer } from '../loginRequirementsApi';

/**
 * Every part may be absent, so a caller must compare successful with true; an answer without data
 * then counts as a refusal.
 */
interface RegistrationAnswer<Data = object> {
  readonly data?: { readonly successful?: boolean } & Partial<Data>;
}

interface ActivationCode {
  readonly activationCode: string;
  readonly tokenPrefix: string;
}

const askRegistration = async <Answer>(
  launchData: OvPtpLaunchData,
  type: 'GET' | 'POST',
  what: string,
  body?: object,
): Promise<Answer> => {
  // For example, "activation-code" becomes /v2/device-registration/activation-code.
  const link = { type, uri: `/v2/device-registration/${what}` };
  return readRecord(await restParticipantRequest(launchData, link, body, DO_NOT_CONVERT_RESPONSE));
};

/** With the code, the host makes the credential of this phone. */
export const getActivationCode = (
  launchData: OvPtpLaunchData,
): Promise<RegistrationAnswer<ActivationCode>> =>
  askRegistration(launchData, 'GET', 'activation-code');

/**
 * The credential must exist on the host before this call, since its id is what the service gets to
 * know.
 */
export const registerDevice = (
  launchData: OvPtpLaunchData,
  credentialId: string,
  friendlyName: string,
): Promise<RegistrationAnswer> =>
  askRegistration(launchData, 'POST', 'add-device', { credentialId, friendlyName });

/** Tells that the participant has decided about the phone, and is not to be asked again. */
export const clearDeviceRegistrationRequirementRequest = (
  launchData: OvPtpLaunchData,
): Promise<RequirementAnswer> =>
  meetLoginRequirement(launchData, accessToken => ({
    accessToken,
    authType: ACCESS_TOKEN_AUTH_TYPE,
    locale: launchData.loginResult.supportedDialect,
    canPromptUserToRegisterDevice: false,
  }));
