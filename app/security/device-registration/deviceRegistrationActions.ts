import { DeviceRegistration } from '../../core/host/hostModules';
import { log } from '../../core/log';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { selectLaunchData, updateLoginRequirements } from '../../core/session/launchSlice';
import { atSessionEnd } from '../../core/session/sessionInForce';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk, OwnedDispatch, RootState } from '../../core/store/types';
import {
  clearDeviceRegistrationRequirementRequest,
  getActivationCode,
  registerDevice,
} from './deviceRegistrationApi';
import {
  selectRegisteredCredential,
  setDeviceRegistrationStatus,
  setRegisteredCredential,
} from './deviceRegistrationSlice';

type Decision = (
  launchData: OvPtpLaunchData,
  dispatch: OwnedDispatch,
  getState: () => RootState,
) => Promise<void>;

/** Runs one of the two decisions; after a failure the participant can decide again. */
const decide = (name: string, decision: Decision): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      log(`${name} error: launchData is null or undefined`);
      return;
    }
    try {
      await decision(launchData, dispatch, getState);
    } catch (failure) {
      log(`${name} error: `, failure);
      dispatch(setDeviceRegistrationStatus('FAILED'));
    }
  });

/** The app moves on by itself once the sign-in lacks nothing more. */
const clearRequirement = async (launchData: OvPtpLaunchData, dispatch: OwnedDispatch) => {
  const answer = await clearDeviceRegistrationRequirementRequest(launchData);
  if (!answer.hasPassed) {
    throw new Error('failed to clear login requirements');
  }
  dispatch(updateLoginRequirements(answer.loginRequirements ?? []));
};

/** Makes the phone a trusted one: it holds a credential that the service knows. */
const registerPhone = async (
  launchData: OvPtpLaunchData,
  friendlyName: string,
): Promise<string> => {
  const { data: activation } = await getActivationCode(launchData);
  if (activation?.successful !== true) {
    throw new Error('failed to get activation code');
  }
  const { tokenPrefix = '', activationCode = '' } = activation;
  const credentialId = await DeviceRegistration.createCredential(tokenPrefix, activationCode);
  const deleteCredential = () => DeviceRegistration.deleteCredential(credentialId);
  const keepCredential = atSessionEnd(deleteCredential);
  try {
    const { data: registration } = await registerDevice(launchData, credentialId, friendlyName);
    if (registration?.successful !== true) {
      throw new Error('failed to add device');
    }
  } catch (failure) {
    deleteCredential();
    throw failure;
  } finally {
    keepCredential();
  }
  DeviceRegistration.linkToActiveLoginId(credentialId);
  return credentialId;
};

/** A phone that is trusted already, when only the sign-in did not hear of it, stays the one it is. */
export const addDeviceRegistration = (friendlyName: string): AppThunk<Promise<void>> =>
  decide('AddDeviceRegistration', async (launchData, dispatch, getState) => {
    dispatch(setDeviceRegistrationStatus('ADD_IN_PROGRESS'));
    if (!selectRegisteredCredential(getState())) {
      const credentialId = await registerPhone(launchData, friendlyName);
      dispatch(setRegisteredCredential(credentialId));
    }
    dispatch(setDeviceRegistrationStatus('REGISTERED'));
    await clearRequirement(launchData, dispatch);
  });

/** Takes back a trust that was given before, at a try that came to nothing. */
export const skipDeviceRegistration = (): AppThunk<Promise<void>> =>
  decide('SkipDeviceRegistration', async (launchData, dispatch, getState) => {
    dispatch(setDeviceRegistrationStatus('SKIP_IN_PROGRESS'));
    const credentialId = selectRegisteredCredential(getState());
    if (credentialId) {
      DeviceRegistration.deleteCredential(credentialId);
      dispatch(setRegisteredCredential(undefined));
    }
    await clearRequirement(launchData, dispatch);
    dispatch(setDeviceRegistrationStatus('SKIP'));
  });
