/** A bar is no higher for larger texts, so its own grow only a little, as those of the phone's bars do. */
export const LARGEST_SCALE_IN_BAR = 1.2;
