import { phone } from '../web/phone';
import { chosenParticipant } from './address';
import { createCell } from './cell';

/** What lies over the app while the participant is somewhere else. */
export type Place =
  | { readonly kind: 'link'; readonly url: string }
  | {
      readonly kind: 'document';
      /** None when it was deleted before the viewer could read it. */
      readonly file: Blob | undefined;
      readonly onClose?: () => void;
    }
  | { readonly kind: 'phoneSettings' }
  | { readonly kind: 'homeScreen' };

export const outside = createCell<Place | undefined>(undefined);

/** An iPhone shows documents inside the app that opened them. */
export const isAppInFront = (): boolean => {
  const place = outside.get();
  return !place || (place.kind === 'document' && phone === 'ios');
};

/** Whoever the app calls is client service, whose answer shows beside the phone. */
const callClientService = (to: string) =>
  fetch('practice/call', {
    method: 'POST',
    body: JSON.stringify({ participant: chosenParticipant(), to }),
  }).catch(() => undefined);

export const openLink = (url: string): void => {
  if (url.startsWith('tel:')) {
    void callClientService(url.replace('tel:', ''));
  }
  outside.set(url === 'app-settings:' ? { kind: 'phoneSettings' } : { kind: 'link', url });
};

export const goHome = (): void => outside.set({ kind: 'homeScreen' });

/** An iPhone has no back key that could put the app away. */
export const leaveApp = (): void => {
  if (phone === 'android') {
    goHome();
  }
};

/** The app learns whether it is in front as it would in a browser tab. */
export const tellAppState = (): void => {
  document.dispatchEvent(new Event('visibilitychange'));
};

let wasInFront = true;
outside.subscribe(() => {
  if (isAppInFront() !== wasInFront) {
    wasInFront = !wasInFront;
    tellAppState();
  }
});

export const returnToApp = (): void => {
  const place = outside.get();
  outside.set(undefined);
  if (place?.kind === 'document') {
    place.onClose?.();
  }
};
