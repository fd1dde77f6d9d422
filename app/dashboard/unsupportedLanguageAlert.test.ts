/*
 * Opens the dashboard after a login that names two supported languages and checks how the
 * participant is told of them. On iOS the host module must be called, on Android an alert must
 * list the languages and not come back at the second opening.
 */
import { Alert, NativeModules, Platform } from 'react-native';

import { settle } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import { createTestStore } from '../start/testStore';
import { openDashboard } from './openDashboard';

const openHomeTab = async () => {
  const store = createTestStore();
  const { launchData } = store.getState().launch;
  // Without a list of languages the Android path returns before it reads the preference.
  const allSupportedLanguages = ['English', 'Deutsch'];
  const loginResult = { ...launchData!.loginResult, allSupportedLanguages };
  store.dispatch(setLaunchData({ ...launchData!, loginResult }));
  store.dispatch(openDashboard());
  // The alert follows an awaited preference, so the assertions must wait.
  await settle();
};

// Puts back the replaced Platform.OS as well as the spied Alert.alert.
afterEach(() => jest.restoreAllMocks());

test('on iOS the host tells the languages', async () => {
  await openHomeTab();
  const { displayUnsupportedLanguageAlertIfNecessary } =
    NativeModules.NativeHybridUnsupportedLanguage;
  expect(displayUnsupportedLanguageAlertIfNecessary).toHaveBeenCalledTimes(1);
});

test('on Android the languages are told once', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const preferences = NativeModules.UserPreferencesModule;

  // Answers one read only; the second opening gets the mock's usual answer.
  preferences.unsupportedLanguageAlertWasShown.mockResolvedValueOnce(false);
  await openHomeTab();
  const [[title, message, buttons] = []] = alert.mock.calls;
  expect(title).toBe('Unsupported Language Requested');
  expect(message).toMatch(/\n\nEnglish\nDeutsch$/);
  buttons?.[0]?.onPress?.();
  expect(preferences.setUnsupportedLanguageAlertWasShown).toHaveBeenCalled();

  await openHomeTab();
  expect(alert).toHaveBeenCalledTimes(1);
});
