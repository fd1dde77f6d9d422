import type { Middleware } from 'redux';

import { isLoadingUnseen, loadUnseen } from './unseenLoads';
import type { AppAction, AppDispatch, AppThunk, OwnedDispatch, RootState } from './types';

/** What a load is for: answers that come back to another owner are not the participant's. */
export interface LoadOwner {
  /** None while nobody is signed in. */
  readonly session: symbol | undefined;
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

/** Tells or opens something only while the account is in view in which the work for it began. */
export const whileInView =
  (act: () => void): AppThunk =>
  () =>
    act();

/**
 * Runs action functions. What one of them dispatches belongs to the session, the account and the
 * display currency in which it began; once another one is in force, its answers are dropped. When
 * an action function itself brings in the other account, it goes on with that one. After its session
 * it finds that nobody is signed in, whoever that may be by then.
 */
export const createActionFunctionRunner =
  (
    selectOwner: (state: RootState) => LoadOwner,
    signedOutState: RootState,
  ): Middleware<object, RootState, AppDispatch> =>
  store => {
    const currentOwner = () => selectOwner(store.getState());

    const run = <Result>(
      actionFunction: AppThunk<Result>,
      isUnseen = isLoadingUnseen(),
    ): Result => {
      const isSessionWide = sessionWide.has(actionFunction);
      let owner = currentOwner();

      const getState = () =>
        owner.session === currentOwner().session ? store.getState() : signedOutState;

      const dispatch = (value: AppAction | AppThunk<unknown>): unknown => {
        const current = currentOwner();
        if (
          owner.session !== current.session ||
          (!isSessionWide && owner.employeePK !== current.employeePK)
        ) {
          return typeof value === 'function' ? undefined : 'OUTDATED';
        }
        const isInOldCurrency = owner.displayCurrency !== current.displayCurrency;
        if (typeof value !== 'function') {
          if (isUnseen && value.isSignOfLoad) {
            return 'UNSEEN';
          }
          const action = isInOldCurrency && !isSessionWide ? { ...value, isInOldCurrency } : value;
          const send = () => store.dispatch(action);
          // What follows upon it is not to be seen either.
          const result = isUnseen ? loadUnseen(send) : send();
          if (!isInOldCurrency) {
            owner = currentOwner();
          }
          return result ? 'TAKEN' : 'FAILED';
        }
        const isNowUnseen = isUnseen || isLoadingUnseen();
        return sessionWide.has(value) !== isSessionWide || isNowUnseen !== isUnseen
          ? run(value, isNowUnseen)
          : value(dispatch as OwnedDispatch, getState);
      };

      return actionFunction(dispatch as OwnedDispatch, getState);
    };

    return next => action =>
      typeof action === 'function' ? run(action as AppThunk<unknown>) : next(action);
  };
