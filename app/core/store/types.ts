import type { RootState } from '../../start/rootReducer';

export type { RootState };

/** What tells the store that something happened; every slice names the fields of its own. */
export interface AppAction {
  readonly type: string;
  /**
   * It tells no answer, only that a load begins, empties something or fails. Where nobody is to see the load
   * it changes nothing.
   */
  readonly isSignOfLoad?: true;
}

/** What came of an action. Only one that was taken has changed anything. */
type ActionOutcome =
  | 'TAKEN'
  /** No reducer could take it, as a damaged answer. */
  | 'FAILED'
  /** A sign of a load that nobody is to see. */
  | 'UNSEEN'
  /** Another session or account is in force than the one that it is about. */
  | 'OUTDATED';

/** An asynchronous piece of work that the store runs: it reads the state and dispatches what came of it. */
export type AppThunk<Result = void> = (
  dispatch: OwnedDispatch,
  getState: () => RootState,
) => Result;

/** The store's own dispatch, as screens have it. */
export interface AppDispatch {
  <Result>(actionFunction: AppThunk<Result>): Result;
  <Action extends AppAction>(action: Action): Action;
}

/**
 * The dispatch of an action function, which belongs to the session and the account that it began
 * in: once another one is in force it runs no function, and gives undefined.
 */
export interface OwnedDispatch {
  <Result>(actionFunction: AppThunk<Result>): Result | undefined;
  <Action extends AppAction>(action: Action): ActionOutcome;
}
