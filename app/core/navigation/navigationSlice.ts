/*
 * Keeps in the store whether a screen is moving, and passes each change on to a flag outside it.
 */
import { setNonStoreTransitioningFlag } from './transitioningFlag';

export interface NavigationState {
  readonly isTransitioning: boolean;
}

export const initialNavigationState: NavigationState = { isTransitioning: false };

export const setTransitioning = (isTransitioning: boolean) =>
  ({ type: 'SET_TRANSITIONING', isTransitioning }) as const;

export const navigationReducer = (
  state: NavigationState = initialNavigationState,
  action: ReturnType<typeof setTransitioning>,
): NavigationState => {
  if (action.type !== 'SET_TRANSITIONING') {
    return state;
  }
  // Told before the new state is returned, so subscribers of the store run after the flag was set.
  setNonStoreTransitioningFlag(action.isTransitioning);
  return { ...state, isTransitioning: action.isTransitioning };
};
