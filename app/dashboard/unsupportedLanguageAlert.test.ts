import { Alert, NativeModules, Platform } from 'react-native';

import { fakeLoginResultPtpApiVal } from '../core/session/loginResult';
import { showUnsupportedLanguageAlert } from './unsupportedLanguageAlert';

const loginResult = {
  ...fakeLoginResultPtpApiVal(),
  allSupportedLanguages: ['English', 'Deutsch'],
};

test('on Android the languages are told once', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const preferences = NativeModules.UserPreferencesModule;

  preferences.unsupportedLanguageAlertWasShown.mockResolvedValueOnce(false);
  await showUnsupportedLanguageAlert(loginResult);
  const [[title, message, buttons] = []] = alert.mock.calls;
  expect(title).toBe('Unsupported Language Requested');
  expect(message).toMatch(/\n\nEnglish\nDeutsch$/);
  buttons?.[0]?.onPress?.();
  expect(preferences.setUnsupportedLanguageAlertWasShown).toHaveBeenCalled();

  await showUnsupportedLanguageAlert(loginResult);
  expect(alert).toHaveBeenCalledTimes(1);
});
