/*
 * Supplies what the two themes have in common: fixed measures, card and button measures with a few
 * values passed in, and colours derived from the brand colour. Each theme spreads these parts and
 * adds its own entries after them. The parts are checked against the theme types but stay partial,
 * so the compiler still asks each theme for the fields they lack.
 */
import { blend, type ColorText, defaultColors, setOpacity } from '../../packages/utility/colors';
import { type ColorPalette, generateBrandPalettes } from '../../packages/utility/palettes';
import { generateBrandPalettes as generateScalePalettes } from '../../packages/utility/scalePalettes';
import type { ButtonMetrics, ButtonVariant, Theme, ThemeColors, WellColors } from './Theme';
import { typography } from './themeTypography';

const { defaultWhite, defaultBlack } = defaultColors;

/** The measures in which the themes agree. */
export const sharedMetrics = () =>
  ({
    radii: { xs: 2, s: 4, m: 8, l: 12, xl: 16 },
    borders: { s: 1 },
    iconSize: { s: 16 },
    typography,
    radioCircle: {
      width: 16,
      height: 16,
      selectedWidth: 10,
      selectedHeight: 10,
      selectedRadius: 5,
    },
    radioButton: { width: 24, height: 24 },
  }) satisfies Partial<Theme>;

/**
 * Only the colour of the chevron differs between the themes.
 */
export const cardMetrics = (chevronFill: ColorText): Theme['card'] => ({
  chevronFill,
  padding: 7,
  borderRadius: 3,
  textPadding: 14,
});

export const buttonMetrics = (
  paddingVertical: number,
  paddingHorizontal: number,
): Record<ButtonVariant, ButtonMetrics> => {
  // The secondary variant alone has a border. It adds 1 on each side, so around the same caption
  // that button is 2 higher than a primary one.
  const withoutBorder = { paddingVertical, paddingHorizontal, borderRadius: 4, borderWidth: 0 };
  return {
    primary: withoutBorder,
    secondary: { ...withoutBorder, borderWidth: 1 },
    tertiary: withoutBorder,
  };
};

const tintedWell = ({ lightest }: ColorPalette): WellColors => ({
  backgroundColor: setOpacity(lightest.background, 0.25),
  borderColor: 'transparent',
});

/** The colours in which the themes agree. */
export const sharedColors = (brandColor: ColorText) => {
  const brandPalettesV1 = generateBrandPalettes(brandColor);
  const { primary, danger, warning, success, base } = brandPalettesV1;
  // The link colours start from this one: mixed with black at 0.4 for the text, and with white at
  // 0.5 when pressed and 0.8 when hovered or focused.
  const brand = primary.base.background;
  // Shared by the default and information wells, which therefore look alike; the others are tinted
  // and have a transparent border.
  const plainWell = { backgroundColor: defaultWhite, borderColor: base.foregroundLight8 };

  return {
    contentBackground: defaultWhite,
    link: {
      transparentColor: 'transparent',
      defaultColor: blend(brand, defaultBlack, 0.4),
      activeColor: blend(brand, defaultWhite, 0.5),
      hoverColor: blend(brand, defaultWhite, 0.8),
    },
    well: {
      textColor: base.foregroundDark2,
      default: plainWell,
      information: plainWell,
      danger: tintedWell(danger),
      warning: tintedWell(warning),
      success: tintedWell(success),
    },
    checkbox: { borderColor: base.foregroundLight4 },
    brandPalettesV1,
    brandPalettesV2: generateScalePalettes(brandColor),
  } satisfies Partial<ThemeColors>;
};
