import { Alert } from 'react-native';

import { strings } from '../core/i18n/strings';

export const tellDocumentFailed = (onConfirmed?: () => void): void =>
  Alert.alert('', strings.grant_agreement_get_agreement_error_message, [
    { text: strings.button_ok, onPress: onConfirmed },
  ]);
