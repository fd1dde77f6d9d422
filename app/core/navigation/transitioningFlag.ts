/**
 * Whether a screen is moving in or out, readable without the store. Undefined until the first
 * screen moves, and again after a logout.
 */
let isTransitioning: boolean | undefined;

export const setNonStoreTransitioningFlag = (value: boolean): void => {
  isTransitioning = value;
};

export const resetNonStoreTransitioningFlag = (): void => {
  isTransitioning = undefined;
};

export const isTransitionRunning = (): boolean => isTransitioning === true;
