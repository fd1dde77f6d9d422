import { loadUnseen } from './unseenLoads';
import type { AppAction, AppThunk } from './types';

const DOUBT = 'DOUBT';

interface Doubt extends AppAction {
  /** What may have been done; left out where nobody is reminded of it. */
  readonly about?: string;
}

/**
 * What was sent in this session without anybody knowing what has come of it: the service may still be at
 * it. After the first, no page is trusted to be up to date, and who begins the same anew is reminded.
 */
export const doubtsReducer = (
  state: readonly string[] = [],
  { type, about = '' }: Doubt,
): readonly string[] => (type === DOUBT ? [...state, about] : state);

/** What a success would have changed is loaded unseen, now and whenever somebody comes to look at it. */
export const doubt =
  (loadAfterwards: AppThunk = () => {}, about?: string): AppThunk =>
  dispatch => {
    dispatch<Doubt>({ type: DOUBT, about });
    loadUnseen(() => dispatch(loadAfterwards));
  };
