import { combineReducers } from 'redux';

import { RequestReducer } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import { isStringNullOrEmpty } from '../../core/values/valueTests';

/** By a code of an authenticator app, one sent to a phone, or one that client service tells. */
export const TOTP = 'TOTP';
export const OTP = 'OTP';
export const CSC = 'CSC';

export type VerificationMethod = typeof TOTP | typeof OTP | typeof CSC;

export const TEXT_DELIVERY_METHOD = 'Sms';
export const VOICE_DELIVERY_METHOD = 'Call';

export type DeliveryMethod = typeof TEXT_DELIVERY_METHOD | typeof VOICE_DELIVERY_METHOD;

/** A phone of the participant's profile. The number itself never shows. */
export interface OtpPhoneNumber {
  readonly number: string;
  readonly maskedPhoneNumber?: string;
  readonly international: boolean;
  readonly identifier: string;
}

export interface OtpPhoneNumbers {
  readonly availablePhoneNumbers?: readonly OtpPhoneNumber[];
  /** Changed so lately that no code is sent to them yet. */
  readonly unavailablePhoneNumbers?: readonly OtpPhoneNumber[];
}

/** The code that was sent last; its verification names the transaction, if that is known. */
export interface PhoneOtpDelivery {
  readonly maxAttemptsReached?: boolean;
  readonly multiFactorTransactionId?: string;
}

interface VerificationState {
  readonly isIdpVerificationInProgress: boolean;
  /** A method stays locked for the rest of the session. */
  readonly isTotpVerificationDisabled: boolean;
  readonly isPhoneOtpVerificationDisabled: boolean;
  readonly isCscOtpVerificationDisabled: boolean;
  readonly error: boolean;
  readonly errorType: string | null | undefined;
  /** Of the verification that was started last. */
  readonly verificationMethod: VerificationMethod | undefined;
}

interface OtpNumbersState extends OtpPhoneNumbers {
  readonly isFetchingNumbersInProgress: boolean;
  readonly error: boolean;
  readonly errorType: string | null | undefined;
}

interface PhoneOtpChoice {
  readonly phoneNumber: OtpPhoneNumber | undefined;
  readonly deliveryMethod: DeliveryMethod | undefined;
}

export const idpPhoneOtpDeliveryRequest = new RequestReducer<PhoneOtpDelivery | undefined>(
  'IDP_PHONE_OTP_DELIVERY',
);

const notVerified: VerificationState = {
  isIdpVerificationInProgress: false,
  isTotpVerificationDisabled: false,
  isPhoneOtpVerificationDisabled: false,
  isCscOtpVerificationDisabled: false,
  error: false,
  errorType: undefined,
  verificationMethod: undefined,
};

const noNumbers: OtpNumbersState = {
  isFetchingNumbersInProgress: false,
  error: false,
  errorType: undefined,
};

export const receiveError = (errorCode: string) =>
  ({ type: 'IDP_MULTIFACTOR_AUTH_ERROR', payload: errorCode }) as const;

export const eraseError = () => ({ type: 'ERASE_IDP_MULTIFACTOR_AUTH_ERROR' }) as const;

export const setIsIdpVerificationInProgress = (payload: boolean) =>
  ({ type: 'SET_IS_IDP_VERIFICATION_IN_PROGRESS', payload }) as const;

export const setCurrentIdpVerificationMethod = (payload: VerificationMethod) =>
  ({ type: 'SET_CURRENT_IDP_VERIFICATION_METHOD', payload }) as const;

export const setTotpVerificationDisabled = (payload: boolean) =>
  ({ type: 'SET_TOTP_VERIFICATION_DISABLED', payload }) as const;

export const setPhoneOtpVerificationDisabled = (payload: boolean) =>
  ({ type: 'SET_PHONE_OTP_VERIFICATION_DISABLED', payload }) as const;

export const setCscOtpVerificationDisabled = (payload: boolean) =>
  ({ type: 'SET_CSC_OTP_VERIFICATION_DISABLED', payload }) as const;

type VerificationAction = ReturnType<
  | typeof receiveError
  | typeof eraseError
  | typeof setIsIdpVerificationInProgress
  | typeof setCurrentIdpVerificationMethod
  | typeof setTotpVerificationDisabled
  | typeof setPhoneOtpVerificationDisabled
  | typeof setCscOtpVerificationDisabled
>;

const verificationReducer = (
  state = notVerified,
  action: VerificationAction,
): VerificationState => {
  switch (action.type) {
    case 'IDP_MULTIFACTOR_AUTH_ERROR':
      return {
        ...state,
        isIdpVerificationInProgress: false,
        error: true,
        errorType: action.payload,
      };
    case 'ERASE_IDP_MULTIFACTOR_AUTH_ERROR':
      return { ...state, error: false, errorType: null };
    case 'SET_IS_IDP_VERIFICATION_IN_PROGRESS':
      return { ...state, isIdpVerificationInProgress: action.payload };
    case 'SET_CURRENT_IDP_VERIFICATION_METHOD':
      return { ...state, verificationMethod: action.payload };
    case 'SET_TOTP_VERIFICATION_DISABLED':
      return { ...state, isTotpVerificationDisabled: action.payload };
    case 'SET_PHONE_OTP_VERIFICATION_DISABLED':
      return { ...state, isPhoneOtpVerificationDisabled: action.payload };
    case 'SET_CSC_OTP_VERIFICATION_DISABLED':
      return { ...state, isCscOtpVerificationDisabled: action.payload };
    default:
      return state;
  }
};

