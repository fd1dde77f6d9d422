import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useReturnToApp } from '../core/device/useReturnToApp';
import { viewHasChanged } from '../core/navigation/tapsAndDialogs';
import { useAppDispatch } from '../core/store/hooks';
import { updatePermissionStates } from '../push/permissionsActions';

export const AppStateManager = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    // Once a dialog is gone, Android at once gives a second tap on its button to what lay beneath.
    const subscription = AppState.addEventListener('focus', viewHasChanged);
    return () => subscription.remove();
  }, []);

  // The participant may have changed the phone's settings.
  useReturnToApp(() => void dispatch(updatePermissionStates()));

  return null;
};
