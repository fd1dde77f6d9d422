/*
 * Builds the text styles of the design system from size, weight and line height. The entries of
 * typography go through textStyle, which takes the font from fontOfWeight and adds the shared
 * colour. This happens once, as the module loads, so the platform has to be settled by then.
 */
import type { TextStyle } from 'react-native';
import { defaultColors } from '../../packages/utility/colors';
import { isPlatformAndroid } from '../core/device/device';
import { fontFamily } from '../ui/theme/typography';

export const DEFAULT_FONT_FAMILY = 'Proxima Nova';

/**
 * Its keys are also the weights that FontWeight allows, so a new weight needs a face here first.
 */
const ANDROID_FACES = { '300': 'light', '400': 'regular', '700': 'bold' } as const;

type FontWeight = keyof typeof ANDROID_FACES;

/** Android has a family for each weight instead; asked for a weight too, it takes the system's font. */
export const fontOfWeight = (fontWeight: FontWeight): TextStyle =>
  isPlatformAndroid()
    ? { fontFamily: fontFamily(ANDROID_FACES[fontWeight]), fontWeight: 'normal' }
    : { fontFamily: DEFAULT_FONT_FAMILY, fontWeight };

/**
 * Spreads more last, so an entry can add to the common style or override it.
 */
const textStyle = (
  fontSize: number,
  weight: FontWeight,
  lineHeight: number,
  more: TextStyle = {},
): TextStyle => ({
  ...fontOfWeight(weight),
  color: defaultColors.defaultDarkestGrey,
  fontSize,
  fontStyle: 'normal',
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
