import { loadIfNeeded, loadRequest } from '../core/store/loadRequest';
import type { AppThunk } from '../core/store/types';
import { getSavingsPlansRequest } from './savingsPlansApi';
import { savingsPlansRequest, selectSavingsPlansRequest } from './savingsPlansSlice';

export const getSavingsPlans = (): AppThunk<Promise<unknown>> =>
  loadRequest(savingsPlansRequest, getSavingsPlansRequest, 'afresh');

export const getSavingsPlansIfNeeded = () =>
  loadIfNeeded(selectSavingsPlansRequest, getSavingsPlans);
