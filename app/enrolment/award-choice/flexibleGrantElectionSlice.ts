/*
 * Keeps what the service answered apart from what the participant is choosing. The rawData branch
 * holds the state of the three requests, and the workflow branch holds the percentages, which
 * loading fills and later changes replace. The selectors start from the root state, so this
 * reducer has to be mounted there as flexibleGrantElection.
 */
import { combineReducers } from 'redux';

import { RequestReducer } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { AwardPercentage } from './awardChoiceRules';
import type { FlexibleGrantElection, ReviewedChoice } from './flexibleGrantElectionApi';

interface FlexibleGrantElectionState {
  readonly awardPercentages: readonly AwardPercentage[];
}

export const flexibleGrantElectionOverviewRequest = new RequestReducer<FlexibleGrantElection>(
  'FLEXIBLE_GRANT_ELECTION_OVERVIEW',
);
/**
 * Its data holds the choice together with the answer, so changing the percentages afterwards
 * leaves the reviewed choice as it was.
 */
export const flexibleGrantElectionQuantityRequest = new RequestReducer<ReviewedChoice>(
  'FLEXIBLE_GRANT_ELECTION_QUANTITY',
);
/** True once the service has taken the choice, or may have. */
export const flexibleGrantElectionSubmissionRequest = new RequestReducer<boolean>(
  'FLEXIBLE_GRANT_ELECTION_SUBMISSION',
);

/**
 * Replaces the whole list, so the entries of unchanged awards must be passed too, as
 * withPercentage gives them. The const assertion keeps the type a literal, which the reducer's
 * parameter relies on.
 */
export const setFlexibleGrantElectionAwardPercentages = (
  awardPercentages: readonly AwardPercentage[],
) =>
  ({
    type: 'SET_FLEXIBLE_GRANT_ELECTION_AWARD_PERCENTAGES_AMOUNT',
    awardPercentages,
  }) as const;

/**
 * Redux hands every action to every reducer, whatever the parameter type says, so the type is
 * compared. Other actions get the same state object back, and nothing that depends on it looks
 * changed.
 */
const flexibleGrantElectionReducer = (
  state: FlexibleGrantElectionState = { awardPercentages: [] },
  action: ReturnType<typeof setFlexibleGrantElectionAwardPercentages>,
): FlexibleGrantElectionState =>
  action.type === 'SET_FLEXIBLE_GRANT_ELECTION_AWARD_PERCENTAGES_AMOUNT'
    ? { awardPercentages: action.awardPercentages }
    : state;

/**
 * The selectors below read these keys by name; renaming one means changing both places.
 */
export const flexibleGrantElectionSliceReducer = combineReducers({
  rawData: combineReducers({
    overview: flexibleGrantElectionOverviewRequest.getReducer(),
    flexibleGrantElectionQuantity: flexibleGrantElectionQuantityRequest.getReducer(),
    submitFlexibleGrantElection: flexibleGrantElectionSubmissionRequest.getReducer(),
  }),
  workflow: flexibleGrantElectionReducer,
});

const selectRawData = (state: RootState) => state.flexibleGrantElection.rawData;

export const selectElectionRequest = (state: RootState) => selectRawData(state).overview;

/**
 * There may be no election yet, so callers have to check, as reviewChoice does before it goes on.
 */
export const selectElection = (state: RootState) => selectElectionRequest(state).data;

export const selectAwardPercentages = (state: RootState) =>
  state.flexibleGrantElection.workflow.awardPercentages;

export const selectReviewRequest = (state: RootState) =>
  selectRawData(state).flexibleGrantElectionQuantity;

export const selectSubmission = (state: RootState) =>
  selectRawData(state).submitFlexibleGrantElection;
