import { Linking } from 'react-native';

/** Hands an address to the phone. One that no app can open is dropped. */
export const openOutsideApp = (url: string): void => {
  Linking.openURL(url).catch(() => undefined);
};
