import type { RootState } from '../../start/rootReducer';

export type { RootState };

/** What tells the store that something happened; every slice names the fields of its own. */
export interface AppAction {
  readonly type: string;
}

/**
 * An asynchronous piece of work that the store runs: it reads the state and dispatches what came of
 * it. Once another session or account is in force, its `dispatch` does nothing and gives undefined.
 */
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

export interface AppDispatch {
  <Result>(actionFunction: AppThunk<Result>): Result;
  <Action extends AppAction>(action: Action): Action;
}
