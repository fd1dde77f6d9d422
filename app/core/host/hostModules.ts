import { NativeModules } from 'react-native';

import { duringSession } from '../session/sessionInForce';

/** Fails when the host is too old to know the operation. */
const call = async <Answer>(
  moduleName: string,
  operation: string,
  ...args: readonly unknown[]
): Promise<Answer> => {
  const hostModule = NativeModules[moduleName];
  if (typeof hostModule?.[operation] !== 'function') {
    throw new Error(`The host has no ${moduleName}.${operation}`);
  }
  return hostModule[operation](...args);
};

const ask = <Answer>(...operation: Parameters<typeof call>): Promise<Answer> =>
  duringSession(() => call<Answer>(...operation));

/** Asks for what the host answers through a callback, its last argument. */
const askForCallback = <Answer>(
  moduleName: string,
  operation: string,
  ...args: readonly unknown[]
): Promise<Answer> =>
  duringSession(
    () =>
      new Promise((resolve, reject) => {
        call(moduleName, operation, ...args, resolve).catch(reject);
      }),
  );

/** Tells the host something. Nobody waits for it, and it never fails. */
const tell = (moduleName: string, operation: string, ...args: readonly unknown[]): void => {
  call(moduleName, operation, ...args).catch(() => {});
};

export const NativeHybridUtil = {
  getUserAgent: () => ask<string>('NativeHybridUtil', 'getUserAgent'),
  getClientSoftwareVersion: () => ask<string>('NativeHybridUtil', 'getClientSoftwareVersion'),
  /** Hands over a new token and the seconds that it lives. */
  updateAccessToken: (token: string, expiresIn: number) =>
    tell('NativeHybridUtil', 'updateAccessToken', token, expiresIn),
};

export const NativeHybridRSA = {
  getFootprint: () => ask<string>('NativeHybridRSA', 'getFootprint'),
};

export const NativeHybridBMP = {
  getSensorData: () => ask<string>('NativeHybridBMP', 'getSensorData'),
};

export const NativeHybridLogout = {
  /** Ends the session; the host then takes the app down. */
  logout: (expired: boolean) => tell('NativeHybridLogout', 'logout', expired),
};

export interface BiometricState {
  readonly fingerprintEnabled: boolean;
  readonly errorWhileEnabling: boolean;
}

/** Biometric sign-in on iOS. */
export const NativeHybridTouchID = {
  getTouchIDState: () => askForCallback<BiometricState>('NativeHybridTouchID', 'getTouchIDState'),
  getSupportedBiometricType: () =>
    askForCallback<{ readonly supportedBiometricType: string }>(
      'NativeHybridTouchID',
      'getSupportedBiometricType',
    ),
  requestAndSaveRefreshToken: (flag: boolean) =>
    askForCallback<BiometricState>('NativeHybridTouchID', 'requestAndSaveRefreshToken', flag),
  deleteRefreshToken: (flag: boolean) =>
    askForCallback<BiometricState>('NativeHybridTouchID', 'deleteRefreshToken', flag),
  getDeviceID: () => ask<string>('NativeHybridTouchID', 'getDeviceID'),
  /** Fails with the code "BIOMETRIC_USER_CANCELLED" or "BIOMETRIC_GENERIC_ERROR". */
  promptForBiometricConfirmation: () =>
    ask<unknown>('NativeHybridTouchID', 'promptForBiometricConfirmation'),
};

/** Biometric sign-in on Android. */
export const AndroidBiometrics = {
  getBiometricAuthenticationState: () =>
    askForCallback<BiometricState>('AndroidBiometrics', 'getBiometricAuthenticationState'),
  requestAndSaveRefreshToken: (flag: boolean) =>
    askForCallback<BiometricState>('AndroidBiometrics', 'requestAndSaveRefreshToken', flag),
  disableBiometricAuthentication: (flag: boolean) =>
    askForCallback<BiometricState>('AndroidBiometrics', 'disableBiometricAuthentication', flag),
  getDeviceID: () => ask<string>('AndroidBiometrics', 'getDeviceID'),
  /** Fails with the code "BIOMETRIC_USER_CANCELLED" or "BIOMETRIC_GENERIC_ERROR". */
  verifyUserWithBiometricAuthentication: () =>
    ask<unknown>('AndroidBiometrics', 'verifyUserWithBiometricAuthentication'),
  isEnrolledAsync: () => ask<boolean>('AndroidBiometrics', 'isEnrolledAsync'),
};

export const AndroidSettings = {
  openSecuritySection: () => tell('AndroidSettings', 'openSecuritySection'),
};

interface PasswordAlertOptions {
  readonly title: string;
  readonly message: string;
  readonly passwordHint: string;
  readonly buttonNegative?: string;
  readonly buttonPositive?: string;
}

