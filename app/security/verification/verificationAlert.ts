import { strings } from '../../core/i18n/strings';
import { resetStackToScreen } from '../../core/navigation/navigation';
import { SCREEN_IDP_CONTACT_US } from '../../core/navigation/routeNames';
import { openSupportPage } from '../../ui/html/openSupportPage';
import { Alert, type AlertButton } from '../../ui/messages/Alert';
import { CSC, type VerificationMethod } from './idpMultifactorAuthSlice';

/** No answer came, or one that gives no reason. */
export const IDP_GENERIC_ERROR = 'IDP_GENERIC_ERROR';
export const LOCKED_ACCOUNT = 'LOCKED_ACCOUNT';

interface VerificationFailure {
  readonly errorCode: string;
  readonly method: VerificationMethod;
  readonly isMidSession: boolean;
  readonly onClose: () => void;
}

interface AlertProperties {
  readonly title: string;
  readonly message: string;
  readonly buttons: readonly AlertButton[];
}

/** How a refused code is told. */
export const getAlertProperties = ({
  errorCode,
  method,
  isMidSession,
  onClose,
}: VerificationFailure): AlertProperties => {
  const ok: AlertButton = { text: strings.button_ok, style: 'cancel', onPress: onClose };
  switch (errorCode) {
    case 'INVALID_OTP':
    case 'INVALID_TOTP':
      return errorCode === 'INVALID_OTP' && method === CSC
        ? {
            title: strings.idp_csc_otp_incorrect_code_error_prompt_title,
            message: strings.idp_csc_otp_incorrect_code_error_message,
            buttons: [ok],
          }
        : { title: '', message: strings.idp_invalid_totp_alert_message, buttons: [ok] };
    case LOCKED_ACCOUNT:
      return {
        title: isMidSession
          ? strings.idp_too_many_failed_attempts_mid_session_mfa_alert_title
          : strings.idp_too_many_attempts_alert_title,
        message: isMidSession
          ? strings.idp_too_many_failed_attempts_mid_session_mfa_message
          : strings.idp_mfa_too_many_attempts_alert_revised_message,
        buttons: [
          {
            ...ok,
            onPress: () => {
              resetStackToScreen(SCREEN_IDP_CONTACT_US, {});
              onClose();
            },
          },
        ],
      };
    case IDP_GENERIC_ERROR:
    case 'EXTERNAL_SERVICE_ERROR':
    case 'REQUIRED_FIELDS_MISSING':
      return {
        title: strings.idp_external_service_error_title,
        message: strings.idp_external_service_error_message,
        buttons: [
          ok,
          {
            text: strings.general_openSupportPage,
            onPress: () => {
              onClose();
              openSupportPage();
            },
          },
        ],
      };
    default:
      return { title: '', message: strings.error_generic, buttons: [ok] };
  }
};

export const showVerificationAlert = (failure: VerificationFailure): void => {
  const { title, message, buttons } = getAlertProperties(failure);
  Alert.alert(title, message, buttons);
};
