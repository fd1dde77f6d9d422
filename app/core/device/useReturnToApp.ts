import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** For what may have changed while the app was away. */
export const useReturnToApp = (onReturn: () => void): void => {
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') {
        tell();
      }
    });
    return () => subscription.remove();
  }, []);
};
