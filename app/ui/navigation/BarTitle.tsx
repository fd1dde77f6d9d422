import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { LARGEST_SCALE_IN_BAR } from '../theme/barText';
import { widestWord } from '../theme/wordWidth';

/** Of the way back, without its word, and of "Abbrechen". */
const buttonsWidth = () => (isPlatformAndroid() ? 196 : 160);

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
  const room = useWindowDimensions().width - buttonsWidth();
  const scale = room / widestWord(props.children, fontSize);

  return (
    <Text
      {...props}
      maxFontSizeMultiplier={Math.max(1, Math.min(largestScale, scale))}
      style={[style, { fontSize: fontSize * Math.min(1, Math.max(SMALLEST_SCALE, scale)) }]}
    />
  );
};
