import { readRecord } from '../core/net/requests';
import { loadRequest } from '../core/store/loadRequest';
import { shouldRequestReducerRefresh } from '../core/store/requestReducer';
import type { AppThunk } from '../core/store/types';
import { getSavingsPlansRequest } from './savingsPlansApi';
import { savingsPlansReducer, selectSavingsPlansRequest } from './savingsPlansSlice';

export const getSavingsPlans = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(savingsPlansReducer.resetAction());
  await dispatch(
    loadRequest(savingsPlansReducer, async launchData => {
      const response = await getSavingsPlansRequest(launchData);
      return readRecord(response);
    }),
  );
};

export const getSavingsPlansIfNeeded =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    if (shouldRequestReducerRefresh(selectSavingsPlansRequest(getState()))) {
      await dispatch(getSavingsPlans());
    }
  };
