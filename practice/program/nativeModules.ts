/*
 * Gives the program the native modules it asks for by name. Alerts and action sheets become
 * dialogs of the host, links go to the host's outside, and storage, push token and permissions are
 * answered from what the practice phone holds. The lookup that createModules returns tries the
 * modules described here and those for views first, then the host's. Modules described here, and
 * those listed as quiet, are completed so that a call to a method nobody has described does
 * nothing instead of failing.
 */
import { readFileSync } from 'node:fs';
import { showActionSheet, showAlert } from '../host/dialogs';
import { hostModules } from '../host/hostModules';
import { leaveApp, openLink } from '../host/outside';
import { phoneSettings } from '../host/phoneSettings';
import { readOut } from '../host/readAloud';
import { getBundleId, getDeviceName } from '../stand-ins/react-native-device-info';
import { checkNotifications, requestNotifications } from '../stand-ins/react-native-permissions';
import { fontScale, phone } from '../web/phone';
import { BlobModule, FileReaderModule, Networking } from './network';
import { screen, windowMetrics } from './screen';
import { enter, later, report } from './world';

type NativeModule = Readonly<Record<string, unknown>>;

type Answer = (...values: readonly unknown[]) => void;

const button = (text: string, press: (typed?: string) => void) => ({
  text,
  style: 'default' as const,
  // A press comes from the host's dialog, outside the program, so its callback has to go through
  // enter.
  press: (typed?: string) => enter(() => press(typed)),
});

type IPhoneAlert = {
  readonly title?: string;
  readonly message?: string;
  readonly buttons: readonly Readonly<Record<string, string>>[];
  readonly type?: string;
};

const AlertManager = {
  // Each entry of buttons maps an id to a label. From [{ "0": "Cancel" }, { "1": "OK" }] come two
  // buttons, and pressing OK answers with "1" and the typed text, or an empty string when there is
  // none.
  alertWithArgs: ({ title = '', message = '', buttons, type }: IPhoneAlert, answer: Answer) =>
    showAlert({
      title,
      message,
      buttons: buttons
        .flatMap(Object.entries<string>)
        .map(([id, text]) => button(text, (typed = '') => answer(id, typed))),
      input: type === 'secure-text' ? { kind: type, value: '' } : undefined,
    }),
};

/**
 * The order here is also the order in which the buttons appear.
 */
const ANDROID_BUTTONS = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };

const DialogManagerAndroid = {
  getConstants: () => ({ ...ANDROID_BUTTONS, buttonClicked: 'buttonClicked' }),
  // What remains besides title and message is looked up by button name, and a name without a text
  // gets no button. With buttonPositive alone there is one button, which answers "buttonClicked"
  // and -1, the same values that getConstants gives the program to compare with.
  showAlert: (
    { title = '', message = '', ...texts }: Readonly<Record<string, string | undefined>>,
    _fail: Answer,
    answer: Answer,
  ) =>
    showAlert({
      title,
      message,
      buttons: Object.entries(ANDROID_BUTTONS).flatMap(([name, key]) =>
        texts[name] === undefined ? [] : [button(texts[name], () => answer('buttonClicked', key))],
      ),
    }),
};

type Sheet = { readonly title?: string; readonly options: readonly string[] };

const ActionSheetManager = {
  showActionSheetWithOptions: ({ title = '', options }: Sheet, answer: Answer) =>
    showActionSheet({
      title,
      message: '',
      choices: options.map((text, index) => ({
        ...button(text, () => answer(index)),
        kind: 'default',
        disabled: false,
      })),
      // Leaves the program without an answer, as no option was chosen.
      dismiss: () => {},
    }),
};

const points = { width: screen.width, height: screen.height, scale: screen.scale, fontScale };
/**
 * React Native divides sizes given as physical pixels by the scale, so Android's have to be
 * multiplied first: a width of 400 points at scale 3 is handed over as 1200.
 */
const pixels = {
  ...points,
  width: screen.width * screen.scale,
  height: screen.height * screen.scale,
};

/** Whoever animates something sees it at its end at once. */
const animations = {
  // No frames in between are played. The end is reported through later, not from within the call
  // that starts the animation, with toValue as the value reached.
  startAnimatingNode: (
    _animation: number,
    _node: number,
    { toValue }: { readonly toValue: number },
    tellEnd: Answer,
  ) => later(() => tellEnd({ finished: true, value: toValue })),
};

