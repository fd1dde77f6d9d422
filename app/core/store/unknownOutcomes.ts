import { loadUnseen } from './unseenLoads';
import type { AppAction, AppThunk } from './types';

const OUTCOME_UNKNOWN: AppAction = { type: 'OUTCOME_UNKNOWN' };

/**
 * True once nobody knows what has come of something that was sent: the service may still be at it. Until
 * the end of the session, or another account, no page is trusted to be up to date.
 */
export const isInDoubtReducer = (state = false, action: AppAction): boolean =>
  state || action.type === OUTCOME_UNKNOWN.type;

/** What a success would have changed is loaded unseen, now and whenever somebody comes to look at it. */
export const doubt =
  (loadAfterwards: AppThunk = () => {}): AppThunk =>
  dispatch => {
    dispatch(OUTCOME_UNKNOWN);
    loadUnseen(() => dispatch(loadAfterwards));
  };
