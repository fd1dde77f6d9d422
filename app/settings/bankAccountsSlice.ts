import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export interface BankAccountsState {
  readonly accounts: RequestReducerState<unknown>;
  readonly deleteRequest: RequestReducerState<unknown>;
  readonly setDefaultRequest: RequestReducerState<unknown>;
}

export const existingBankAccountsReducer = new RequestReducer('GET_EXISTING_BANK_ACCOUNTS');
export const deleteBankAccountReducer = new RequestReducer('DELETE_BANK_ACCOUNT');
export const setDefaultBankAccountReducer = new RequestReducer('SET_BANK_ACCOUNT_AS_DEFAULT');

export const bankAccountsReducer = combineSlices<BankAccountsState>({
  accounts: existingBankAccountsReducer.getReducer(),
  deleteRequest: deleteBankAccountReducer.getReducer(),
  setDefaultRequest: setDefaultBankAccountReducer.getReducer(),
});
