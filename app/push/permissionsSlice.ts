import { combineSlices } from '../core/store/combineSlices';

export interface PermissionsState {
  readonly workflow: {
    readonly pushNotifications: {
      readonly permissionStatus: string;
      readonly androidEnabled: boolean;
    };
  };
}

export const initialPermissionsState: PermissionsState['workflow'] = {
  pushNotifications: { permissionStatus: 'denied', androidEnabled: true },
};

export const permissionsSliceReducer = combineSlices<PermissionsState>({
  workflow: (state = initialPermissionsState) => state,
});
