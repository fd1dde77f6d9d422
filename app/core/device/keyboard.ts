import { useSyncExternalStore } from 'react';
import { Keyboard, LayoutAnimation } from 'react-native';
import { isPlatformIOS } from './device';

let keyboardTop: number | undefined;
const watchers = new Set<() => void>();

const moveTo = (top: number | undefined) => {
  keyboardTop = top;
  watchers.forEach(watcher => watcher());
};

// An iPhone tells before its keyboard moves, so that the page can move with it.
Keyboard.addListener(
  isPlatformIOS() ? 'keyboardWillShow' : 'keyboardDidShow',
  ({ duration, endCoordinates }) => {
    if (duration > 0) {
      LayoutAnimation.configureNext({ duration, update: { duration, type: 'keyboard' } });
    }
    // With reduced motion, an iPhone reports a closed keyboard as one at the top.
    moveTo(endCoordinates.screenY || undefined);
  },
);
Keyboard.addListener(isPlatformIOS() ? 'keyboardWillHide' : 'keyboardDidHide', () =>
  moveTo(undefined),
);

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
};

/** Where in the window the open keyboard begins; undefined while it is closed. */
export const useKeyboardTop = (): number | undefined =>
  useSyncExternalStore(watch, () => keyboardTop);
