import { keyboardHeight, onKeyboardChange, phoneScreen } from './hostBridge';
import { phone } from './phone';
import { dismissKeyboard, focusedField, isTextField } from './textFields';

/** Of the scroll views around an element: "never", "handled" or "always" lets touches through. */
const tapRulesAround = (element: Element): readonly string[] => {
  const scrollView = element.closest<HTMLElement>('[data-keyboard-taps]');
  return scrollView
    ? [
        scrollView.dataset.keyboardTaps ?? '',
        ...(scrollView.parentElement ? tapRulesAround(scrollView.parentElement) : []),
      ]
    : [];
};

/** A browser opens and moves these by the press itself. */
const isMovedByPress = (element: Element) =>
  element.matches('select, input[type=range], input[type=date]');

/** As on the phones, a touch takes the focus from no field but by giving it to another one. */
export const keepFocus = (event: Pick<MouseEvent, 'target' | 'preventDefault'>): void => {
  const { target } = event;
  if (target instanceof Element && !isTextField(target) && !isMovedByPress(target)) {
    event.preventDefault();
  }
};

const isPressable = (element: Element) => getComputedStyle(element).cursor === 'pointer';

/**
 * While the keyboard is open, an ordinary scroll view keeps a touch from what lies in it, and only
 * closes the keyboard.
 */
export const followTouches = (screen: HTMLElement): void => {
  let isKept = false;
  // What stands below a field can move away under the touch, when the field before tells an error.
  let isForField = false;

  const keep = (event: Event) => {
    if (isKept) {
      event.stopPropagation();
    }
  };

  const begin = (event: MouseEvent) => {
    const { target } = event;
    isKept = false;
    isForField = isTextField(target);
    if (keyboardHeight() === 0 || !(target instanceof Element) || isTextField(target)) {
      return;
    }
    keepFocus(event);
    isKept = tapRulesAround(target).some(rule => rule === 'never' || rule === 'false');
    keep(event);
  };

  const end = (event: MouseEvent) => {
    keep(event);
    if (isKept) {
      event.preventDefault();
      dismissKeyboard();
    }
  };

  const endUnhandled = ({ target }: MouseEvent) => {
    if (
      keyboardHeight() > 0 &&
      !isForField &&
      target instanceof Element &&
      !isPressable(target) &&
      tapRulesAround(target).includes('handled')
    ) {
      dismissKeyboard();
    }
  };

  screen.addEventListener('mousedown', begin, true);
  screen.addEventListener('mouseup', keep, true);
  screen.addEventListener('click', end, true);
  screen.addEventListener('click', endUnhandled);
};

/** On an iPhone, a scroll view that asks for it can be scrolled by as much further as is covered. */
const giveWay = (scrollView: HTMLElement, keyboardTop: number): void => {
  const content = scrollView.lastElementChild;
  const covered = scrollView.getBoundingClientRect().bottom - keyboardTop;
  if (content instanceof HTMLElement) {
    content.style.minHeight = covered > 0 ? `${scrollView.clientHeight}px` : '';
    content.style.marginBottom = covered > 0 ? `${covered}px` : '';
  }
  const field = focusedField();
  if (field && scrollView.contains(field)) {
    scrollView.scrollTop += Math.max(0, field.getBoundingClientRect().bottom - keyboardTop);
  }
};

onKeyboardChange(() => {
  const screen = phoneScreen()?.element;
  if (!screen) {
    return;
  }
  if (phone === 'android') {
    // The window has become lower, and its scroll views keep the field in sight.
    focusedField()?.scrollIntoView({ block: 'nearest' });
    return;
  }
  const keyboardTop = screen.getBoundingClientRect().bottom - keyboardHeight();
  screen
    .querySelectorAll<HTMLElement>('[data-keyboard-insets]')
    .forEach(scrollView => giveWay(scrollView, keyboardTop));
});
