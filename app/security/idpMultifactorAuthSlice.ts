/*
 * Describes the state of the multifactor step of a sign-in and builds its reducer from one small
 * reducer per part. The delivery of the phone code follows a shared request reducer, and the done
 * flag follows its own action. The remaining parts hold their initial values here.
 */
import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export interface IdpMultifactorAuthState {
  readonly verification: {
    readonly isIdpVerificationInProgress: boolean;
    readonly isTotpVerificationDisabled: boolean;
    readonly isPhoneOtpVerificationDisabled: boolean;
    readonly isCscOtpVerificationDisabled: boolean;
    readonly error: boolean;
  };
  readonly otpNumbers: {
    readonly isFetchingNumbersInProgress: boolean;
    readonly error: boolean;
  };
  /**
   * Its shape belongs to RequestReducer, which is why the initial value is taken from there and
   * not written out.
   */
  readonly phoneOtpCodeDelivery: RequestReducerState<unknown>;
  readonly phoneOtpSelected: {
    readonly phoneNumber: string | undefined;
    readonly deliveryMethod: string | undefined;
  };
  readonly isMfaDone: boolean;
}

/**
 * Must stand above the initial state, which calls it while the module loads. One instance gives
 * both the initial value and the reducer, so the two agree.
 */
export const idpPhoneOtpDeliveryReducer = new RequestReducer('IDP_PHONE_OTP_DELIVERY');

export const initialIdpMultifactorAuthState: IdpMultifactorAuthState = {
  verification: {
    isIdpVerificationInProgress: false,
    isTotpVerificationDisabled: false,
    isPhoneOtpVerificationDisabled: false,
    isCscOtpVerificationDisabled: false,
    error: false,
  },
  otpNumbers: { isFetchingNumbersInProgress: false, error: false },
  phoneOtpCodeDelivery: idpPhoneOtpDeliveryReducer.getInitialState(),
  phoneOtpSelected: { phoneNumber: undefined, deliveryMethod: undefined },
  isMfaDone: false,
};

/**
 * Takes the value to set, so the same action can also withdraw the flag.
 */
export const setIdpMfaDone = (isMfaDone: boolean) =>
  ({ type: 'SET_IDP_MFA_DONE_ACTION', isMfaDone }) as const;

const isMfaDoneReducer = (
  state: boolean = initialIdpMultifactorAuthState.isMfaDone,
  action: ReturnType<typeof setIdpMfaDone>,
): boolean => (action.type === 'SET_IDP_MFA_DONE_ACTION' ? action.isMfaDone : state);

/**
 * The keys have to match IdpMultifactorAuthState, and each reducer sees only its own part.
 */
export const idpMultifactorAuthReducer = combineSlices<IdpMultifactorAuthState>({
  // Returns the state it is given whatever the action, and the initial value when there is none
  // yet.
  verification: (state = initialIdpMultifactorAuthState.verification) => state,
  otpNumbers: (state = initialIdpMultifactorAuthState.otpNumbers) => state,
  phoneOtpCodeDelivery: idpPhoneOtpDeliveryReducer.getReducer(),
  phoneOtpSelected: (state = initialIdpMultifactorAuthState.phoneOtpSelected) => state,
  isMfaDone: isMfaDoneReducer,
});
