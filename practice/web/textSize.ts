import type { TextStyle } from 'react-native-web/dist/exports/Text/types.js';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet/index.js';
import { fontScale, phone } from './phone';

const SIZES = ['fontSize', 'letterSpacing', 'lineHeight'] as const;

/** The style with its sizes settled: so many times as large, whatever the phone's settings ask for. */
export const textStyleTimes = (scale: number, style: unknown): TextStyle => {
  const flat: TextStyle = StyleSheet.flatten(style) ?? {};
  const sizes = SIZES.map(name => {
    const size = flat[name];
    // Only numbers grow with the settings.
    return [name, typeof size === 'number' ? `${size * scale}px` : size];
  });
  return { ...flat, ...Object.fromEntries(sizes) };
};

export type TextSizeLimits = {
  readonly allowFontScaling?: boolean;
  readonly maxFontSizeMultiplier?: number | null;
};

/** The style of a text that may not grow as far as the phone's settings ask for. */
export const limitTextSize = <Style>(
  style: Style,
  { allowFontScaling = true, maxFontSizeMultiplier }: TextSizeLimits,
): Style | TextStyle => {
  const scale = allowFontScaling ? Math.min(fontScale, maxFontSizeMultiplier || Infinity) : 1;
  if (scale === fontScale) {
    return style;
  }
  const limited = textStyleTimes(scale, style);
  // Android's lines grow on where their letters may not.
  return phone === 'android' && allowFontScaling
    ? { ...limited, lineHeight: textStyleTimes(fontScale, style).lineHeight }
    : limited;
};
