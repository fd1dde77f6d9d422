import { combineReducers } from 'redux';

import { RequestReducer } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { PaymentInstructionsData } from './bankAccountRecords';

export const existingBankAccountsRequest = new RequestReducer<PaymentInstructionsData>(
  'GET_EXISTING_BANK_ACCOUNTS',
);

export const bankAccountsReducer = combineReducers({
  accounts: existingBankAccountsRequest.getReducer(),
});

export const selectBankAccounts = ({ bankAccounts }: RootState) => bankAccounts.accounts;
