import { phone } from '../web/phone';
import { chosenParticipant } from './address';
import { createCell } from './cell';

/** What lies over the app while the participant is somewhere else. */
export type Place =
  | { readonly kind: 'link'; readonly url: string }
  | { readonly kind: 'document'; readonly file: Blob; readonly onClose: () => void }
  | { readonly kind: 'phoneSettings' }
  | { readonly kind: 'homeScreen' };

export const outside = createCell<Place | undefined>(undefined);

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

export const openDocument = (file: Blob, onClose: () => void): void =>
  outside.set({ kind: 'document', file, onClose });

/** An iPhone has no back key that could put the app away. */
export const leaveApp = (): void => {
  if (phone === 'android') {
    outside.set({ kind: 'homeScreen' });
  }
};

/** The app learns that it is in front again as it would in a browser tab that is shown again. */
export const tellAppItIsActive = (): void => {
  document.dispatchEvent(new Event('visibilitychange'));
};

export const returnToApp = (): void => {
  const place = outside.get();
  outside.set(undefined);
  // An iPhone shows documents inside the app that opened them.
  if (place?.kind !== 'document' || phone === 'android') {
    tellAppItIsActive();
  }
  if (place?.kind === 'document') {
    place.onClose();
  }
};
