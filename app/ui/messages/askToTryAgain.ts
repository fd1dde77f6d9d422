import { strings } from '../../core/i18n/strings';
import { Alert } from './Alert';

interface Question {
  readonly title?: string;
  readonly message: string;
  readonly onTryAgain: () => void;
  /** Without it the participant stays where they are, and may tap beside the question. */
  readonly onCancel?: () => void;
  /** Says what cancelling does where it does more than to leave the page. */
  readonly cancelText?: string;
}

/** Tells of a failure, and offers to repeat just what has failed. */
export const askToTryAgain = ({
  title = '',
  message,
  onTryAgain,
  onCancel,
  cancelText = strings.button_cancel,
}: Question): void =>
  Alert.alert(
    title,
    message,
    [
      { text: strings.dashboard_error_try_again_button, onPress: onTryAgain },
      { text: cancelText, style: 'cancel', onPress: onCancel },
    ],
    { cancelable: !onCancel },
  );
