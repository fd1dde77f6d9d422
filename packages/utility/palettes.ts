/*
 * Derives sets of interface colours from one brand colour by mixing it with the default white and
 * black, and pairs surfaces with a text colour chosen by contrast. `generateBrandPalettes` builds
 * everything at once, and the getters near the end read parts of its result. The interactive
 * colours are worked out from a finished palette on demand, going through
 * `mostContrastingColorPair` to settle the resting surface first. Nothing is remembered between
 * calls.
 */
import {
  blend,
  type ColorText,
  defaultColors,
  getDefaultDarkestGreyContrastRatio,
  getDefaultWhiteContrastRatio,
  mostContrastingTextFor,
} from './colors';

export type ColorPair = { readonly background: ColorText; readonly foreground: ColorText };

/** Five shades of one colour, each with a text colour that can be read on it. */
export type ColorPalette = {
  readonly lightest: ColorPair;
  readonly light: ColorPair;
  readonly base: ColorPair;
  readonly dark: ColorPair;
  readonly darkest: ColorPair;
};

/** Greys for text on a light page; `foregroundLight9` is the palest. */
export type ShadePalette = {
  readonly background: ColorText;
  readonly foregroundLight9: ColorText;
  readonly foregroundLight8: ColorText;
  readonly foregroundLight7: ColorText;
  readonly foregroundLight6: ColorText;
  readonly foregroundLight5: ColorText;
  readonly foregroundLight4: ColorText;
  readonly foregroundLight3: ColorText;
  readonly foregroundLight2: ColorText;
  readonly foregroundLight1: ColorText;
  readonly foreground: ColorText;
  readonly foregroundDark1: ColorText;
  readonly foregroundDark2: ColorText;
};

export type NavigationColors = {
  readonly foreground: ColorText;
  readonly background: ColorText;
  readonly selected: ColorText;
  readonly hover: ColorText;
  readonly keyline: ColorText;
  readonly avatarForeground: ColorText;
  readonly avatarBackground: ColorText;
  readonly menuForeground: ColorText;
};

export type BrandPalettes = {
  readonly primary: ColorPalette;
  readonly warning: ColorPalette;
  readonly danger: ColorPalette;
  readonly success: ColorPalette;
  readonly base: ShadePalette;
  readonly navigation: NavigationColors;
};

export type InteractiveColors = {
  readonly base: ColorPair;
  readonly hover: ColorPair;
  readonly active: ColorPair;
};

const {
  defaultWhite,
  defaultBlack,
  defaultDarkGrey,
  defaultDarkestGrey,
  defaultPrimary,
  defaultWarning,
  defaultDanger,
  defaultSuccess,
} = defaultColors;

/**
 * The share of white or black in one step. The outer shades of a palette take 2 * 0.2 = 0.4 from
 * the base colour directly, so `darkest` is not calculated by applying `nextDarkestColor` twice.
 */
const SHADE_STEP = 0.2;

const lighten = (color: ColorText, fraction: number) => blend(color, defaultWhite, fraction);
const darken = (color: ColorText, fraction: number) => blend(color, defaultBlack, fraction);

export const nextLightestColor = (color: ColorText): ColorText => lighten(color, SHADE_STEP);
export const nextDarkestColor = (color: ColorText): ColorText => darken(color, SHADE_STEP);

const withContrastingText = (background: ColorText): ColorPair => ({
  background,
  foreground: mostContrastingTextFor(background),
});

export const generateColorPalette = (baseColor: ColorText): ColorPalette => ({
  lightest: withContrastingText(lighten(baseColor, 2 * SHADE_STEP)),
  light: withContrastingText(nextLightestColor(baseColor)),
  base: withContrastingText(baseColor),
  dark: withContrastingText(nextDarkestColor(baseColor)),
  darkest: withContrastingText(darken(baseColor, 2 * SHADE_STEP)),
});

/**
 * Light shades go up in tenths, while the two dark ones take 0.2 and 0.4 of black. The background
 * is only passed through: the greys are lightened towards the default white whatever it is.
 */
export const generateShadePalette = (grey: ColorText, background: ColorText): ShadePalette => ({
  background,
  foregroundLight9: lighten(grey, 0.9),
  foregroundLight8: lighten(grey, 0.8),
  foregroundLight7: lighten(grey, 0.7),
  foregroundLight6: lighten(grey, 0.6),
  foregroundLight5: lighten(grey, 0.5),
  foregroundLight4: lighten(grey, 0.4),
  foregroundLight3: lighten(grey, 0.3),
  foregroundLight2: lighten(grey, 0.2),
  foregroundLight1: lighten(grey, 0.1),
  foreground: grey,
  foregroundDark1: darken(grey, 0.2),
  foregroundDark2: darken(grey, 0.4),
});

/** The least contrast of text on a coloured surface: between the 4.5 and the 7 of WCAG. */
export const getMinimumContrastRatio = (): number => 6;

/**
 * The limit is inclusive: a ratio of exactly 6 counts as readable.
 */
const isReadableInWhite = (background: ColorText) =>
  getDefaultWhiteContrastRatio(background) >= getMinimumContrastRatio();

