import { strings } from '../../core/i18n/strings';
import { resetStackToScreen } from '../../core/navigation/navigation';
import { SCREEN_IDP_CONTACT_US } from '../../core/navigation/routeNames';
import { openSupportPage } from '../../ui/html/openSupportPage';
import { Alert, type AlertButton } from '../../ui/messages/Alert';

const okButton = (): AlertButton => ({ text: strings.button_ok, style: 'cancel' });

export const supportButton = (): AlertButton => ({
  text: strings.general_openSupportPageSentenceCase,
  onPress: openSupportPage,
});

export const showFailure = (message: string): void =>
  Alert.alert(strings.idp_external_service_error_title, message, [okButton(), supportButton()]);

export const showCodeReplaced = (): void =>
  Alert.alert('', strings.idp_phone_otp_code_replaced_message, [okButton()]);

export const showTooManyRequests = (): void =>
  Alert.alert(
    strings.idp_too_many_requests_alert_title,
    strings.idp_too_many_requests_alert_message,
    [{ ...okButton(), onPress: () => resetStackToScreen(SCREEN_IDP_CONTACT_US, {}) }],
  );
