/*
 * Tells participants, in the dialect they asked for, which languages are offered instead of
 * theirs. The login result of the running session decides whether this is due, and the phone's
 * settings remember that it was done.
 */
import { getStringsForDialect } from '../../app/core/i18n/strings';
import { showAlert } from './dialogs';
import { changePhoneSettings, phoneSettings } from './phoneSettings';
import { session } from './session';
import { loginResultOf } from './startProperties';

/**
 * The empty object stands for no running session, so the alert is then not due.
 */
const loginResult = () => {
  const current = session.get();
  return current.kind === 'running' ? loginResultOf(current.properties) : {};
};

/** It is due once on each phone, when the company does not offer the participant's language. */
export const isLanguageAlertDue = (): boolean =>
  loginResult().unsupportedLanguageRequested === true && !phoneSettings.get().languageAlertShown;

export const rememberLanguageAlert = (): void => changePhoneSettings({ languageAlertShown: true });

/**
 * Pressing the button is what marks the alert as shown; showing it alone does not.
 */
export const showLanguageAlertIfDue = (): void => {
  if (!isLanguageAlertDue()) {
    return;
  }
  const { allSupportedLanguages = [], requestedDialect } = loginResult();
  const texts = getStringsForDialect(requestedDialect);
  showAlert({
    title: texts.portfolio_unsupportedLanguageAlert,
    message: `${texts.portfolio_unsupportedLanguageAlert_message}\n\n${allSupportedLanguages.join('\n')}`,
    buttons: [{ text: texts.button_ok, style: 'default', press: rememberLanguageAlert }],
  });
};
