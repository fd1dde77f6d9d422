/*
 * Holds the last measured size of the phone's screen and tells listeners when it changes. `follow`
 * runs once on load and again when the host announces a screen change, and points the one observer
 * at the current element. It and the observer both end in `update`, which replaces `sizes` before
 * it calls anyone.
 */
import type { ScaledSize } from 'react-native';
import { onPhoneScreenChange, phoneScreen } from './hostBridge';
import { fontScale } from './phone';

type Sizes = { readonly window: ScaledSize; readonly screen: ScaledSize };

/** The app's window is the phone's screen inside the page. */
const measure = (): Sizes => {
  const element = phoneScreen()?.element ?? document.documentElement;
  const size = {
    width: element.clientWidth,
    height: element.clientHeight,
    scale: window.devicePixelRatio,
    fontScale,
  };
  return { window: size, screen: size };
};

let sizes = measure();
const listeners = new Set<(sizes: Sizes) => void>();

const update = () => {
  const { width, height } = sizes.window;
  const measured = measure();
  // A resize observer also reports when it starts observing; that call ends here if the size is
  // the same.
  if (measured.window.width !== width || measured.window.height !== height) {
    sizes = measured;
    listeners.forEach(listener => listener(sizes));
  }
};

const observer = new ResizeObserver(update);

const follow = () => {
  observer.disconnect();
  observer.observe(phoneScreen()?.element ?? document.documentElement);
  update();
};
follow();
onPhoneScreenChange(follow);

const Dimensions = {
  get: (of: keyof Sizes): ScaledSize => sizes[of],

  addEventListener(_event: 'change', listener: (sizes: Sizes) => void): { remove: () => void } {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
};

export default Dimensions;
