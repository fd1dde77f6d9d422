import { combineSlices } from '../../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { PaymentInstructionsData } from './bankAccountRecords';

export interface BankAccountsState {
  readonly accounts: RequestReducerState<PaymentInstructionsData>;
}

export const existingBankAccountsReducer = new RequestReducer<PaymentInstructionsData>(
  'GET_EXISTING_BANK_ACCOUNTS',
);

export const bankAccountsReducer = combineSlices<BankAccountsState>({
  accounts: existingBankAccountsReducer.getReducer(),
});

export const selectBankAccounts = ({ bankAccounts }: RootState) => bankAccounts.accounts;
