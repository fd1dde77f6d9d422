/*
 * Gives a header a cancel button with the label from the shared strings. The press is handled by
 * CustomTextHeaderCancelButton, which dismisses the modal.
 */
import { strings } from '../../core/i18n/strings';
import type { NavigationHandle } from '../../core/navigation/navigation';
import { CustomTextHeaderCancelButton } from './CustomTextHeaderCancelButton';

type BasicHeaderCancelButtonProps = { readonly navigation: NavigationHandle };

export const BasicHeaderCancelButton = ({ navigation }: BasicHeaderCancelButtonProps) => (
  <CustomTextHeaderCancelButton navigation={navigation} text={strings.button_cancel} />
);
