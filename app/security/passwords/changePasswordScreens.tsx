/*
 * Two thin screens wrap one password form and differ in what follows a change. A changed account
 * password goes through endBiometricSignIn, which decides when the form may be left; a changed
 * transaction password pops the screen at once and leaves biometric sign-in alone.
 */
import { strings } from '../../core/i18n/strings';
import { popScreen, type ScreenProps } from '../../core/navigation/navigation';
import type {
  SCREEN_CHANGE_OWN_PASSWORD,
  SCREEN_CHANGE_OWN_TX_PASSWORD,
} from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { ChangeOwnPasswordComponent } from './ChangeOwnPasswordComponent';
import { endBiometricSignIn } from './endBiometricSignIn';

export const ChangeOwnPasswordScreen = ({
  navigation,
}: Pick<ScreenProps<typeof SCREEN_CHANGE_OWN_PASSWORD>, 'navigation'>) => {
  const dispatch = useAppDispatch();
  // popScreen is handed over as a callback instead of being called here, so that an alert shown on
  // the way out can be answered before the form goes.
  const endWithBiometricSignIn = (title: string) =>
    dispatch(endBiometricSignIn(title, () => popScreen(navigation)));

  return (
    <ChangeOwnPasswordComponent
      headerText={strings.password_header_changeOwn_account}
      leaveInDoubt={() => endWithBiometricSignIn('')}
      navigation={navigation}
      onSuccess={() =>
        endWithBiometricSignIn(strings.changeOwnPassword_enableBiometricsAgain_title)
      }
      passwordType="ACCOUNT_PASSWORD"
    />
  );
};

export const ChangeOwnTxPasswordScreen = ({
  navigation,
}: Pick<ScreenProps<typeof SCREEN_CHANGE_OWN_TX_PASSWORD>, 'navigation'>) => (
  <ChangeOwnPasswordComponent
    headerText={strings.password_header_changeOwn_transaction}
    navigation={navigation}
    onSuccess={() => popScreen(navigation)}
    passwordType="TRANSACTION_PASSWORD"
  />
);
