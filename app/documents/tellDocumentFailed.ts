/*
 * Tells the participant that a document could not be had, and runs onConfirmed, if given, once
 * they press OK.
 */
import { strings } from '../core/i18n/strings';
import { Alert } from '../ui/messages/Alert';

export const tellDocumentFailed = (onConfirmed?: () => void): void =>
  Alert.alert('', strings.grant_agreement_get_agreement_error_message, [
    { text: strings.button_ok, onPress: onConfirmed },
  ]);
