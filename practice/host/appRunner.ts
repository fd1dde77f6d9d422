import { AppRegistry } from 'react-native';
import { messageOf } from '../messageOf';
import { phoneScreen } from '../web/hostBridge';
import { phone } from '../web/phone';
import { hasSeenInvitations } from './address';
import { clearScreen } from './clearScreen';
import { session, type RootComponent } from './session';
import type { StartProperties } from './startProperties';

/** Each registers its component. What it draws depends on the phone's measures already while it loads. */
const LOADERS: Readonly<Record<RootComponent, () => Promise<unknown>>> = {
  OvPtpMobile: () => import('../../index'),
  Components: () => import('./components/componentPage'),
};

const hasUnmount = (value: unknown): value is { readonly unmount: () => void } =>
  typeof value === 'object' && value !== null && 'unmount' in value;

/** Draws a registered component on the phone's screen; the answer takes it away again. */
const runOnPhone = (component: RootComponent, properties: StartProperties): (() => void) => {
  const element = document.createElement('div');
  element.className = 'app';
  element.id = component;
  phoneScreen()?.element.append(element);
  // Other than on a phone, the registry answers with the one thing that can end what it started.
  const running: unknown = AppRegistry.runApplication(component, {
    initialProps: properties,
    rootTag: element,
  });
  const end = () => {
    if (hasUnmount(running)) {
      running.unmount();
    }
  };
  return () => {
    element.remove();
    if (phone === 'android') {
      // It ends an activity when it finds the time, and that may be when the next one has begun.
      setTimeout(end, 1000);
    } else {
      end();
    }
  };
};

/** An error that nothing in the app catches takes its whole screen away. */
const reportCrashes = (): void =>
  window.addEventListener('error', ({ message }) => {
    setTimeout(() => {
      const current = session.get();
      if (
        current.kind === 'running' &&
        document.getElementById(current.component)?.innerHTML === ''
      ) {
        session.set({ kind: 'signIn', problem: `The app has stopped: ${message}` });
      }
    });
  });

/** Keeps the app on the screen exactly as long as the session lasts. */
export const runAppWithSession = (): void => {
  let stop: (() => void) | undefined;

  const follow = async () => {
    const current = session.get();
    stop?.();
    stop = undefined;
    clearScreen();
    if (current.kind !== 'running') {
      return;
    }
    try {
      await LOADERS[current.component]();
      if (current.component === 'OvPtpMobile' && hasSeenInvitations()) {
        const { markInvitationsAsSeen } = await import('./invitations');
        await markInvitationsAsSeen(current.properties);
      }
    } catch (error) {
      console.error(error);
      session.set({ kind: 'signIn', problem: `The app does not load: ${messageOf(error)}` });
      return;
    }
    if (session.get() === current) {
      stop = runOnPhone(current.component, current.properties);
    }
  };

  reportCrashes();
  session.subscribe(() => void follow());
  void follow();
};
