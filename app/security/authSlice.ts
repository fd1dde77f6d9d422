/*
 * Keeps the session's security switches in the store: whether transactions are allowed, whether
 * the PIN is still asked for, and the state of the biometric login. Each action replaces one field
 * and leaves the others alone, so no change here implies another; turning on fingerprint login,
 * for example, does not grant higher access. Nothing in this state is written to the device here.
 */
import { appUsesFeature, TX_PIN } from '../core/brand/featureFlags';
import type { RootState } from '../core/store/types';

export interface AuthState {
  /** False for the rest of the session once the participant gave up on a locked PIN. */
  readonly allowedToTransact: boolean;
  readonly isFingerprintAuthEnabled: boolean;
  /** Transaction workflows open without asking for the transaction PIN. */
  readonly hasHigherAccess: boolean;
  readonly isBiometricSetupInProgress: boolean;
  /** As the host names it, such as "FACE_ID"; stays empty on Android. */
  readonly supportedBiometricType: string;
}

/**
 * The feature flag is read once, when this module loads. An app that uses TX_PIN starts without
 * higher access and needs setHasHigherAccess(true) to get it; an app without that feature has it
 * from the start.
 */
export const initialAuthState: AuthState = {
  allowedToTransact: true,
  isFingerprintAuthEnabled: false,
  hasHigherAccess: !appUsesFeature(TX_PIN),
  isBiometricSetupInProgress: false,
  supportedBiometricType: '',
};

/**
 * The reducer stores whatever value it is given, so a refusal lasts for the session only as long
 * as no caller dispatches true.
 */
export const setAllowedToTransact = (allowedToTransact: boolean) =>
  ({ type: 'SET_ALLOWED_TO_TRANSACT', allowedToTransact }) as const;

export const setFingerprintAuthEnabled = (isFingerprintAuthEnabled: boolean) =>
  ({ type: 'SET_FINGERPRINT_AUTH_ENABLED', isFingerprintAuthEnabled }) as const;

export const setHasHigherAccess = (hasHigherAccess: boolean) =>
  ({ type: 'SET_HAS_HIGHER_ACCESS', hasHigherAccess }) as const;

export const setBiometricSetupInProgress = (isBiometricSetupInProgress: boolean) =>
  ({ type: 'SET_BIOMETRIC_SETUP_IN_PROGRESS', isBiometricSetupInProgress }) as const;

export const setSupportedBiometricType = (supportedBiometricType: string) =>
  ({ type: 'SET_SUPPORTED_BIOMETRIC_TYPE', supportedBiometricType }) as const;

type AuthAction = ReturnType<
  | typeof setAllowedToTransact
  | typeof setFingerprintAuthEnabled
  | typeof setHasHigherAccess
  | typeof setBiometricSetupInProgress
  | typeof setSupportedBiometricType
>;

/**
 * The values sit directly on the action, not in a payload, so each case copies its field by name.
 */
export const authReducer = (state: AuthState = initialAuthState, action: AuthAction): AuthState => {
  switch (action.type) {
    case 'SET_ALLOWED_TO_TRANSACT':
      return { ...state, allowedToTransact: action.allowedToTransact };
    case 'SET_FINGERPRINT_AUTH_ENABLED':
      return { ...state, isFingerprintAuthEnabled: action.isFingerprintAuthEnabled };
    case 'SET_HAS_HIGHER_ACCESS':
      return { ...state, hasHigherAccess: action.hasHigherAccess };
    case 'SET_BIOMETRIC_SETUP_IN_PROGRESS':
      return { ...state, isBiometricSetupInProgress: action.isBiometricSetupInProgress };
    case 'SET_SUPPORTED_BIOMETRIC_TYPE':
      return { ...state, supportedBiometricType: action.supportedBiometricType };
    default:
      // Returning the same object tells Redux that nothing changed, which matters because every
      // action of the app passes through here.
      return state;
  }
};

/**
 * Gives an empty string until a type has been dispatched, so callers should treat empty as not
 * known or not supported.
 */
export const getSupportedBiometricType = (state: RootState) => state.auth.supportedBiometricType;
