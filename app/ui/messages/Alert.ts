// oxlint-disable-next-line no-restricted-imports -- Only this file takes it as it is.
import { Alert as PhoneAlert, type AlertOptions } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { openDialog } from '../../core/navigation/tapsAndDialogs';

export interface AlertButton {
  readonly text?: string;
  readonly style?: 'default' | 'cancel' | 'destructive';
  /** Gets what was typed, where the dialog has a field. */
  readonly onPress?: (typed?: string) => void;
}

/**
 * The phone's dialogs. One stays until a button is pressed, unless it is said to be cancelable; Android
 * then closes it by a tap beside it, too.
 */
export const Alert = {
  alert: (
    title: string,
    message?: string,
    buttons: readonly AlertButton[] = [],
    options?: AlertOptions,
  ): void =>
    openDialog(answering => {
      const shown = buttons.length > 0 ? buttons : [{ text: strings.button_ok }];
      PhoneAlert.alert(
        title,
        message,
        shown.map(button => ({ ...button, onPress: answering(button.onPress) })),
        { ...options, onDismiss: answering(options?.onDismiss) },
      );
    }),

  /** Asks for a password, on iOS. */
  promptForPassword: (title: string, message: string, buttons: readonly AlertButton[]): void =>
    openDialog(answering =>
      PhoneAlert.prompt(
        title,
        message,
        buttons.map(button => ({ ...button, onPress: answering(button.onPress) })),
        'secure-text',
      ),
    ),
};
