import type { Metrics } from 'react-native-safe-area-context';
import { phoneScreen } from './hostBridge';
import { phone } from './phone';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * The measures that an iPhone knows before the app draws anything. Android may have started it for a push
 * message, before there was a window.
 */
const metrics: Metrics = {
  get insets() {
    return phoneScreen()?.insets ?? NONE;
  },
  get frame() {
    const { clientWidth, clientHeight } = phoneScreen()?.element ?? document.documentElement;
    return { x: 0, y: 0, width: clientWidth, height: clientHeight };
  },
};

export const initialWindowMetrics = phone === 'android' ? null : metrics;

export const initialWindowSafeAreaInsets = initialWindowMetrics?.insets;
