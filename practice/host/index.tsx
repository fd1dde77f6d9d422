/** Plays the native app around the app's root component, in a browser. */
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { runAhead } from '../clock';
import { connectHost, registerNativeModules } from '../web/hostBridge';
import { runAppWithSession } from './appRunner';
import { followServiceClock, skipTime } from './clock';
import { showActionSheet, showAlert } from './dialogs';
import { changeFeatures } from './features';
import { installFonts } from './fonts';
import { calls, hostModules } from './hostModules';
import { HostPage } from './HostPage';
import { openScreen } from './openScreen';
import { openKeyboardWithFocus } from './keyboard';
import { isAppInFront, leaveApp, openLink } from './outside';
import { readOut } from './readAloud';
import { endSession, startAsAddressSays } from './session';
import { statusBar } from './statusBar';

/**
 * Types the handle on the window from the functions themselves, so that the two cannot drift
 * apart.
 */
declare global {
  interface Window {
    practiceHost: {
      readonly calls: typeof calls;
      readonly endSession: typeof endSession;
      readonly openScreen: typeof openScreen;
      readonly runAhead: typeof runAhead;
      readonly skipTime: typeof skipTime;
    };
  }
}

// Hands out the list of calls itself, so whoever holds it sees later calls too.
window.practiceHost = { calls, endSession, openScreen, runAhead, skipTime };

installFonts();
changeFeatures();
connectHost({
  showAlert,
  showActionSheet,
  openLink,
  isAppInFront,
  leaveApp,
  readOut,
  setStatusBar: statusBar.set,
});
// The modules are already wrapped here, so calls are recorded from the first one on.
registerNativeModules(hostModules);

const root = document.getElementById('root');
if (!root) {
  throw new Error('The page has no element "root".');
}
// React would otherwise render later; flushSync puts the host's page in the document before the
// next lines run.
flushSync(() => createRoot(root).render(<HostPage />));

openKeyboardWithFocus();
runAppWithSession();
// The start waits for the clock: if following it fails, the promise rejects and no start takes
// place.
void followServiceClock().then(startAsAddressSays);
