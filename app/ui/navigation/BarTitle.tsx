import { createContext, use } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { LARGEST_SCALE_IN_BAR } from '../theme/barText';
import { widestWord } from '../theme/wordWidth';

/** What the buttons of the bar leave to its title. */
export const TitleRoom = createContext(Infinity);

/** What is smaller can hardly be read. */
const SMALLEST_SCALE = 0.72;

type BarTitleProps = TextProps & {
  readonly children: string;
  readonly largestScale?: number;
};

/** As large as its longest word fits between the buttons of the bar, which else would break within. */
export const BarTitle = ({
  largestScale = LARGEST_SCALE_IN_BAR,
  style,
  ...props
}: BarTitleProps) => {
  const { fontSize = 18 } = StyleSheet.flatten(style) ?? {};
  const scale = use(TitleRoom) / widestWord(props.children, fontSize);

  return (
    <Text
      {...props}
      maxFontSizeMultiplier={Math.max(1, Math.min(largestScale, scale))}
      style={[style, { fontSize: fontSize * Math.min(1, Math.max(SMALLEST_SCALE, scale)) }]}
    />
  );
};
