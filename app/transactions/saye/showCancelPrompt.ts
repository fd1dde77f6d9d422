/*
 * Makes a thunk that opens a dialog with two buttons and turns the answer into a promise.
 * Confirming dispatches the prepared cancellation, and the promise then follows that dispatch;
 * going back resolves it with nothing cancelled.
 */
import { strings } from '../../core/i18n/strings';
import { loadAfter } from '../../core/store/loadAfter';
import type { AppThunk } from '../../core/store/types';
import { Alert } from '../../ui/messages/Alert';
import { reportCancellation } from '../framework/reportCancellation';
import { cancelSayeContractApplication } from './sayeContractApplicationApi';

/** Asks whether to take back an application for a savings contract, and does. */
export const showCancelPrompt =
  (contractApplicationPK: string): AppThunk<Promise<void>> =>
  dispatch => {
    const title = strings.sayeContract_cancelApplication_prompt_header;
    // Prepared ahead of the dialog, but dispatched by the confirm button alone.
    const cancel = reportCancellation({
      cancel: launchData => cancelSayeContractApplication(launchData, contractApplicationPK),
      title,
      message: strings.sayeContract_cancelApplication_prompt_successMessage,
      loadAfterwards: loadAfter('CONTRACT_APPLICATION'),
    });
    // A promise settles once, so a dismissal reported after a button press cannot change the
    // outcome.
    return new Promise(resolve => {
      Alert.alert(
        title,
        strings.sayeContract_cancelApplication_prompt_verifyMessage,
        [
          { text: strings.button_goBack, style: 'cancel', onPress: () => resolve() },
          { text: strings.button_confirm, onPress: () => resolve(dispatch(cancel)) },
        ],
        // Android takes a dialog away when another one opens.
        { onDismiss: resolve },
      );
    });
  };
