/*
 * Builds the web theme from a single brand colour. Three functions turn a palette into filled,
 * outlined or text-only button colours, and the primary and danger palettes both go through them,
 * so danger buttons follow the same pattern in other hues. Shared parts are spread first and the
 * theme's own entries follow; reversing that order would let the shared values win.
 */
import { blend, type ColorText, defaultColors, setOpacity } from '../../packages/utility/colors';
import type { ColorPalette } from '../../packages/utility/palettes';
import { buttonMetrics, cardMetrics, sharedColors, sharedMetrics } from './sharedThemeParts';
import type { ButtonColors, ButtonVariant, Theme } from './Theme';

const { defaultWhite, defaultBlack } = defaultColors;

const FOCUS_COLOR = '#555555';
const DISABLED_OPACITY = 0.4;

/**
 * A press mixes the background with black and hovering mixes it with white, both at 0.2, while the
 * text keeps the foreground that belongs to the palette. Disabled colours are the normal ones at
 * an opacity of 0.4.
 */
const filled = ({ dark: { background, foreground } }: ColorPalette) => ({
  background,
  text: foreground,
  pressedBackground: blend(background, defaultBlack, 0.2),
  pressedText: foreground,
  hoverBackground: blend(background, defaultWhite, 0.2),
  hoverText: foreground,
  disabledBackground: setOpacity(background, DISABLED_OPACITY),
  disabledText: setOpacity(foreground, DISABLED_OPACITY),
  focusedBackground: background,
  focusedText: foreground,
  spinnerColor: foreground,
});

/**
 * Sets no background for the normal state, so what lies behind the button shows through; one
 * appears on hover and press.
 */
const textOnly = ({ base, dark: { background } }: ColorPalette) => ({
  text: background,
  pressedBackground: blend(base.background, defaultWhite, 0.7),
  pressedText: background,
  hoverBackground: blend(base.background, defaultWhite, 0.9),
  hoverText: background,
  disabledText: setOpacity(background, DISABLED_OPACITY),
  focusedText: background,
  spinnerColor: background,
});

/**
 * Swaps the roles of the dark pair: its foreground fills the box, its background colours text and
 * border. The hover and pressed backgrounds are those of the text-only button.
 */
const outlined = (palette: ColorPalette) => {
  const { background, foreground } = palette.dark;
  return {
    ...textOnly(palette),
    background: foreground,
    border: background,
    pressedBorder: background,
    hoverBorder: background,
    disabledBackground: setOpacity(foreground, DISABLED_OPACITY),
    disabledBorder: setOpacity(background, DISABLED_OPACITY),
    focusedBackground: foreground,
    focusedBorder: background,
  };
};

/**
 * The primary button replaces some filled colours: its disabled text keeps the full foreground,
 * and its spinner uses the darkest palette. These changes do not reach the nested danger set,
 * which is taken whole.
 */
const buttonColors = (
  primary: ColorPalette,
  danger: ColorPalette,
): Record<ButtonVariant, ButtonColors> => ({
  primary: {
    ...filled(primary),
    disabledText: primary.dark.foreground,
    focusedBorder: FOCUS_COLOR,
    spinnerColor: primary.darkest.foreground,
    danger: filled(danger),
  },
  secondary: { ...outlined(primary), focusedBorder: FOCUS_COLOR, danger: outlined(danger) },
  tertiary: { ...textOnly(primary), focusedBorder: FOCUS_COLOR, danger: textOnly(danger) },
});

/** The theme of the web. */
export const createGlenmossTheme = (brandColor: ColorText): Theme => {
  const colors = sharedColors(brandColor);
  const { primary, danger } = colors.brandPalettesV1;

  // The spacing runs in steps of 7, and the button paddings of 7 and 14 equal its first two steps.
  return {
    ...sharedMetrics(),
    themeName: 'Glenmoss',
    baseBrandColor: brandColor,
    colors: {
      ...colors,
      primaryBackground: colors.brandPalettesV2.primary[600].background,
      primaryForeground: colors.brandPalettesV2.neutral.white.background,
      button: buttonColors(primary, danger),
    },
    spacing: { s: 7, m: 14, l: 21, xl: 28, xxl: 35 },
    banner: { padding: 14, radius: 5 },
    card: cardMetrics('black'),
    radioGroup: { marginLeft: 14, marginRight: 14 },
    checkbox: { width: 16, height: 16, spacing: 7 },
    errorBanner: { marginRight: 7 },
    button: buttonMetrics(7, 14),
    focusedOutline: { outlineStyle: 'dashed', outlineColor: FOCUS_COLOR, outlineWidth: 1 },
  };
};
