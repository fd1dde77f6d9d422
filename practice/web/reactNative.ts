/** What our own code gets as `react-native`: for it, the platform is the phone that the page plays. */
import { Animated as BrowserAnimated, AppState as BrowserAppState } from 'react-native-web';
import BrowserBackHandler from './BackHandler';
import { hostPage, onWindowFocus } from './hostBridge';
import { phone } from './phone';

export * from './reactNativeForPackages';

type Choices<Value> = {
  readonly ios?: Value;
  readonly android?: Value;
  readonly native?: Value;
  readonly default?: Value;
};

export const Platform = {
  OS: phone,
  Version: phone === 'ios' ? '18.5' : 36,
  select: <Value>(choices: Choices<Value>): Value | undefined =>
    phone in choices ? choices[phone] : 'native' in choices ? choices.native : choices.default,
};

/** An iPhone has no back key; there, the page's "Back" plays the swipe from the left edge. */
export const BackHandler =
  phone === 'android'
    ? BrowserBackHandler
    : { ...BrowserBackHandler, addEventListener: () => ({ remove: () => {} }) };

/** Only Android tells when the app's window gets the focus. */
export const AppState: Pick<typeof BrowserAppState, 'currentState' | 'addEventListener'> = {
  get currentState() {
    return hostPage().isAppInFront() ? BrowserAppState.currentState : 'background';
  },
  addEventListener: (type, listener) =>
    type === 'focus'
      ? { remove: phone === 'android' ? onWindowFocus(() => listener('active')) : () => {} }
      : BrowserAppState.addEventListener(type, () => listener(AppState.currentState)),
};

/** A browser has no driver of its own for animations, and complains when it is asked for one. */
const timing: typeof BrowserAnimated.timing = (value, config) =>
  BrowserAnimated.timing(value, { ...config, useNativeDriver: false });

export const Animated = { ...BrowserAnimated, timing };
