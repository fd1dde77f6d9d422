import { Linking } from 'react-native';

/** Only for an address of the app's own, which may name another app. One that no app opens is dropped. */
export const openLinkUnchecked = (address: string): void => {
  Linking.openURL(address).catch(() => undefined);
};

const PAGE_MAIL_OR_CALL = /^\s*(https?|mailto|tel):/i;

/** Leaves the app for a page, a mail or a call: what comes from elsewhere could name any app with any order to it. */
export const openLink = (url: string): void => {
  if (PAGE_MAIL_OR_CALL.test(url)) {
    openLinkUnchecked(url);
  }
};
