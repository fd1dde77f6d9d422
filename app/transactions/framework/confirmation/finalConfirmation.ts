import { getAppName } from '../../../core/brand/brandIdentity';
import { appUsesFeature, TX_VERIFY_WITH_BIOMETRICS } from '../../../core/brand/featureFlags';
import { isPlatformAndroid } from '../../../core/device/device';
import { AndroidBiometrics, NativeHybridTouchID } from '../../../core/host/hostModules';
import { strings } from '../../../core/i18n/strings';
import { dialogOpens } from '../../../core/navigation/tapsAndDialogs';
import type { OvPtpLaunchData } from '../../../core/session/launchData';
import { formatString } from '../../../core/values/formatString';
import type { Maybe } from '../../../core/values/valueTests';
import { getBiometricFeature } from '../../../security/biometrics/biometricFeature';
import { Alert } from '../../../ui/messages/Alert';
import type { PasswordFailure } from '../txRpcState';
import { askForPassword } from './passwordPrompt';

/** Submits; the password is null where the confirmation asks for none. */
export type OnConfirmed = (password: string | null) => void;

const textsFor = (passwordType: Maybe<string>) =>
  passwordType === 'TRANSACTION_PASSWORD'
    ? {
        hint: strings.txWorkflow_passwordHint_txPassword,
        enter: strings.txWorkflow_confirm_confirmTransactionWithTxPassword_message,
        missing: strings.txWorkflow_confirm_error_passwordMissing_txMessage,
        incorrect: strings.txWorkflow_confirm_error_passwordIncorrect_txMessage,
        locked: strings.txWorkflow_confirm_error_passwordLocked_txMessage,
        expired: strings.txWorkflow_confirm_error_passwordExpired_txMessage,
      }
    : {
        hint: strings.txWorkflow_passwordHint_password,
        enter: strings.txWorkflow_confirm_confirmTransactionWithPassword_message,
        missing: strings.txWorkflow_confirm_error_passwordMissing_message,
        incorrect: strings.txWorkflow_confirm_error_passwordIncorrect_message,
        locked: strings.txWorkflow_confirm_error_passwordLocked_message,
        expired: strings.txWorkflow_confirm_error_passwordExpired_message,
      };

/** Asks until something is typed or the participant gives up. */
const confirmWithPassword = (
  passwordType: Maybe<string>,
  onConfirmed: OnConfirmed,
  title = strings.txWorkflow_confirm_confirmTransaction_title,
  message = textsFor(passwordType).enter,
): void => {
  const { hint, missing } = textsFor(passwordType);
  askForPassword({
    title,
    message,
    hint,
    onEntered: password => {
      if (password) {
        onConfirmed(password);
        return;
      }
      const missingTitle = strings.txWorkflow_confirm_error_passwordMissing_title;
      confirmWithPassword(passwordType, onConfirmed, missingTitle, missing);
    },
  });
};

const confirmWithButton = (onConfirmed: OnConfirmed): void =>
  Alert.alert(
    strings.txWorkflow_confirm_confirmTransaction_title,
    strings.txWorkflow_confirm_confirmTransaction_message,
    [
      { text: strings.button_cancel, style: 'cancel' },
      { text: strings.button_ok, onPress: () => onConfirmed(null) },
    ],
  );

const codeOf = (failure: unknown): unknown =>
  typeof failure === 'object' && failure !== null && 'code' in failure ? failure.code : undefined;

const confirmTransactionUsingBiometrics = async (onConfirmed: OnConfirmed): Promise<void> => {
  const close = dialogOpens();
  try {
    await (isPlatformAndroid()
      ? AndroidBiometrics.verifyUserWithBiometricAuthentication()
      : NativeHybridTouchID.promptForBiometricConfirmation());
  } catch (failure) {
    if (codeOf(failure) === 'BIOMETRIC_GENERIC_ERROR') {
      const feature = getBiometricFeature();
      Alert.alert(
        formatString(strings.biometric_error_title, feature),
        formatString(strings.txWorkflow_confirm_error_biometricGenericError, feature),
      );
    }
    return;
  } finally {
    close();
  }
  onConfirmed(null);
};

/** Has the participant confirm a transaction in the way that the company asks for. */
export const showFinalConfirmationPrompt = (
  { loginMethod }: OvPtpLaunchData,
  passwordType: Maybe<string>,
  onConfirmed: OnConfirmed,
): void => {
  const isByBiometrics = loginMethod === 'FINGERPRINT_AUTH';
  const needsNoPassword =
    passwordType === 'NONE' ||
    (passwordType === 'LOGIN_PASSWORD_IF_NOT_SSO' && (isByBiometrics || loginMethod === 'SSO'));
  if (!needsNoPassword) {
    confirmWithPassword(passwordType, onConfirmed);
  } else if (
    passwordType !== 'NONE' &&
    isByBiometrics &&
    appUsesFeature(TX_VERIFY_WITH_BIOMETRICS)
  ) {
    void confirmTransactionUsingBiometrics(onConfirmed);
  } else {
    confirmWithButton(onConfirmed);
  }
};

/** Tells why the service did not take the password, and asks again where that can help. */
export const handlePasswordFailure = (
  passwordType: Maybe<string>,
  onConfirmed: OnConfirmed,
  failure: PasswordFailure,
): void => {
  const { incorrect, locked, expired } = textsFor(passwordType);
  switch (failure) {
    case 'INCORRECT_PW':
      confirmWithPassword(
        passwordType,
        onConfirmed,
        strings.txWorkflow_confirm_error_passwordIncorrect_title,
        incorrect,
      );
      break;
    case 'LOCKED_PW':
      Alert.alert(strings.txWorkflow_confirm_error_passwordLocked_title, locked);
      break;
    case 'EXPIRED_PW':
      Alert.alert(
        strings.txWorkflow_confirm_error_passwordExpired_title,
        formatString(expired, getAppName()),
      );
      break;
  }
};
