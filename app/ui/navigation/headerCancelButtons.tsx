import { strings } from '../../core/i18n/strings';
import { dismissModal, type NavigationHandle } from '../../core/navigation/navigation';
import { tID } from '../theme/testIds';
import { HeaderRightButton } from './HeaderRightButton';

type CancelButtonProps = { readonly navigation: NavigationHandle };

/** They close the whole modal at once, without asking. */
export const cancelButton = (name: string) => {
  const testID = tID(name);

  return ({
    navigation,
    text = strings.button_cancel,
  }: CancelButtonProps & { readonly text?: string }) => (
    <HeaderRightButton onPress={() => dismissModal(navigation)} testID={testID} text={text} />
  );
};

export const ModalCancelWithoutConfirmationButton = cancelButton('cancelButton');

export const CustomTextHeaderCancelButton = cancelButton('customTextHeaderCancelButton');

export const BasicHeaderCancelButton = CustomTextHeaderCancelButton;
