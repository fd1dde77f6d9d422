import { isPlatformIOS } from '../core/device/device';
import { NativeHybridUnsupportedLanguage, UserPreferencesModule } from '../core/host/hostModules';
import { getStringsForDialect } from '../core/i18n/strings';
import type { LoginResult } from '../core/session/loginResult';
import { Alert } from '../ui/messages/Alert';

/** Tells a participant once that their company does not offer the language they asked for. */
export const showUnsupportedLanguageAlert = async (
  loginResult: LoginResult | undefined,
): Promise<void> => {
  if (isPlatformIOS()) {
    NativeHybridUnsupportedLanguage.displayUnsupportedLanguageAlertIfNecessary();
    return;
  }
  if (!loginResult?.allSupportedLanguages?.length) {
    return;
  }
  const wasShown = await UserPreferencesModule.unsupportedLanguageAlertWasShown().catch(() => true);
  if (wasShown) {
    return;
  }
  // In the language that was asked for, not in the one that they got.
  const texts = getStringsForDialect(loginResult.requestedDialect);
  const rememberAlert = () => UserPreferencesModule.setUnsupportedLanguageAlertWasShown();
  Alert.alert(
    texts.portfolio_unsupportedLanguageAlert,
    `${texts.portfolio_unsupportedLanguageAlert_message}\n\n${loginResult.allSupportedLanguages.join('\n')}`,
    [{ text: texts.button_ok, onPress: rememberAlert }],
    { cancelable: true, onDismiss: rememberAlert },
  );
};
