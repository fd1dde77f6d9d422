import { combineSlices } from '../../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../../core/store/requestReducer';

export interface FlexibleGrantElectionState {
  readonly rawData: {
    readonly overview: RequestReducerState<unknown>;
    readonly flexibleGrantElectionQuantity: RequestReducerState<unknown>;
    readonly submitFlexibleGrantElection: RequestReducerState<unknown>;
  };
  readonly workflow: { readonly awardPercentages: readonly unknown[] };
}

export const flexibleGrantElectionOverviewReducer = new RequestReducer(
  'FLEXIBLE_GRANT_ELECTION_OVERVIEW',
);
export const flexibleGrantElectionQuantityReducer = new RequestReducer(
  'FLEXIBLE_GRANT_ELECTION_QUANTITY',
);
export const flexibleGrantElectionSubmissionReducer = new RequestReducer(
  'FLEXIBLE_GRANT_ELECTION_SUBMISSION',
);

export const initialFlexibleGrantElectionState: FlexibleGrantElectionState['workflow'] = {
  awardPercentages: [],
};

export const flexibleGrantElectionSliceReducer = combineSlices<FlexibleGrantElectionState>({
  rawData: combineSlices<FlexibleGrantElectionState['rawData']>({
    overview: flexibleGrantElectionOverviewReducer.getReducer(),
    flexibleGrantElectionQuantity: flexibleGrantElectionQuantityReducer.getReducer(),
    submitFlexibleGrantElection: flexibleGrantElectionSubmissionReducer.getReducer(),
  }),
  workflow: (state = initialFlexibleGrantElectionState) => state,
});
