import { Alert } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { popScreen, type ScreenProps } from '../../core/navigation/navigation';
import type {
  SCREEN_CHANGE_OWN_PASSWORD,
  SCREEN_CHANGE_OWN_TX_PASSWORD,
} from '../../core/navigation/routeNames';
import { forWholeSession } from '../../core/store/actionFunctions';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { formatString } from '../../core/values/formatString';
import { setFingerprintAuthEnabled } from '../authSlice';
import { getBiometricFeature } from '../biometrics/biometricFeature';
import { deleteRefreshToken } from '../biometrics/biometricHost';
import { ChangeOwnPasswordComponent } from './ChangeOwnPasswordComponent';

/** The old password stood behind biometric sign-in, which therefore ends. */
const endBiometricSignIn = (onTold: () => void): AppThunk =>
  forWholeSession((dispatch, getState) => {
    const { auth, ptp } = getState();
    if (auth.isFingerprintAuthEnabled) {
      void deleteRefreshToken();
      dispatch(setFingerprintAuthEnabled(false));
      // Nobody but the account that signed in can turn it on again.
      if (ptp.originallyLoggedInPtp) {
        Alert.alert(
          strings.changeOwnPassword_enableBiometricsAgain_title,
          formatString(
            strings.changeOwnPassword_enableBiometricsAgain_message,
            getBiometricFeature(),
            strings.settingsScreen_title,
          ),
          [{ text: strings.button_ok, onPress: onTold }],
        );
        return;
      }
    }
    onTold();
  });

export const ChangeOwnPasswordScreen = ({
  navigation,
}: Pick<ScreenProps<typeof SCREEN_CHANGE_OWN_PASSWORD>, 'navigation'>) => {
  const dispatch = useAppDispatch();

  return (
    <ChangeOwnPasswordComponent
      headerText={strings.password_header_changeOwn_account}
      onSuccess={() => dispatch(endBiometricSignIn(() => popScreen(navigation)))}
      passwordType="ACCOUNT_PASSWORD"
    />
  );
};

export const ChangeOwnTxPasswordScreen = ({
  navigation,
}: Pick<ScreenProps<typeof SCREEN_CHANGE_OWN_TX_PASSWORD>, 'navigation'>) => (
  <ChangeOwnPasswordComponent
    headerText={strings.password_header_changeOwn_transaction}
    onSuccess={() => popScreen(navigation)}
    passwordType="TRANSACTION_PASSWORD"
  />
);
