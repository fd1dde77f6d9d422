import { Linking } from 'react-native';

/**
 * Leaves the app for an address of its own, which may name any other app; `openLink` is for those from
 * elsewhere. One that no app opens is dropped. An older iPhone makes none of a text with blanks, and a
 * number can do without.
 */
export const openAddress = (address: string): void => {
  const blank = /^\s*tel:/i.test(address) ? '' : '%20';
  Linking.openURL(address.trim().replaceAll(/\s/g, blank)).catch(() => undefined);
};
