import { getAppName } from '../core/brand/brandIdentity';
import { appUsesFeature, TAX_CERTIFICATION } from '../core/brand/featureFlags';
import { strings } from '../core/i18n/strings';
import { DEFAULT_US_CERTIFICATION } from '../core/session/loginRequirements';
import type { LoginRequirement } from '../core/session/loginResult';
import { formatString } from '../core/values/formatString';
import { Alert } from '../ui/messages/Alert';

const taxFormCodes = ['W9_US_PERSON', 'W8BEN', 'W9', 'FATCA_STATUS'];

export const loginRequirementMessage = (codes: readonly string[]): string => {
  const needsTaxForm = (code: string) =>
    taxFormCodes.includes(code) ||
    (code === DEFAULT_US_CERTIFICATION && !appUsesFeature(TAX_CERTIFICATION));

  if (codes.some(needsTaxForm)) {
    return formatString(strings.login_error_missing_w8_or_w9, getAppName());
  }
  if (codes.includes('ZB_CONTACT_INFO_TOO_OLD')) {
    return formatString(strings.login_error_contact_info_too_old, getAppName());
  }
  return formatString(strings.login_error_has_additional_login_requirements, getAppName());
};

/** Tells the participant what only the web can take from them. The service names it in two forms. */
export const presentLoginRequirementAlert = (
  requirements: readonly (string | LoginRequirement)[],
): void =>
  Alert.alert(
    strings.login_error_has_required_login_requirements_title,
    loginRequirementMessage(
      requirements.map(one => (typeof one === 'string' ? one : one.loginRequirement)),
    ),
    [{ text: strings.button_ok, style: 'cancel' }],
    { cancelable: true },
  );
