/*
 * Loads the firm's own list of accounts, and the past events of a single account, into the store.
 * The list takes two steps: the request's state is tracked by `zbRetailAccountsRequest`, while the
 * accounts themselves are stored by `setZBRetailAccounts`.
 */
import { strings } from '../../core/i18n/strings';
import { log } from '../../core/log';
import { requireLaunchData } from '../../core/session/launchSlice';
import { loadIfNeeded } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { loadPastEvents } from '../pastEvents';
import { getZBRetailAccounts, requestRetailAccountEvents } from './retailAccountsApi';
import {
  retailAccountEventsRequest,
  selectZBRetailAccountsRequest,
  setZBRetailAccounts,
  zbRetailAccountsRequest,
} from './retailAccountsSlice';
import type { ZBRetailAccountsAnswer } from './zbRetailAccounts';

export const zbGetRetailAccounts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // A second call during a running request ends here, so two answers cannot overwrite each other.
  if (selectZBRetailAccountsRequest(getState()).isRefreshing) {
    return;
  }
  dispatch(zbRetailAccountsRequest.requestAction());
  try {
    // Stands inside the `try`, so missing launch data also ends in the error action and does not
    // leave the request running.
    const response = await getZBRetailAccounts(requireLaunchData(getState()));
    if (response.status === 404) {
      // Accounts that were closed must not stay in view.
      dispatch(setZBRetailAccounts({ data: { accounts: [] } }));
      dispatch(zbRetailAccountsRequest.resetAction());
      return;
    }
    if (response.status !== 200) {
      throw new Error(`The accounts cannot be read: ${response.status}`);
    }
    // Read as it came: an account that has no number yet says null, and is listed all the same.
    const answer: ZBRetailAccountsAnswer = await response.json();
    // The accounts are stored before the request is marked as answered, so a view that reacts to
    // the answer finds them in place.
    dispatch(setZBRetailAccounts(answer));
    dispatch(zbRetailAccountsRequest.responseAction(answer));
  } catch (failure) {
    log('The accounts at the firm cannot be loaded', failure);
    // The accounts stored earlier are left as they are; only the request changes.
    dispatch(zbRetailAccountsRequest.errorAction(strings.error_generic));
  }
};

export const zbGetRetailAccountsIfNeeded = () =>
  loadIfNeeded(selectZBRetailAccountsRequest, zbGetRetailAccounts);

/**
 * The loader supplies the launch data and the employee key, and the closure adds the account
 * number.
 */
export const getRetailAccountEvents = (accountNumber: string) =>
  loadPastEvents(retailAccountEventsRequest, (launchData, employeePK) =>
    requestRetailAccountEvents(launchData, employeePK, accountNumber),
  );
