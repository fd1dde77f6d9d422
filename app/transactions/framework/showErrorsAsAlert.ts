/*
 * Shows all messages in one error alert, a line for each, and hands onDone to both the button and
 * dismissal.
 */
import { strings } from '../../core/i18n/strings';
import { Alert } from '../../ui/messages/Alert';

export const showErrorsAsAlert = (messages: readonly string[], onDone?: () => void): void =>
  Alert.alert(
    strings.general_error,
    messages.join('\n'),
    [{ text: strings.button_ok, onPress: onDone }],
    { cancelable: true, onDismiss: onDone },
  );
