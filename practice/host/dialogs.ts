import { focusWindow, type ActionSheetRequest, type AlertRequest } from '../web/hostBridge';
import { createCell } from './cell';

/** The host's own alerts know more kinds of fields than the app can ask for. */
export type HostAlert = Omit<AlertRequest, 'input'> & {
  readonly input?: {
    readonly kind: 'plain-text' | 'secure-text' | 'date';
    readonly value: string;
    readonly hint?: string;
    readonly min?: string;
    readonly max?: string;
  };
};

export type AlertDialogState = {
  readonly kind: 'alert';
  readonly id: number;
  readonly request: HostAlert;
};

export type ActionSheetState = {
  readonly kind: 'sheet';
  readonly id: number;
  readonly request: ActionSheetRequest;
};

export type Dialog = AlertDialogState | ActionSheetState;

/** The newest lies on top and is the one that shows. */
export const dialogs = createCell<readonly Dialog[]>([]);

let lastId = 0;

const show = (dialog: Dialog) => dialogs.set([...dialogs.get(), dialog]);

export const showAlert = (request: HostAlert): void =>
  show({ kind: 'alert', id: (lastId += 1), request });

export const showActionSheet = (request: ActionSheetRequest): void =>
  show({ kind: 'sheet', id: (lastId += 1), request });

/** Takes the dialog away first, so that what follows finds the app as it was before. */
export const answerDialog = (dialog: Dialog, answer: () => void): void => {
  dialogs.set(dialogs.get().filter(other => other !== dialog));
  focusWindow();
  answer();
};

export const closeAllDialogs = (): void => dialogs.set([]);

/** Asks with one button for each choice and gives the choice. */
export const ask = <Choice extends string>(
  title: string,
  message: string,
  choices: readonly Choice[],
): Promise<Choice> =>
  new Promise(resolve => {
    showAlert({
      title,
      message,
      buttons: choices.map(text => ({ text, style: 'default', press: () => resolve(text) })),
    });
  });
