import { useEffect } from 'react';
import { StatusBar } from 'react-native';

import { isPlatformIOS } from '../../core/device/device';
import { NativeHybridStatusBar } from '../../core/host/hostModules';
import { Colors } from '../theme/colors';

/** Dark signs in the status bar while a light page without a header is in view. */
export const LightPageStatusBar = () => {
  useEffect(() => {
    if (!isPlatformIOS()) {
      return undefined;
    }
    NativeHybridStatusBar.setStatusAppearanceLight(false);
    return () => NativeHybridStatusBar.resetAppearance();
  }, []);

  return isPlatformIOS() ? null : (
    <StatusBar backgroundColor={Colors.contentBackground} barStyle="dark-content" />
  );
};
