import { getExtraScrollHeightForKeyboardAwareScrollView } from '../../core/device/device';

const ROOM_FOR_LABEL = 32;

type Span = { readonly top: number; readonly bottom: number };

/**
 * How far to scroll down, or up when it is negative, until a field shows with its label and its message.
 * Of a field that is higher than the view, the beginning shows.
 */
export const distanceIntoView = (field: Span, view: Span): number => {
  const hiddenBelow = field.bottom + getExtraScrollHeightForKeyboardAwareScrollView() - view.bottom;
  return Math.min(field.top - ROOM_FOR_LABEL - view.top, Math.max(0, hiddenBelow));
};
