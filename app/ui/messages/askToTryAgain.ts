import { strings } from '../../core/i18n/strings';
import { Alert } from './Alert';

interface Question {
  readonly title?: string;
  readonly message: string;
  readonly onTryAgain: () => void;
  /** Without it the participant stays where they are, and may tap beside the question. */
  readonly onCancel?: () => void;
  /** Says what cancelling does where it ends more than the page: then it stands first. */
  readonly cancelText?: string;
}

/** Tells of a failure, and offers to repeat just what has failed. */
export const askToTryAgain = ({
  title = '',
  message,
  onTryAgain,
  onCancel,
  cancelText,
}: Question): void => {
  const tryAgain = { text: strings.dashboard_error_try_again_button, onPress: onTryAgain };
  Alert.alert(
    title,
    message,
    cancelText
      ? [{ text: cancelText, style: 'destructive', onPress: onCancel }, tryAgain]
      : [tryAgain, { text: strings.button_cancel, style: 'cancel', onPress: onCancel }],
    { cancelable: !onCancel },
  );
};
