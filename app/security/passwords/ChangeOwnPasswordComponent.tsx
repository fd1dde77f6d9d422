/*
 * Draws the form that changes either the account or the transaction password and takes the input
 * through to the result. The three typed values live in component state; a press first checks them
 * locally and sends nothing if there is a mistake. Otherwise the request goes through
 * useSubmission, whose busy flag locks the fields and swaps the button for a spinner. Local
 * mistakes, refusals by the service and failed sending all take the same shape, so one alert tells
 * them all.
 */
import { useRef, useState, type ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { NavigationHandle } from '../../core/navigation/navigation';
import { logout } from '../../core/session/logout';
import { selectPtp } from '../../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { submitChange } from '../../core/store/submitChange';
import { OvFullWidthButton } from '../../ui/buttons/OvFullWidthButton';
import { openSupportPage } from '../../ui/html/openSupportPage';
import { InputField, type InputFieldHandle } from '../../ui/inputs/InputField';
import { Alert } from '../../ui/messages/Alert';
import { useSubmission } from '../../ui/navigation/useSubmission';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Colors } from '../../ui/theme/colors';
import { CommonStyles } from '../../ui/theme/styles';
import { tID } from '../../ui/theme/testIds';
import { changeOwnPassword, type OwnPassword } from './passwordApi';
import { findMistake, findRefusal, type PasswordRefusal } from './passwordRules';

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  field: { paddingHorizontal: 12, paddingTop: 16 },
  newPasswords: { marginVertical: 8 },
  spinner: { marginVertical: 20 },
});

/**
 * The two flags are optional: a local mistake passes only a message and gets a plain alert with
 * OK. The logout waits for the OK press, so the participant can read why the session ends.
 */
const tellRefusal = ({ message, showContactUsButton, endsSession }: PasswordRefusal): void => {
  const contactUs = {
    text: strings.settingsScreen_contactUs,
    onPress: openSupportPage,
  };
  // The contact button is spread in only when it is asked for, and it comes before OK. Pressing it
  // does not log out, even if the refusal ends the session.
  Alert.alert(strings.general_error, message, [
    ...(showContactUsButton ? [contactUs] : []),
    { text: strings.button_ok, onPress: () => endsSession && logout(false) },
  ]);
};

/**
 * The props are spread last, so a field can override each default here. With submitBehavior
 * "submit" the return key neither blurs the field nor moves on, which leaves the next step to
 * onSubmitEditing. The placeholder doubles as the accessibility label.
 */
const PasswordField = (props: ComponentProps<typeof InputField>) => (
  <InputField
    accessibilityLabel={props.placeholder}
    autoCapitalize="none"
    clearButtonMode="while-editing"
    outerStyle={styles.field}
    secureTextEntry
    submitBehavior="submit"
    {...props}
  />
);

type ChangeOwnPasswordComponentProps = {
  /**
   * Goes with the request, selects the wording of a refusal and decides the label of the button.
   */
  readonly passwordType: OwnPassword;
  readonly headerText?: string;
  readonly navigation: NavigationHandle;
  readonly onSuccess: () => void;
  /** In place of `onSuccess` where nobody knows whether the password was changed; else the page closes. */
  readonly leaveInDoubt?: () => void;
};

/** The form of both passwords. It alone knows what is typed, and forgets it when it closes. */
export const ChangeOwnPasswordComponent = ({
  passwordType,
  headerText,
  navigation,
  onSuccess,
  leaveInDoubt,
}: ChangeOwnPasswordComponentProps) => {
  const dispatch = useAppDispatch();
  // Sent along with the passwords to say whose password changes.
  const { employeePK } = useAppSelector(selectPtp);
  const [oldPassword, setOldPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [newPasswordRepeat, setNewPasswordRepeat] = useState('');
  // Takes leaveInDoubt as the way out when the outcome stays unknown; without it, the hook closes
  // the page through navigation.
  const { isSubmitting: isChanging, submit } = useSubmission(navigation, leaveInDoubt);
  // Handles of the second and third field, which let the return key lead from one field to the
  // next.
  const newPasswordField = useRef<InputFieldHandle>(null);
  const repeatField = useRef<InputFieldHandle>(null);

  const change = () => {
    // Runs before anything is dispatched, so a mistake found here costs no request and leaves the
    // typed values for correction.
    const mistake = findMistake({ oldPassword, newPassword, newPasswordRepeat });
    if (mistake) {
      tellRefusal({ message: mistake });
      return;
    }
    // Built anew at each press, so it carries the values typed at that moment. Its result is a
    // refusal to show, or undefined when the password was changed.
    const changePassword = submitChange<PasswordRefusal | undefined>({
      // The service's answer becomes a refusal or undefined here, so the code below need not know
      // its format.
      send: async launchData =>
        findRefusal(
          await changeOwnPassword(launchData, employeePK, passwordType, oldPassword, newPassword),
          passwordType,
        ),
      // A failure to send is turned into an ordinary refusal with only a message, so it offers no
      // contact button and does not log out.
      onFailure: () => ({ message: strings.fingerprintAuth_enableError_unableToConnect }),
    });
    // Undefined is the sign of success. A refusal leaves the form open with its values, and only
    // success calls onSuccess.
    submit(
      () => dispatch(changePassword),
      refusal => (refusal ? tellRefusal(refusal) : onSuccess()),
    );
  };

  return (
    <OvOuterScrollView contentContainerStyle={styles.content}>
      {headerText && (
        <View style={CommonStyles.pageHeaderInfoMessage}>
          <Text style={CommonStyles.pageHeaderInfoMessageTextLeft}>{headerText}</Text>
        </View>
      )}
      <PasswordField
        autoComplete="current-password"
        autoFocus
        editable={!isChanging}
        onChangeText={setOldPassword}
        onSubmitEditing={() => newPasswordField.current?.onFocus()}
        placeholder={strings.password_oldPassword}
        returnKeyType="next"
        testID="changeOwnPasswordOldPassword"
        value={oldPassword}
      />
      <View style={styles.newPasswords}>
        <PasswordField
          autoComplete="new-password"
          editable={!isChanging}
          getRef={field => {
            // Kept in a ref and not in state, since a new handle needs no new render. The optional
            // call on it covers the time when no field is mounted.
            newPasswordField.current = field;
          }}
          onChangeText={setNewPassword}
          onSubmitEditing={() => repeatField.current?.onFocus()}
          placeholder={strings.password_newPassword}
          returnKeyType="next"
          testID="changeOwnPasswordNewPassword"
          value={newPassword}
        />
        <PasswordField
          autoComplete="new-password"
          editable={!isChanging}
          getRef={field => {
            // Return in the second field moves here, and return in this last field submits just as
            // the button does.
            repeatField.current = field;
          }}
          onChangeText={setNewPasswordRepeat}
          onSubmitEditing={change}
          placeholder={strings.password_newPasswordConfirm}
          returnKeyType="done"
          testID="changeOwnPasswordNewPasswordConfirm"
          value={newPasswordRepeat}
        />
      </View>
      {isChanging ? (
        <ActivityIndicator
          color={Colors.lightBackgroundInteractiveColor}
          size="small"
          style={styles.spinner}
        />
      ) : (
        <OvFullWidthButton
          label={
            passwordType === 'ACCOUNT_PASSWORD'
              ? strings.changeOwnPassword_title_account
              : strings.changeOwnPassword_title_transaction
          }
          onPress={change}
          testID={tID('changeOwnPasswordSubmitButton')}
        />
      )}
    </OvOuterScrollView>
  );
};
