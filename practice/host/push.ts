/*
 * Passes push messages and push tokens on to whoever listens, and shows a banner that takes itself
 * away. A channel keeps nothing, so a value sent while nobody listens is lost. A new token goes
 * into the phone's settings before it is sent, so a listener that reads the settings finds the
 * same one.
 */
import { createCell } from './cell';
import { changePhoneSettings, newPushToken, phoneSettings } from './phoneSettings';

export type PushMessage = {
  readonly notification?: { readonly title?: string; readonly body?: string };
};

type Listener<Value> = (value: Value) => void;

const createChannel = <Value>() => {
  const listeners = new Set<Listener<Value>>();
  return {
    listen: (listener: Listener<Value>): (() => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    send: (value: Value): void => listeners.forEach(listener => listener(value)),
  };
};

/** Messages that arrive while the app is in front. */
export const pushMessages = createChannel<PushMessage>();

export const pushTokens = createChannel<string>();

export const changePushToken = (): void => {
  changePhoneSettings({ pushToken: newPushToken() });
  pushTokens.send(phoneSettings.get().pushToken);
};

export type Banner = { readonly id: number; readonly title: string; readonly body: string };

/** The notification at the top of the phone's screen. */
export const banner = createCell<Banner | undefined>(undefined);

const BANNER_MILLISECONDS = 6000;

export const showBanner = (title: string, body: string): void => {
  const shown = { id: (banner.get()?.id ?? 0) + 1, title, body };
  banner.set(shown);
  setTimeout(() => {
    // Compares the object itself: if another banner has replaced this one, even with equal words,
    // this timer has to leave it alone.
    if (banner.get() === shown) {
      banner.set(undefined);
    }
  }, BANNER_MILLISECONDS);
};