/** A surface and its text colour of minimum contrast; the surface is darkened as far as it takes. */
export const mostContrastingColorPair = (color: ColorText): ColorPair => {
  // `light` and `lightest` are left out, because the surface may only stay as it is or become
  // darker.
  const { base, dark, darkest } = generateColorPalette(color);

  if (isReadableInWhite(base.background)) {
    return { foreground: defaultWhite, background: base.background };
  }
  // Dark text on the unchanged colour comes before any darkening. A pale colour with a ratio of 2
  // to white and 8 to the darkest grey therefore keeps its own background.
  if (getDefaultDarkestGreyContrastRatio(base.background) >= getMinimumContrastRatio()) {
    return { foreground: defaultDarkestGrey, background: base.background };
  }
  // Neither text reached 6 on the colour itself. If white reaches 4.5 there and 6.4 on `dark`,
  // then `dark` is the surface; if `dark` falls short too, `darkest` is taken without being
  // measured.
  return {
    foreground: defaultWhite,
    background: isReadableInWhite(dark.background) ? dark.background : darkest.background,
  };
};

/**
 * Takes the first of colour, `dark` and `darkest` that white can be read on, with `darkest` as the
 * unmeasured last resort. The palette has to be the one generated from the same colour, since its
 * shades stand for darker versions of it.
 */
export const minimumContrastingColorAgainstWhite = (
  color: ColorText,
  { dark, darkest }: ColorPalette,
): ColorText => [color, dark.background].find(isReadableInWhite) ?? darkest.background;

export const generateNavigationColors = (
  grey: ColorText,
  background: ColorText,
  primaryColor: ColorText,
): NavigationColors => {
  // The two candidates for both foregrounds. The menu's is measured against the default white and
  // the other against `background`, so the two are equal when the background is that same white,
  // as in `generateBrandPalettes`.
  const pale = lighten(grey, 0.9);
  const deep = darken(grey, 0.4);
  // The avatar's surface may be a darkened primary colour, whereas `selected` is the primary
  // colour as given.
  const avatar = mostContrastingColorPair(primaryColor);

  return {
    foreground: mostContrastingTextFor(background, pale, deep),
    background,
    selected: primaryColor,
    hover: lighten(primaryColor, 0.4),
    keyline: lighten(grey, 0.8),
    avatarForeground: avatar.foreground,
    avatarBackground: avatar.background,
    menuForeground: mostContrastingTextFor(defaultWhite, pale, deep),
  };
};

/**
 * Only `primary` and `navigation` depend on the argument; the other palettes come from the default
 * colours.
 */
export const generateBrandPalettes = (primaryColor: ColorText = defaultPrimary): BrandPalettes => ({
  primary: generateColorPalette(primaryColor),
  warning: generateColorPalette(defaultWarning),
  danger: generateColorPalette(defaultDanger),
  success: generateColorPalette(defaultSuccess),
  base: generateShadePalette(defaultDarkGrey, defaultWhite),
  navigation: generateNavigationColors(defaultDarkGrey, defaultWhite, primaryColor),
});

/** A surface at the end of its palette does not move further when hovered or pressed. */
export const getInteractiveColors = (palette: ColorPalette): InteractiveColors => {
  const base = mostContrastingColorPair(palette.base.background);
  // The text colour is settled once, for the resting surface, and reused for hover and active. It
  // does not switch while the pointer moves, and its contrast is not measured again on the shifted
  // surfaces.
  const { foreground, background } = base;

  // Hover goes one step lighter and active one step darker, from the resting surface rather than
  // from the palette's base. If the base had to be darkened as far as `darkest`, active stays
  // there while hover still becomes lighter.
  return {
    base,
    hover: {
      foreground,
      background:
        background === palette.lightest.background ? background : nextLightestColor(background),
    },
    active: {
      foreground,
      background:
        background === palette.darkest.background ? background : nextDarkestColor(background),
    },
  };
};

export const getPrimaryInteractiveColors = ({ primary }: BrandPalettes): InteractiveColors =>
  getInteractiveColors(primary);

/**
 * Builds a fresh palette around the darkened colour, so that its ends are measured from the new
 * base. Where that colour reaches the minimum against white, `getInteractiveColors` keeps it as
 * the resting surface and puts white text on it.
 */
export const getPrimaryInteractiveColorsAgainstWhite = ({
  primary,
}: BrandPalettes): InteractiveColors =>
  getInteractiveColors(
    generateColorPalette(minimumContrastingColorAgainstWhite(primary.base.background, primary)),
  );

export const getPrimaryPalette = (palettes: BrandPalettes): ColorPalette => palettes.primary;
/**
 * The background of `base` is the colour the palette was generated from, unchanged.
 */
export const getPrimaryColor = (palettes: BrandPalettes): ColorText =>
  palettes.primary.base.background;
export const getWarningPalette = (palettes: BrandPalettes): ColorPalette => palettes.warning;
export const getDangerPalette = (palettes: BrandPalettes): ColorPalette => palettes.danger;
export const getSuccessPalette = (palettes: BrandPalettes): ColorPalette => palettes.success;
export const getBasePalette = (palettes: BrandPalettes): ShadePalette => palettes.base;
export const getNavigationPalette = (palettes: BrandPalettes): NavigationColors =>
  palettes.navigation;

export const paletteUtils = {
  generateBrandPalettes,
  generateColorPalette,
  generateShadePalette,
  generateNavigationColors,
  nextLightestColor,
  nextDarkestColor,
  mostContrastingColorPair,
  minimumContrastingColorAgainstWhite,
  getMinimumContrastRatio,
  getInteractiveColors,
  getPrimaryInteractiveColors,
  getPrimaryInteractiveColorsAgainstWhite,
  getPrimaryPalette,
  getPrimaryColor,
  getWarningPalette,
  getDangerPalette,
  getSuccessPalette,
  getBasePalette,
  getNavigationPalette,
};
