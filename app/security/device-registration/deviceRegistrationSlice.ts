export interface DeviceRegistrationState {
  readonly workflow: {
    readonly status:
      | 'NONE'
      | 'ADD_IN_PROGRESS'
      | 'REGISTERED'
      | 'SKIP_IN_PROGRESS'
      | 'SKIP'
      | 'FAILED';
  };
}

export const initialDeviceRegistrationState: DeviceRegistrationState = {
  workflow: { status: 'NONE' },
};

export const deviceRegistrationReducer = (state = initialDeviceRegistrationState) => state;
