import { StyleSheet } from 'react-native';

import { getScreenWidth } from '../../core/device/device';
import { LimitedText, type LimitedTextProps } from './LimitedText';
import { textOf, widestWord } from './wordWidth';

const LARGEST_SCALE = 1.5;
/** Of H5 when it has grown that far. What is smaller grows on, or a question would be smaller than its answers. */
const LARGEST_SIZE = 36;
const PAGE_MARGINS = 48;

/**
 * For titles. The phone enlarges them less than other texts: at twice its size a large one would fill
 * a small screen, and break within its words.
 */
export const LargeText = (props: Omit<LimitedTextProps, 'largestScale'>) => {
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};
  const scaleOfWholeWords =
    (getScreenWidth() - PAGE_MARGINS) / widestWord(textOf(props.children), fontSize);

  return (
    <LimitedText
      {...props}
      largestScale={Math.min(Math.max(LARGEST_SCALE, LARGEST_SIZE / fontSize), scaleOfWholeWords)}
    />
  );
};