/** A dialog that asks for a password, on Android. */
export const AlertWithPasswordAndroid = {
  showAlert: (
    options: PasswordAlertOptions,
    onAction: (action: unknown, button: unknown, password: string) => void,
  ) => tell('AlertWithPasswordAndroid', 'showAlert', options, onAction),
  /** The action and the buttons that the host names when it calls back. */
  get buttonClicked(): unknown {
    return NativeModules.AlertWithPasswordAndroid?.buttonClicked;
  },
  get buttonNegative(): unknown {
    return NativeModules.AlertWithPasswordAndroid?.buttonNegative;
  },
  get buttonPositive(): unknown {
    return NativeModules.AlertWithPasswordAndroid?.buttonPositive;
  },
};

export const DeviceRegistration = {
  /** Gives the id of the new credential, also after the session: somebody has to delete it. */
  createCredential: (tokenPrefix: string, activationCode: string) =>
    call<string>('DeviceRegistration', 'createCredential', tokenPrefix, activationCode),
  linkToActiveLoginId: (credentialId: string) =>
    tell('DeviceRegistration', 'linkToActiveLoginId', credentialId),
  deleteCredential: (credentialId: string) =>
    tell('DeviceRegistration', 'deleteCredential', credentialId),
};

/** The maker's other apps, on Android. A launch gives false when nothing opened. */
export const ZBAppRedirectModule = {
  isZBWealthMgmtAppInstalled: () =>
    ask<boolean>('ZBAppRedirectModule', 'isZBWealthMgmtAppInstalled'),
  isZBZirudeRovuvoAppInstalled: () =>
    ask<boolean>('ZBAppRedirectModule', 'isZBZirudeRovuvoAppInstalled'),
  isVentrelAppInstalled: () => ask<boolean>('ZBAppRedirectModule', 'isVentrelAppInstalled'),
  launchZBWealthMgmtApp: () => ask<boolean>('ZBAppRedirectModule', 'launchZBWealthMgmtApp'),
  launchZBZirudeRovuvoApp: () => ask<boolean>('ZBAppRedirectModule', 'launchZBZirudeRovuvoApp'),
  launchVentrelApp: () => ask<boolean>('ZBAppRedirectModule', 'launchVentrelApp'),
  redirectToPlayStoreToInstallZBWealthMgmtApp: () =>
    tell('ZBAppRedirectModule', 'redirectToPlayStoreToInstallZBWealthMgmtApp'),
  redirectToPlayStoreToInstallZBZirudeRovuvoApp: () =>
    tell('ZBAppRedirectModule', 'redirectToPlayStoreToInstallZBZirudeRovuvoApp'),
  redirectToPlayStoreToInstallVentrelApp: () =>
    tell('ZBAppRedirectModule', 'redirectToPlayStoreToInstallVentrelApp'),
};

/** The status bar on iOS. */
export const NativeHybridStatusBar = {
  setStatusAppearanceLight: (light: boolean) =>
    tell('NativeHybridStatusBar', 'setStatusAppearanceLight', light),
  resetAppearance: () => tell('NativeHybridStatusBar', 'resetAppearance'),
};

/** On iOS the host itself tells the participant that their language is missing. */
export const NativeHybridUnsupportedLanguage = {
  displayUnsupportedLanguageAlertIfNecessary: () =>
    tell('NativeHybridUnsupportedLanguage', 'displayUnsupportedLanguageAlertIfNecessary'),
};

/** On Android it only remembers that the app did. */
export const UserPreferencesModule = {
  unsupportedLanguageAlertWasShown: () =>
    ask<boolean>('UserPreferencesModule', 'unsupportedLanguageAlertWasShown'),
  setUnsupportedLanguageAlertWasShown: () =>
    tell('UserPreferencesModule', 'setUnsupportedLanguageAlertWasShown'),
};

export const PushNotificationModule = {
  isNotificationsEnabled: () => ask<boolean>('PushNotificationModule', 'isNotificationsEnabled'),
};

type AnalyticsDimensions = Readonly<Record<string, string>>;

export const OvAnalytics = {
  trackEvent: (category: string, action: string, dimensions: AnalyticsDimensions) =>
    tell('OvAnalytics', 'trackEvent', category, action, dimensions),
  trackDetailedEvent: (
    category: string,
    action: string,
    label: string,
    dimensions: AnalyticsDimensions,
  ) => tell('OvAnalytics', 'trackDetailedEvent', category, action, label, dimensions),
  switchAccount: (companyName: string) => tell('OvAnalytics', 'switchAccount', companyName),
};

export const sha256Lib = {
  sha256: (text: string) => ask<string>('sha256Lib', 'sha256', text),
};

/** The in-app analytics SDK, which a host brings only for editions that use it. */
export const Pendo = {
  setup: (
    applicationKey: string,
    options: { readonly library: 'Other'; readonly navigation: null },
  ) => ask<unknown>('Pendo', 'setup', applicationKey, options),
  startSession: (
    visitorId: string,
    accountId: string,
    visitorData: Readonly<Record<string, unknown>>,
    accountData: Readonly<Record<string, unknown>>,
  ) => ask<unknown>('Pendo', 'startSession', visitorId, accountId, visitorData, accountData),
  track: (name: string, properties: Readonly<Record<string, unknown>>) =>
    tell('Pendo', 'track', name, properties),
};
