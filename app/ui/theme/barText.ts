/** A bar is no higher for larger texts, so its own grow only a little, as those of the phone's bars do. */
export const LARGEST_SCALE_IN_BAR = 1.2;

/** About how wide a letter of a title is, and what the buttons on both sides of it take. */
export const LETTER_WIDTH_IN_BAR = 10;
export const BUTTONS_WIDTH_IN_BAR = 176;
