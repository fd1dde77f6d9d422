import { strings } from '../core/i18n/strings';
import { selectLaunchData } from '../core/session/launchSlice';
import { shouldRequestReducerRefresh } from '../core/store/requestReducer';
import type { AppThunk } from '../core/store/types';
import type { SavingsPlansAnswer } from './savingsPlanRecords';
import { getSavingsPlansRequest } from './savingsPlansApi';
import { savingsPlansReducer, selectSavingsPlansRequest } from './savingsPlansSlice';

export const getSavingsPlans = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(savingsPlansReducer.resetAction());
  const launchData = selectLaunchData(getState());
  if (!launchData) {
    dispatch(savingsPlansReducer.errorAction(strings.error_generic));
    return;
  }
  dispatch(savingsPlansReducer.requestAction());
  try {
    const response = await getSavingsPlansRequest(launchData);
    const answer: SavingsPlansAnswer = await response.json();
    dispatch(savingsPlansReducer.responseAction(answer));
  } catch {
    dispatch(savingsPlansReducer.errorAction(strings.error_generic));
  }
};

export const getSavingsPlansIfNeeded =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    if (shouldRequestReducerRefresh(selectSavingsPlansRequest(getState()))) {
      await dispatch(getSavingsPlans());
    }
  };
