import { isPlatformAndroid } from '../../../core/device/device';
import { AlertWithPasswordAndroid } from '../../../core/host/hostModules';
import { strings } from '../../../core/i18n/strings';
import { openDialog } from '../../../core/navigation/tapsAndDialogs';
import { Alert } from '../../../ui/messages/Alert';

export interface PasswordPrompt {
  readonly title: string;
  readonly message: string;
  /** Shown in the empty field, on Android. */
  readonly hint: string;
  readonly onEntered: (password: string) => void;
}

const askOnAndroid = ({ title, message, hint, onEntered }: PasswordPrompt): void =>
  openDialog(answering =>
    AlertWithPasswordAndroid.showAlert(
      {
        title,
        message,
        passwordHint: hint,
        buttonNegative: strings.button_cancel,
        buttonPositive: strings.button_ok,
      },
      answering((action, button, password) => {
        const { buttonClicked, buttonPositive } = AlertWithPasswordAndroid;
        if (action === buttonClicked && button === buttonPositive) {
          onEntered(password);
        }
      }),
    ),
  );

/** Asks for a password in a dialog of the phone; what is typed goes to `onEntered` alone. */
export const askForPassword = (prompt: PasswordPrompt): void => {
  if (isPlatformAndroid()) {
    askOnAndroid(prompt);
    return;
  }
  Alert.promptForPassword(prompt.title, prompt.message, [
    { text: strings.button_cancel, style: 'cancel' },
    { text: strings.button_ok, onPress: (password = '') => prompt.onEntered(password) },
  ]);
};
