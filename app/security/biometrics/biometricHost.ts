import { isPlatformIOS } from '../../core/device/device';
import {
  AndroidBiometrics,
  NativeHybridTouchID,
  type BiometricState,
} from '../../core/host/hostModules';
import { log } from '../../core/log';

/** Fails when the host does not know. */
export const getBiometricState = (): Promise<BiometricState> =>
  isPlatformIOS()
    ? NativeHybridTouchID.getTouchIDState()
    : AndroidBiometrics.getBiometricAuthenticationState();

/** The host looks at the participant, and keeps what signs them in the next time. */
export const createRefreshToken = async (): Promise<BiometricState> => {
  try {
    return await (isPlatformIOS()
      ? NativeHybridTouchID.requestAndSaveRefreshToken(true)
      : AndroidBiometrics.requestAndSaveRefreshToken(true));
  } catch (failure) {
    log('The host cannot turn biometric sign-in on', failure);
    return { fingerprintEnabled: false, errorWhileEnabling: true };
  }
};

/** The host forgets it again; `isChosen` is false when a locked PIN is the reason. */
export const deleteRefreshToken = async (isChosen = true): Promise<BiometricState> => {
  try {
    return await (isPlatformIOS()
      ? NativeHybridTouchID.deleteRefreshToken(isChosen)
      : AndroidBiometrics.disableBiometricAuthentication(isChosen));
  } catch (failure) {
    log('The host cannot turn biometric sign-in off', failure);
    return { fingerprintEnabled: true, errorWhileEnabling: false };
  }
};

export const getDeviceID = (): Promise<string> =>
  isPlatformIOS() ? NativeHybridTouchID.getDeviceID() : AndroidBiometrics.getDeviceID();

/** An iPhone sees to that by itself. */
export const isFingerprintEnrolled = async (): Promise<boolean> =>
  isPlatformIOS() || AndroidBiometrics.isEnrolledAsync();
