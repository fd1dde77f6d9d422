import type { Metrics } from 'react-native-safe-area-context';
import { phoneScreen } from './hostBridge';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

/** The measures that a phone knows before the app draws anything. */
export const initialWindowMetrics: Metrics = {
  get insets() {
    return phoneScreen()?.insets ?? NONE;
  },
  get frame() {
    const { clientWidth, clientHeight } = phoneScreen()?.element ?? document.documentElement;
    return { x: 0, y: 0, width: clientWidth, height: clientHeight };
  },
};

export const initialWindowSafeAreaInsets = initialWindowMetrics.insets;
