/*
 * Loads the firm's account list and the past events of a single account into the store. Both
 * loaders announce the request, wait for the answer and then dispatch either a response or a
 * general error text, so a failed request does not reject the promise. The account list is guarded
 * by its refreshing flag alone, the events also by the account number asked for last.
 */
import { strings } from '../core/i18n/strings';
import { selectLaunchData } from '../core/session/launchSlice';
import { isNullOrUndefined } from '../core/values/valueTests';
import type { AppThunk } from '../core/store/types';
import { eventUITypes } from '../dashboard/timelineEvents';
import { getZBRetailAccounts, requestRetailAccountEvents } from './retailAccountsApi';
import {
  retailAccountEventsReducer,
  selectRetailAccountEvents,
  selectZBRetailAccountsRequest,
  setZBRetailAccounts,
  zbRetailAccountsDataReducer,
} from './retailAccountsSlice';
import type { ZBRetailAccountsAnswer } from './zbRetailAccounts';

export const zbGetRetailAccounts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // A second call during a refresh ends at once and does not wait for the running one.
  if (selectZBRetailAccountsRequest(getState()).isRefreshing) {
    return;
  }
  dispatch(zbRetailAccountsDataReducer.requestAction());
  try {
    const launchData = selectLaunchData(getState());
    // Thrown inside the try, so that the request already announced ends in an error.
    if (!launchData) {
      throw new Error('Nobody is signed in');
    }
    const response = await getZBRetailAccounts(launchData);
    // Has to come before the general status check, which would turn a 404 into an error.
    if (response.status === 404) {
      // Accounts that were closed must not stay in view.
      dispatch(setZBRetailAccounts({ data: { accounts: [] } }));
      dispatch(zbRetailAccountsDataReducer.resetAction());
      return;
    }
    if (response.status !== 200) {
      throw new Error(`The accounts cannot be read: ${response.status}`);
    }
    const answer: ZBRetailAccountsAnswer = await response.json();
    dispatch(setZBRetailAccounts(answer));
    dispatch(zbRetailAccountsDataReducer.responseAction(answer));
  } catch {
    dispatch(zbRetailAccountsDataReducer.errorAction(strings.error_generic));
  }
};

export const zbGetRetailAccountsIfNeeded =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    // An empty account list is data as well and is not loaded again.
    if (isNullOrUndefined(selectZBRetailAccountsRequest(getState()).data)) {
      await dispatch(zbGetRetailAccounts());
    }
  };

/** Whose events were asked for last: what comes back for another account is too late. */
let latestAccountNumber: string | undefined;

/** Loads the past events of one account; those of the account shown before go at once. */
export const getRetailAccountEvents =
  (accountNumber: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    // Only a repeated request for the same account is skipped; another account starts its own
    // request.
    if (selectRetailAccountEvents(state).isRefreshing && latestAccountNumber === accountNumber) {
      return;
    }
    // Set before the sign-in check, so that an earlier request still under way cannot replace the
    // error below.
    latestAccountNumber = accountNumber;
    const launchData = selectLaunchData(state);
    if (!launchData) {
      dispatch(retailAccountEventsReducer.errorAction(strings.error_generic));
      return;
    }
    dispatch(retailAccountEventsReducer.resetAction());
    dispatch(retailAccountEventsReducer.requestAction());
    try {
      const events = await requestRetailAccountEvents(
        launchData,
        state.ptp.employeePK,
        accountNumber,
      );
      // If A is asked for and then B, A's answer finds B here and is dropped.
      if (latestAccountNumber === accountNumber) {
        dispatch(
          retailAccountEventsReducer.responseAction(
            events.map(event => ({ ...event, eventType: eventUITypes.past })),
          ),
        );
      }
    } catch {
      // A late failure must not put an error over the events of the account now shown.
      if (latestAccountNumber === accountNumber) {
        dispatch(retailAccountEventsReducer.errorAction(strings.error_generic));
      }
    }
  };
