/*
 * Shows the choices of a dialog request and closes it through `answerDialog`, either with the
 * `press` of a choice or with `dismiss` after a click on the backdrop. Cancelling choices form a
 * group below the others, wherever they stand in the request.
 */
import { answerDialog, type ActionSheetState } from './dialogs';

type Choice = ActionSheetState['request']['choices'][number];

export const ActionSheet = ({ dialog }: { readonly dialog: ActionSheetState }) => {
  const { title, message, choices, dismiss } = dialog.request;
  // Searched in the order of the request, so it can be a cancelling choice. If all are disabled,
  // it is undefined and no button takes the focus.
  const firstFree = choices.find(({ disabled }) => !disabled);

  const choiceButton = (choice: Choice, index: number) => (
    <button
      key={index}
      type="button"
      className={choice.kind}
      disabled={choice.disabled}
      autoFocus={choice === firstFree}
      onClick={() => answerDialog(dialog, choice.press)}
    >
      {choice.text}
    </button>
  );

  // The sheet stops its own clicks, which would otherwise bubble to the backdrop and dismiss the
  // dialog.
  return (
    <div className="backdrop low" onClick={() => answerDialog(dialog, dismiss)}>
      <div
        className="sheet"
        role="dialog"
        aria-modal
        aria-label={title || message || 'Choose'}
        onClick={event => event.stopPropagation()}
      >
        <div className="sheetGroup">
          {(title || message) && (
            <div className="sheetText">
              {title && <h2>{title}</h2>}
              {message && <p>{message}</p>}
            </div>
          )}
          {choices.filter(({ kind }) => kind !== 'cancel').map(choiceButton)}
        </div>
        <div className="sheetGroup">
          {choices.filter(({ kind }) => kind === 'cancel').map(choiceButton)}
        </div>
      </div>
    </div>
  );
};
