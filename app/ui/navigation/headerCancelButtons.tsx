import { useRoute } from '@react-navigation/native';

import { strings } from '../../core/i18n/strings';
import {
  dismissModal,
  getPassedRoutePropWithKey,
  type AnyRoute,
  type NavigationHandle,
} from '../../core/navigation/navigation';
import { tID } from '../theme/testIds';
import { HeaderRightButton } from './HeaderRightButton';

/** A screen hides Cancel by a parameter of its own route, as when what it has sent cannot be taken back. */
export const canCancel = (route: AnyRoute): boolean =>
  getPassedRoutePropWithKey(route, 'showCancelButton') !== false;

type CancelButtonProps = { readonly navigation: NavigationHandle };

/** They close the whole modal as any other way out does: what asks first, or keeps it open, is the modal's. */
export const cancelButton = (name: string) => {
  const testID = tID(name);

  return ({
    navigation,
    text = strings.button_cancel,
  }: CancelButtonProps & { readonly text?: string }) =>
    canCancel(useRoute()) && (
      <HeaderRightButton onPress={() => dismissModal(navigation)} testID={testID} text={text} />
    );
};

export const ModalCancelWithoutConfirmationButton = cancelButton('cancelButton');

export const CustomTextHeaderCancelButton = cancelButton('customTextHeaderCancelButton');

export const BasicHeaderCancelButton = CustomTextHeaderCancelButton;
