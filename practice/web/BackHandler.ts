/*
 * Passes back press listeners and the request to leave on to the host page, ignoring the event
 * name.
 */
import { hostPage, onBackPress } from './hostBridge';

const BackHandler = {
  addEventListener: (
    _event: 'hardwareBackPress',
    listener: () => boolean | null | undefined,
  ): { remove: () => void } => ({ remove: onBackPress(listener) }),

  exitApp: (): void => hostPage().leaveApp(),
};

export default BackHandler;
