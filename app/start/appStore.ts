/*
 * Builds the Redux store and sets the order in which a dispatch travels: dispatched functions are
 * run first, then come analytics, the logout guard, the two followers and the reducer. Analytics
 * thus sees an action under its own type, while the followers and the reducer get what the guard
 * made of it. The guard's catch covers just what stands after it in that list.
 */
import { applyMiddleware, createStore, isAction, type Middleware } from 'redux';

import { createAnalyticsMiddleware } from '../core/analytics/analyticsMiddleware';
import { createActionFunctionRunner } from '../core/store/actionFunctions';
import type { AppAction, AppDispatch } from '../core/store/types';
import { followAnswers } from '../dashboard/followAnswers';
import { followActs } from './followActs';
import { initialAppState, rootReducer, selectLoadOwner, type RootState } from './rootReducer';
import { watchedWorkflows } from './watchedWorkflows';

export const isLoggedOutSelector = (state: RootState | undefined): boolean =>
  !state?.launch?.launchData;

/**
 * An answer that arrives after the session ended reaches no slice. Nothing that fails from here on
 * reaches who dispatched; a development build tells it, or a broken reducer would go unseen.
 */
export const logoutProtectionMiddleware: Middleware<object, RootState> =
  store => next => action => {
    try {
      if (!isAction(action)) {
        return undefined;
      }
      // After logout RESPONSE_A goes on as LOGGED_OUT_RESPONSE_A without its payload, so no
      // reducer knows it by its type; other types pass unchanged.
      const isLate = action.type.startsWith('RESPONSE_') && isLoggedOutSelector(store.getState());
      return next(
        isLate ? { ...action, type: `LOGGED_OUT_${action.type}`, payload: undefined } : action,
      );
    } catch (failure) {
      if (__DEV__) {
        console.error(failure);
      }
      return undefined;
    }
  };

export const createAppStore = (initialState: RootState = initialAppState) =>
  createStore<RootState, AppAction, { dispatch: AppDispatch }>(
    rootReducer,
    initialState,
    applyMiddleware(
      createActionFunctionRunner(selectLoadOwner, initialAppState),
      createAnalyticsMiddleware(watchedWorkflows),
      logoutProtectionMiddleware,
      followAnswers,
      followActs,
    ),
  );

export type AppStore = ReturnType<typeof createAppStore>;
