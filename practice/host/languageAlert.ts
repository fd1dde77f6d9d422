import { showAlert } from './dialogs';
import { changePhoneSettings, phoneSettings } from './phoneSettings';
import { session } from './session';
import { loginResultOf } from './startProperties';

const loginResult = () => {
  const current = session.get();
  return current.kind === 'running' ? loginResultOf(current.properties) : {};
};

/** It is due once on each phone, when the company does not offer the participant's language. */
export const isLanguageAlertDue = (): boolean =>
  loginResult().unsupportedLanguageRequested === true && !phoneSettings.get().languageAlertShown;

export const rememberLanguageAlert = (): void => changePhoneSettings({ languageAlertShown: true });

export const showLanguageAlertIfDue = (): void => {
  if (!isLanguageAlertDue()) {
    return;
  }
  const languages = loginResult().allSupportedLanguages ?? [];
  showAlert({
    title: 'Unsupported Language Requested',
    message: `Your company supports the following language(s)\n\n${languages.join('\n')}`,
    buttons: [{ text: 'OK', style: 'default', press: rememberLanguageAlert }],
  });
};
