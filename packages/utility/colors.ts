/** A colour as style properties take it: "#rrggbb", "#rgb", "white", "rgba(0, 0, 0, 0.5)". */
export type ColorText = string;

/**
 * The constant type keeps each value as a literal. White and the darkest grey are also the default
 * text colours of mostContrastingTextFor.
 */
export const defaultColors = {
  defaultWhite: '#ffffff',
  defaultBlack: '#000000',
  defaultDarkGrey: '#334b51',
  defaultDarkestGrey: '#1F2D31',
  defaultPrimary: '#19b3c8',
  defaultWarning: '#ffb366',
  defaultDanger: '#db3737',
  defaultSuccess: '#0d8050',
  defaultTurquoise: '#008384',
  defaultBlue: '#2965CC',
  defaultIndigo: '#7157D9',
  defaultViolet: '#8F398F',
} as const;

/** Red, green and blue from 0 to 255. */
export type Channels = readonly [red: number, green: number, blue: number];

/**
 * Alpha runs from 0 to 1. Channels may be fractions after a blend and become whole only when
 * printed.
 */
type ParsedColor = { readonly channels: Channels; readonly alpha: number };

/**
 * Keys are in lower case, as parseColor looks them up that way. Transparent has the channels of
 * black: halfway from it to white is rgba(128, 128, 128, 0.5), a grey.
 */
const NAMED_COLORS: Readonly<Record<string, ParsedColor>> = {
  white: { channels: [255, 255, 255], alpha: 1 },
  black: { channels: [0, 0, 0], alpha: 1 },
  grey: { channels: [128, 128, 128], alpha: 1 },
  transparent: { channels: [0, 0, 0], alpha: 0 },
};

/**
 * Takes six digits, or eight with alpha at the end. The short form below has three digits only, so
 * "#rgba" is not understood.
 */
const HEX_COLOR = /^#([\da-f]{2})([\da-f]{2})([\da-f]{2})([\da-f]{2})?$/i;
const SHORT_HEX_COLOR = /^#([\da-f])([\da-f])([\da-f])$/i;
const RGB_COLOR = /^rgba?\(\s*([\d.]+)\s*,\s*([\d.]+)\s*,\s*([\d.]+)\s*(?:,\s*([\d.]+)\s*)?\)$/i;

const parseColor = (color: ColorText): ParsedColor => {
  const named = NAMED_COLORS[color.toLowerCase()];
  if (named) {
    return named;
  }

  // Doubles each digit of the short form, "#0af" to "#00aaff", and leaves other texts as they are,
  // so one pattern reads both.
  const hex = HEX_COLOR.exec(color.replace(SHORT_HEX_COLOR, '#$1$1$2$2$3$3'));
  if (hex) {
    // Without alpha digits "ff" gives 1; "80" gives 128 / 255, about 0.5.
    const [, red, green, blue, alpha = 'ff'] = hex;
    return {
      channels: [Number(`0x${red}`), Number(`0x${green}`), Number(`0x${blue}`)],
      alpha: Number(`0x${alpha}`) / 255,
    };
  }

  const rgb = RGB_COLOR.exec(color);
  if (rgb) {
    const [, red, green, blue, alpha = 1] = rgb;
    return { channels: [Number(red), Number(green), Number(blue)], alpha: Number(alpha) };
  }

  // Reached by an empty text too, and by any name that is not in the table above.
  throw new Error(`"${color}" is not a colour`);
};

/** Opaque colours print as "#rrggbb": callers append two digits of alpha to them. */
const printColor = ({ channels, alpha }: ParsedColor): ColorText => {
  // Rounding waits until here so that the mixing stays exact. padStart keeps two digits for small
  // channels: 0 prints as "00".
  const whole = channels.map(channel => Math.round(channel));
  return alpha < 1
    ? `rgba(${whole.join(', ')}, ${alpha})`
    : `#${whole.map(channel => channel.toString(16).padStart(2, '0')).join('')}`;
};

/**
 * Drops the alpha, so a translucent colour counts as if it were opaque.
 */
export const getChannels = (color: ColorText): Channels => parseColor(color).channels;

export const printChannels = (channels: Channels): ColorText => printColor({ channels, alpha: 1 });

/**
 * Sets the opacity instead of multiplying it: a colour at 0.25 that is given 1 is opaque again and
 * prints as hex.
 */
export const setOpacity = (color: ColorText, opacity: number): ColorText =>
  printColor({ channels: getChannels(color), alpha: opacity });

/** Moves the first colour the given fraction of the way towards the other. */
export const blend = (color: ColorText, otherColor: ColorText, fraction: number): ColorText => {
  const from = parseColor(color);
  const to = parseColor(otherColor);
  // From 126 to 255 by 0.4 gives 177.6, printed as b2. The fraction is not limited to the range
  // from 0 to 1.
  const mix = (start: number, end: number) => start + (end - start) * fraction;

  return printColor({
    channels: [
      mix(from.channels[0], to.channels[0]),
      mix(from.channels[1], to.channels[1]),
      mix(from.channels[2], to.channels[2]),
    ],
    alpha: mix(from.alpha, to.alpha),
  });
};

/** The threshold is that of WCAG 2.0, not the 0.04045 of the sRGB standard. */
export const getComponentRelativeLuminance = (channel: number): number =>
  channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;

/**
 * The weights add up to 1, so black gives 0 and white 1. Alpha plays no part.
 */
export const relativeLuminance = (color: ColorText): number => {
  const [red, green, blue] = getChannels(color);
  return (
    0.2126 * getComponentRelativeLuminance(red / 255) +
    0.7152 * getComponentRelativeLuminance(green / 255) +
    0.0722 * getComponentRelativeLuminance(blue / 255)
  );
};

/** The WCAG contrast ratio, from 1 to 21. */
export const contrastRatio = (color: ColorText, otherColor: ColorText): number => {
  // The lighter colour goes on top whatever the order of the arguments. The 0.05 keeps the divisor
  // above zero: white and black give 1.05 / 0.05 = 21.
  const luminances = [relativeLuminance(color), relativeLuminance(otherColor)];
  return (Math.max(...luminances) + 0.05) / (Math.min(...luminances) + 0.05);
};

/**
 * On a tie the dark colour wins. The result is the text that was passed in, not printed anew, so
 * its spelling is kept.
 */
export const mostContrastingTextFor = (
  background: ColorText,
  lightColor: ColorText = defaultColors.defaultWhite,
  darkColor: ColorText = defaultColors.defaultDarkestGrey,
): ColorText =>
  contrastRatio(background, lightColor) > contrastRatio(background, darkColor)
    ? lightColor
    : darkColor;

export const getDefaultWhiteContrastRatio = (color: ColorText): number =>
  contrastRatio(defaultColors.defaultWhite, color);

export const getDefaultDarkestGreyContrastRatio = (color: ColorText): number =>
  contrastRatio(defaultColors.defaultDarkestGrey, color);

export const colorUtils = {
  setOpacity,
  blend,
  relativeLuminance,
  contrastRatio,
  mostContrastingTextFor,
  getDefaultWhiteContrastRatio,
  getDefaultDarkestGreyContrastRatio,
};
