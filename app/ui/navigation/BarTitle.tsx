import { createContext, use } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { LARGEST_SCALE_IN_BAR } from '../theme/barText';
import { LimitedText } from '../theme/LimitedText';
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
    <LimitedText
      {...props}
      largestScale={Math.min(largestScale, scale)}
      style={[style, { fontSize: fontSize * Math.min(1, Math.max(SMALLEST_SCALE, scale)) }]}
    />
  );
};
