import { StatusBar } from 'react-native';

import { isBrand, KIVUNA, ORVELLA } from '../core/brand/brandIdentity';
import { isPlatformAndroid } from '../core/device/device';
import { selectLaunchData } from '../core/session/launchSlice';
import type { AppThunk } from '../core/store/types';
import { updatePermissionStates } from '../push/permissionsActions';
import { initializePushNotifications } from '../push/pushNotificationsActions';
import { showOrUpdateBiometricTeaser } from '../security/biometrics/biometricTeaser';
import { Colors } from '../ui/theme/colors';
import { showUnsupportedLanguageAlert } from './unsupportedLanguageAlert';

/** One invitation a sign-in: that to push messages lets the one to biometric sign-in go first. */
const inviteParticipant = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isInvited = (await dispatch(showOrUpdateBiometricTeaser())) ?? false;
  await dispatch(initializePushNotifications(getState().ptp.employeePK, isInvited));
};

/** What happens when the home tab opens for the first time, beside the loading of its data. */
export const openDashboard = (): AppThunk => (dispatch, getState) => {
  void showUnsupportedLanguageAlert(selectLaunchData(getState())?.loginResult);
  void dispatch(updatePermissionStates());
  void dispatch(inviteParticipant());
  if (isPlatformAndroid()) {
    StatusBar.setBarStyle(isBrand(ORVELLA) || isBrand(KIVUNA) ? 'dark-content' : 'light-content');
    StatusBar.setBackgroundColor(Colors.navBarBackground);
  }
};
