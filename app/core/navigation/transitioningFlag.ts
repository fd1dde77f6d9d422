import { duringSession } from '../session/sessionInForce';

/**
 * Whether a screen is moving in or out, readable without the store. Undefined until the first
 * screen moves, and again after a logout.
 */
let isTransitioning: boolean | undefined;

const waiting: (() => void)[] = [];

const letGoOn = () => waiting.splice(0).forEach(goOn => goOn());

export const setNonStoreTransitioningFlag = (value: boolean): void => {
  isTransitioning = value;
  if (!value) {
    letGoOn();
  }
};

export const resetNonStoreTransitioningFlag = (): void => {
  isTransitioning = undefined;
  letGoOn();
};

export const isTransitionRunning = (): boolean => isTransitioning === true;

/** For who goes on to another screen by itself: a request to do so in mid-move is ignored. */
export const whenTransitionHasEnded = async (): Promise<void> => {
  while (isTransitionRunning()) {
    await duringSession(() => new Promise<void>(resolve => waiting.push(resolve)));
  }
};
