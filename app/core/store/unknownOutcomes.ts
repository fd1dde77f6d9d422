import { loadUnseen } from './unseenLoads';
import type { AppAction, AppThunk } from './types';

const OUTCOME_UNKNOWN: AppAction = { type: 'OUTCOME_UNKNOWN' };

/**
 * Of how many things that were sent nobody knows what has come: the service may still be at them. After
 * the first, no page is trusted to be up to date until the end of the session, or another account.
 */
export const doubtsReducer = (state = 0, action: AppAction): number =>
  action.type === OUTCOME_UNKNOWN.type ? state + 1 : state;

/** What a success would have changed is loaded unseen, now and whenever somebody comes to look at it. */
export const doubt =
  (loadAfterwards: AppThunk = () => {}): AppThunk =>
  dispatch => {
    dispatch(OUTCOME_UNKNOWN);
    loadUnseen(() => dispatch(loadAfterwards));
  };
