/*
 * Gives a header the usual cancel label on a button that dismisses the modal straight away.
 * Nothing is asked first, so whatever must survive has to be kept before the press.
 */
import { strings } from '../../core/i18n/strings';
import { dismissModal, type NavigationHandle } from '../../core/navigation/navigation';
import { tID } from '../theme/testIds';
import { HeaderRightButton } from './HeaderRightButton';

type ModalCancelWithoutConfirmationButtonProps = { readonly navigation: NavigationHandle };

export const ModalCancelWithoutConfirmationButton = ({
  navigation,
}: ModalCancelWithoutConfirmationButtonProps) => (
  <HeaderRightButton
    onPress={() => dismissModal(navigation)}
    testID={tID('cancelButton')}
    text={strings.button_cancel}
  />
);
