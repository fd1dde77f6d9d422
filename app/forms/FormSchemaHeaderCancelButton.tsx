import { strings } from '../core/i18n/strings';
import { dismissModal, type NavigationHandle } from '../core/navigation/navigation';
import { Alert } from '../ui/messages/Alert';
import { HeaderRightButton } from '../ui/navigation/HeaderRightButton';
import { tID } from '../ui/theme/testIds';

export const FormSchemaHeaderCancelButton = ({
  navigation,
}: {
  readonly navigation: NavigationHandle;
}) => {
  const confirm = () =>
    Alert.alert(
      strings.form_schema_cancel_confirmation_title,
      strings.form_schema_cancel_confirmation_message,
      [
        { text: strings.button_ok, onPress: () => dismissModal(navigation) },
        { text: strings.button_cancel, style: 'cancel' },
      ],
      { cancelable: true },
    );

  return (
    <HeaderRightButton
      onPress={confirm}
      testID={tID('formSchemaHeaderCancelButton')}
      text={strings.button_cancel}
    />
  );
};
