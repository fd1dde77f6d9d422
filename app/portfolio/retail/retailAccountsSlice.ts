/*
 * Holds the store side of the retail accounts: request reducers, the reducer for the firm's list
 * and the selectors that screens read. The firm's answer is kept twice, as request data under
 * `rawData` and as converted accounts under `accounts`. These are filled by separate actions, so a
 * loader has to dispatch both.
 */
import { combineReducers } from 'redux';

import { RequestReducer } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { TimelineEvent } from '../../core/values/timelineEvents';
import type { RetailAccount } from '../portfolioQueries';
import {
  zbRetailAccountsOf,
  type ZBRetailAccount,
  type ZBRetailAccountsAnswer,
} from './zbRetailAccounts';

/** The accounts at the Zalbrook firm, as the portfolio carries them. */
export const retailAccountsRequest = new RequestReducer<readonly RetailAccount[]>(
  'RETAIL_ACCOUNTS',
);

/** The past events of the account that was looked at last. */
export const retailAccountEventsRequest = new RequestReducer<readonly TimelineEvent[]>(
  'RETAIL_ACCOUNT_EVENTS',
);

/** The accounts as the firm itself lists them: another source, never merged with the first. */
export const zbRetailAccountsRequest = new RequestReducer<ZBRetailAccountsAnswer>(
  'ZB_RETAIL_ACCOUNTS',
);

interface ZBRetailAccountsState {
  readonly ZBRetailAccounts: readonly ZBRetailAccount[];
}

export const initialZBRetailAccountState: ZBRetailAccountsState = {
  ZBRetailAccounts: [],
};

/**
 * The conversion happens here, before the reducer, so the payload already is the list to be
 * stored.
 */
export const setZBRetailAccounts = (answer: ZBRetailAccountsAnswer) =>
  ({ type: 'SET_ZB_RETAIL_ACCOUNTS', payload: zbRetailAccountsOf(answer) }) as const;

/**
 * Each answer replaces the whole list, so an account that is no longer in it disappears. Other
 * actions return the same state object.
 */
const zbRetailAccountsAggregator = (
  state: ZBRetailAccountsState = initialZBRetailAccountState,
  action: ReturnType<typeof setZBRetailAccounts>,
): ZBRetailAccountsState =>
  action.type === 'SET_ZB_RETAIL_ACCOUNTS' ? { ZBRetailAccounts: action.payload } : state;

export const zbRetailAccountsReducer = combineReducers({
  rawData: zbRetailAccountsRequest.getReducer(),
  accounts: zbRetailAccountsAggregator,
});

/**
 * The accounts of the portfolio lie under `portwayAccounts`, not under `zbRetailAccounts`, which
 * belongs to the firm's list.
 */
export const selectRetailAccountsRequest = (state: RootState) => state.portwayAccounts;

/**
 * One shared array, because a new `[]` on each call would look like a change to a selector hook
 * and cause needless renders.
 */
const NO_ACCOUNTS: readonly RetailAccount[] = [];

export const selectRetailAccounts = (state: RootState): readonly RetailAccount[] =>
  selectRetailAccountsRequest(state).data ?? NO_ACCOUNTS;

export const selectRetailAccountEvents = (state: RootState) => state.retailAccountEvents;

/**
 * Gives the state of the request; the accounts to show come from `selectZBRetailAccounts`.
 */
export const selectZBRetailAccountsRequest = (state: RootState) => state.zbRetailAccounts.rawData;

export const selectZBRetailAccounts = (state: RootState) =>
  state.zbRetailAccounts.accounts.ZBRetailAccounts;
