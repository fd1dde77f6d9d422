/*
 * Turns alerts and prompts into requests for the host page. Both entry points first settle which
 * buttons to show and then go through `show`, which fills in missing titles, texts and styles. The
 * phone being imitated decides how many buttons are passed on and whether a prompt appears.
 */
import type { AlertOptions, AlertType } from 'react-native';
import { hostPage, type AlertRequest } from './hostBridge';
import { phone } from './phone';

type AlertButton = {
  readonly text?: string;
  readonly style?: 'default' | 'cancel' | 'destructive';
  readonly onPress?: (typed?: string) => void;
};

const OK: AlertButton = { text: 'OK' };
const CANCEL: AlertButton = { text: 'Cancel', style: 'cancel' };

const show = (
  title: string | null | undefined,
  message: string | null | undefined,
  buttons: readonly AlertButton[],
  rest: Pick<AlertRequest, 'input' | 'dismiss'>,
) =>
  hostPage().showAlert({
    title: title ?? '',
    message: message ?? '',
    buttons: buttons.map(({ text, style, onPress }) => ({
      text: text || 'OK',
      style: style ?? 'default',
      press: typed => onPress?.(typed),
    })),
    ...rest,
  });

const Alert = {
  alert(
    title?: string | null,
    message?: string | null,
    buttons?: readonly AlertButton[],
    options?: AlertOptions,
  ): void {
    // An empty list counts like a missing one, so that the alert has at least one button to close
    // it.
    const shown = buttons?.length ? buttons : [OK];
    if (phone === 'ios') {
      if (shown.filter(({ style }) => style === 'cancel').length > 1) {
        throw new Error('An alert with two cancel buttons ends the app on an iPhone.');
      }
      show(title, message, shown, {});
    } else {
      // Android has room for three buttons, and only there an alert can be closed without one.
      const dismiss = options?.cancelable ? () => options.onDismiss?.() : undefined;
      // A fourth button and those after it are dropped. `dismiss` stays undefined unless the alert
      // is cancelable.
      show(title, message, shown.slice(0, 3), { dismiss });
    }
  },

  prompt(
    title: string,
    message?: string | null,
    callbackOrButtons?: ((text: string) => void) | readonly AlertButton[],
    type: AlertType = 'plain-text',
    defaultValue = '',
  ): void {
    if (phone !== 'ios') {
      return;
    }
    if (type !== 'plain-text' && type !== 'secure-text') {
      throw new Error(`The practice host has no prompt of type ${type}.`);
    }
    // A bare callback hears only of OK, with an empty text if the host passes none; Cancel closes
    // without calling it.
    const buttons =
      typeof callbackOrButtons === 'function'
        ? [CANCEL, { ...OK, onPress: (typed?: string) => callbackOrButtons(typed ?? '') }]
        : callbackOrButtons?.length
          ? callbackOrButtons
          : [CANCEL, OK];
    show(title, message, buttons, { input: { kind: type, value: defaultValue } });
  },
};

export default Alert;
