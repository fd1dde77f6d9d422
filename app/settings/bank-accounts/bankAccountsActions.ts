import { Alert } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { log, readRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { requireLaunchData } from '../../core/session/launchSlice';
import { loadRequest } from '../../core/store/loadRequest';
import type { RequestReducer } from '../../core/store/requestReducer';
import type { AppThunk, RootState } from '../../core/store/types';
import type { Identifier } from './bankAccountRecords';
import {
  deleteBankAccount as deleteBankAccountRequest,
  getPaymentInstructions,
  setBankAccountAsDefault as setBankAccountAsDefaultRequest,
} from './bankAccountsApi';
import {
  deleteBankAccountReducer,
  existingBankAccountsReducer,
  setDefaultBankAccountReducer,
  type BankAccountsState,
} from './bankAccountsSlice';

/** With `keepData` the list stays in view until the new one is there. */
export const getBankAccounts = (keepData = false) =>
  loadRequest(existingBankAccountsReducer, getPaymentInstructions, keepData ? 'refresh' : 'afresh');

interface Refusal {
  readonly errors: readonly { readonly code?: string; readonly message?: string }[];
}

/** Of several messages the last one counts. */
export const getValidationErrorMessageFrom422Response = ({ errors }: Refusal): string =>
  errors.filter(({ code }) => code === 'VALIDATION_ERROR').at(-1)?.message ?? strings.error_generic;

/** Why the service did not do it, if it has said so. */
class RefusedChange extends Error {}

/** Changes an account, one change of a kind at a time, and tells when that fails. */
const change =
  <Data>(
    slice: RequestReducer<Data>,
    select: (state: BankAccountsState) => { readonly isRefreshing: boolean },
    request: (launchData: OvPtpLaunchData) => Promise<Data>,
    onSuccess: () => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isRunning = ({ bankAccounts }: RootState) => select(bankAccounts).isRefreshing;
    if (isRunning(getState())) {
      return;
    }
    dispatch(slice.resetAction());
    dispatch(slice.requestAction());
    try {
      dispatch(slice.responseAction(await request(requireLaunchData(getState()))));
    } catch (failure) {
      log(`${slice.name} has failed`, failure);
      const message = failure instanceof RefusedChange ? failure.message : strings.error_generic;
      dispatch(slice.errorAction(message));
      Alert.alert('', message);
      return;
    }
    dispatch(() => onSuccess());
  };

export const deleteBankAccount = (paymentInstructionId: Identifier, onSuccess: () => void) =>
  change(
    deleteBankAccountReducer,
    ({ deleteRequest }) => deleteRequest,
    async launchData => {
      const response = await deleteBankAccountRequest(launchData, paymentInstructionId);
      if (response.ok) {
        return strings.general_success;
      }
      throw new RefusedChange(
        response.status === 422
          ? getValidationErrorMessageFrom422Response(await readRecord<Refusal>(response))
          : strings.error_generic,
      );
    },
    onSuccess,
  );

export const setBankAccountAsDefault = (userBankReferenceId: Identifier, onSuccess: () => void) =>
  change(
    setDefaultBankAccountReducer,
    ({ setDefaultRequest }) => setDefaultRequest,
    launchData => setBankAccountAsDefaultRequest(launchData, userBankReferenceId),
    onSuccess,
  );
