/*
 * Shows an alert with an optional field and hands the typed text to whichever button is pressed.
 * The last button submits the form while the others call `press` directly, but both ways end in
 * `answerDialog`. Only the submitting way passes the browser's check of the field, so a required
 * date holds back the last button and not the rest.
 */
import { useId, useState } from 'react';
import type { AlertButton } from '../web/hostBridge';
import { keepFocus } from '../web/keyboardTouches';
import { answerDialog, type AlertDialogState } from './dialogs';

const FIELD_TYPES = { 'plain-text': 'text', 'secure-text': 'password', date: 'date' } as const;

/** Drawn like the phone's own alert; its last button is the one that Enter presses. */
export const AlertDialog = ({ dialog }: { readonly dialog: AlertDialogState }) => {
  const { title, message, buttons, input, dismiss } = dialog.request;
  // The request's value counts at the first render only. A following alert needs a key of its own
  // to start afresh, which `Phone` gives it from the dialog's id.
  const [typed, setTyped] = useState(input?.value ?? '');
  const titleId = useId();
  const messageId = useId();

  const press = (button: AlertButton) => answerDialog(dialog, () => button.press(typed));
  // Undefined if the request has no buttons; submitting then does nothing.
  const lastButton = buttons.at(-1);

  // A click on the backdrop closes only an alert whose request has a `dismiss`; clicks inside the
  // form do not get this far.
  return (
    <div
      className="backdrop centred"
      onMouseDown={keepFocus}
      onClick={() => dismiss && answerDialog(dialog, dismiss)}
    >
      <form
        className="alert"
        role="alertdialog"
        aria-modal
        aria-labelledby={title ? titleId : messageId}
        aria-describedby={message ? messageId : undefined}
        onClick={event => event.stopPropagation()}
        onSubmit={event => {
          // Otherwise the browser would send the form itself and load the page anew.
          event.preventDefault();
          if (lastButton) {
            press(lastButton);
          }
        }}
      >
        <div className="alertText">
          {title && <h2 id={titleId}>{title}</h2>}
          {message && <p id={messageId}>{message}</p>}
          {input && (
            <input
              autoFocus
              type={FIELD_TYPES[input.kind]}
              required={input.kind === 'date'}
              autoComplete="off"
              aria-label={input.hint || title}
              placeholder={input.hint}
              min={input.min}
              max={input.max}
              value={typed}
              onChange={event => setTyped(event.target.value)}
            />
          )}
        </div>
        <div className={buttons.length > 2 ? 'alertButtons many' : 'alertButtons'}>
          {buttons.map((button, index) => (
            <button
              key={index}
              type={button === lastButton ? 'submit' : 'button'}
              className={button.style}
              autoFocus={!input && button === lastButton}
              onClick={button === lastButton ? undefined : () => press(button)}
              // The keyboard would close first, and the button move away from under the finger.
              onMouseDown={event => event.preventDefault()}
            >
              {button.text}
            </button>
          ))}
        </div>
      </form>
    </div>
  );
};
