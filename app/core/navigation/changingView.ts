import { uptime } from '../device/clock';

/**
 * How long something stands before somebody can mean what they tap on it, in milliseconds. What leads
 * on mostly has the same place on the next page, which would take the second of two fast taps.
 */
const TIME_TO_SEE = 500;

let changedAt = -Infinity;

/** To be told when something else comes into view: another page, once it is drawn, or a dialog. */
export const viewHasChanged = (): void => {
  changedAt = uptime();
};

/** Whether whoever taps now can have seen what they tap. */
export const isViewSeen = (): boolean => uptime() - changedAt >= TIME_TO_SEE;

/** For what leads on, back or out, by finger, keyboard or screen reader alike. */
export const onceSeen =
  <Values extends readonly unknown[]>(lead: (...values: Values) => void) =>
  (...values: Values): void => {
    if (isViewSeen()) {
      lead(...values);
    }
  };
