import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { BackHandler } from 'react-native';

import { isPlatformAndroid } from '../../core/device/device';
import { isRootScreenInStack, type NavigationHandle } from '../../core/navigation/navigation';
import { SCREEN_SETTINGS_OVERVIEW } from '../../core/navigation/routeNames';
import { logout } from '../../core/session/logout';

/** Leaves the multi-factor flow for the settings; at sign-in that means to end the session. */
export const leaveMfa = (navigation: NavigationHandle, midSession: boolean): void => {
  if (midSession) {
    navigation.navigate(SCREEN_SETTINGS_OVERVIEW, undefined, { pop: true });
  } else {
    logout(false);
  }
};

/** The back key in the multi-factor flow: on its first screen it leaves the flow. */
export const useIdpMfaAndroidBackButtonHandler = (
  navigation: NavigationHandle,
  midSession: boolean,
): void => {
  // As the flow began: with the right code the sign-in is over, while its page is still in view.
  const [onBack] = useState(() => () => {
    if (!isRootScreenInStack(navigation)) {
      return false;
    }
    leaveMfa(navigation, midSession);
    return true;
  });

  useFocusEffect(
    useCallback(() => {
      if (!isPlatformAndroid()) {
        return undefined;
      }
      const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
      return () => subscription.remove();
    }, [onBack]),
  );
};
