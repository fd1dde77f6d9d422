import { LimitedText, type LimitedTextProps } from './LimitedText';
import { scaleOfWholeWords } from './wordWidth';

const LARGEST_SCALE = 1.5;
const PAGE_MARGINS = 48;

/**
 * For H5 and what is larger. The phone enlarges it less than other texts: at twice its size it would fill
 * a small screen, and break within its words.
 */
export const LargeText = (props: Omit<LimitedTextProps, 'largestScale'>) => (
  <LimitedText
    {...props}
    largestScale={Math.min(LARGEST_SCALE, scaleOfWholeWords(props, PAGE_MARGINS))}
  />
);
