import { Alert, Linking, NativeModules, Platform } from 'react-native';

import { ventrelApp, wealthManagementApp } from './zalbrookApps';

// Also puts `Platform.OS` back, so the Android setting does not leak into other tests.
afterEach(() => jest.restoreAllMocks());

test('an iPhone knows the one app that has a link of its own', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const canOpenURL = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  await expect(wealthManagementApp.isInstalled()).resolves.toBe(true);
  // False although `canOpenURL` is set to say true: without a scheme it is not asked.
  await expect(ventrelApp.isInstalled()).resolves.toBe(false);
  // A rejected question has to count as not installed, not as a failure.
  canOpenURL.mockRejectedValue(new Error('not allowed'));
  await expect(wealthManagementApp.isInstalled()).resolves.toBe(false);

  wealthManagementApp.open();
  ventrelApp.openStorePage();
  expect(openURL.mock.calls).toEqual([['zalbrookwmphone://'], [expect.stringMatching(/^https:/)]]);
  expect([wealthManagementApp, ventrelApp].map(app => app.getInstallText())).toEqual([
    'Install',
    'Open',
  ]);
});

test('an app that Android cannot start leads to the Play Store', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const redirectToPlayStoreToInstallVentrelApp = jest.fn();
  // `launchVentrelApp` resolves to false, which stands for an app that did not start.
  NativeModules.ZBAppRedirectModule = {
    launchVentrelApp: async () => false,
    redirectToPlayStoreToInstallVentrelApp,
  };
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await expect(ventrelApp.isInstalled()).resolves.toBe(false);
  ventrelApp.open();
  // `open` returns before the launch has settled, so the test lets the waiting promises run before
  // it looks at the alert.
  await new Promise<void>(resolve => setImmediate(resolve));

  const buttons = alert.mock.calls[0]?.[2] ?? [];
  expect(buttons.map(({ text }) => text)).toEqual(['Close', 'Open Play Store']);
  buttons[1]?.onPress?.();
  expect(redirectToPlayStoreToInstallVentrelApp).toHaveBeenCalled();
});
