import { getExtraScrollHeightForKeyboardAwareScrollView } from '../../core/device/device';

const ROOM_FOR_LABEL = 32;

type Span = { readonly top: number; readonly bottom: number };

/**
 * How far to scroll down, or up when it is negative, until a field shows with its label and its message.
 * Of a field that is higher than the view, the beginning shows; where there is no room for both, the field
 * rather than its label.
 */
export const distanceIntoView = (field: Span, view: Span): number => {
  const spare = view.bottom - view.top - (field.bottom - field.top);
  const roomForLabel = spare < 0 ? ROOM_FOR_LABEL : Math.min(ROOM_FOR_LABEL, spare);
  const hiddenBelow = field.bottom + getExtraScrollHeightForKeyboardAwareScrollView() - view.bottom;
  return Math.min(field.top - roomForLabel - view.top, Math.max(0, hiddenBelow));
};
