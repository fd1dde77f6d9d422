import { phone } from '../web/phone';
import { isTextField, type TextField } from '../web/textFields';
import { createCell } from './cell';
import { session } from './session';

/** The rows of a keyboard, a character for each key; a blank is a place without one. */
type Keys = readonly string[];

export const DELETE = '⌫';

const LETTERS: Keys = ['qwertyuiop', 'asdfghjkl', `zxcvbnm${DELETE}`];
const PUNCTUATION: Keys = ['1234567890', '-/:;()$&@"', `.,?!'${DELETE}`];
const numbers = (lowest: string): Keys => ['123', '456', '789', `${lowest}${DELETE}`];

export type OpenKeyboard = {
  readonly field: TextField;
  readonly keys: Keys;
  readonly hasSpace: boolean;
  /** What the key at the lower right does; absent on the number pads of an iPhone. */
  readonly action?: string;
  readonly height: number;
};

export const keyboard = createCell<OpenKeyboard | undefined>(undefined);

/** That of the phone's region, whatever language the app speaks. */
const decimalKey = (): string => {
  const current = session.get();
  const separator =
    current.kind === 'running' &&
    current.properties['rn_startup_prop_ios_native_decimal_separator'];
  return typeof separator === 'string' ? separator : '.';
};

const NUMBER_PADS = new Set(['number-pad', 'decimal-pad', 'numeric', 'phone-pad']);
const WITH_DECIMALS = new Set(['decimal-pad', 'numeric']);

const keyboardFor = (field: TextField): OpenKeyboard => {
  const kind = field.dataset.keyboard ?? '';
  const isNumberPad = NUMBER_PADS.has(kind);
  const action = field.enterKeyHint || 'return';
  if (phone === 'android') {
    const keys = isNumberPad ? numbers(',0.') : LETTERS;
    return { field, keys, hasSpace: !isNumberPad, action, height: 290 };
  }
  if (isNumberPad) {
    const keys = numbers(WITH_DECIMALS.has(kind) ? `${decimalKey()}0` : ' 0');
    return { field, keys, hasSpace: false, height: 291 };
  }
  const keys = kind === 'numbers-and-punctuation' ? PUNCTUATION : LETTERS;
  return { field, keys, hasSpace: true, action, height: 336 };
};

const open = (field: TextField) => keyboard.set(keyboardFor(field));

const close = () => keyboard.set(undefined);

/** As if it were typed: the field tells its owner. */
export const pressKey = (key: string): void => {
  document.execCommand(key === DELETE ? 'delete' : 'insertText', false, key);
};

export const pressReturn = (): void => {
  const field = keyboard.get()?.field;
  const press = new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true });
  if (!field?.dispatchEvent(press)) {
    return;
  }
  if (field instanceof HTMLTextAreaElement) {
    document.execCommand('insertLineBreak');
  } else {
    field.form?.requestSubmit();
  }
};

/** A computer types with its own keys, but an iPhone's number pad has no such one. */
const hasNoReturnKey = ({ target }: Event) =>
  keyboard.get()?.field === target && keyboard.get()?.action === undefined;

/** The keyboard is open as long as a field has the focus. Whoever holds a phone has one already. */
export const openKeyboardWithFocus = (): void => {
  if (matchMedia('(pointer: coarse)').matches) {
    return;
  }
  document.addEventListener('focusin', ({ target }) =>
    isTextField(target) ? open(target) : close(),
  );
  document.addEventListener('focusout', ({ relatedTarget }) => {
    if (!isTextField(relatedTarget)) {
      close();
    }
  });
  // A field that is taken away does not always tell.
  new MutationObserver(() => {
    if (keyboard.get()?.field.isConnected === false) {
      close();
    }
  }).observe(document.body, { childList: true, subtree: true });

  window.addEventListener(
    'keydown',
    event => {
      if (event.key === 'Enter' && hasNoReturnKey(event)) {
        event.preventDefault();
        event.stopPropagation();
      }
    },
    true,
  );
};
