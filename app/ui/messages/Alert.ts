// oxlint-disable-next-line no-restricted-imports -- Only this file takes it as it is.
import { Alert as PhoneAlert, type AlertOptions } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { dialogOpens } from '../../core/navigation/changingView';
import { isSessionOver } from '../../core/net/accessToken';

export interface AlertButton {
  readonly text?: string;
  readonly style?: 'default' | 'cancel' | 'destructive';
  /** Gets what was typed, where the dialog has a field. */
  readonly onPress?: (typed?: string) => void;
}

const closing = (close: () => void, buttons: readonly AlertButton[]) =>
  buttons.map(button => ({
    ...button,
    onPress: (typed?: string) => {
      close();
      button.onPress?.(typed);
    },
  }));

/**
 * The phone's dialogs. While one opens, nothing on the page beneath can be tapped. It stays until a
 * button is pressed, unless it is said to be cancelable. None opens once the session is over: on an
 * iPhone it would stand over the sign-in, also when the app has gone.
 */
export const Alert = {
  alert: (
    title: string,
    message?: string,
    buttons: readonly AlertButton[] = [],
    options?: AlertOptions,
  ): void => {
    if (isSessionOver()) {
      return;
    }
    const close = dialogOpens();
    const shown = buttons.length > 0 ? buttons : [{ text: strings.button_ok }];
    const onDismiss = () => {
      close();
      options?.onDismiss?.();
    };
    PhoneAlert.alert(title, message, closing(close, shown), { ...options, onDismiss });
  },

  /** Asks for a password, on iOS. */
  promptForPassword: (title: string, message: string, buttons: readonly AlertButton[]): void =>
    PhoneAlert.prompt(title, message, closing(dialogOpens(), buttons), 'secure-text'),
};
