// The app's lines for its developers: most tell of failures that a test brings about. SHOW_LOG=1 prints them.
if (!process.env.SHOW_LOG) {
  // Only console.info falls silent; warnings and errors are still printed.
  console.info = () => {};
}

require('../clock').beginAsAsked();

// Whoever taps in a test has looked first, unless it has a clock of its own.
jest.mock('../../app/core/device/clock', () => {
  // The first call gives 1000, the next 2000, and so on, without any real waiting. The counter
  // lives inside the factory because jest moves mocks to the top of the file, ahead of variables
  // declared outside.
  let time = 0;
  return { __esModule: true, uptime: () => (time += 1000) };
});

// The phone speaks Turkish and the app English, as in a country whose language it lacks: "title" is then
// "TİTLE" to whoever asks for the phone's own capitals.
for (const change of ['toLocaleLowerCase', 'toLocaleUpperCase']) {
  // Kept before it is replaced, or the new function would call itself without end.
  const ofLanguage = String.prototype[change];
  // The default applies only when no language is given: "ID".toLocaleLowerCase() becomes "ıd",
  // while with "en" it stays "id". It has to be a function rather than an arrow, since the string
  // arrives as this.
  String.prototype[change] = function (languages = 'tr') {
    return ofLanguage.call(this, languages);
  };
}

// Libraries that need a phone get their own stand-ins in tests.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest'),
);
// The package holds its mock under default, so that is taken out to stand for the whole module.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'));
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
// The device name is a mock function, so a test can give it another answer; the bundle id is
// fixed.
jest.mock('react-native-device-info', () => ({
  getBundleId: () => 'com.example.participant',
  getDeviceName: jest.fn(async () => 'Test phone'),
}));
// Loads no page. All props go to a plain View, where a test can find them and call handlers such
// as onLoadEnd itself.
jest.mock('react-native-webview', () => {
  const { Component, createElement } = require('react');
  const { View } = require('react-native');
  // A class, so that a ref to it yields an object on which clearCache can be called.
  class WebView extends Component {
    clearCache() {}
    render() {
      return createElement(View, this.props);
    }
  }
  // Serves both the default and the named import.
  return { __esModule: true, default: WebView, WebView };
});
jest.mock('react-native-pdf', () => ({
  __esModule: true,
  default: require('react-native').View,
}));
jest.mock('react-native-blob-util', () => require('../stand-ins/react-native-blob-util'));
// No message or new token ever arrives by itself: a test takes the listener from the mock's calls.
// Both subscriptions return a function, as callers expect one for unsubscribing.
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(() => ({})),
  getToken: jest.fn(async () => 'device-token'),
  onMessage: jest.fn(() => jest.fn()),
  onTokenRefresh: jest.fn(() => jest.fn()),
}));

// The modules that the host app brings along, each answering as on an ordinary phone.
const answer = value => jest.fn(async () => value);
/**
 * For native methods that answer through a callback, which comes last whatever stands before it.
 * It is called at once, not in a later turn, and a call without one throws.
 */
const callBack = value => jest.fn((...values) => values.at(-1)(value));
/**
 * The state with biometrics off. Enabling answers with a copy in which fingerprintEnabled is true,
 * but nothing is remembered: asking for the state afterwards still says false, unless a test sets
 * another answer.
 */
const biometrics = { fingerprintEnabled: false, errorWhileEnabling: false };

// Adds to the modules that React Native's own test setup provides; one of the same name is
// replaced as a whole. Here answer() without a value resolves to undefined, for calls whose
// success is all that counts. A native method that the app begins to use needs an entry here, or
// calling it fails in tests.
Object.assign(require('react-native').NativeModules, {
  NativeHybridUtil: {
    getUserAgent: answer('Test phone'),
    updateAccessToken: jest.fn(),
    getClientSoftwareVersion: answer('1.0.0'),
  },
  NativeHybridRSA: { getFootprint: answer('footprint') },
  NativeHybridBMP: { getSensorData: answer('sensor data') },
  NativeHybridLogout: { logout: jest.fn() },
  NativeHybridTouchID: {
    getTouchIDState: callBack(biometrics),
    getSupportedBiometricType: callBack({ supportedBiometricType: 'FACE_ID' }),
    requestAndSaveRefreshToken: callBack({ ...biometrics, fingerprintEnabled: true }),
    deleteRefreshToken: callBack(biometrics),
    getDeviceID: answer('device'),
    promptForBiometricConfirmation: answer(),
  },
  AndroidBiometrics: {
    getBiometricAuthenticationState: callBack(biometrics),
    requestAndSaveRefreshToken: callBack({ ...biometrics, fingerprintEnabled: true }),
    disableBiometricAuthentication: callBack(biometrics),
    getDeviceID: answer('device'),
    verifyUserWithBiometricAuthentication: answer(),
    isEnrolledAsync: answer(true),
  },
  AndroidSettings: { openSecuritySection: jest.fn() },
  AlertWithPasswordAndroid: {
    buttonClicked: 'buttonClicked',
    buttonNegative: 'buttonNegative',
    buttonPositive: 'buttonPositive',
    showAlert: jest.fn(),
  },
  DeviceRegistration: {
    createCredential: answer('credential'),
    linkToActiveLoginId: answer(),
    deleteCredential: answer(),
  },
  ZBAppRedirectModule: {
    isZBWealthMgmtAppInstalled: answer(false),
    isZBZirudeRovuvoAppInstalled: answer(false),
    isVentrelAppInstalled: answer(false),
    launchZBWealthMgmtApp: answer(false),
    launchZBZirudeRovuvoApp: answer(false),
    launchVentrelApp: answer(false),
    redirectToPlayStoreToInstallZBWealthMgmtApp: jest.fn(),
    redirectToPlayStoreToInstallZBZirudeRovuvoApp: jest.fn(),
    redirectToPlayStoreToInstallVentrelApp: jest.fn(),
  },
  NativeHybridStatusBar: { setStatusAppearanceLight: jest.fn(), resetAppearance: jest.fn() },
  NativeHybridUnsupportedLanguage: { displayUnsupportedLanguageAlertIfNecessary: jest.fn() },
  UserPreferencesModule: {
    unsupportedLanguageAlertWasShown: answer(true),
    setUnsupportedLanguageAlertWasShown: jest.fn(),
  },
  PushNotificationModule: { isNotificationsEnabled: answer(true) },
  OvAnalytics: {
    trackEvent: jest.fn(),
    trackDetailedEvent: jest.fn(),
    switchAccount: jest.fn(),
  },
  sha256Lib: { sha256: answer('0'.repeat(64)) },
});
