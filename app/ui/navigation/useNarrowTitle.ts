import { useWindowDimensions, type TextStyle } from 'react-native';

import { BUTTONS_WIDTH_IN_BAR, LETTER_WIDTH_IN_BAR } from '../theme/barText';

const narrow: TextStyle = { fontSize: 15 };

/** The bar of a small phone would break "Angebotszeitraum" between its letters. */
export const useNarrowTitle = (title: string): TextStyle | undefined => {
  const room = useWindowDimensions().width - BUTTONS_WIDTH_IN_BAR;
  return title.split(' ').some(word => word.length * LETTER_WIDTH_IN_BAR > room)
    ? narrow
    : undefined;
};
