import type { ScaledSize } from 'react-native';
import { onPhoneScreenChange, phoneScreen } from './hostBridge';

type Sizes = { readonly window: ScaledSize; readonly screen: ScaledSize };

/** The app's window is the phone's screen inside the page. */
const currentSizes = (): Sizes => {
  const element = phoneScreen()?.element ?? document.documentElement;
  const size = {
    width: element.clientWidth,
    height: element.clientHeight,
    scale: window.devicePixelRatio,
    fontScale: 1,
  };
  return { window: size, screen: size };
};

const listeners = new Set<(sizes: Sizes) => void>();

const observer = new ResizeObserver(() => {
  const sizes = currentSizes();
  listeners.forEach(listener => listener(sizes));
});

onPhoneScreenChange(() => {
  observer.disconnect();
  const screen = phoneScreen();
  if (screen) {
    observer.observe(screen.element);
  }
});

const Dimensions = {
  get: (of: keyof Sizes): ScaledSize => currentSizes()[of],

  addEventListener(_event: 'change', listener: (sizes: Sizes) => void): { remove: () => void } {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
};

export default Dimensions;
