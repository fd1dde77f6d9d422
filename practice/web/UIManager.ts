/*
 * Hands on the browser's UI manager with `measureInWindow` replaced, which subtracts the corner of
 * the phone's screen: an element at left 130 on a screen at left 100 is reported at 30.
 */
import BrowserUIManager from 'react-native-web/dist/exports/UIManager/index.js';
import { phoneScreen } from './hostBridge';

type Place = (left: number, top: number, width: number, height: number) => void;

/** The app's window is the phone's screen inside the page. */
const measureInWindow = (element: HTMLElement, tell: Place): void =>
  BrowserUIManager.measureInWindow(
    element,
    (left: number, top: number, width: number, height: number) => {
      const screen = phoneScreen()?.element.getBoundingClientRect();
      tell(left - (screen?.left ?? 0), top - (screen?.top ?? 0), width, height);
    },
  );

export default { ...BrowserUIManager, measureInWindow };
