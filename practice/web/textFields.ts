/**
 * Tells which elements take typed text, finds the focused one, and closes the keyboard by blurring
 * it. Read-only fields and inputs such as checkboxes don't count, so `dismissKeyboard` leaves
 * their focus alone.
 */
export type TextField = HTMLInputElement | HTMLTextAreaElement;

const WITHOUT_TEXT = /^(button|checkbox|color|date|file|image|radio|range|reset|submit)$/;

/** Whether a phone opens its keyboard for this element. */
export const isTextField = (element: unknown): element is TextField =>
  element instanceof HTMLTextAreaElement
    ? !element.readOnly
    : element instanceof HTMLInputElement && !element.readOnly && !WITHOUT_TEXT.test(element.type);

export const focusedField = (): TextField | undefined =>
  isTextField(document.activeElement) ? document.activeElement : undefined;

export const dismissKeyboard = (): void => focusedField()?.blur();