const { localStorage: storage } = window;

/**
 * Claims that any address can be opened, so the program does not turn to what it would do
 * otherwise.
 */
const linking = { openURL: async (url: string) => openLink(url), canOpenURL: async () => true };

/** The modules of React Native and of the packages, as far as it matters what they do. */
const MODULES: Readonly<Record<string, NativeModule>> = {
  AccessibilityManager: { announceForAccessibilityWithOptions: readOut },
  ActionSheetManager,
  AlertManager,
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    // Later changes reach the program as the event appStateDidChange.
    getCurrentAppState: (answer: Answer) => answer({ app_state: 'active' }),
  },
  BlobModule,
  DeviceEventManager: { invokeDefaultBackPressHandler: leaveApp },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions:
        phone === 'ios'
          ? { window: points, screen: points }
          : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    }),
  },
  DialogManagerAndroid,
  ExceptionsManager: {
    reportException: ({ message }: { readonly message: string }) => report(message),
  },
  FileReaderModule,
  IntentAndroid: linking,
  LinkingManager: linking,
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeMicrotasksCxx: { queueMicrotask: (task: () => void) => queueMicrotask(() => enter(task)) },
  NativePerformanceCxx: { now: () => performance.now() },
  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    }),
  },
  NativeRNFBTurboMessaging: { getToken: async () => phoneSettings.get().pushToken },
  Networking,
  PlatformConstants: {
    getConstants: () =>
      phone === 'ios' ? { osVersion: '18.5', interfaceIdiom: 'phone' } : { Version: 36 },
  },
  RNAsyncStorage: {
    // Keys go unchanged into the same localStorage that holds the phone's settings, so the two
    // must not share a name. A key that is not stored yields null.
    legacy_multiGet: async (keys: readonly string[]) =>
      keys.map(key => [key, storage.getItem(key)]),
    legacy_multiSet: async (entries: readonly (readonly [string, string])[]) =>
      entries.forEach(([key, value]) => storage.setItem(key, value)),
    legacy_multiRemove: async (keys: readonly string[]) =>
      keys.forEach(key => storage.removeItem(key)),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: windowMetrics }),
  },
  RNDeviceInfo: { bundleId: getBundleId(), getDeviceName },
  RNPermissions: {
    // Takes no notice of which permission is meant: the answer is the one for notifications.
    check: async () => (await checkNotifications()).status,
    request: async () => (await requestNotifications()).status,
    checkNotifications,
    requestNotifications,
  },
};

/** These are there too, and it does not matter here what else they do. */
const QUIET = new Set([
  'AccessibilityInfo',
  'FileViewerTurbo',
  'FrameRateLogger',
  'I18nManager',
  'ImageLoader',
  'KeyboardObserver',
  'ModalManager',
  'NativeReactNativeFeatureFlagsCxx',
  'RNCWebViewModule',
  'RNSModule',
  'ReactNativeBlobUtil',
  'SoundManager',
  'SourceCode',
  'StatusBarManager',
]);

/** What is not described above does nothing. */
const completed = (described: object): object =>
  new Proxy(described, {
    // A described method comes first. Any other name yields a function, so the program can call it
    // without checking; getConstants then gives an empty object, because callers read fields from
    // it.
    get: (_, method) =>
      Reflect.get(described, method) ?? (() => (method === 'getConstants' ? {} : undefined)),
  });

/**
 * Read once on loading, from a path relative to the working directory; if the file cannot be read,
 * loading this module fails.
 */
const hostGuide = readFileSync('docs/host.md', 'utf8');

/** A module that the packages do not bring along is for the host to provide, whose guide has to name it. */
export const createModules = (viewModules: Readonly<Record<string, NativeModule>>) => {
  // A view module replaces one of the same name from above.
  const modules = { ...MODULES, ...viewModules };
  return (name: string): object | null => {
    const module = modules[name] ?? hostModules[name];
    if (name in modules || QUIET.has(name)) {
      return completed(module ?? {});
    }
    // The backticks make the whole name count: a guide that names `FooBar` does not cover `Foo`. A
    // report does not end the lookup.
    if (!hostGuide.includes(`\`${name}\``)) {
      report(`The program asks for a native module that no phone has: ${name}`);
    }
    // A host module is handed out as it is, without the completion, so a method it lacks is
    // missing for the program too. An unknown name gives null.
    return module ?? null;
  };
};
