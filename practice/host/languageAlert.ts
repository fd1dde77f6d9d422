import { showAlert } from './dialogs';
import { changePhoneSettings, phoneSettings } from './phoneSettings';
import { session } from './session';

type RequestedLanguages = {
  readonly unsupportedLanguageRequested?: boolean;
  readonly allSupportedLanguages?: readonly string[];
};

const requestedLanguages = (): RequestedLanguages => {
  const current = session.get();
  try {
    return current.kind === 'running'
      ? JSON.parse(String(current.properties['rn_startup_prop_login_result']))
      : {};
  } catch {
    return {};
  }
};

/** It is due once on each phone, when the company does not offer the participant's language. */
export const isLanguageAlertDue = (): boolean =>
  requestedLanguages().unsupportedLanguageRequested === true &&
  !phoneSettings.get().languageAlertShown;

export const rememberLanguageAlert = (): void => changePhoneSettings({ languageAlertShown: true });

export const showLanguageAlertIfDue = (): void => {
  if (!isLanguageAlertDue()) {
    return;
  }
  const languages = requestedLanguages().allSupportedLanguages ?? [];
  showAlert({
    title: 'Unsupported Language Requested',
    message: `Your company supports the following language(s)\n\n${languages.join('\n')}`,
    buttons: [{ text: 'OK', style: 'default', press: rememberLanguageAlert }],
  });
};
