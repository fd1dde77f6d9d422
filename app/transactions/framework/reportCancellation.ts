/*
 * Sends a cancellation through submitChange and tells in an alert how it ended. Success and
 * failure each yield a thunk instead of showing the alert at once, and the one that comes back is
 * dispatched at the end. A rejected change becomes a third report, that the outcome is unknown.
 */
import { strings } from '../../core/i18n/strings';
import { readRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { reasonOf, RefusedChange, submitChange } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import { Alert } from '../../ui/messages/Alert';
import type { UnprocessablePayload } from './txRpcState';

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

/**
 * Turns status 422 into a refusal. A body that cannot be read counts as one without messages, so
 * the refusal is thrown all the same; messages "A" and "B" become one text of two lines.
 */
const requireAcceptance = async (response: Response): Promise<void> => {
  if (response.status === 422) {
    const { errorMessages } = await readRecord<UnprocessablePayload>(response).catch(
      (): UnprocessablePayload => ({}),
    );
    throw new RefusedChange(errorMessages?.join('\n'));
  }
};

/** Takes something back, and tells the participant whether the service did. */
export const reportCancellation =
  ({ cancel, title, message, loadAfterwards, onRead }: Cancellation): AppThunk<Promise<void>> =>
  async dispatch => {
    const change = submitChange<AppThunk>({
      send: async launchData => {
        // Has to precede the success report, which a refusal thrown here skips.
        await requireAcceptance(await cancel(launchData));
        return tell(title, message, onRead);
      },
      loadAfterwards,
      // Passes no onRead, unlike the other two reports.
      onFailure: failure =>
        tell(
          strings.general_error,
          reasonOf(failure, strings.txChange_errorMessage_general_cancel),
        ),
    });
    // It fails where nobody knows.
    const report = await dispatch(change)?.catch(() =>
      tell('', strings.txWorkflow_outcomeUnknown, onRead),
    );
    // The dispatch may yield nothing, and then no alert is shown.
    if (report) {
      dispatch(report);
    }
  };
