import { strings } from '../../core/i18n/strings';
import { isOutcomeUnknown, log, readRecord } from '../../core/net/requests';
import { Alert } from '../../ui/messages/Alert';

interface Outcomes {
  readonly title: string;
  readonly message: string;
  /** Runs once the participant has read that it is done, or that it may be. */
  readonly onRead: () => void;
  /** Whoever comes too late is not to be offered it any more. */
  readonly onRefused: () => void;
}

const tellFailure = (messages: readonly string[] = []): void =>
  Alert.alert(
    strings.general_error,
    messages.join('\n') || strings.txChange_errorMessage_general_cancel,
    [{ text: strings.button_ok }],
  );

/** Takes something back, and tells the participant whether the service did. */
export const reportCancellation = async (
  cancel: () => Promise<Response>,
  { title, message, onRead, onRefused }: Outcomes,
): Promise<void> => {
  try {
    const response = await cancel();
    if (response.status === 422) {
      onRefused();
      const refusal = await readRecord<{ readonly errorMessages?: readonly string[] }>(response);
      tellFailure(refusal.errorMessages);
      return;
    }
    Alert.alert(title, message, [{ text: strings.button_ok, onPress: onRead }]);
  } catch (failure) {
    if (isOutcomeUnknown(failure)) {
      const button = { text: strings.button_ok, onPress: onRead };
      Alert.alert('', strings.txWorkflow_outcomeUnknown, [button]);
      return;
    }
    log('The cancellation failed', failure);
    tellFailure();
  }
};
