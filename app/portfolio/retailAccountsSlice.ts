/*
 * Creates the request reducers for retail accounts and their events, each under a name of its own,
 * and combines the request state of the firm's list with a branch for its accounts.
 */
import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export interface ZBRetailAccountsState {
  readonly rawData: RequestReducerState<unknown>;
  readonly accounts: { readonly ZBRetailAccounts: readonly unknown[] };
}

/** Accounts at the Zalbrook firm that the portfolio carries. */
export const retailAccountsReducer = new RequestReducer('RETAIL_ACCOUNTS');
export const retailAccountEventsReducer = new RequestReducer('RETAIL_ACCOUNT_EVENTS');
export const zbRetailAccountsDataReducer = new RequestReducer('ZB_RETAIL_ACCOUNTS');

/**
 * Starts as an empty list, so it can be read before any answer has arrived.
 */
export const initialZBRetailAccountState: ZBRetailAccountsState['accounts'] = {
  ZBRetailAccounts: [],
};

export const zbRetailAccountsReducer = combineSlices<ZBRetailAccountsState>({
  rawData: zbRetailAccountsDataReducer.getReducer(),
  accounts: (state = initialZBRetailAccountState) => state,
});
