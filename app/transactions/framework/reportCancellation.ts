import { strings } from '../../core/i18n/strings';
import { isOutcomeUnknown, log, readRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { requireLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';
import { doubt } from '../../core/store/unknownOutcomes';
import { Alert } from '../../ui/messages/Alert';

interface Cancellation {
  readonly cancel: (launchData: OvPtpLaunchData) => Promise<Response>;
  readonly title: string;
  readonly message: string;
  /** Loads afresh what it changes. */
  readonly loadAfterwards: AppThunk;
  /** Runs once the participant has read that it is done, or that it may be. */
  readonly onRead?: () => void;
}

const tell =
  (title: string, message: string, onRead?: () => void): AppThunk =>
  () =>
    Alert.alert(title, message, [{ text: strings.button_ok, onPress: onRead }]);

const tellFailure = (messages: readonly string[] = []) =>
  tell(strings.general_error, messages.join('\n') || strings.txChange_errorMessage_general_cancel);

/**
 * Takes something back, and tells the participant whether the service did. Whoever comes too late is not
 * to be offered it any more.
 */
export const reportCancellation =
  ({ cancel, title, message, loadAfterwards, onRead }: Cancellation): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const response = await cancel(requireLaunchData(getState()));
      dispatch(loadAfterwards);
      if (response.status === 422) {
        const refusal = await readRecord<{ readonly errorMessages?: readonly string[] }>(response);
        dispatch(tellFailure(refusal.errorMessages));
        return;
      }
      dispatch(tell(title, message, onRead));
    } catch (failure) {
      if (isOutcomeUnknown(failure)) {
        dispatch(doubt(loadAfterwards));
        dispatch(tell('', strings.txWorkflow_outcomeUnknown, onRead));
        return;
      }
      log('The cancellation failed', failure);
      dispatch(tellFailure());
    }
  };
