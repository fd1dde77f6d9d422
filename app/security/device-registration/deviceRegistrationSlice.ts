/*
 * Keeps how far the decision about the phone has come, next to the id of a credential that was
 * registered. The two change through separate actions, so a failed or repeated try changes the
 * status without losing the credential, and the next decision can reuse or delete it.
 */
import { combineReducers } from 'redux';

import type { RootState } from '../../core/store/types';

export type DeviceRegistrationStatus =
  | 'NONE'
  | 'ADD_IN_PROGRESS'
  /** The phone is trusted; the sign-in does not know yet. */
  | 'REGISTERED'
  | 'SKIP_IN_PROGRESS'
  | 'SKIP'
  | 'FAILED';

interface DeviceRegistrationState {
  readonly status: DeviceRegistrationStatus;
  /** What the host signs in with once the phone is trusted. */
  readonly credentialId?: string | undefined;
}

export const setDeviceRegistrationStatus = (status: DeviceRegistrationStatus) =>
  ({ type: 'SET_DEVICE_REGISTRATION_STATUS', payload: status }) as const;

/**
 * Undefined forgets the credential, as happens when the participant declines after an earlier
 * trust.
 */
export const setRegisteredCredential = (credentialId: string | undefined) =>
  ({ type: 'SET_REGISTERED_CREDENTIAL', credentialId }) as const;

/**
 * The nesting under workflow is part of the state's shape, and both selectors below rely on it.
 */
export const deviceRegistrationReducer = combineReducers({
  workflow: (
    state: DeviceRegistrationState = { status: 'NONE' },
    action: ReturnType<typeof setDeviceRegistrationStatus | typeof setRegisteredCredential>,
  ): DeviceRegistrationState => {
    switch (action.type) {
      case 'SET_DEVICE_REGISTRATION_STATUS':
        // The spread keeps credentialId: after REGISTERED and then FAILED, a new try still finds
        // it and skips the registration.
        return { ...state, status: action.payload };
      case 'SET_REGISTERED_CREDENTIAL':
        return { ...state, credentialId: action.credentialId };
      default:
        return state;
    }
  },
});

export const getDeviceRegistrationStatus = (state: RootState): DeviceRegistrationStatus =>
  state.deviceRegistration.workflow.status;

export const selectRegisteredCredential = (state: RootState): string | undefined =>
  state.deviceRegistration.workflow.credentialId;
