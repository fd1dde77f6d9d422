import { useWindowDimensions } from 'react-native';

const LARGEST_SIDE_BY_SIDE = 1.4;

/** Side by side, texts so large would break into pieces of a few letters. */
export const useHasEnlargedTexts = (): boolean =>
  useWindowDimensions().fontScale > LARGEST_SIDE_BY_SIDE;
