import { phone } from '../web/phone';
import { closeAllDialogs } from './dialogs';
import { outside } from './outside';
import { resetStatusBar } from './statusBar';

/** For the next session. */
export const clearScreen = (): void => {
  resetStatusBar();
  // An iPhone shows them in a window of their own, which the app does not take along.
  if (phone === 'android') {
    closeAllDialogs();
  }
  outside.set(undefined);
};
