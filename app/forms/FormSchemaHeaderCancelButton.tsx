import { strings } from '../core/i18n/strings';
import { dismissModal, type NavigationHandle } from '../core/navigation/navigation';
import { useAppSelector } from '../core/store/hooks';
import { Alert } from '../ui/messages/Alert';
import { HeaderRightButton } from '../ui/navigation/HeaderRightButton';
import { tID } from '../ui/theme/testIds';
import { selectFormSchema } from './formsSlice';

export const FormSchemaHeaderCancelButton = ({
  navigation,
}: {
  readonly navigation: NavigationHandle;
}) => {
  const { isPerhapsTaken } = useAppSelector(selectFormSchema);
  const leave = () => dismissModal(navigation);
  const confirm = () =>
    Alert.alert(
      strings.form_schema_cancel_confirmation_title,
      strings.form_schema_cancel_confirmation_message,
      [
        { text: strings.button_ok, onPress: leave },
        { text: strings.button_cancel, style: 'cancel' },
      ],
      { cancelable: true },
    );

  return (
    <HeaderRightButton
      onPress={isPerhapsTaken ? leave : confirm}
      testID={tID('formSchemaHeaderCancelButton')}
      text={strings.button_cancel}
    />
  );
};
