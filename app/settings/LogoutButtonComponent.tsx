import { strings } from '../core/i18n/strings';
import { logout } from '../core/session/logout';
import { useAppSelector } from '../core/store/hooks';
import { HeaderRightButton } from '../ui/navigation/HeaderRightButton';
import { tID } from '../ui/theme/testIds';

/** Leaves at once; it waits only for a biometric setup that is still running. */
export const LogoutButtonComponent = () => {
  const isDisabled = useAppSelector(state => state.auth.isBiometricSetupInProgress);

  return (
    <HeaderRightButton
      isDisabled={isDisabled}
      onPress={() => logout(false)}
      testID={tID('settingsLogoutButton')}
      text={strings.settingsScreen_signOut}
    />
  );
};
