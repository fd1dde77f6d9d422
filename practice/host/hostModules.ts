/*
 * Builds the table of native modules that the app finds on its phone, with plain functions in
 * place of native code. The shared modules are joined with those for the iPhone or for Android,
 * chosen once when this module loads. Each function is then wrapped so that a call is first noted
 * in one common list and then passed on. Most real work lies in the imported functions for
 * biometrics, credentials, dialogs and settings; the rest answer with fixed values or do nothing.
 */
import { phone } from '../web/phone';
import {
  confirmWithBiometrics,
  tellBiometricState,
  turnOffBiometricSignIn,
  turnOnBiometricSignIn,
} from './biometrics';
import { createCredential, deleteCredential, linkToActiveLoginId } from './credentials';
import { showAlert } from './dialogs';
import { onViewerDidDismiss, openInViewer } from './fileViewer';
import { isLanguageAlertDue, rememberLanguageAlert, showLanguageAlertIfDue } from './languageAlert';
import { openLink } from './outside';
import { phoneSettings } from './phoneSettings';
import { endSession } from './session';
import { resetStatusBar, statusBar } from './statusBar';

/**
 * A member is a function or a constant text. The parameters are typed never[] so that functions
 * with quite different parameters all fit; the price is that nothing can be called through this
 * type without a cast or Reflect.apply.
 */
type HostModule = Readonly<Record<string, ((...values: never[]) => unknown) | string>>;

/**
 * For calls whose effect the host has no use for; the app gets undefined back.
 */
const doNothing = () => {};

/**
 * Hashes the UTF-8 bytes of the text and gives lower-case hex.
 */
const sha256 = async (text: string): Promise<string> => {
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  // The padding keeps two digits for each byte: 10 becomes 0a, not a. So the 32 bytes of a digest
  // always give 64 characters.
  return Array.from(new Uint8Array(digest), byte => byte.toString(16).padStart(2, '0')).join('');
};

const sharedModules: Readonly<Record<string, HostModule>> = {
  NativeHybridUtil: {
    getUserAgent: async () =>
      phone === 'ios' ? 'Practice/1.0 (iPhone; iOS 18.5)' : 'Practice/1.0 (Phone; Android 16)',
    updateAccessToken: doNothing,
    // Asynchronous although the answer is fixed, so that the caller gets a promise.
    getClientSoftwareVersion: async () => '1.0.0',
  },
  NativeHybridRSA: { getFootprint: async () => 'practice-footprint' },
  NativeHybridBMP: { getSensorData: async () => 'practice-sensor-data' },
  NativeHybridLogout: {
    // The app is in the middle of something when it calls; it is taken down afterwards.
    logout: (expired: boolean) => void setTimeout(() => endSession(expired)),
  },
  DeviceRegistration: { createCredential, linkToActiveLoginId, deleteCredential },
  OvAnalytics: {
    trackEvent: doNothing,
    trackDetailedEvent: doNothing,
    switchAccount: doNothing,
  },
  sha256Lib: { sha256 },
  FileViewerTurbo: { open: openInViewer, onViewerDidDismiss },
};

/**
 * Several of these are the same functions that Android has under other module and member names, so
 * a change to one of them reaches both phones.
 */
const iosModules: Readonly<Record<string, HostModule>> = {
  NativeHybridTouchID: {
    getTouchIDState: tellBiometricState,
    // Answers through a callback, and does so before the call returns, unlike its neighbours that
    // give a promise.
    getSupportedBiometricType: (
      callback: (answer: { readonly supportedBiometricType: string }) => void,
    ) => callback({ supportedBiometricType: 'FACE_ID' }),
    requestAndSaveRefreshToken: turnOnBiometricSignIn,
    deleteRefreshToken: turnOffBiometricSignIn,
    // Read from the settings at each call, so a change made there shows at the next one.
    getDeviceID: async () => phoneSettings.get().deviceId,
    promptForBiometricConfirmation: confirmWithBiometrics,
  },
  NativeHybridStatusBar: {
    // The flag speaks of the text, so true gives light text. Either way a hidden bar comes back
    // into view.
    setStatusAppearanceLight: (light: boolean) =>
      statusBar.set({ text: light ? 'light' : 'dark', hidden: false }),
    resetAppearance: resetStatusBar,
  },
  NativeHybridUnsupportedLanguage: {
    displayUnsupportedLanguageAlertIfNecessary: showLanguageAlertIfDue,
  },
};

/**
 * A button whose label is absent is left out of the alert.
 */
type PasswordAlert = {
  readonly title: string;
  readonly message: string;
  readonly passwordHint: string;
  readonly buttonNegative?: string;
  readonly buttonPositive?: string;
};

/**
 * Gets what happened, which button it was and what was typed; the last two are empty when the
 * alert was dismissed.
 */
