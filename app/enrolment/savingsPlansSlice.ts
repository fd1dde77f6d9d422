import { combineReducers } from 'redux';

import { RequestReducer } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type { SavingsPlan, SavingsPlansAnswer } from './savingsPlanRecords';

export const savingsPlansRequest = new RequestReducer<SavingsPlansAnswer>('SAVINGS_PLANS');

export const savingsPlansSliceReducer = combineReducers({
  rawData: combineReducers({
    plans: savingsPlansRequest.getReducer(),
  }),
});

export const selectSavingsPlansRequest = (state: RootState) => state.savingsPlans.rawData.plans;

const NO_PLANS: readonly SavingsPlan[] = [];

export const selectSavingsPlans = (state: RootState): readonly SavingsPlan[] =>
  selectSavingsPlansRequest(state).data?.data ?? NO_PLANS;
