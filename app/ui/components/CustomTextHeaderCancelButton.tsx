/*
 * Gives a header a button with a label of the owner's choice. A press dismisses the modal of the
 * given navigation at once, with no question first.
 */
import { dismissModal, type NavigationHandle } from '../../core/navigation/navigation';
import { tID } from '../theme/testIds';
import { HeaderRightButton } from './HeaderRightButton';

type CustomTextHeaderCancelButtonProps = {
  readonly text: string;
  readonly navigation: NavigationHandle;
};

export const CustomTextHeaderCancelButton = ({
  text,
  navigation,
}: CustomTextHeaderCancelButtonProps) => (
  <HeaderRightButton
    onPress={() => dismissModal(navigation)}
    testID={tID('customTextHeaderCancelButton')}
    text={text}
  />
);
