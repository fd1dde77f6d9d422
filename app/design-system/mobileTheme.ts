/*
 * Builds the phone theme from a single brand colour, on the same shared parts as the web theme.
 * Its buttons have colours for the normal and the pressed state alone, so no hover or focus styles
 * are built from them and a disabled button has no colours of its own. The primary palette serves
 * all variants.
 */
import { type ColorText, setOpacity } from '../../packages/utility/colors';
import type { ColorPalette } from '../../packages/utility/palettes';
import { buttonMetrics, cardMetrics, sharedColors, sharedMetrics } from './sharedThemeParts';
import type { ButtonColors, ButtonVariant, Theme } from './Theme';
import { fontOfWeight } from './themeTypography';

const buttonColors = ({
  light,
  base,
  dark,
  darkest,
}: ColorPalette): Record<ButtonVariant, ButtonColors> => {
  // Built first because the secondary button is this same set with a border added.
  const tertiary = {
    background: darkest.foreground,
    text: darkest.background,
    pressedBackground: setOpacity(light.background, 0.2),
    pressedText: darkest.background,
    spinnerColor: darkest.background,
  };
  return {
    primary: {
      background: base.background,
      text: base.foreground,
      pressedBackground: dark.background,
      pressedText: dark.foreground,
      spinnerColor: dark.foreground,
    },
    secondary: { ...tertiary, border: darkest.background, pressedBorder: darkest.background },
    tertiary,
  };
};

/** The theme of phones. */
export const createMobileTheme = (brandColor: ColorText): Theme => {
  const colors = sharedColors(brandColor);
  const { primary } = colors.brandPalettesV1;

  // The spacing runs in steps of 4, from 4 to 20. Captions get a font of their own, which
  // overrides the shared bold paragraph style.
  return {
    ...sharedMetrics(),
    themeName: 'Mobile',
    baseBrandColor: brandColor,
    colors: {
      ...colors,
      primaryBackground: primary.base.background,
      primaryForeground: primary.darkest.foreground,
      button: buttonColors(primary),
    },
    spacing: { s: 4, m: 8, l: 12, xl: 16, xxl: 20 },
    banner: { padding: 16 },
    card: cardMetrics('grey'),
    radioGroup: { marginLeft: 16, marginRight: 16 },
    checkbox: { width: 16, height: 16, spacing: 8 },
    errorBanner: { marginRight: 8 },
    button: {
      ...buttonMetrics(12, 16),
      buttonText: { ...fontOfWeight('700'), fontSize: 16, lineHeight: 20 },
    },
  };
};
