import { isAction, type Middleware } from 'redux';

import { LOGOUT_ACTION } from '../session/logout';
import type { AppAction, AppDispatch, AppThunk, OwnedDispatch, RootState } from './types';

/** What a load is for: answers that come back to another owner are not the participant's. */
export interface LoadOwner {
  readonly employeePK: string;
  readonly displayCurrency: string | null | undefined;
}

/** An answer in the old display currency; the slices that hold amounts in it pay no attention. */
export interface AnswerInOldCurrency {
  readonly isInOldCurrency?: true;
}

const sessionWide = new WeakSet<AppThunk<unknown>>();

/** For work that concerns the sign-in or the device, whichever account is in view when it ends. */
export const forWholeSession = <Result>(actionFunction: AppThunk<Result>): AppThunk<Result> => {
  sessionWide.add(actionFunction);
  return actionFunction;
};

/**
 * Runs action functions. What one of them dispatches belongs to the session, the account and the
 * display currency in which it began; once another one is in force, its answers are dropped. When
 * an action function itself brings in the other account, it goes on with that one.
 */
export const createActionFunctionRunner = (
  selectOwner: (state: RootState) => LoadOwner,
): Middleware<object, RootState, AppDispatch> => {
  let session = 0;

  return store => {
    const getState = () => store.getState();
    const currentOwner = () => ({ session, ...selectOwner(getState()) });

    const run = <Result>(actionFunction: AppThunk<Result>): Result => {
      const isSessionWide = sessionWide.has(actionFunction);
      let owner = currentOwner();

      const dispatch = (value: AppAction | AppThunk<unknown>): unknown => {
        const current = currentOwner();
        if (
          owner.session !== current.session ||
          (!isSessionWide && owner.employeePK !== current.employeePK)
        ) {
          return undefined;
        }
        const isInOldCurrency = owner.displayCurrency !== current.displayCurrency;
        if (typeof value !== 'function') {
          const result = store.dispatch(
            isInOldCurrency && !isSessionWide ? { ...value, isInOldCurrency } : value,
          );
          if (!isInOldCurrency) {
            owner = currentOwner();
          }
          return result;
        }
        return sessionWide.has(value) !== isSessionWide
          ? store.dispatch(value)
          : value(dispatch as OwnedDispatch, getState);
      };

      return actionFunction(dispatch as OwnedDispatch, getState);
    };

    return next => action => {
      if (typeof action === 'function') {
        return run(action as AppThunk<unknown>);
      }
      if (isAction(action) && action.type === LOGOUT_ACTION.type) {
        session += 1;
      }
      return next(action);
    };
  };
};
