/*
 * Gathers the alerts of the PIN screens. Three merely inform, with fixed texts. The other two
 * offer a choice: the locked one signs out by itself and calls back when the participant gives up,
 * while the forgotten-PIN one calls back for the reset and does nothing on cancel.
 */
import { strings } from '../../core/i18n/strings';
import { logout } from '../../core/session/logout';
import { formatString } from '../../core/values/formatString';
import { Alert } from '../../ui/messages/Alert';
import { getBiometricFeature } from '../biometrics/biometricFeature';

export const showPinInputError = (): void => Alert.alert('', strings.zb_pin_input_error);

export const showIncorrectPinAlert = (): void =>
  Alert.alert(strings.general_error, strings.txWorkflow_pin_screen_incorrect_pin_message);

export const showGenericNetworkErrorAlert = (): void =>
  Alert.alert(strings.general_error, strings.error_network);

/** After too many wrong PINs only the password helps; who does not take it gives up. */
export const showLockedPinAlert = (onGiveUp: () => void): void =>
  Alert.alert(
    strings.txWorkflow_pin_screen_locked_title,
    formatString(strings.txWorkflow_pin_screen_locked_message, getBiometricFeature()),
    [
      { text: strings.button_cancel, style: 'cancel', onPress: onGiveUp },
      {
        text: strings.txWorkflow_pin_screen_locked_button,
        style: 'destructive',
        // onGiveUp is not called here: the session ends, instead of going on without transactions
        // as it does after cancel.
        onPress: () => logout(false),
      },
    ],
    { cancelable: true, onDismiss: onGiveUp },
  );

export const showForgotPINAlert = (onReset: () => void): void => {
  // Read once, since the message names the feature in two places.
  const feature = getBiometricFeature();
  Alert.alert(
    strings.zb_forgot_pin_title,
    formatString(strings.zb_forgot_pin_message, feature, feature),
    [
      { text: strings.button_cancel, style: 'cancel' },
      { text: strings.zb_forgot_pin_reset_button, style: 'destructive', onPress: onReset },
    ],
    { cancelable: true },
  );
};
