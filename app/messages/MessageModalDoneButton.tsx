/*
 * Draws a text button on iOS and a back button elsewhere, both with the same action.
 */
import { isPlatformIOS } from '../core/device/device';
import { strings } from '../core/i18n/strings';
import { dismissModal, type NavigationHandle } from '../core/navigation/navigation';
import { useAppDispatch } from '../core/store/hooks';
import { HeaderRightButton } from '../ui/navigation/HeaderRightButton';
import { BackButton } from '../ui/navigation/BackButton';
import { Colors } from '../ui/theme/colors';
import { markNotificationsAsReadAndSaveToDisk } from './notificationsActions';

/** Leaves the messages; every notice then counts as read. */
export const MessageModalDoneButton = ({
  navigation,
}: {
  readonly navigation: NavigationHandle;
}) => {
  const dispatch = useAppDispatch();
  // Marking as read is started before the modal closes but not awaited, so the modal goes away at
  // once, whatever becomes of the saving.
  const finish = () => {
    void dispatch(markNotificationsAsReadAndSaveToDisk());
    dismissModal(navigation);
  };

  return isPlatformIOS() ? (
    <HeaderRightButton onPress={finish} text={strings.button_done} />
  ) : (
    <BackButton color={Colors.navBarText} onPress={finish} />
  );
};
