import { phone } from '../web/phone';
import { screen } from './screen';
import { isInView } from './screens';
import { allViews, findView, tell } from './views';
import { emit, later } from './world';

const HEIGHT = 336;

/** The field that has the keyboard. */
let focused: number | undefined;

const tellOfKeyboard = (isOpen: boolean): void => {
  const place = {
    screenX: 0,
    screenY: screen.height - (isOpen ? HEIGHT : 0),
    width: screen.width,
    height: HEIGHT,
  };
  const event = { duration: 0, easing: 'keyboard', startCoordinates: place, endCoordinates: place };
  const change = isOpen ? 'Show' : 'Hide';
  // Android tells only what has happened.
  const names = phone === 'ios' ? ['WillChangeFrame', `Will${change}`] : [];
  [...names, `Did${change}`].forEach(name => emit(`keyboard${name}`, event));
};

const texts = new Map<number, string>();

/** What stands in a field: the program hears of it after it has happened. */
export const textInField = (tag: number): string =>
  texts.get(tag) ?? findView(tag)?.props.text ?? '';

export const focus = (tag?: number): void => {
  const before = focused;
  if (tag === before) {
    return;
  }
  focused = tag;
  if (before !== undefined) {
    tell(before, 'topEndEditing', { text: textInField(before) });
    tell(before, 'topBlur');
  }
  tell(tag, 'topFocus');
  if (before === undefined || tag === undefined) {
    tellOfKeyboard(tag !== undefined);
  }
};

/** Tells whether it was open. */
export const closeKeyboard = (): boolean => {
  const wasOpen = focused !== undefined;
  focus();
  return wasOpen;
};

/** Puts the text in place of all that stands in the field that has the keyboard. */
export const enterText = (text: string): void => {
  const field = findView(focused);
  if (field) {
    texts.set(field.tag, text);
    const eventCount = Number(field.props.mostRecentEventCount ?? 0) + 1;
    tell(field.tag, 'topChange', { text, eventCount });
  }
};

/** Types behind what stands in that field. */
export const typeText = async (text: string): Promise<void> => {
  for (const letter of text) {
    enterText(textInField(focused ?? 0) + letter);
    await new Promise(resolve => setTimeout(resolve, 20));
  }
};

/** What the program orders a field to do. */
export const obey = (tag: number, command: string, values: readonly unknown[]): void => {
  const [, text] = values;
  if (command === 'focus') {
    later(() => focus(tag));
  } else if (command === 'blur') {
    later(() => focused === tag && focus());
  } else if (command === 'setTextAndSelection' && typeof text === 'string') {
    texts.set(tag, text);
  }
};

const known = new Set<number>();

/** A new field may want the keyboard, and one that is out of view gives it back. */
export const followFields = (): void => {
  for (const { tag, props } of allViews()) {
    if (props.autoFocus === true && !known.has(tag)) {
      known.add(tag);
      focus(tag);
    }
  }
  const field = findView(focused);
  if (!field || !isInView(field)) {
    focus();
  }
};