type PasswordCallback = (action: string, button: string, password: string) => void;

const BUTTON_CLICKED = 'buttonClicked';
const BUTTON_NEGATIVE = 'buttonNegative';
const BUTTON_POSITIVE = 'buttonPositive';

/**
 * Turns the one callback into a press for each button and a dismissal. With only a positive button
 * and abc typed, pressing it calls back with buttonClicked, buttonPositive and abc.
 */
const showPasswordAlert = (
  { title, message, passwordHint, buttonNegative, buttonPositive }: PasswordAlert,
  callback: PasswordCallback,
) => {
  // Gives a list of one button or none, so that it can be spread below. Only undefined leaves the
  // button out.
  const button = (text: string | undefined, name: string) =>
    text === undefined
      ? []
      : [
          {
            text,
            style: 'default' as const,
            // The default makes sure that the callback gets a text even when the press comes
            // without one.
            press: (typed = '') => callback(BUTTON_CLICKED, name, typed),
          },
        ];
  showAlert({
    title,
    message,
    input: { kind: 'secure-text', value: '', hint: passwordHint },
    buttons: [
      ...button(buttonNegative, BUTTON_NEGATIVE),
      ...button(buttonPositive, BUTTON_POSITIVE),
    ],
    // Uses an action other than BUTTON_CLICKED, by which the app can tell a dismissal from the
    // negative button.
    dismiss: () => callback('dismissed', '', ''),
  });
};

/**
 * Returns a function, so the link opens when the app calls the member and not while the table is
 * built.
 */
const openStorePage = (app: string) => () => openLink(`market://details?id=com.example.${app}`);

const androidModules: Readonly<Record<string, HostModule>> = {
  AndroidBiometrics: {
    getBiometricAuthenticationState: tellBiometricState,
    requestAndSaveRefreshToken: turnOnBiometricSignIn,
    disableBiometricAuthentication: turnOffBiometricSignIn,
    getDeviceID: async () => phoneSettings.get().deviceId,
    verifyUserWithBiometricAuthentication: confirmWithBiometrics,
    isEnrolledAsync: async () => phoneSettings.get().fingerprintEnrolled,
  },
  AndroidSettings: { openSecuritySection: () => openLink('app-settings:') },
  AlertWithPasswordAndroid: {
    buttonClicked: BUTTON_CLICKED,
    buttonNegative: BUTTON_NEGATIVE,
    buttonPositive: BUTTON_POSITIVE,
    showAlert: showPasswordAlert,
  },
  ZBAppRedirectModule: {
    // None of the other apps counts as installed, and the launches below answer false accordingly.
    isZBWealthMgmtAppInstalled: async () => false,
    isZBZirudeRovuvoAppInstalled: async () => false,
    isVentrelAppInstalled: async () => false,
    launchZBWealthMgmtApp: async () => false,
    launchZBZirudeRovuvoApp: async () => false,
    launchVentrelApp: async () => false,
    redirectToPlayStoreToInstallZBWealthMgmtApp: openStorePage('wealth'),
    redirectToPlayStoreToInstallZBZirudeRovuvoApp: openStorePage('canadianwealth'),
    redirectToPlayStoreToInstallVentrelApp: openStorePage('brokerage'),
  },
  UserPreferencesModule: {
    // Also true when the alert was never shown but is not due, for instance while no session is
    // running.
    unsupportedLanguageAlertWasShown: async () => !isLanguageAlertDue(),
    setUnsupportedLanguageAlertWasShown: rememberLanguageAlert,
  },
  PushNotificationModule: {
    isNotificationsEnabled: async () => phoneSettings.get().notificationsOn,
  },
};

/**
 * The values are the very arguments passed, not copies, so an object changed later looks changed
 * here too.
 */
type HostCall = readonly [module: string, operation: string, values: readonly unknown[]];

/** Every call that the app made on a host module, in order. */
export const calls: HostCall[] = [];

/**
 * Copies a module with its functions wrapped. Constants stay as they are, since the app reads them
 * without a call.
 */
const withRecord = (moduleName: string, hostModule: HostModule) =>
  Object.fromEntries(
    Object.entries(hostModule).map(([name, member]) => [
      name,
      typeof member === 'string'
        ? member
        : (...values: readonly unknown[]): unknown => {
            // Noted before the function runs, so a call that throws is in the list as well.
            calls.push([moduleName, name, values]);
            return Reflect.apply(member, undefined, values);
          },
    ]),
  );

/** What a phone of this kind has; a module of the other kind is absent, as on the phone. */
export const hostModules: Readonly<Record<string, object>> = Object.fromEntries(
  Object.entries({
    ...sharedModules,
    ...(phone === 'ios' ? iosModules : androidModules),
  }).map(([name, hostModule]) => [name, withRecord(name, hostModule)]),
);
