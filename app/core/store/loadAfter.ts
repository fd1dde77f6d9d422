import type { AppAction, AppThunk } from './types';

/** What participants do that changes more than the page on which they do it. */
export type Act =
  | 'EXERCISE'
  | 'WITHDRAWAL'
  /** Also an exercise that is taken back. */
  | 'ORDER_CHANGE'
  /** Found on its page; the history has taken it over, and stays where it was left. */
  | 'FILLED_ORDER'
  | 'RELEASE_ELECTION'
  | 'VEST_ELECTION'
  | 'CONTRACT_APPLICATION'
  | 'CONTRACT_CONTRIBUTIONS'
  | 'CONTRACT_CLOSING'
  | 'ENROLMENT'
  | 'GRANT_DECISION'
  | 'AWARD_CHOICE';

export const ACT_DONE = 'ACT_DONE';

export interface ActDoneAction extends AppAction {
  readonly type: typeof ACT_DONE;
  readonly act: Act;
}

/**
 * Loads afresh what an act has changed, which `start/followActs` knows: after a success, after a refusal,
 * since the participant may have come too late, and where nobody knows.
 */
export const loadAfter =
  (act: Act): AppThunk =>
  dispatch => {
    dispatch<ActDoneAction>({ type: ACT_DONE, act });
  };
