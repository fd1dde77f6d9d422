import type { TextStyle } from 'react-native';
import { defaultColors } from '../../packages/utility/colors';

export const DEFAULT_FONT_FAMILY = 'Proxima Nova';

const textStyle = (
  fontSize: number,
  fontWeight: '300' | '400' | '700',
  lineHeight: number,
  more: TextStyle = {},
): TextStyle => ({
  color: defaultColors.defaultDarkestGrey,
  fontFamily: DEFAULT_FONT_FAMILY,
  fontSize,
  fontStyle: 'normal',
  fontWeight,
  lineHeight,
  ...more,
});

export const typography = {
  heading1: textStyle(38, '300', 42),
  heading2: textStyle(29, '400', 35),
  heading3: textStyle(24, '700', 29),
  heading4: textStyle(20, '400', 26),
  heading4Bold: textStyle(20, '700', 26),
  heading5: textStyle(17, '400', 23),
  heading5Bold: textStyle(17, '700', 23),
  heading6: textStyle(16, '700', 21),
  paragraph: textStyle(14, '400', 21),
  paragraphBold: textStyle(14, '700', 21),
  small: textStyle(12, '400', 18, { letterSpacing: 0.024 }),
  tiny: textStyle(10, '700', 15, { letterSpacing: 0.45, textTransform: 'uppercase' }),
};

export type TypographyVariant = keyof typeof typography;
