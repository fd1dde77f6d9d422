import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export interface SavingsPlansState {
  readonly rawData: { readonly plans: RequestReducerState<unknown> };
}

export const savingsPlansReducer = new RequestReducer('SAVINGS_PLANS');

export const savingsPlansSliceReducer = combineSlices<SavingsPlansState>({
  rawData: combineSlices<SavingsPlansState['rawData']>({
    plans: savingsPlansReducer.getReducer(),
  }),
});
