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

/**
 * The phone's dialogs. While one opens, nothing on the page beneath can be tapped, and a tap that was
 * meant for the page answers nothing: the dialog opens again. It stays until a button is pressed, unless
 * it is said to be cancelable; Android then closes it by a tap beside it, too. None opens once the
 * session is over: on an iPhone it would stand over the sign-in, also when the app has gone.
 */
const ask = (
  show: (answering: (answer: AlertButton['onPress']) => (typed?: string) => void) => void,
): void => {
  if (isSessionOver()) {
    return;
  }
  const close = dialogOpens();
  show(answer => typed => {
    if (close()) {
      ask(show);
    } else {
      answer?.(typed);
    }
  });
};

export const Alert = {
  alert: (
    title: string,
    message?: string,
    buttons: readonly AlertButton[] = [],
    options?: AlertOptions,
  ): void =>
    ask(answering => {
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
    ask(answering =>
      PhoneAlert.prompt(
        title,
        message,
        buttons.map(button => ({ ...button, onPress: answering(button.onPress) })),
        'secure-text',
      ),
    ),
};
