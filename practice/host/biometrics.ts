/*
 * Plays the phone's face or fingerprint recognition by asking the user in a dialog what the phone
 * should see. Whether biometric sign-in is on is kept in phoneSettings; the functions that turn it
 * on or off change it there and then report through their callback, while confirmWithBiometrics
 * changes nothing and answers by resolving or rejecting.
 */
import { phone } from '../web/phone';
import { ask } from './dialogs';
import { changePhoneSettings, phoneSettings } from './phoneSettings';

type BiometricState = {
  readonly fingerprintEnabled: boolean;
  readonly errorWhileEnabling: boolean;
};

type Callback = (state: BiometricState) => void;

/**
 * Reads the setting at the moment of the call, so any change has to be made before it.
 */
const stateNow = (errorWhileEnabling: boolean): BiometricState => ({
  fingerprintEnabled: phoneSettings.get().biometricSignIn,
  errorWhileEnabling,
});

/** Phones take longer over this than over their other dialogs; meanwhile the app can be touched. */
const TIME_TO_OPEN = 800;

const lookAtParticipant = async () => {
  await new Promise(resolve => setTimeout(resolve, TIME_TO_OPEN));
  return ask(
    phone === 'ios' ? 'Face ID' : 'Fingerprint',
    'You decide what the practice phone sees.',
    ['Recognised', 'Not recognised', 'Cancel'],
  );
};

export const tellBiometricState = (callback: Callback): void => callback(stateNow(false));

export const turnOnBiometricSignIn = async (
  _confirmed: boolean,
  callback: Callback,
): Promise<void> => {
  const seen = await lookAtParticipant();
  if (seen === 'Recognised') {
    changePhoneSettings({ biometricSignIn: true });
  }
  // Cancel is no error: the callback then gets errorWhileEnabling false and the setting as it was.
  // Only 'Not recognised' reports true.
  callback(stateNow(seen === 'Not recognised'));
};

export const turnOffBiometricSignIn = (_confirmed: boolean, callback: Callback): void => {
  changePhoneSettings({ biometricSignIn: false });
  callback(stateNow(false));
};

export const confirmWithBiometrics = async (): Promise<void> => {
  const seen = await lookAtParticipant();
  if (seen !== 'Recognised') {
    // The code goes onto the Error itself, so that a caller can tell a cancelled dialog from a
    // failed recognition.
    const code = seen === 'Cancel' ? 'BIOMETRIC_USER_CANCELLED' : 'BIOMETRIC_GENERIC_ERROR';
    throw Object.assign(new Error(seen), { code });
  }
};
