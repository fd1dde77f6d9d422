import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type Text, type TextProps, useWindowDimensions } from 'react-native';

import { LimitedText } from './LimitedText';
import { textOf, widestWord } from './wordWidth';

const LONGEST_LABEL = 40;
const LONGEST_NOTE = 350;

/**
 * For labels and the texts of cards: the phone enlarges them only as far as their longest word has room
 * in a line. "Angebotszeitraum" would break before its last letter.
 */
export const WholeWords = (props: TextProps) => {
  const { fontScale, width: screenWidth } = useWindowDimensions();
  const drawn = useRef<Text>(null);
  const text = textOf(props.children);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};

  const layout = [text, fontSize, fontScale, screenWidth].join();
  const [measured, setMeasured] = useState({ layout, room: Infinity });
  const room = measured.layout === layout ? measured.room : Infinity;

  // Before anybody sees it: the text has been laid out as large as it may be, and is drawn only after this.
  useLayoutEffect(() => {
    if (fontScale > 1 && drawn.current) {
      const { offsetHeight, offsetWidth } = drawn.current;
      // Newer Androids enlarge large letters less than small ones, so two lines may be lower than expected.
      const isOneLine = offsetHeight < 1.75 * fontSize * fontScale;
      setMeasured({ layout, room: isOneLine ? Infinity : offsetWidth });
    }
  }, [layout, fontScale, fontSize]);

  const scale = room / widestWord(text, fontSize);
  // Who asks for large texts is not helped by many words in small ones: there, one may break.
  const smallestShare = text.length > LONGEST_NOTE ? 4 / 5 : 2 / 3;
  const isLargeEnough = text.length <= LONGEST_LABEL || scale >= fontScale * smallestShare;

  return <LimitedText {...props} largestScale={isLargeEnough ? scale : Infinity} ref={drawn} />;
};
