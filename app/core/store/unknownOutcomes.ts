import { loadUnseen } from './unseenLoads';
import type { AppAction, AppThunk } from './types';

interface Doubt extends AppAction {
  /** What may have been done; left out where nobody is reminded of it. */
  readonly about?: string;
}

const OUTCOME_UNKNOWN = 'OUTCOME_UNKNOWN';

/**
 * Of how many things that were sent nobody knows what has come: the service may still be at them. After
 * the first, no page is trusted to be up to date until the end of the session, or another account.
 */
export const doubtsReducer = (state = 0, action: AppAction): number =>
  action.type === OUTCOME_UNKNOWN ? state + 1 : state;

/** What they are about: whoever begins the same anew is reminded of it, until the end of the session. */
export const perhapsDoneReducer = (
  state: readonly string[] = [],
  { type, about }: Doubt,
): readonly string[] => (type === OUTCOME_UNKNOWN && about ? [...state, about] : state);

/** What a success would have changed is loaded unseen, now and whenever somebody comes to look at it. */
export const doubt =
  (loadAfterwards: AppThunk = () => {}, about?: string): AppThunk =>
  dispatch => {
    dispatch<Doubt>({ type: OUTCOME_UNKNOWN, about });
    loadUnseen(() => dispatch(loadAfterwards));
  };