export const setFetchingNumbersInProgress = (payload: boolean) =>
  ({ type: 'SET_FETCHING_NUMBERS_IN_PROGRESS', payload }) as const;

export const setOtpPhoneNumbers = (payload: OtpPhoneNumbers) =>
  ({ type: 'SET_IDP_OTP_PHONE_NUMBERS', payload }) as const;

export const setFetchingNumbersError = (error: boolean, errorType: string | null) =>
  ({ type: 'SET_IDP_OTP_FETCH_PHONE_NUMBERS_ERROR', payload: { error, errorType } }) as const;

type OtpNumbersAction = ReturnType<
  typeof setFetchingNumbersInProgress | typeof setOtpPhoneNumbers | typeof setFetchingNumbersError
>;

const otpNumbersReducer = (state = noNumbers, action: OtpNumbersAction): OtpNumbersState => {
  switch (action.type) {
    case 'SET_FETCHING_NUMBERS_IN_PROGRESS':
      return { ...state, isFetchingNumbersInProgress: action.payload };
    case 'SET_IDP_OTP_PHONE_NUMBERS':
      return {
        ...state,
        availablePhoneNumbers: action.payload.availablePhoneNumbers,
        unavailablePhoneNumbers: action.payload.unavailablePhoneNumbers,
      };
    case 'SET_IDP_OTP_FETCH_PHONE_NUMBERS_ERROR':
      return { ...state, ...action.payload };
    default:
      return state;
  }
};

export const setPhoneOtpSelected = (phoneNumber: OtpPhoneNumber, deliveryMethod: DeliveryMethod) =>
  ({
    type: 'SET_IDP_PHONE_OTP_DELIVERED_ACTION',
    idpPhoneOtpSelected: { phoneNumber, deliveryMethod },
  }) as const;

const phoneOtpSelectedReducer = (
  state: PhoneOtpChoice = { phoneNumber: undefined, deliveryMethod: undefined },
  action: ReturnType<typeof setPhoneOtpSelected>,
): PhoneOtpChoice =>
  action.type === 'SET_IDP_PHONE_OTP_DELIVERED_ACTION' ? action.idpPhoneOtpSelected : state;

export const setIdpMfaDone = (isMfaDone: boolean) =>
  ({ type: 'SET_IDP_MFA_DONE_ACTION', isMfaDone }) as const;

const isMfaDoneReducer = (state = false, action: ReturnType<typeof setIdpMfaDone>): boolean =>
  action.type === 'SET_IDP_MFA_DONE_ACTION' ? action.isMfaDone : state;

export const idpMultifactorAuthReducer = combineReducers({
  verification: verificationReducer,
  otpNumbers: otpNumbersReducer,
  phoneOtpCodeDelivery: idpPhoneOtpDeliveryRequest.getReducer(),
  phoneOtpSelected: phoneOtpSelectedReducer,
  isMfaDone: isMfaDoneReducer,
});

const selectVerification = (state: RootState) => state.idpMultifactorAuth.verification;

export const getCurrentIdpVerificationMethod = (state: RootState) =>
  selectVerification(state).verificationMethod;

/** Why the last verification failed, until the participant has been told. */
export const getIdpVerificationErrorType = (state: RootState): string | null => {
  const { error, errorType } = selectVerification(state);
  return error && errorType && !isStringNullOrEmpty(errorType) ? errorType : null;
};

export const getIsIdpVerificationInProgress = (state: RootState) =>
  selectVerification(state).isIdpVerificationInProgress;

export const getIsTotpVerificationDisabled = (state: RootState) =>
  selectVerification(state).isTotpVerificationDisabled;

export const getIsPhoneOtpVerificationDisabled = (state: RootState) =>
  selectVerification(state).isPhoneOtpVerificationDisabled;

export const getIsCscOtpVerificationDisabled = (state: RootState) =>
  selectVerification(state).isCscOtpVerificationDisabled;

const NO_PHONE_NUMBERS: readonly OtpPhoneNumber[] = [];

export const selectOtpPhoneNumbers = (state: RootState) =>
  state.idpMultifactorAuth.otpNumbers.availablePhoneNumbers ?? NO_PHONE_NUMBERS;

export const selectMoratoriumPhoneNumbers = (state: RootState) =>
  state.idpMultifactorAuth.otpNumbers.unavailablePhoneNumbers ?? NO_PHONE_NUMBERS;

export const selectIsFetchingNumbersInProgress = (state: RootState) =>
  state.idpMultifactorAuth.otpNumbers.isFetchingNumbersInProgress;

export const selectFetchingNumbersErrorType = (state: RootState) =>
  state.idpMultifactorAuth.otpNumbers.errorType;

export const selectPhoneOtpCodeDeliveryRequestState = (state: RootState) =>
  state.idpMultifactorAuth.phoneOtpCodeDelivery;

/** A code may have arrived, but nobody knows its transaction: each try with it would fail, and count. */
export const selectIsPhoneOtpLost = (state: RootState): boolean => {
  const { data } = selectPhoneOtpCodeDeliveryRequestState(state);
  return data !== undefined && isStringNullOrEmpty(data.multiFactorTransactionId);
};

export const selectPhoneOtpChoice = (state: RootState) => state.idpMultifactorAuth.phoneOtpSelected;

export const selectIsMfaDone = (state: RootState) => state.idpMultifactorAuth.isMfaDone;
