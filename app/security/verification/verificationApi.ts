import type { ACCESS_TOKEN_AUTH_TYPE, VERIFY_OTP_AUTH_TYPE } from '../../core/net/accessToken';
import { pathSegment, restParticipantRequest } from '../../core/net/participantApi';
import { DO_NOT_CONVERT_RESPONSE, jwtGet, readRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { requireLaunchData } from '../../core/session/launchSlice';
import type { RootState } from '../../core/store/types';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { meetLoginRequirement, type RequirementAnswer } from '../loginRequirementsApi';
import {
  CSC,
  OTP,
  selectPhoneOtpChoice,
  selectPhoneOtpCodeDeliveryRequestState,
  TEXT_DELIVERY_METHOD,
  TOTP,
  type DeliveryMethod,
  type OtpPhoneNumber,
  type OtpPhoneNumbers,
  type PhoneOtpDelivery,
  type VerificationMethod,
} from './idpMultifactorAuthSlice';

/** The phones, or the code of the service's refusal. */
interface PhoneNumbersAnswer {
  readonly ok: boolean;
  readonly code?: string;
  readonly data?: OtpPhoneNumbers;
}

export const getOtpPhoneNumbersRequest = async (
  launchData: OvPtpLaunchData,
): Promise<PhoneNumbersAnswer> => {
  const { uuid = '', zbSessionId = '' } = launchData.loginResult;
  const path = `rest/participant/v2/auth/otpnumbers/${pathSegment(uuid)}/session/${pathSegment(zbSessionId)}`;
  const response = await jwtGet(launchData, path, DO_NOT_CONVERT_RESPONSE);
  return { ...(await readRecord<Omit<PhoneNumbersAnswer, 'ok'>>(response)), ok: response.ok };
};

/** Has the service send a code. Fails before it asks when it cannot say to whom. */
export const deliverPhoneOtpRequest = async (
  launchData: OvPtpLaunchData,
  phone: OtpPhoneNumber,
  deliveryMethod: DeliveryMethod,
): Promise<PhoneOtpDelivery> => {
  const { uuid, zbSessionId } = launchData.loginResult;
  if ([uuid, zbSessionId, phone.number].some(isStringNullOrEmpty)) {
    throw new Error('The phone or the session is not known');
  }
  const link = { type: 'POST', uri: '/v2/auth/send-otp' };
  const body = {
    uuid,
    deliveryMethod,
    phoneNumber: phone.number,
    isInternational: phone.international,
    zbSessionId,
  };
  const response = await restParticipantRequest(launchData, link, body);
  return (await readRecord<{ readonly data?: PhoneOtpDelivery }>(response)).data ?? {};
};

type VerificationAuthType = typeof ACCESS_TOKEN_AUTH_TYPE | typeof VERIFY_OTP_AUTH_TYPE;

interface TypedCode {
  readonly otp: string;
  readonly method: VerificationMethod;
  /** Whether the code completes the sign-in or protects a page. */
  readonly authType: VerificationAuthType;
}

/** The code that was sent last, as its verification names it. */
const sentCode = (state: RootState) => {
  const { phoneNumber, deliveryMethod } = selectPhoneOtpChoice(state);
  const transactionId =
    selectPhoneOtpCodeDeliveryRequestState(state).data?.multiFactorTransactionId;
  if (!phoneNumber || !deliveryMethod || isStringNullOrEmpty(transactionId)) {
    throw new Error('No code was sent');
  }
  return {
    transactionId,
    phoneNumber: phoneNumber.number,
    phoneDeliveryMethod: deliveryMethod === TEXT_DELIVERY_METHOD ? 'TEXT' : 'VOICE',
  };
};

const verificationBody = (
  state: RootState,
  accessToken: string,
  { otp, method, authType }: TypedCode,
) => {
  const { loginResult } = requireLaunchData(state);
  const { supportedDialect: locale, uuid, zbSessionId, mfaOptions } = loginResult;
  switch (method) {
    case TOTP:
      return { accessToken, authType, locale, method, otp };
    case OTP: {
      const { transactionId, phoneNumber, phoneDeliveryMethod } = sentCode(state);
      return {
        accessToken,
        accountNumber: state.ptp.formattedAccountNumber,
        authType,
        method,
        multiFactorAuthenticationTransactionId: transactionId,
        otp,
        phoneDeliveryMethod,
        phoneNumber,
        uuid,
        locale,
      };
    }
    case CSC: {
      const rsaTransactionId = mfaOptions?.rsaTransactionId;
      return { accessToken, authType, method, zbSessionId, otp, rsaTransactionId, uuid, locale };
    }
  }
};

/** Has a typed code verified, at sign-in and in the middle of a session alike. */
export const verifyOtpCodeRequest = (
  state: RootState,
  typed: TypedCode,
): Promise<RequirementAnswer> =>
  meetLoginRequirement(requireLaunchData(state), accessToken =>
    verificationBody(state, accessToken, typed),
  );
