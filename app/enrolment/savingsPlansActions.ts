import { loadIfNeeded, loadRequest } from '../core/store/loadRequest';
import type { AppThunk } from '../core/store/types';
import { getSavingsPlansRequest } from './savingsPlansApi';
import { savingsPlansReducer, selectSavingsPlansRequest } from './savingsPlansSlice';

export const getSavingsPlans = (): AppThunk<Promise<unknown>> =>
  loadRequest(savingsPlansReducer, getSavingsPlansRequest, 'afresh');

export const getSavingsPlansIfNeeded = () =>
  loadIfNeeded(selectSavingsPlansRequest, getSavingsPlans);
