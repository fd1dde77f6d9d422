import { DeviceRegistration } from '../../core/host/hostModules';
import { log } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { selectLaunchData, updateLoginRequirements } from '../../core/session/launchSlice';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk, OwnedDispatch } from '../../core/store/types';
import {
  clearDeviceRegistrationRequirementRequest,
  getActivationCode,
  registerDevice,
} from './deviceRegistrationApi';
import { setDeviceRegistrationStatus } from './deviceRegistrationSlice';

type Decision = (launchData: OvPtpLaunchData, dispatch: OwnedDispatch) => Promise<void>;

/** Runs one of the two decisions; after a failure the participant can decide again. */
const decide = (name: string, decision: Decision): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      log(`${name} error: launchData is null or undefined`);
      return;
    }
    try {
      await decision(launchData, dispatch);
    } catch (failure) {
      log(`${name} error: `, failure);
      dispatch(setDeviceRegistrationStatus('FAILED'));
    }
  });

/** The app moves on by itself once the sign-in lacks nothing more. */
const clearRequirement: Decision = async (launchData, dispatch) => {
  const answer = await clearDeviceRegistrationRequirementRequest(launchData);
  if (!answer.hasPassed) {
    throw new Error('failed to clear login requirements');
  }
  dispatch(updateLoginRequirements(answer.loginRequirements ?? []));
};

/** Makes the phone a trusted one: it holds a credential that the service knows. */
export const addDeviceRegistration = (friendlyName: string): AppThunk<Promise<void>> =>
  decide('AddDeviceRegistration', async (launchData, dispatch) => {
    dispatch(setDeviceRegistrationStatus('ADD_IN_PROGRESS'));
    const { data: activation } = await getActivationCode(launchData);
    if (activation?.successful !== true) {
      throw new Error('failed to get activation code');
    }
    const { tokenPrefix = '', activationCode = '' } = activation;
    const credentialId = await DeviceRegistration.createCredential(tokenPrefix, activationCode);
    const { data: registration } = await registerDevice(launchData, credentialId, friendlyName);
    if (registration?.successful !== true) {
      DeviceRegistration.deleteCredential(credentialId);
      throw new Error('failed to add device');
    }
    DeviceRegistration.linkToActiveLoginId(credentialId);
    dispatch(setDeviceRegistrationStatus('REGISTERED'));
    await clearRequirement(launchData, dispatch);
  });

export const skipDeviceRegistration = (): AppThunk<Promise<void>> =>
  decide('SkipDeviceRegistration', async (launchData, dispatch) => {
    dispatch(setDeviceRegistrationStatus('SKIP_IN_PROGRESS'));
    await clearRequirement(launchData, dispatch);
    dispatch(setDeviceRegistrationStatus('SKIP'));
  });
