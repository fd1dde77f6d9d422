import { Alert } from 'react-native';

import { strings } from '../../core/i18n/strings';

export const showErrorsAsAlert = (messages: readonly string[], onDone?: () => void): void =>
  Alert.alert(
    strings.general_error,
    messages.join('\n'),
    [{ text: strings.button_ok, onPress: onDone }],
    { cancelable: true, onDismiss: onDone },
  );
