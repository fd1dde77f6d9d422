/*
 * Turns one primary colour into a theme: a scale mixed with white and black, greys tinted with the
 * primary hue, and status colours that do not depend on it. Text colours come from
 * `mostContrastingTextFor`, except that the neutral white and black serve as each other's text.
 * `ORANGE_SCALE` is computed while the module loads, so the constants and helpers it uses have to
 * stay above it.
 */
import {
  blend,
  type ColorText,
  colorUtils as shadeColorUtils,
  contrastRatio,
  getChannels,
  mostContrastingTextFor as mostContrastingOf,
  printChannels,
} from './colors';
import type { ColorPair } from './palettes';

// The scales from 100 to 700 of the design-system themes. They have default colours of their own.

export const defaultColors = {
  defaultWhite: '#fff',
  defaultBlack: '#000000',
  defaultPrimary: '#009DA7',
  defaultDanger: '#CC0000',
  defaultWarning: '#C28B00',
  defaultSuccess: '#107A1B',
  defaultOrange: '#FA9C66',
} as const;

/** From the lightest to the darkest; 500 is the colour itself. */
export type ShadeScale = Readonly<Record<100 | 200 | 300 | 400 | 500 | 600 | 700, ColorPair>>;

export type NeutralScale = Readonly<
  Record<100 | 200 | 300 | 400 | 500 | 600 | 'white' | 'black', ColorPair>
>;

export type StatusColors = {
  readonly danger: ShadeScale;
  readonly warning: ColorPair;
  readonly success: ColorPair;
};

export type BrandPalettesV2 = {
  readonly primary: ShadeScale;
  readonly neutral: NeutralScale;
  readonly status: StatusColors;
};

const { defaultWhite, defaultBlack } = defaultColors;

export const mostContrastingTextFor = (
  background: ColorText,
  lightColor: ColorText = defaultWhite,
  darkColor: ColorText = defaultBlack,
): ColorText => mostContrastingOf(background, lightColor, darkColor);

/**
 * Measures against this file's `defaultBlack`, #000000, not against a grey.
 */
export const getDefaultDarkestGreyContrastRatio = (color: ColorText): number =>
  contrastRatio(defaultBlack, color);

/** The hue in degrees; 0 for a grey. */
export const getHue = (color: ColorText): number => {
  const [red, green, blue] = getChannels(color);
  const max = Math.max(red, green, blue);
  const range = max - Math.min(red, green, blue);

  // Without a range there is no hue, and the divisions below would be by zero.
  if (range === 0) {
    return 0;
  }
  // The difference is negative when blue exceeds green, and adding 360 before the remainder brings
  // it back into the circle. Red 255, green 0 and blue 51 give 60 * -0.2 = -12, which becomes 348.
  if (max === red) {
    return (60 * ((green - blue) / range) + 360) % 360;
  }
  // Green is centred on 120 degrees and blue on 240. For #009DA7 blue is the largest: (0 - 157) /
  // 167 + 4 is about 3.06, hence a hue of about 184.
  return max === green ? 60 * ((blue - red) / range + 2) : 60 * ((red - green) / range + 4);
};

const GREY_SATURATION = 0.03;

/** A grey of the given lightness, faintly tinted by the colour. */
export const getComplimentaryGray = (color: ColorText, lightness: number): ColorText => {
  // A grey colour has the hue 0 here, so the result leans faintly towards red.
  const hue = getHue(color);
  // How far a channel may stray from the lightness. It shrinks to 0 at both ends, which makes
  // lightness 1 pure white for any hue and keeps channels within 0 to 255. At 0.4 it is 0.03 * 0.4
  // = 0.012, so channels lie between about 98.9 and 105.1.
  const reach = GREY_SATURATION * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    // The usual conversion from HSL, with the hue circle cut into twelve parts; the offsets 0, 8
    // and 4 below belong to red, green and blue.
    const position = (offset + hue / 30) % 12;
    return 255 * (lightness - reach * Math.max(-1, Math.min(position - 3, 9 - position, 1)));
  };
  return printChannels([channel(0), channel(8), channel(4)]);
};

/**
 * The entries after the spread win over any of the same name from `./colors`.
 */
export const colorUtils = {
  ...shadeColorUtils,
  mostContrastingTextFor,
  getDefaultDarkestGreyContrastRatio,
  getHue,
  getComplimentaryGray,
};

const withContrastingText = (background: ColorText): ColorPair => ({
  background,
  foreground: mostContrastingTextFor(background),
});

const generateScale = (color: ColorText, darkShare: number, darkestShare: number): ShadeScale => ({
  100: withContrastingText(blend(color, defaultWhite, 0.9)),
  200: withContrastingText(blend(color, defaultWhite, 0.8)),
  300: withContrastingText(blend(color, defaultWhite, 0.6)),
  400: withContrastingText(blend(color, defaultWhite, 0.4)),
  500: withContrastingText(color),
  600: withContrastingText(blend(color, defaultBlack, darkShare)),
  700: withContrastingText(blend(color, defaultBlack, darkestShare)),
});

const ORANGE_SCALE: ShadeScale = {
  100: withContrastingText('#FFE6D6'),
  200: withContrastingText('#FFD5B8'),
  300: withContrastingText('#FFC59E'),
  400: withContrastingText('#FFB488'),
  500: withContrastingText(defaultColors.defaultOrange),
  600: withContrastingText('#DD7C40'),
  700: withContrastingText('#BD5A0F'),
};

/**
 * The default orange has a scale set by hand. It is recognised by its exact text, so another
 * spelling of the same colour gets a calculated scale.
 */
export const generatePrimaryColorPalette = (primaryColor: ColorText): ShadeScale =>
  primaryColor === defaultColors.defaultOrange
    ? ORANGE_SCALE
    : generateScale(primaryColor, 0.3, 0.6);

export const generateNeutralColorPalette = (primaryColor: ColorText): NeutralScale => {
  const grey = (lightness: number) => getComplimentaryGray(primaryColor, lightness);
  const white = grey(1);
  const black = grey(0.19);

  return {
    white: { background: white, foreground: black },
    100: withContrastingText(grey(0.96)),
    200: withContrastingText(grey(0.91)),
    300: withContrastingText(grey(0.85)),
    400: withContrastingText(grey(0.72)),
    500: withContrastingText(grey(0.46)),
    600: withContrastingText(grey(0.4)),
    black: { background: black, foreground: white },
  };
};

/**
 * Black is mixed in at 0.15 and 0.4 instead of the 0.3 and 0.6 of a primary scale, so the dark end
 * stays closer to the base red.
 */
export const generateDangerColorPalette = (): ShadeScale =>
  generateScale(defaultColors.defaultDanger, 0.15, 0.4);

export const generateStatusColorPalette = (): StatusColors => ({
  danger: generateDangerColorPalette(),
  warning: withContrastingText(defaultColors.defaultWarning),
  success: withContrastingText(defaultColors.defaultSuccess),
});

export const generateBrandPalettes = (
  primaryColor: ColorText = defaultColors.defaultPrimary,
): BrandPalettesV2 => ({
  primary: generatePrimaryColorPalette(primaryColor),
  neutral: generateNeutralColorPalette(primaryColor),
  status: generateStatusColorPalette(),
});

/**
 * Shares its name, and that of `generateBrandPalettes`, with an export of `palettes.ts` that
 * returns another shape; the import path decides which one a caller gets.
 */
export const paletteUtils = {
  generateBrandPalettes,
  generatePrimaryColorPalette,
  generateNeutralColorPalette,
  generateStatusColorPalette,
};
