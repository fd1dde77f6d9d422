/**
 * Between the browser's side of React Native and the page that plays the host app.
 *
 * The page calls, before it starts the app: `connectHost`, `registerNativeModules` and, once the
 * phone's screen is in the document, `setPhoneScreen`. Later it calls `pressBack` and `pullToRefresh`.
 */

export type AlertButton = {
  readonly text: string;
  readonly style: 'default' | 'cancel' | 'destructive';
  /** To be called after the alert is gone, with the typed text when the alert has an input. */
  readonly press: (typed?: string) => void;
};

export type AlertRequest = {
  readonly title: string;
  readonly message: string;
  /** At least one, in the order of the app. */
  readonly buttons: readonly AlertButton[];
  readonly input?: {
    readonly kind: 'plain-text' | 'secure-text';
    readonly value: string;
  };
  /** Present when a tap beside the alert, or the back key, closes it. */
  readonly dismiss?: () => void;
};

export type ActionSheetRequest = {
  readonly title: string;
  readonly message: string;
  readonly choices: readonly {
    readonly text: string;
    readonly kind: 'default' | 'cancel' | 'destructive';
    readonly disabled: boolean;
    /** To be called after the sheet is gone. */
    readonly press: () => void;
  }[];
  /** For a tap beside the sheet; presses the cancel choice, if there is one. */
  readonly dismiss: () => void;
};

export type StatusBarLook = {
  readonly text: 'light' | 'dark';
  readonly hidden: boolean;
  /** Android only. */
  readonly backgroundColor?: string;
};

/** What the app asks of the page. */
export type HostPage = {
  readonly showAlert: (request: AlertRequest) => void;
  readonly showActionSheet: (request: ActionSheetRequest) => void;
  /** A web page, a phone number, the phone's settings ("app-settings:"): whatever leaves the app. */
  readonly openLink: (url: string) => void;
  readonly setStatusBar: (look: StatusBarLook) => void;
  /** What a screen reader says without being asked. */
  readonly readOut: (text: string) => void;
  /** The back key was pressed and nothing in the app wanted it: Android puts the app away. */
  readonly leaveApp: () => void;
  readonly isAppInFront: () => boolean;
};

export type PhoneScreen = {
  /** The app is drawn in here; its size is the window's size for the app, and modals open in it. */
  readonly element: HTMLElement;
  readonly insets: {
    readonly top: number;
    readonly right: number;
    readonly bottom: number;
    readonly left: number;
  };
};

let page: HostPage | undefined;

export const connectHost = (hostPage: HostPage): void => {
  page = hostPage;
};

export const hostPage = (): HostPage => {
  if (!page) {
    throw new Error('No host is connected yet: call connectHost before the app starts.');
  }
  return page;
};

/** What the app reads as `NativeModules`. */
export const nativeModules: Record<string, object> = {};

export const registerNativeModules = (modules: Readonly<Record<string, object>>): void => {
  Object.assign(nativeModules, modules);
};

let screen: PhoneScreen | undefined;
const screenListeners = new Set<() => void>();

/** Call it again when the insets change; changes of size are seen without. */
export const setPhoneScreen = (phoneScreen: PhoneScreen): void => {
  screen = phoneScreen;
  // Whatever is fixed to the window stays inside the phone.
  screen.element.style.contain = 'paint';
  screenListeners.forEach(listener => listener());
};

export const phoneScreen = (): PhoneScreen | undefined => screen;

export const onPhoneScreenChange = (listener: () => void): (() => void) => {
  screenListeners.add(listener);
  return () => screenListeners.delete(listener);
};

let coveredHeight = 0;
const keyboardListeners = new Set<() => void>();

/** How much of the phone's screen, from its lower edge on, lies under the keyboard; 0 when it is closed. */
export const keyboardHeight = (): number => coveredHeight;

export const setKeyboardHeight = (height: number): void => {
  if (height !== coveredHeight) {
    coveredHeight = height;
    keyboardListeners.forEach(listener => listener());
  }
};

export const onKeyboardChange = (listener: () => void): (() => void) => {
  keyboardListeners.add(listener);
  return () => keyboardListeners.delete(listener);
};

const focusListeners = new Set<() => void>();

export const onWindowFocus = (listener: () => void): (() => void) => {
  focusListeners.add(listener);
  return () => focusListeners.delete(listener);
};

/** Dialogs and modals of Android are windows of their own: the app's has the focus once they are gone. */
export const focusWindow = (): void => focusListeners.forEach(listener => listener());

type BackListener = () => boolean | null | undefined;

const backListeners: BackListener[] = [];

export const onBackPress = (listener: BackListener): (() => void) => {
  backListeners.push(listener);
  return () => {
    const index = backListeners.lastIndexOf(listener);
    if (index !== -1) {
      backListeners.splice(index, 1);
    }
  };
};

/** Plays the back key: the newest listener that wants it gets it, else the app is left. */
export const pressBack = (): void => {
  if (![...backListeners].reverse().some(listener => listener())) {
    hostPage().leaveApp();
  }
};

/** A stack of screens, as far as the swipe from an iPhone's left edge goes. */
type SwipedStack = {
  /** How many navigators lie around it. */
  readonly depth: number;
  readonly isFocused: boolean;
  /** True when this stack decides what the swipe does; otherwise the one around it may. */
  readonly swipe: (isLetGoHalfway: boolean) => boolean;
};

const swipedStacks = new Set<() => SwipedStack>();

export const onSwipeBack = (stack: () => SwipedStack): (() => void) => {
  swipedStacks.add(stack);
  return () => swipedStacks.delete(stack);
};

/** Plays the swipe from the left edge: the innermost stack that holds more than one screen gets it. */
export const swipeBack = (isLetGoHalfway = false): void => {
  Array.from(swipedStacks, stack => stack())
    .filter(({ isFocused }) => isFocused)
    .toSorted((a, b) => b.depth - a.depth)
    .some(({ swipe }) => swipe(isLetGoHalfway));
};

const arrivals = new Set<() => void>();

/** For a screen that moves so many milliseconds, or until `arrive` is called. Gives what calls it off. */
export const onArrival = (milliseconds: number, tell: () => void): (() => void) => {
  const callOff = () => {
    clearTimeout(timer);
    arrivals.delete(end);
  };
  const end = () => {
    callOff();
    tell();
  };
  const timer = setTimeout(end, milliseconds);
  arrivals.add(end);
  return callOff;
};

/** Every screen that moves is there at once. Tells whether any did. */
export const arrive = (): boolean => {
  const due = [...arrivals];
  due.forEach(end => end());
  return due.length > 0;
};

type Refreshable = { readonly element: () => HTMLElement | null; readonly refresh: () => void };

const refreshables = new Set<Refreshable>();

export const onPullToRefresh = (refreshable: Refreshable): (() => void) => {
  refreshables.add(refreshable);
  return () => refreshables.delete(refreshable);
};

const isInView = (element: HTMLElement | null): boolean => {
  if (!element?.isConnected) {
    return false;
  }
  // A low window shows only a part of the phone: the middle of that part counts.
  const { left, right, top, bottom } = element.getBoundingClientRect();
  const middle = (Math.max(top, 0) + Math.min(bottom, window.innerHeight)) / 2;
  return element.contains(document.elementFromPoint((left + right) / 2, middle));
};

/** Pulls down the screen in view; false when it has nothing to refresh. */
export const pullToRefresh = (): boolean => {
  const inView = [...refreshables].findLast(({ element }) => isInView(element()));
  inView?.refresh();
  return inView !== undefined;
};
