import { uptime } from '../device/clock';
import { isSessionOver } from '../net/accessToken';
import { getSession } from '../session/sessionInForce';

/**
 * How long something stands before somebody can mean what they tap on it, in milliseconds. What leads
 * on mostly has the same place on the next page, which would take the second of two fast taps.
 */
const TIME_TO_SEE = 500;

/**
 * The longest that a phone takes to put a dialog over the page, as one that looks for a finger. Later
 * taps can only reach a page whose dialog has gone without a word.
 */
const TIME_TO_COVER = 5000;

let changedAt = -Infinity;

interface Dialog {
  readonly openedAt: number;
  readonly session: symbol | undefined;
}

let lastDialog: Dialog | undefined;

/** Android takes it away with its session, without a word. */
const getDialog = (): Dialog | undefined =>
  lastDialog?.session === getSession() ? lastDialog : undefined;

/** To be told when something else comes into view, as another page, once it is drawn. */
export const viewHasChanged = (): void => {
  changedAt = uptime();
};

/**
 * To be told when the phone is asked to open a dialog. Until that covers the page, a tap would open
 * another one, or lead away from what is being asked. Gives what is to be told of its end, which says
 * whether it came so soon that nobody can have meant it.
 */
export const dialogOpens = (openedAt = uptime()): (() => boolean) => {
  const opened = { openedAt, session: getSession() };
  lastDialog = opened;
  return () => {
    if (lastDialog !== opened) {
      return false;
    }
    lastDialog = undefined;
    return uptime() - openedAt < TIME_TO_SEE;
  };
};

export const isDialogOpen = (): boolean => getDialog() !== undefined;

type Answering = <Values extends readonly unknown[]>(
  answer: ((...values: Values) => void) | undefined,
) => (...values: Values) => void;

/**
 * Opens a dialog whose every answer `show` hands through `answering`: a tap that was meant for the page
 * beneath answers nothing, and the dialog opens again. On an iPhone one stands over the sign-in, also when
 * the app has gone: none opens once the session is over, and nobody else answers what is left of it.
 */
export const openDialog = (
  show: (answering: Answering) => void,
  firstOpenedAt = uptime(),
): void => {
  if (isSessionOver()) {
    return;
  }
  const session = getSession();
  const close = dialogOpens(firstOpenedAt);
  show(answer => (...values) => {
    if (session !== getSession()) {
      return;
    }
    if (close()) {
      openDialog(show, firstOpenedAt);
    } else {
      answer?.(...values);
    }
  });
};

/** Whether whoever taps now can have seen what they tap. */
export const isViewSeen = (): boolean => {
  const now = uptime();
  const dialog = getDialog();
  const isBeingCovered = dialog !== undefined && now - dialog.openedAt < TIME_TO_COVER;
  return !isBeingCovered && now - changedAt >= TIME_TO_SEE;
};

/** For what leads on, back or out, by finger, keyboard or screen reader alike. */
export const onceSeen =
  <Values extends readonly unknown[]>(lead: (...values: Values) => void) =>
  (...values: Values): void => {
    if (isViewSeen()) {
      // No dialog is there any more, even if the phone has not told of its end.
      lastDialog = undefined;
      lead(...values);
    }
  };
