import { combineSlices } from '../../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { PaymentInstructionsData } from './bankAccountRecords';

export interface BankAccountsState {
  readonly accounts: RequestReducerState<PaymentInstructionsData>;
  /** Holds a text that says so once it is done. */
  readonly deleteRequest: RequestReducerState<string>;
  readonly setDefaultRequest: RequestReducerState<unknown>;
}

export const existingBankAccountsReducer = new RequestReducer<PaymentInstructionsData>(
  'GET_EXISTING_BANK_ACCOUNTS',
);
export const deleteBankAccountReducer = new RequestReducer<string>('DELETE_BANK_ACCOUNT');
export const setDefaultBankAccountReducer = new RequestReducer('SET_BANK_ACCOUNT_AS_DEFAULT');

export const bankAccountsReducer = combineSlices<BankAccountsState>({
  accounts: existingBankAccountsReducer.getReducer(),
  deleteRequest: deleteBankAccountReducer.getReducer(),
  setDefaultRequest: setDefaultBankAccountReducer.getReducer(),
});

export const selectBankAccounts = ({ bankAccounts }: RootState) => bankAccounts.accounts;
