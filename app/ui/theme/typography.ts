/*
 * Turns named text variants, faces and sizes into React Native text styles that suit the platform.
 * Everything rests on fontFamily: iOS gets one family plus a weight or style, Android a family
 * name that already contains the face. Complete styles come from ovTypography, while ovText gives
 * only family, size and perhaps colour; ovFontStyle changes the face of a style and therefore has
 * to come after it.
 */
import type { TextStyle } from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { Colors } from './colors';

/**
 * On Android the word becomes part of the family name, as in proxima_nova_light, so renaming a
 * face here asks for another font.
 */
type Face = 'regular' | 'bold' | 'italic' | 'light';

/**
 * The host app brings the typeface: on iOS one family whose faces are chosen by weight and style,
 * on Android a family for each face.
 */
export const fontFamily = (face: Face): string =>
  isPlatformIOS() ? 'Proxima Nova' : `proxima_nova_${face}`;

/**
 * Has no italic, so textStyle cannot be asked for it; ovFontStyle covers that face.
 */
const IOS_WEIGHTS = { light: '100', regular: 'normal', bold: 'bold' } as const;

/**
 * Spreading false adds nothing, so Android gets no fontWeight key at all. Letter spacing is
 * compared with undefined because 0 is a real value that must be kept.
 */
const textStyle = (
  face: keyof typeof IOS_WEIGHTS,
  fontSize: number,
  lineHeight: number,
  color: string,
  letterSpacing?: number,
): TextStyle => ({
  fontFamily: fontFamily(face),
  fontSize,
  lineHeight,
  color,
  ...(letterSpacing !== undefined && { letterSpacing }),
  ...(isPlatformIOS() && { fontWeight: IOS_WEIGHTS[face] }),
});

const { headingText, paragraphTextColour, bodyTextVeryDark } = Colors;

/**
 * Functions instead of finished styles, so each call gives a new object. H1 on iOS comes out as
 * size 96, line height 115, weight "100" and spacing -1.5.
 */
const VARIANTS = {
  H1: () => textStyle('light', 96, 115, headingText, -1.5),
  H2: () => textStyle('regular', 60, 72, headingText, -0.5),
  H3: () => textStyle('regular', 48, 57, headingText),
  H4: () => textStyle('bold', 34, 40, headingText, 0),
  H5: () => textStyle('bold', 24, 30, headingText),
  H6: () => textStyle('bold', 20, 25, headingText, 0),
  Body: () => textStyle('regular', 16, 24, paragraphTextColour, 0),
  Small: () => textStyle('regular', 14, 20, paragraphTextColour, 0),
  Tiny: () => textStyle('regular', 12, 18, paragraphTextColour, 0.4),
  'Very Tiny': () => textStyle('regular', 10, 15, paragraphTextColour, 1.5),
  'Modal Title': () => textStyle('bold', 24, 30, headingText),
  'Modal Body': () => textStyle('regular', 16, 24, bodyTextVeryDark),
};

export type TypographyVariant = keyof typeof VARIANTS;

/**
 * The variant type is taken from the keys of VARIANTS, so a lookup that compiles finds its
 * function.
 */
export const ovTypography = (variant: TypographyVariant): TextStyle => VARIANTS[variant]();

export type FontStyleKind = 'normal' | 'bold' | 'italic';

/** Chooses a face; to be laid over a text style, whose family and weight it replaces. */
export const ovFontStyle = (kind: FontStyleKind): TextStyle => {
  // No default case: with strict null checks, a new kind without a branch fails to compile.
  switch (kind) {
    case 'normal':
      return { fontFamily: fontFamily('regular') };
    case 'bold':
      // On Android the bold family is the bold face already, and "normal" overrides a weight from
      // the style beneath.
      return { fontFamily: fontFamily('bold'), fontWeight: isPlatformIOS() ? 'bold' : 'normal' };
    case 'italic':
      return {
        fontFamily: fontFamily('italic'),
        ...(isPlatformIOS() ? { fontStyle: 'italic' } : { fontWeight: 'normal' }),
      };
  }
};

/** A text in the regular face, for what has none of the named styles. */
export const ovText = (fontSize: number, color?: string): TextStyle => ({
  ...ovFontStyle('normal'),
  fontSize,
  ...(color !== undefined && { color }),
});

/**
 * The families are settled when the module loads, whereas ovFontStyle asks for the platform at
 * each call.
 */
export const FontMetrics = {
  normalFont: fontFamily('regular'),
  boldFont: fontFamily('bold'),
  normalFontSize: 14,
  mediumFontSize: 15,
  largeFontSize: 16,
  tinyFontSize: 12,
  heroFontSize: 24,
  footnoteFont: fontFamily('regular'),
  footnoteFontSize: 12,
  quoteFontSize: 15,
  miniHeroFontSize: 24,
  optionsCellFontSize: 16,
  sectionHeaderFont: fontFamily('regular'),
  sectionHeaderFontSize: 16,
  sectionHeaderFontWeight: 'bold',
  modalTitleFontSize: 24,
  listItemCellHeaderFontSize: 19,
  listItemCellTextFontSize: 16,
  listSectionHeaderFontSize: 13,
  paragraphTextSize: 16,
} as const;
