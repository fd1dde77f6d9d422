import { hostPage } from './hostBridge';

/** Links lead out of the app only: nothing opens it by a link. */
const Linking = {
  openURL: async (url: string): Promise<void> => hostPage().openLink(url),
  openSettings: async (): Promise<void> => hostPage().openLink('app-settings:'),
  canOpenURL: async (): Promise<boolean> => true,
  getInitialURL: async (): Promise<string | null> => null,
  addEventListener: (): { remove: () => void } => ({ remove: () => {} }),
};

export default Linking;
