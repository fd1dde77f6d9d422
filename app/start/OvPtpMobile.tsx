import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { setCurrentNavigator } from '../core/navigation/navigation';
import { registerPushNotificationHandlers } from '../push/foregroundMessages';
import { ColorPaletteContextProvider } from '../ui/theme/ColorPaletteContext';
import { AppEntryPoint } from './AppEntryPoint';
import { createAppStore } from './appStore';
import { AppStateManager } from './AppStateManager';
import { OvPtpMobileLauncher } from './OvPtpMobileLauncher';
import type { StartupProperties } from './startSession';

// Ordinary output may hold what concerns the participant alone.
console.log = () => {};

registerPushNotificationHandlers();

export const store = createAppStore();

/** Each session has its own: the last one's may be taken away only when the next has begun. */
const createNavigator = () => {
  const navigator = createNavigationContainerRef<ParamListBase>();
  setCurrentNavigator(navigator);
  return navigator;
};

/** The whole app, as the host starts and removes it. */
export const OvPtpMobile = (properties: StartupProperties) => {
  const [navigator] = useState(createNavigator);

  return (
    <Provider store={store}>
      <AppStateManager />
      <ColorPaletteContextProvider>
        <OvPtpMobileLauncher {...properties} store={store}>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <NavigationContainer ref={navigator}>
              <AppEntryPoint />
            </NavigationContainer>
          </SafeAreaProvider>
        </OvPtpMobileLauncher>
      </ColorPaletteContextProvider>
    </Provider>
  );
};
