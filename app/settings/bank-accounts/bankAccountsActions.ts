import { strings } from '../../core/i18n/strings';
import { readRecord, requireSuccess } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { loadRequest } from '../../core/store/loadRequest';
import { reasonOf, RefusedChange, submitChange } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import type { Identifier } from './bankAccountRecords';
import {
  deleteBankAccount as deleteBankAccountRequest,
  getPaymentInstructions,
  setBankAccountAsDefault as setBankAccountAsDefaultRequest,
} from './bankAccountsApi';
import { existingBankAccountsRequest } from './bankAccountsSlice';

/** With `keepData` the list stays in view until the new one is there. */
export const getBankAccounts = (keepData = false) =>
  loadRequest(existingBankAccountsRequest, getPaymentInstructions, keepData ? 'refresh' : 'afresh');

interface Refusal {
  readonly errors?: readonly { readonly code?: string; readonly message?: string }[];
}

/** Of several messages the last one counts. */
export const getValidationErrorMessageFrom422Response = ({ errors = [] }: Refusal): string =>
  errors.filter(({ code }) => code === 'VALIDATION_ERROR').at(-1)?.message ?? strings.error_generic;

/** Changes an account, and gives what to tell the participant when it was not done. */
const change = (
  request: (launchData: OvPtpLaunchData) => Promise<void>,
  reload: AppThunk<unknown>,
) =>
  submitChange<string | undefined>({
    send: async launchData => {
      await request(launchData);
      return undefined;
    },
    loadAfterwards: dispatch => void dispatch(reload),
    onFailure: reasonOf,
  });

export const deleteBankAccount = (paymentInstructionId: Identifier) =>
  change(async launchData => {
    const response = await deleteBankAccountRequest(launchData, paymentInstructionId);
    if (response.status === 422) {
      throw new RefusedChange(
        getValidationErrorMessageFrom422Response(await readRecord<Refusal>(response)),
      );
    }
    requireSuccess(response);
  }, getBankAccounts());

/** The list stays in view until it shows the new default. */
export const setBankAccountAsDefault = (userBankReferenceId: Identifier) =>
  change(
    launchData => setBankAccountAsDefaultRequest(launchData, userBankReferenceId),
    getBankAccounts(true),
  );
