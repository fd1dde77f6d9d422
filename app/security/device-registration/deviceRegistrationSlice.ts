import { combineSlices } from '../../core/store/combineSlices';
import type { RootState } from '../../core/store/types';

export type DeviceRegistrationStatus =
  | 'NONE'
  | 'ADD_IN_PROGRESS'
  /** The phone is trusted; the sign-in does not know yet. */
  | 'REGISTERED'
  | 'SKIP_IN_PROGRESS'
  | 'SKIP'
  | 'FAILED';

export interface DeviceRegistrationState {
  readonly workflow: { readonly status: DeviceRegistrationStatus };
}

export const initialDeviceRegistrationState: DeviceRegistrationState = {
  workflow: { status: 'NONE' },
};

export const setDeviceRegistrationStatus = (status: DeviceRegistrationStatus) =>
  ({ type: 'SET_DEVICE_REGISTRATION_STATUS', payload: status }) as const;

export const deviceRegistrationReducer = combineSlices<DeviceRegistrationState>({
  workflow: (
    state = initialDeviceRegistrationState.workflow,
    action: ReturnType<typeof setDeviceRegistrationStatus>,
  ) => (action.type === 'SET_DEVICE_REGISTRATION_STATUS' ? { status: action.payload } : state),
});

export const getDeviceRegistrationStatus = (state: RootState): DeviceRegistrationStatus =>
  state.deviceRegistration.workflow.status;
