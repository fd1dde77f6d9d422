import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useAppDispatch } from '../core/store/hooks';
import { updatePermissionStates } from '../push/permissionsActions';

/** The participant may have changed the phone's settings while the app was away. */
export const AppStateManager = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const subscription = AppState.addEventListener('change', appState => {
      if (appState === 'active') {
        void dispatch(updatePermissionStates());
      }
    });
    return () => subscription.remove();
  }, [dispatch]);

  return null;
};
