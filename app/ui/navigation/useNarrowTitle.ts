import { useWindowDimensions, type TextStyle } from 'react-native';

/** What the buttons on both sides of a title take, and a letter of it, on average. */
const BUTTONS_WIDTH = 176;
const LETTER_WIDTH = 10;

const narrow: TextStyle = { fontSize: 15 };

/** The bar of a small phone would break "Angebotszeitraum" between its letters. */
export const useNarrowTitle = (title: string): TextStyle | undefined => {
  const room = useWindowDimensions().width - BUTTONS_WIDTH;
  return title.split(' ').some(word => word.length * LETTER_WIDTH > room) ? narrow : undefined;
};
