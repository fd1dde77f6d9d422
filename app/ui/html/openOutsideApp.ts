import { Linking } from 'react-native';

/** Hands an address of the app's own to the phone. One that no app can open is dropped. */
export const openOtherApp = (address: string): void => {
  Linking.openURL(address).catch(() => undefined);
};

const PAGE_MAIL_OR_CALL = /^\s*(https?|mailto|tel):/i;

/** The same for what comes from elsewhere, which could name any app with any order to it. */
export const openOutsideApp = (url: string): void => {
  if (PAGE_MAIL_OR_CALL.test(url)) {
    openOtherApp(url);
  }
};
