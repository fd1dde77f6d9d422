import { Linking } from 'react-native';

import { toAsciiDigits } from '../values/digits';

/**
 * Leaves the app for an address of its own, which may name any other app; `openLink` is for those from
 * elsewhere. One that no app opens is dropped. An older iPhone makes none of a text with blanks or "ü";
 * a number can do without. Half an emoji, where a text was cut, cannot be written at all.
 */
export const openAddress = (address: string): void => {
  const isNumber = /^\s*tel:/i.test(address);
  const written = (isNumber ? toAsciiDigits(address) : address)
    .trim()
    .replace(/[\ud800-\udfff]/gu, '')
    .replace(/[^!-~]+/g, signs => (isNumber ? '' : encodeURIComponent(signs)));
  Linking.openURL(written).catch(() => undefined);
};
