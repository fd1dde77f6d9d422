import { strings } from '../../core/i18n/strings';
import { requireLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';
import { Alert } from '../../ui/messages/Alert';
import { reportCancellation } from '../framework/reportCancellation';
import { cancelSayeContractApplication } from './sayeContractApplicationApi';

/** Asks whether to take back an application for a savings contract, and does. */
export const showCancelPrompt =
  (contractApplicationPK: string, loadAfterwards: () => AppThunk): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const title = strings.sayeContract_cancelApplication_prompt_header;
    const load = () => dispatch(loadAfterwards());
    const cancel = () =>
      reportCancellation(
        async () =>
          cancelSayeContractApplication(requireLaunchData(getState()), contractApplicationPK),
        {
          title,
          message: strings.sayeContract_cancelApplication_prompt_successMessage,
          onRead: load,
          onRefused: load,
        },
      );
    return new Promise(resolve => {
      Alert.alert(
        title,
        strings.sayeContract_cancelApplication_prompt_verifyMessage,
        [
          { text: strings.button_goBack, style: 'cancel', onPress: () => resolve() },
          { text: strings.button_confirm, onPress: () => resolve(cancel()) },
        ],
        // Android takes a dialog away when another one opens.
        { onDismiss: resolve },
      );
    });
  };
