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

  return (
    <ChangeOwnPasswordComponent
      headerText={strings.password_header_changeOwn_account}
      navigation={navigation}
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
    navigation={navigation}
    onSuccess={() => popScreen(navigation)}
    passwordType="TRANSACTION_PASSWORD"
  />
);
