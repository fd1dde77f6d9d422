/*
 * Tells what lies over the app, as texts and buttons to press. The topmost dialog goes before a
 * place outside the app, and that before the farewell of an ended session; undefined means that
 * nothing covers the app. Typed text gathers in one variable shared by all dialogs until a button
 * takes it.
 */
import { answerDialog, dialogs } from '../host/dialogs';
import { outside, returnToApp } from '../host/outside';
import { farewell, session } from '../host/session';

type Button = { readonly text: string; readonly press: () => void };

type Cover = { readonly texts: readonly string[]; readonly buttons: readonly Button[] };

let typed = '';

/** Into the field of the dialog on top. */
export const typeIntoDialog = (text: string): void => {
  typed += text;
};

/** What the host shows in front of the app, and nothing else can be touched meanwhile. */
export const overApp = (): Cover | undefined => {
  const dialog = dialogs.get().at(-1);
  if (dialog) {
    const { title, message } = dialog.request;
    const answers = dialog.kind === 'alert' ? dialog.request.buttons : dialog.request.choices;
    const buttons = answers.map(({ text, press }) => ({
      text,
      press: () => {
        // Emptied before the answer is given, because press may open another dialog, which has to
        // start without this text.
        const entered = typed;
        typed = '';
        answerDialog(dialog, () => press(entered));
      },
    }));
    return { texts: [title, message], buttons };
  }
  const place = outside.get();
  if (place) {
    return {
      texts: place.kind === 'link' ? [place.url] : [],
      buttons: [{ text: 'Back to the app', press: returnToApp }],
    };
  }
  const current = session.get();
  return current.kind === 'ended' ? { texts: [farewell(current.expired)], buttons: [] } : undefined;
};
