import { strings } from '../../core/i18n/strings';
import { selectLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';
import { isNullOrUndefined } from '../../core/values/valueTests';
import { loadPastEvents } from '../pastEvents';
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
  if (selectZBRetailAccountsRequest(getState()).isRefreshing) {
    return;
  }
  dispatch(zbRetailAccountsDataReducer.requestAction());
  try {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      throw new Error('Nobody is signed in');
    }
    const response = await getZBRetailAccounts(launchData);
    if (response.status === 404) {
      // Accounts that were closed must not stay in view.
      dispatch(setZBRetailAccounts({ data: { accounts: [] } }));
      dispatch(zbRetailAccountsDataReducer.resetAction());
      return;
    }
    if (response.status !== 200) {
      throw new Error(`The accounts cannot be read: ${response.status}`);
    }
    // Read as it came: an account that has no number yet says null, and is listed all the same.
    const answer: ZBRetailAccountsAnswer = await response.json();
    dispatch(setZBRetailAccounts(answer));
    dispatch(zbRetailAccountsDataReducer.responseAction(answer));
  } catch {
    dispatch(zbRetailAccountsDataReducer.errorAction(strings.error_generic));
  }
};

export const zbGetRetailAccountsIfNeeded =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    if (isNullOrUndefined(selectZBRetailAccountsRequest(getState()).data)) {
      await dispatch(zbGetRetailAccounts());
    }
  };

export const getRetailAccountEvents = (accountNumber: string) =>
  loadPastEvents(retailAccountEventsReducer, selectRetailAccountEvents, (launchData, employeePK) =>
    requestRetailAccountEvents(launchData, employeePK, accountNumber),
  );
