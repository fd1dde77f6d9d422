import type { TextProps } from 'react-native';

import { getFontScale } from '../../core/device/device';
import { LimitedText } from './LimitedText';
import { scaleOfWholeWords, textOf } from './wordWidth';

/** Of a card, and of a button or an arrow in it. */
const CARD_MARGINS = 96;

const LONGEST_LABEL = 40;

/** Who asks for large texts is not helped by a whole paragraph of small ones: there, a word may break. */
const SMALLEST_SHARE_OF_PARAGRAPH = 2 / 3;

/**
 * For labels and the texts of cards: the phone enlarges them only as far as their longest word has room
 * in a line. "Angebotszeitraum" would break before its last letter.
 */
export const WholeWords = ({
  margins = CARD_MARGINS,
  ...props
}: TextProps & { readonly margins?: number }) => {
  const scale = scaleOfWholeWords(props, margins);
  const isLabel = textOf(props.children).length <= LONGEST_LABEL;
  const isLargeEnough = isLabel || scale >= getFontScale() * SMALLEST_SHARE_OF_PARAGRAPH;

  return <LimitedText {...props} largestScale={isLargeEnough ? scale : Infinity} />;
};
