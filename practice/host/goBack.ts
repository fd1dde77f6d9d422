import { keyboardHeight, pressBack, swipeBack } from '../web/hostBridge';
import { phone } from '../web/phone';
import { dismissKeyboard } from '../web/textFields';
import { answerDialog, dialogs, type Dialog } from './dialogs';
import { outside, returnToApp } from './outside';
import { session } from './session';

/** On an iPhone, a keyboard's Escape presses the cancel button of an alert. */
const dismissalByKey = ({ kind, request }: Dialog): (() => void) | undefined =>
  request.dismiss ??
  (kind === 'alert' && phone === 'ios'
    ? request.buttons.find(({ style }) => style === 'cancel')?.press
    : undefined);

/** An iPhone's swipe that is let go halfway: the screen slides back to where it was. */
export const beginToGoBack = (): void => {
  if (!dialogs.get().length && !outside.get() && session.get().kind === 'running') {
    swipeBack(true);
  }
};

/** The back key, or an iPhone's swipe: closes what lies on top, and only then goes back in the app. */
export const goBack = (): void => {
  const dialog = dialogs.get().at(-1);
  if (dialog) {
    const dismiss = dismissalByKey(dialog);
    if (dismiss) {
      answerDialog(dialog, dismiss);
    }
  } else if (outside.get()) {
    returnToApp();
  } else if (session.get().kind !== 'running') {
    return;
  } else if (phone === 'ios') {
    swipeBack();
  } else if (keyboardHeight() > 0) {
    dismissKeyboard();
  } else {
    pressBack();
  }
};
