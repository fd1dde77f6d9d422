import { Linking } from 'react-native';

/** Hands an address to the phone. One that no app can open is dropped. */
export const openOutsideApp = async (url: string): Promise<void> => {
  try {
    await Linking.openURL(url);
  } catch {
    // The participant stays where they are.
  }
};
