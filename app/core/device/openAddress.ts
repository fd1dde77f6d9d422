import { Linking } from 'react-native';

/**
 * Leaves the app for an address of its own, which may name any other app; `openLink` is for those from
 * elsewhere. One that no app opens is dropped. An older iPhone makes none of a text with blanks or "ü";
 * a number can do without.
 */
export const openAddress = (address: string): void => {
  const isNumber = /^\s*tel:/i.test(address);
  const written = address
    .trim()
    .replace(/[^!-~]+/g, signs => (isNumber ? '' : encodeURIComponent(signs)));
  Linking.openURL(written).catch(() => undefined);
};
